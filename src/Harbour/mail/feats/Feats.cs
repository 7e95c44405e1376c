using Harbour.data;
using Harbour.fleet;
using Harbour.saves;
using Harbour.shop;
using Harbour.state;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.mail.feats;

/// <summary>Tells a realm what its players have achieved. Each feat has a measure, so that nobody fills the screen with daily work.</summary>
public sealed class Feats(GameData tables, Notices notices)
    : IHears<StateChanged>, IHears<CrewRose>, IHears<PubRefreshed>, IHears<Studied>, IHears<BoughtInShop>, IHears<LevelAwardClaimed>
{
    /// <summary>A card trains a whole fleet at once, so only a ship that is ahead of all others is news, and only at every tenth level.</summary>
    public void Hear(StateChanged deed)
    {
        var captain = deed.Captain;
        if (captain.Seen.shiplist.MaxBy(static ship => ship.level) is not { } best) return;
        var known = captain.Peek<Fame>()?.shipLevel;
        if (known / Feat.ShipLevels >= best.level / Feat.ShipLevels) return;
        captain.Keeps<Fame>().shipLevel = best.level;
        // Captains from older saves, or made ready, have had theirs for long.
        if (known is not null && best.level >= Feat.FirstShipLevel) notices.Announce(captain.Realm, Feat.ShipRose(captain.Seen, best));
    }

    /// <summary>All draws of a level fell on one value.</summary>
    public void Hear(CrewRose deed)
    {
        if (deed.Member is { quality: >= Feat.Great } member && deed.Drawn.LastOrDefault(static level => level.detail.Count == 1) is { } lucky)
            notices.Announce(deed.Captain.Realm, Feat.CaptainGrew(deed.Captain.Seen, member, lucky));
    }

    /// <summary>In the chat alone: whoever then hires the captain is told of on every screen.</summary>
    public void Hear(PubRefreshed deed)
    {
        if (deed.Offer.FirstOrDefault(static row => row.quality >= Feat.Greatest) is not { } found) return;
        var notice = Feat.CaptainFound(deed.Captain.Seen, found.id, found.quality);
        notice.type = NoticeType.Chat;
        notices.Announce(deed.Captain.Realm, notice);
    }

    public void Hear(Studied deed)
    {
        if (tables.kungfu.Find(deed.Skill)?.quality >= Feat.Great) notices.Announce(deed.Captain.Realm, Feat.SkillLearned(deed.Captain.Seen, deed.Member, deed.Skill));
    }

    public void Hear(BoughtInShop deed)
    {
        if (deed is { Tab: ShopTabId.Starfish, IsFirst: true } && tables.Thing(deed.Itemsn)?.quality >= Feat.Great)
            notices.Announce(deed.Captain.Realm, Feat.PrizeBought(deed.Captain.Seen, deed.Itemsn, deed.Count));
    }

    /// <summary>Of several in a row the last.</summary>
    public void Hear(LevelAwardClaimed deed)
    {
        if (!deed.MoreWait && deed.Row.level >= Feat.FirstAwardLevel) notices.Announce(deed.Captain.Realm, Feat.LevelAward(deed.Captain.Seen, deed.Row));
    }

    [ProtoContract, SavedAs("fame")]
    private sealed class Fame
    {
        /// <summary>The best ship's when it last was news.</summary>
        [ProtoMember(1)] public int shipLevel;
    }
}
