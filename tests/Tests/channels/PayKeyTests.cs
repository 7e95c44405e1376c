using Client.boot;
using Client.channels;
using Client.shop.pay;
using Harbour.ready;
using Harbour.shop.pay;
using Protocol;
using Protocol.shop;
using Tests.voyage;

namespace Tests.channels;

public sealed class PayKeyTests : VoyageTest
{
    private const string Pack = "gold60";

    private readonly Voyage game;

    public PayKeyTests()
    {
        Settings.Current = new Settings { Channels = [.. PayWay.All.Select(static way => way.Key), .. Channels.All.Select(static it => it.SignKey).OfType<string>()] };
        try { game = Voyage.As(Ready.Trader); }
        finally { Settings.Current = new Settings(); }
    }

    [Fact]
    public void Every_way_to_pay_brings_the_gold_of_all_its_units()
    {
        game.PaysFor(Pack);   // the first may bring more
        var before = game.Gold;
        var unit = game.PaysFor(Pack).Gold - before;
        Assert.True(unit > 0);
        Assert.All(PayWay.All, way =>
        {
            before = game.AtHarbour(static captain => captain.Keeps<Purchases>().today.Clear()).Gold;
            Proxies.pay.Purchase(way, Pack, 3);
            game.Plays(Voyage.Moment);
            if (Proxies.plat.Adapter(way.Adapter)!.channel.IsShell) PaysInItsPlace(way);
            else game.Taps("确认支付");
            Assert.Equal((way.Key, unit * (way.HasQuantity ? 3 : 1)), (way.Key, game.Plays(1).Gold - before));
        });
        game.AgreesWithHarbour();
    }

    [Theory]
    [InlineData("微信支付", CMD.PurchaseWeixinOrder)]
    [InlineData("支付宝", CMD.PurchaseAlipay)]
    public void Too_many_units_are_refused(string key, string answer)
    {
        Proxies.pay.Purchase(PayWay.All.Single(way => way.Key == key), Pack, 101);
        Assert.False(game.Plays(1).Shows("确认支付"));
        Assert.Equal(Status.BadRequest, game.Told.Single(it => it.cmd == answer).status);
    }

    private void PaysInItsPlace(PayWay way)
    {
        dynamic answer = game.Told.Last(it => it.cmd == way.Command).param;
        var payment = game.Get<Orders>().Pay(OrderSlip.Read((string)answer.msg)!.id);
        Proxies.bridge.Answer(way.Adapter, $"On{Proxies.plat.Adapter(way.Adapter)!.channel.Word}Pay", $$"""{"message":"{{payment.receipt}}"}""");
    }
}
