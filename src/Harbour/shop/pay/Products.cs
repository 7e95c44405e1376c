/*
 * Reads the product table and answers what each captain may buy, owns or has used up. The pages
 * sent to clients and the check in MustBeOnSale both work from the captain's Purchases, and both
 * settle ownership through IsOwned, so a pack shown as bought is also refused. Show copies that
 * record into the captain's state; it runs at log-in and has to run again after the record
 * changes, as the state doesn't follow by itself. Each Morning empties the day's counts and renews
 * the page of the weekly gift.
 */
using Harbour.data;
using Harbour.state;
using Harbour.time;
using Protocol.shop;

namespace Harbour.shop.pay;

/// <summary>What the stores offer a captain: gold packs, cards, the week's gift pack and the newcomer's.</summary>
public sealed class Products(HarbourTables own, Texts texts, Calendar calendar) : IHears<LoggingIn>, IHears<Morning>
{
    /// <summary>No real money is ever asked for.</summary>
    public string Currency => texts.Of("{0}演示币");

    private const int Daily = 1;

    /// <summary>
    /// Read at the first use and then kept. Product has no equality of its own, so the comparison
    /// with GiftOfTheWeek in MustBeOnSale works only because each lookup hands out the same row
    /// objects.
    /// </summary>
    public IReadOnlyList<Product> All => field ??= own.Read<Product>("product");

    public DateOnly Monday => Calendar.MondayOf(calendar.Today);

    /// <summary>
    /// The week's number, modulo the number of gift rows, lets the packs take turns in table order:
    /// with three packs, weeks 100, 101 and 102 give places 1, 2 and 0. There must be at least one
    /// gift row, or the remainder divides by zero.
    /// </summary>
    private Product GiftOfTheWeek => OfKind(Product.Gift)[Monday.DayNumber / 7 % OfKind(Product.Gift).Count];

    public List<Product> OfKind(string kind) => [.. All.Where(product => product.kind == kind)];

    public Product Named(string id) => All.FirstOrDefault(product => product.id == id) ?? throw new Refusal(Status.NoGoods);

    /// <summary>
    /// The used number is capped at the pack's limit, so a pack with limit 0, which means no limit,
    /// shows 0 used however many were bought.
    /// </summary>
    public down.PurchaseUI PurchaseUI(Captain captain, up.PurchaseUI ask) => new()
    {
        productList = [.. OfKind(Product.Gold).Select((pack, place) => new down.PurchaseUI.ProductInfo
        {
            id = pack.id, currency = Currency, fee = pack.fee, tongbao = pack.tongbao, resid = pack.resid, order = place,
            intro = pack.intro, limitType = Daily, limitNum = pack.limit, usedNum = Math.Min(pack.limit, Purchases.Seen(captain).today.GetValueOrDefault(pack.id)),
        })],
    };

    /// <summary>
    /// The days left don't count today: a card whose last day number is 30 above today's shows 30,
    /// and on the last day itself it shows 0.
    /// </summary>
    public down.PurchaseCardUI PurchaseCardUI(Captain captain, up.PurchaseCardUI ask) => new()
    {
        productList = [.. OfKind(Product.Card).Select((card, place) => new down.PurchaseCardUI.ProductInfo
        {
            id = card.id, currency = Currency, fee = card.fee, tongbao = card.tongbao, resid = card.resid, order = place, name = card.name,
            day = card.day, leftday = DaysLeft(captain, card), feiqian = card.feiqian, vipExp = card.vipExp,
        })],
    };

    /// <summary>0: the captain has no such card; <see cref="Product.ForEver"/>: one that never ends.</summary>
    public int DaysLeft(Captain captain, Product card) =>
        !Purchases.Seen(captain).cards.TryGetValue(card.id, out var last) ? 0 :
        card.day == Product.ForEver ? Product.ForEver : Math.Max(0, last - calendar.Today.DayNumber);

