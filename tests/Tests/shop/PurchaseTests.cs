using Client.boot;
using Client.boot.plat;
using Client.channels.pretend;
using Engine.device;
using Harbour.mail;
using Harbour.ready;
using Protocol;
using Protocol.shop;
using Tests.voyage;

namespace Tests.shop;

public sealed class PurchaseTests : VoyageTest
{
    private static string Receipts => Path.Combine(Device.Current.DataFolder, PretendStore.FileName);

    private static ushort Refusal(Voyage game, object ask) => game.Get<Harbour.net.GameServer>().Ask(game.RoleId, ask).Status;

    [Fact]
    public void A_cancelled_payment_changes_nothing_and_a_confirmed_one_brings_gold_and_leaves_no_secret_in_the_log()
    {
        var game = Voyage.AsCustomer();
        var gold = game.Gold;
        game.Orders("gold300").Sees("不会收取任何真实费用").Taps("取消").Plays(1).AgreesWithHarbour();
        Assert.Equal((gold, 0), (game.Gold, Proxies.player.vo.firstRecharge));

        var log = new List<string>();
        void Keep(LogLine line) => log.Add(line.Text);
        EngineLog.Received += Keep;
        game.PaysFor("gold300").AgreesWithHarbour();
        EngineLog.Received -= Keep;

        Assert.Equal((gold + 300, 2, 2), (game.Gold, Proxies.player.vo.vipLevel, Proxies.player.vo.firstRecharge));
        Assert.Equal("", File.ReadAllText(Receipts).Trim());
        var order = game.LastTold<down.PurchaseGoogle>().msg[..32];
        Assert.DoesNotContain(log, line => line.Contains(order));
    }

    [Theory]
    [InlineData("gold60", 0), InlineData("gold60", 1), InlineData("gold60", 2), InlineData("gold60", 3), InlineData("gold60", 4), InlineData("gold60", 5)]
    [InlineData("newbie", 0)]
    public void Killed_at_any_frame_after_the_receipt_the_goods_come_once(string product, int frames)
    {
        var game = Voyage.AsCustomer().Orders(product);
        var gold = game.Gold;
        game.Element("okBtn").Get<Engine.ui.Button>()!.Clicked!();
        game.Plays(frames / 30.0).LogsInAgain().Plays(1).LogsInAgain().Plays(1).AgreesWithHarbour();

        var byLetter = game.Harbours(static captain => captain.Keeps<Mailbox>().letters.Sum(static letter => letter.Award.Gold * (letter.Doc == 29 ? 1 : 0)));
        Assert.Equal(product == "newbie" ? 100 : 60, game.Gold - gold + byLetter);
        Assert.Equal("", File.ReadAllText(Receipts).Trim());
    }

    [Fact]
    public void Unpaid_and_forged_receipts_are_refused_and_another_captain_gains_nothing_by_a_true_one()
    {
        var game = Voyage.AsCustomer();
        var (buyer, gold) = (game.RoleId, game.Gold);
        var order = OrderSlip.Read(game.Gets<down.OrderGoogle>(new up.OrderGoogle { id = "gold60" }).msg)!.id;
        foreach (var receipt in (string[])["", order, order + new string('0', 32)])
            Assert.Equal(Status.BadRequest, Refusal(game, new up.PurchaseGoogle { purchaseData = receipt }));

        File.WriteAllText(Receipts, game.Get<Harbour.shop.pay.Orders>().Pay(order).receipt);
        game.LogsOut().LogsIn(game.Home.NewCaptain(Ready.Trader)).Plays(1).AgreesWithHarbour();
        Assert.Equal(gold, game.Gold);
        Assert.Equal(gold + 60, game.LogsOut().LogsIn(buyer).Gold);
    }

    [Fact]
    public void A_receipt_that_is_held_back_neither_passes_a_limit_nor_loses_the_goods()
    {
        var game = Voyage.AsCustomer();
        var (orders, gold) = (game.Get<Harbour.shop.pay.Orders>(), game.Gold);
        string Card() => OrderSlip.Read(game.Gets<down.OrderGoogle>(new up.OrderGoogle { id = "ever" }).msg)!.id;
        var (first, second) = (Card(), Card());
        var receipt = orders.Pay(first).receipt;
        Assert.Equal(Status.Claimed, orders.Pay(second).status);
        game.Gets<down.PurchaseGoogle>(new up.PurchaseGoogle { purchaseData = receipt });
        Assert.Equal(gold + 980, game.Plays(1).Gold);

        // This channel's receipts aren't looked for at a log-in.
        orders.Pay(OrderSlip.Read(game.Gets<down.OrderYyb>(new up.OrderYyb { id = "gold60", num = 2 }).msg)!.id);
        Assert.Equal(gold + 980 + 120, game.LogsInAgain().Gold);
    }

    [Fact]
    public void What_was_paid_while_the_link_was_down_is_there_when_it_is_up_again()
    {
        var game = Voyage.AsCustomer();
        string[] wares = ["gold300", "ever", Proxies.player.vo.fuliIapGift!.id];
        var ordered = Array.ConvertAll(wares, id => OrderSlip.Read(game.Gets<down.OrderYyb>(new up.OrderYyb { id = id, num = 1 }).msg)!.id);
        game.WithoutALink(() => Assert.All(ordered, order => Assert.Equal(Status.OK, game.Get<Harbour.shop.pay.Orders>().Pay(order).status)));
        game.Plays(90).AgreesInEverything();
    }

    [Fact]
    public void Packs_have_their_limits_until_the_next_day_or_week()
    {
        var game = Voyage.AsCustomer().PaysFor("gold60").PaysFor("gold60").PaysFor("gold60").PaysFor("ever");
        var gift = Proxies.player.vo.fuliIapGift!.id;
        game.PaysFor(gift).Taps("前往领取").Sees("限时礼包奖励");
        ushort Ordering(string id) => Refusal(game, new up.OrderGoogle { id = id });
        Assert.Equal([40, 107, 107, 20], new[] { "gold60", "ever", gift, "nothing" }.Select(id => (int)Ordering(id)));

        game.LogsInAgain(after: TimeSpan.FromDays(7));
        Assert.Equal([0, 107, 20, 0], new[] { "gold60", "ever", gift, Proxies.player.vo.fuliIapGift!.id }.Select(id => (int)Ordering(id)));
    }

    [Fact]
    public void Month_cards_add_up_and_pay_on_each_day_with_a_log_in()
    {
        var game = Voyage.AsCustomer().PaysFor("month").PaysFor("month");
        int Paid() => game.Harbours(static captain => captain.Keeps<Mailbox>().letters.Count(static letter => letter is { Doc: 4, Award.Gold: 100 }));
        game.LogsInAgain(after: TimeSpan.FromDays(1)).LogsInAgain().LogsInAgain(after: TimeSpan.FromDays(59));
        Assert.Equal((2, true), (Paid(), Proxies.player.vo.fuliPurchaseCard));
        game.LogsInAgain(after: TimeSpan.FromDays(1));
        Assert.Equal(2, Paid());
    }

    [Fact]
    public void A_device_without_the_store_sends_no_order()
    {
        var game = Voyage.AsCustomer();
        Proxies.pay.Purchase(Client.shop.pay.PayWay.All.Single(static way => way.Key == PayPlugins.Qihoo), "gold60");
        game.Sees("此设备无法支付");
        Assert.DoesNotContain(game.Asked, static it => it.cmd == CMD.PurchaseQihoo);
    }
}
