using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.state;
using Harbour.world.market;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean.crafting;

/// <summary>Jewels become caskets, and caskets badges. A recipe takes what it names, whichever stacks and amounts a client sends.</summary>
public sealed class Jeweller(GameData tables, Badges badges, CaptainDirectory directory, Notices notices) : IRoom, IHears<EnteringCaribbean>, IHears<Selling>
{
    public down.JewelCombo JewelCombo(Captain captain, up.JewelCombo ask)
    {
        var recipe = tables.formula_jewel.Named(ask.id);
        UseUp(captain, recipe.material, Status.JewelsMissing);
        var casket = Award.Item(recipe.product);
        captain.Depot.MustHaveRoomFor(casket.Items);
        captain.Grant(casket);
        Announce(captain, NoticeDoc.CasketFilled, recipe.product);
        return new() { product = recipe.product };
    }

    public down.BadgeCombo BadgeCombo(Captain captain, up.BadgeCombo ask)
    {
        var recipe = tables.formula_badge.Named(ask.id);
        var owner = directory.Of(captain);
        var unlocked = Badges.Of(owner);
        if (unlocked.Contains(recipe.id)) throw new Refusal(Status.BadgeOnlyOnce);
        if (tables.formula_badge.First(badge => badge.campid == recipe.campid && !unlocked.Contains(badge.id)) != recipe) throw new Refusal(Status.BadgesInOrder);
        UseUp(captain, recipe.material, Status.ThingsMissing);

        Badges.Unlock(owner, recipe.id);
        Announce(captain, NoticeDoc.BadgeWon, recipe.product);
        captain.Did(new BadgeUnlocked(captain, recipe.id));
        return new() { product = recipe.product, openBadge = Badges.Of(owner) };
    }

    public void Hear(EnteringCaribbean deed) => deed.Snapshot.openBadge = Badges.Of(directory.Of(deed.Captain));

    public void Hear(Selling deed)
    {
        if (!Berth.IsInCaribbean(deed.Captain.Seen.zone)) return;
        deed.Answer.badgeProfit = int.CreateSaturating(Math.Max(0, deed.Profit) * badges.Bonus(directory.Of(deed.Captain), BadgeEffect.Profit) / 100);
    }

    private static void UseUp(Captain captain, List<Param.ItemCount> materials, ushort refusal)
    {
        foreach (var material in materials) captain.Depot.Take(material.itemsn, material.count, refusal);
    }

    private void Announce(Captain captain, int doc, int item)
    {
        var notice = Notices.About(captain, doc);
        notice.id = item;
        notices.Announce(captain.Realm, notice);
    }
}
