using Harbour.fleet;
using messages.down;
using protobufdata;

namespace Harbour.mail.feats;

/// <summary>What is worth telling of a captain, and its notice: the same for players and folk.</summary>
internal static class Feat
{
    /// <summary>Stars and colours from which captains, skills and prizes are talked about.</summary>
    public const int Great = QualityType.QUALITY4, Greatest = QualityType.QUALITY5;

    public const int ShipLevels = 10, FirstShipLevel = 20, FirstAwardLevel = 10;

    public static Fsa ShipRose(PlayGame who, ShipDetail ship) => About(who, NoticeDoc.ShipRose, ship.id, ship.level);

    public static Fsa CaptainFound(PlayGame who, int template, int quality)
    {
        var notice = About(who, NoticeDoc.CaptainFound, template);
        notice.quality = quality;
        return notice;
    }

    /// <param name="level">One whose draws all fell on one value: a draw for each star.</param>
    public static Fsa CaptainGrew(PlayGame who, CaptainInfo member, CaptainInfo.UpgradeDetail level)
    {
        var notice = CrewNotices.Of(who, NoticeDoc.CaptainGrew, member);
        notice.num = member.quality;
        notice.itemlist = [new() { id = level.detail[0].type, num = level.detail[0].add }];
        return notice;
    }

    public static Fsa SkillLearned(PlayGame who, CaptainInfo member, int skill)
    {
        var notice = CrewNotices.Of(who, NoticeDoc.SkillLearned, member);
        notice.num = skill;
        return notice;
    }

    public static Fsa PrizeBought(PlayGame who, int itemsn, int count) => About(who, NoticeDoc.MallPrize, itemsn, count);

    public static Fsa LevelAward(PlayGame who, Param.LevelAward row) => About(who, NoticeDoc.LevelAward, row.id, row.level);

    private static Fsa About(PlayGame who, int doc, int id, int num = 0)
    {
        var notice = Notices.About(who, doc);
        (notice.id, notice.num) = (id, num);
        return notice;
    }
}
