using Harbour.state;
using Harbour.time;
using Protocol.shop;

namespace Harbour.shop.mall;

/// <summary>The shop at home and the Caribbean's.</summary>
public sealed class Shops(Stock stock, Calendar calendar) : IHears<LoggingIn>, IHears<Hinting>, IHears<HoursPassed>
{
    public down.ShopEnter ShopEnter(Captain captain, up.ShopEnter ask) => new()
    {
        tablist = Tabs(captain, inCaribbean: false), goodslist = Goods(captain, inCaribbean: false),
        lefttime = stock.SecondsLeft(stock.Shelf(ShopTabId.Random)), pearlLefttime = stock.SecondsLeft(stock.Shelf(ShopTabId.Pearl)),
    };

    public down.ShopEnterYY ShopEnterYY(Captain captain, up.ShopEnterYY ask) =>
        new() { tablist = Tabs(captain, inCaribbean: true), goodslist = Goods(captain, inCaribbean: true) };

    public down.ShopBuy ShopBuy(Captain captain, up.ShopBuy ask) => new() { updateGoods = Sell(captain, ask.id, ask.count, inCaribbean: false) };

    public down.ShopBuyYY ShopBuyYY(Captain captain, up.ShopBuyYY ask) => new() { updateGoods = Sell(captain, ask.id, ask.count, inCaribbean: true) };

    public down.RefreshShop RefreshShop(Captain captain, up.RefreshShop ask)
    {
        var card = captain.Depot.Stack(ask.stockId);
        var basket = stock.BasketOf(captain, stock.Shelf(card.itemsn switch
        {
            ShopTabId.RandomCard => ShopTabId.Random,
            ShopTabId.PearlCard => ShopTabId.Pearl,
            _ => throw new Refusal(Status.NoItem),
        }));
        captain.Depot.Take(card);
        basket.refreshes++;
        basket.bought.Clear();
        return new();
    }

    public void Hear(LoggingIn deed) => (deed.Captain.State.hintRandShop, deed.Captain.State.hintPearlShop) = News(deed.Captain);

    public void Hear(Hinting deed) => (deed.Hint.randShop, deed.Hint.pearlShop) = News(deed.Captain);

    public void Hear(HoursPassed deed)
    {
        // A machine that slept may have passed the hour of the change.
        if (deed.Captain.IsHere && calendar.Now.Hour % stock.Shelf(ShopTabId.Random).hours < deed.Hours) Hints.Push(deed.Captain);
    }

    private (bool Random, bool Pearl) News(Captain captain) => (stock.IsNews(captain, ShopTabId.Random), stock.IsNews(captain, ShopTabId.Pearl));

    private List<down.ShopTab> Tabs(Captain captain, bool inCaribbean) =>
        stock.Open(captain, inCaribbean).ConvertAll(static shelf => new down.ShopTab { id = shelf.id, name = shelf.name, intro = shelf.intro });

    private List<down.ShopGoods> Goods(Captain captain, bool inCaribbean) => [.. stock.Open(captain, inCaribbean).SelectMany(shelf => stock.Goods(captain, shelf))];

    private down.ShopGoods Sell(Captain captain, int id, int count, bool inCaribbean)
    {
        var goods = Goods(captain, inCaribbean).Find(it => it.id == id) ?? throw new Refusal(Status.NoGoods);
        // Clients may send whatever their hidden selector last held.
        if (ShopTabId.IsChanging(goods.tab)) count = 1;
        if (count < 1) throw new Refusal(Status.BadRequest);
        if (count > goods.max - goods.num) throw new Refusal(Status.SoldOutToday);

        var wares = Award.Item(goods.itemsn, goods.count * count);
        captain.Depot.MustHaveRoomFor(wares.Items);
        captain.Pay(new Price(goods.currency, Pricing.Each(goods)) * count);
        captain.Grant(wares);
        captain.Did(new BoughtInShop(captain, goods.tab, goods.itemsn, goods.count * count, IsFirst: goods.num == 0));
        stock.BasketOf(captain, stock.Shelf(goods.tab)).bought[id] = goods.num += count;
        return goods;
    }
}