    /// <summary>
    /// Returns quietly if the purchase may go ahead and throws a Refusal otherwise. It records
    /// nothing.
    /// </summary>
    public void MustBeOnSale(Captain captain, Product product, int count)
    {
        var bought = Purchases.Seen(captain);
        // Gift packs, the newcomer's pack and endless cards are sold one at a time. The daily
        // limit isn't looked at for them; IsOwned stops the second purchase.
        var isSingle = product.kind is Product.Gift or Product.Newbie || product.day == Product.ForEver;
        if (product.kind == Product.Gift && product != GiftOfTheWeek) throw new Refusal(Status.NoGoods);
        if (IsOwned(bought, product)) throw new Refusal(Status.Claimed);
        // With a limit of 3 and 2 bought today, one more passes (3 > 3 is false) and two more are
        // refused (4 > 3).
        if (isSingle ? count > 1 : product.limit > 0 && bought.today.GetValueOrDefault(product.id) + count > product.limit) throw new Refusal(Status.SoldOutToday);
    }

    /// <summary>
    /// Show must come first: it fills in the newcomer's page even for a captain who has the pack,
    /// and would undo the clearing.
    /// </summary>
    public void Hear(LoggingIn deed)
    {
        Show(deed.Captain);
        // Its page says "bought" until the player leaves, and is gone after that.
        if (Purchases.Seen(deed.Captain).hasNewbiePack) deed.Captain.State.fuliIapNewbie = null;
    }

    public void Hear(Morning deed)
    {
        if (deed.Captain.Peek<Purchases>() is { today.Count: > 0 }) deed.Captain.Keeps<Purchases>().today.Clear();
        // Built anew each morning, because both the pack and the seconds left depend on the day.
        deed.Captain.State.fuliIapGift = GiftPage(Purchases.Seen(deed.Captain));
    }

    /// <summary>Brings what the state says of purchases up to date.</summary>
    public void Show(Captain captain)
    {
        var state = captain.State;
        var bought = Purchases.Seen(captain);
        // The claimed gift is tested first, since hasBought is still true after the claim.
        state.firstRecharge = bought.hasFirstGift ? OfferStage.Claimed : bought.hasBought ? OfferStage.Claimable : OfferStage.NotYet;
        // This counts entries and not days left, so a card that has run out still counts while its
        // entry is there.
        state.fuliPurchaseCard = bought.cards.Count > 0;
        state.fuliIapGift = GiftPage(bought);
        state.fuliIapNewbie = Page(OfKind(Product.Newbie)[0], bought);
    }

    /// <summary>
    /// A gift stops being owned by itself once the week's mark passes the saved one. A card with an
    /// end is never owned, so it can be bought again.
    /// </summary>
    private bool IsOwned(Purchases bought, Product product) => product.kind switch
    {
        Product.Gift => bought.giftWeek >= calendar.WeekMark,
        Product.Newbie => bought.hasNewbiePack,
        _ => product.day == Product.ForEver && bought.cards.ContainsKey(product.id),
    };

    /// <summary>
    /// The time left runs to next Monday, when GiftOfTheWeek moves on: one day and two hours before
    /// it, that is 93600 seconds.
    /// </summary>
    private down.IapGiftInfo GiftPage(Purchases bought) => Page(GiftOfTheWeek, bought, (int)(calendar.At(Monday.AddDays(7)) - calendar.Now).TotalSeconds);

    private down.IapGiftInfo Page(Product pack, Purchases bought, int lefttime = 0) => new()
    {
        id = pack.id, resid = pack.resid, currency = Currency, fee = pack.fee, body = $"<size=56>{pack.name}</size>\n{pack.intro}",
        originPrice = texts.Of("原价") + Pricing.Fee(Currency, pack.worth), money = pack.money, feiqian = pack.feiqian, pearl = pack.pearl,
        item = [.. pack.item.Select(static it => new down.IdNum { id = it.itemsn, num = it.count })],
        status = IsOwned(bought, pack) ? PackStatus.Bought : PackStatus.OnSale, lefttime = lefttime,
    };
}
