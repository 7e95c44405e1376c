using Harbour.battle;
using Harbour.data;
using Harbour.folk;
using Harbour.state;
using Harbour.world.sea;

namespace Harbour.caribbean.finds;

/// <summary>Draws what a step of the hunt brings.</summary>
public sealed class HuntEvents(Finds finds, CaptainDirectory directory, UsualPower usual, FolkAtSea sailors, Texts texts, Random chance)
{
    private const string MerchantsFace = "captain_317";

    private static readonly string[] PiratesFaces = ["captain_301", "captain_306", "captain_310", "captain_313", "captain_318"];

    private static readonly (int Type, string Odds)[] Kinds =
        [(HuntEvent.Chest, "chest"), (HuntEvent.Pirates, "pirates"), (HuntEvent.Merchant, "merchant"), (HuntEvent.Rival, "rival"), (HuntEvent.Rare, "rare")];

    public int DrawType() => chance.Weighted(Kinds, kind => finds.Number(kind.Odds)).Type;

    /// <summary>It takes the place of what was there.</summary>
    public void Lay(Captain captain, Trail trail, int type)
    {
        var met = trail.met = new down.XunbaoUI { type = type, status = HuntStatus.Waiting };
        var find = finds.Draw(captain.Seen, type == HuntEvent.Rare, chance);
        if (type != HuntEvent.Rival) met.itemlist.Add(new() { id = find.Item, num = type == HuntEvent.Merchant ? 2 : find.Count });   // clients show that 2
        switch (type)
        {
            case HuntEvent.Pirates:
                met.rolename = texts.Of("海盗");
                met.resid = chance.OneOf(PiratesFaces);
                met.power = PowerAgainst(captain);
                break;
            case HuntEvent.Merchant:
                NameSomebody(captain, met);
                met.resid = MerchantsFace;
                met.currency = CurrencyType.TYPE_TONGBAO;
                met.cost = find.Gold;
                break;
            case HuntEvent.Rival:
                NameSomebody(captain, met);
                met.xunNum = finds.Number("rival_steps");
                met.power = PowerAgainst(captain);
                break;
        }
    }

    private int PowerAgainst(Captain captain) =>
        (int)Math.Max(1, (long)usual.Against(directory.Of(captain)) * chance.Next(finds.Number("weakest"), finds.Number("strongest") + 1) / 100);

    private void NameSomebody(Captain captain, down.XunbaoUI met)
    {
        var folk = sailors.Of(captain.Realm, Berth.CaribbeanMap);
        var who = chance.OneOf(folk).State;
        met.rolename = who.name;
        met.server = who.server;
        met.plat = who.plat;
        met.titleId = who.titleId;
        met.sex = who.sex;
        met.resid = who.resid;
    }
}
