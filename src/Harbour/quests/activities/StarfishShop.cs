using Harbour.mail;
using Harbour.quests.activities.runs;

namespace Harbour.quests.activities;

/// <summary>What starfish buy. The mall sells it; clients ask for it once, so it is the same in every run.</summary>
public sealed class StarfishShop(Schedule schedule, ActivityTables tables, Letters letters) : IHears<RunsDayOver>
{
    /// <summary>New records each time. "max" is the limit of a week.</summary>
    public List<down.ShopGoods> Goods => tables.Wares.ConvertAll(static ware => new down.ShopGoods
    {
        id = ware.id, order = ware.id, tab = ShopTabId.Starfish, itemsn = ware.itemsn, count = 1, proportion = 1,
        price = ware.price, currency = CurrencyType.TYPE_STARFISH, max = ware.max,
    });

    public bool IsOn(Captain captain) => schedule.Open(captain).Any(static run => run.Type == ActType.Starfish);

    public down.TimedStarfishWatch TimedStarfishWatch(Captain captain, up.TimedStarfishWatch _) => new() { goodslist = Goods };

    public void Hear(RunsDayOver deed)
    {
        var captain = deed.Captain;
        if (deed is not { Run.Type: ActType.Starfish, HasEnded: true } || captain.Seen.starfish is not (> 0 and var left)) return;
        captain.Pay(Price.Starfish(left));
        var count = int.CreateSaturating(left);
        letters.Send(captain, new Letter(LetterDoc.StarfishToPearls) { Param = new() { num = count, num2 = count }, Award = new() { Pearls = left } });
    }
}
