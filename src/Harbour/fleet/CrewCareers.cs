using Harbour.battle;
using Harbour.data;
using Harbour.mail;
using Harbour.saves;
using messages.down;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.fleet;

/// <summary>A captain's life in the player's service: paid levels, re-training, stars and the dismissal.</summary>
public sealed class CrewCareers(GameData tables, Battles battles, Notices notices) : IRoom
{
    private const int Values = 4;

    public down.CaptainUpgrade CaptainUpgrade(Captain captain, up.CaptainUpgrade ask)
    {
        var member = BelowCap(captain, ask.captainid);
        if (member.upgradeFreenum > 0) member.upgradeFreenum--;
        else captain.Pay(Price.Gold(tables.level.Find(member.level)!.captain_upgrade));
        Raise(captain, member, only: 0);
        return new() { updateCaptain = member };
    }

    public down.CaptainExcite CaptainExcite(Captain captain, up.CaptainExcite ask)
    {
        var member = BelowCap(captain, ask.captainid);
        if (ask.type is < 1 or > Values || member.quality < QualityType.QUALITY4) throw new Refusal(Status.BadRequest);
        captain.Pay(Price.Gold((tables.excite.FirstOrDefault(row => member.exciteNum <= row.num[1]) ?? tables.excite[^1]).cost));
        member.exciteNum++;
        Raise(captain, member, only: ask.type);
        ExcitedLevels(captain, member).Add(member.level);
        return new() { updateCaptain = member };
    }

    public down.CaptainDemote CaptainDemote(Captain captain, up.CaptainDemote ask)
    {
        var member = AtRest(captain, ask.captainid);
        if (member.level <= 1) throw new Refusal(Status.NeverRose);
        if (captain.Depot.OfType(ItemType.typeReup) is { } card) captain.Depot.Take(card);
        else captain.Pay(Price.Gold(tables.Setting("demote")));

        member.upgradeDetail.RemoveAll(entry => entry.level == member.level);
        ExcitedLevels(captain, member).Remove(member.level);
        member.exp = Math.Min(member.exp, tables.level.Find(member.level)!.captain_exp - 1);
        member.level--;
        member.upgradeFreenum++;
        return new() { updateCaptain = member };
    }

    public down.CaptainExciteDetail CaptainExciteDetail(Captain captain, up.CaptainExciteDetail ask) =>
        new() { updateCaptain = captain.Crew.Member(ask.captainid) };

    /// <summary>Back to level 1. What excitations have brought stays, as the history's one entry for that level.</summary>
    public down.UpStar UpStar(Captain captain, up.UpStar ask)
    {
        var member = AtRest(captain, ask.captainid);
        if (member.quality >= QualityType.QUALITY5) throw new Refusal(Status.NoMoreStars);
        var star = tables.upstar.Named(member.quality, Status.NoMoreStars);
        captain.Depot.Spend(star.material, ask.stocklist);
        captain.Pay(Price.Silver(star.price));

        var excited = ExcitedLevels(captain, member);
        List<CaptainInfo.UpgradeData> kept = [.. member.upgradeDetail.Where(it => it.level == 1 || excited.Contains(it.level)).SelectMany(static it => it.detail)];
        member.upgradeDetail = kept.Count == 0 ? [] : [new() { level = 1, detail = kept }];
        excited.Clear();
        member.quality++;
        member.level = 1;
        member.exp = 0;

        if (member.quality >= QualityType.QUALITY4) notices.Announce(captain.Realm, CrewNotices.Of(captain, NoticeDoc.CaptainStarred, member));
        return new() { updateCaptain = member };
    }

    public down.Fire Fire(Captain captain, up.Fire ask)
    {
        var member = AtRest(captain, ask.captainid);
        if (member.capacity == CapacityType.MASTER) throw new Refusal(Status.PlayerStays);
        captain.Crew.Dismiss(member);
        captain.Keeps<Excitations>().byMember.Remove(member.captainid);
        if (member.shipid != 0) Fitting.MustHoldCargo(captain, captain.Fleet.Ship(member.shipid), Status.CargoNeedsCaptain);
        return new();
    }

    /// <summary>Sells at once what a star or a ship still lacks.</summary>
    public down.BuyDirect BuyDirect(Captain captain, up.BuyDirect ask)
    {
        battles.RefuseIfFighting(captain);
        if (ask.itemlist.Count == 0 || ask.itemlist.Exists(static it => it.num <= 0)) throw new Refusal(Status.BadRequest);
        foreach (var wish in ask.itemlist)
            captain.Pay(Price.Gold(tables.Thing(wish.id) is { price_tongbao: > 0 } item ? item.price_tongbao : throw new Refusal(Status.NoGoods)) * wish.num);
        var things = ask.itemlist.ConvertAll(static wish => new Param.ItemCount { itemsn = wish.id, count = wish.num });
        captain.Depot.MustHaveRoomFor(things);
        captain.Grant(Award.Things(things));
        return new();
    }

    private static void Raise(Captain captain, CaptainInfo member, int only)
    {
        captain.Crew.Raise(member, only: only);
        if (member.level >= captain.Crew.LevelCap) member.exp = 0;
    }

    private CaptainInfo BelowCap(Captain captain, int captainid)
    {
        var member = AtRest(captain, captainid);
        return member.level < captain.Crew.LevelCap ? member : throw new Refusal(Status.CaptainAtCap);
    }

    private CaptainInfo AtRest(Captain captain, int captainid)
    {
        battles.RefuseIfFighting(captain);
        return captain.Crew.Member(captainid);
    }

    private static List<int> ExcitedLevels(Captain captain, CaptainInfo member)
    {
        var byMember = captain.Keeps<Excitations>().byMember;
        return (byMember.GetValueOrDefault(member.captainid) ?? (byMember[member.captainid] = new())).levels;
    }

    /// <summary>The history doesn't say which of its levels were excited.</summary>
    [ProtoContract, SavedAs("excited levels")]
    private sealed class Excitations
    {
        [ProtoMember(1)] public Dictionary<int, LevelList> byMember = [];
    }

    [ProtoContract]
    private sealed class LevelList
    {
        [ProtoMember(1)] public List<int> levels = [];
    }
}
