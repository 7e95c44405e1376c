using Client.boot;
using Client.caribbean.promotion;
using Client.data;
using Engine.ui;
using Harbour.assets;
using Harbour.caribbean.promotion;
using Harbour.ready;
using Protocol.codes;
using Protocol.data;
using Protocol;
using Tests.voyage;

namespace Tests.caribbean;

public sealed class CraftTests : VoyageTest
{
    private const int PearlCasket = 7261, JadeCasket = 7262, ExplorersMedal = 6410;

    private static Voyage InHavana() => Voyage.As(Ready.Veteran, at: "哈瓦那");

    private static down.CaptainInfo Orange => Proxies.captain.captainlist.First(static member => Proxies.item.GetItemCount(810005 + member.id * 10) > 20);

    private static Voyage Chooses(Voyage game, int captainid) =>
        game.Taps("升阶").Sees("纹章效果").Taps($"row{Proxies.captain.captainlist.FindIndex(member => member.captainid == captainid)}");

    [Fact]
    public void Six_jewels_become_a_casket_and_that_a_badge()
    {
        var game = InHavana().Taps("合成").Taps("珠宝合成").Sees("珍珠珠宝匣").Taps("btn").Sees("珠宝合成成功").SeesNoMore("珠宝合成成功");
        Assert.Equal(1, Proxies.item.GetItemCount(PearlCasket));
        game.Taps("nextBtn").Taps("btn").Sees("尚未集齐所有珠宝");

        game.Taps("纹章解锁").Taps("解锁纹章").Sees("已解锁").SeesNoMore("新纹章").AgreesWithHarbour();
        Assert.Equal((0, true), (Proxies.item.GetItemCount(PearlCasket), Proxies.carib.IsBadgeOpen(1)));
        game.Taps("nextBtn").Taps("解锁纹章").Sees("尚未集齐所有道具");
        Assert.Single(game.Asked, static asked => asked.cmd == "BadgeCombo");
    }

    [Fact]
    public void The_task_of_the_first_badge_leads_to_it()
    {
        Voyage.As(Ready.Veteran, at: "哈瓦那", prepare: static captain => captain.State.titleId = 1)
            .Taps("爵位").Taps("船锚纹章").Sees("解锁纹章");
    }

    [Fact]
    public void Ship_materials_are_combined_and_a_bought_bag_keeps_them_in_the_grid()
    {
        var game = InHavana().Taps("合成").Taps("船材料合成").PicksCard(7401).PicksCard(7402).PicksCard(7405).Sees("60%的几率合成");
        game.Taps("comboBtn").Plays(3).SeesNoMore("几率合成").AgreesWithHarbour();
        Assert.NotEqual(0, game.LastTold<down.MaterialCombo>().product);

        game.Taps("获得卡片").Taps("bagG/0/getBtn").Plays(2).AgreesWithHarbour();
        Assert.Equal((true, false), (game.Shows("橡木肋板"), game.Shows("传奇卡")));
    }

    [Fact]
    public void Nine_promotion_cards_of_one_captain_make_a_golden_one()
    {
        var game = InHavana().Taps("合成").Taps("升阶卡合成");
        var (card, pearls) = (810005 + Orange.id * 10, Proxies.player.vo.pearl);
        game.Taps("qualityBg1/0").Taps("qualityBg1/0").Taps("qualityBg1/0").Taps("comboBtn").Plays(3).Taps("cardTab/1").Sees("真·传奇卡").AgreesWithHarbour();
        Assert.Equal((21, 1, pearls - 50), (Proxies.item.GetItemCount(card), Proxies.item.GetItemCount(card + 1), Proxies.player.vo.pearl));
    }

    [Fact]
    public void Badges_come_once_and_in_order_and_do_what_they_say()
    {
        var game = InHavana();
        int Status(int badge) => game.Asks(new up.BadgeCombo { id = badge }).Status;
        Assert.Equal((171, 170), (Status(1), game.Asks(new up.JewelCombo { id = 7 }).Status));

        game.AtHarbour(static captain => captain.Grant(Award.Item(PearlCasket, 3) + Award.Item(JadeCasket) + Award.Item(ExplorersMedal)));
        Assert.Equal([173, 0, 172, 0], new[] { 2, 1, 1, 2 }.Select(Status));
        Assert.Equal([1, 2], game.Gets<down.PlayYuanyang>(new up.PlayYuanyang()).openBadge);
        Assert.Equal(20 + 3, game.Gets<down.XunbaoUI>(new up.XunbaoUI { cityid = 43 }).freeXunnum);
        var sale = game.LoadsWhatIsWanted().Gets<down.ExSellYY>(new up.ExSellYY());
        Assert.InRange(sale.badgeProfit, sale.vipProfit * 9 / 10, sale.vipProfit * 11 / 10);    // 5 %, as the veteran's VIP level gives
        Assert.NotEqual(0, sale.badgeProfit);
    }

    [Fact]
    public void A_captain_becomes_a_legend_and_a_true_one_and_each_holder_makes_the_step_dearer()
    {
        var game = InHavana();
        var (id, template, power) = (Orange.captainid, Orange.id, Orange.power);
        var (legend, trueLegend) = (CaptainData.GetCapacity(template, CapacityType.LEGEND)!, CaptainData.GetCapacity(template, CapacityType.LEGEND_TRUE)!);
        var (card, holders) = (legend.material[0].itemsn, Proxies.carib.GetCaptainMaster(legend.id)?.num ?? 0);
        var (cards, silver) = (Proxies.item.GetItemCount(card), game.Silver);

        Chooses(game, id).Sees($"{cards}/{10 + 2 * holders}").Taps("capacity/btn").Sees("升阶成功").SeesNoMore("升阶成功").Sees("真·传奇卡").AgreesWithHarbour();
        Assert.Equal((cards - 10 - 2 * holders, silver - legend.price), (Proxies.item.GetItemCount(card), game.Silver));
        Assert.True(Proxies.captain.GetCaptain(id)!.power > power);
        Assert.Equal(holders + 1, Assert.Single(Proxies.carib.data!.upCapacitylist, info => info.upId == legend.id).num);
        game.Taps("capacity/btn").Sees("尚未集齐所有道具");

        game.AtHarbour(captain => captain.Grant(Award.Item(trueLegend.material[0].itemsn, 14))).Taps("helpBtn").Sees("100%").Taps("bg/closeBtn");
        game.Taps("capacity/btn").Sees("恭喜您拥有").Sees("人获得");
        Assert.Equal(Status.NoMoreStars, game.Asks(new up.UpCapacity { captainid = id }).Status);
        Assert.Contains(game.Gets<down.PalaceCaptain>(new up.PalaceCaptain()).upCapacitylist, info => info.upId == trueLegend.id);
    }

    [Fact]
    public void A_double_click_promotes_by_one_step()
    {
        var game = InHavana();
        var (id, template) = (Orange.captainid, Orange.id);
        game.AtHarbour(captain => captain.Grant(Award.Item(CaptainData.GetCapacity(template, CapacityType.LEGEND_TRUE)!.material[0].itemsn, 60)));
        Chooses(game, id).TapsTwice("capacity/btn").Plays(2);
        Assert.Equal(CapacityType.LEGEND, Proxies.captain.GetCaptain(id)!.capacity);
    }

    [Fact]
    public void Who_promotes_the_same_captain_as_another_player_pays_what_the_window_shows()
    {
        var game = InHavana();
        var (id, template) = (Orange.captainid, Orange.id);
        var legend = CaptainData.GetCapacity(template, CapacityType.LEGEND)!;
        Chooses(game, id);
        var (cards, needed) = (Proxies.item.GetItemCount(legend.material[0].itemsn), int.Parse(Markup.Strip(game.Reads("capacity/numTxt")).Split('/')[1]));
        game.Home.With(game.Home.NewCaptain(Ready.Veteran, "哈瓦那"), other =>
            game.Get<Promotions>().UpCapacity(other, new up.UpCapacity { captainid = other.Seen.captainlist.Find(member => member.id == template)!.captainid }));
        game.Taps("capacity/btn").Sees("升阶成功").AgreesWithHarbour();
        Assert.Equal(cards - needed, Proxies.item.GetItemCount(legend.material[0].itemsn));
    }

    [Fact]
    public void The_story_gives_the_gold_for_the_cards_of_any_first_legend()
    {
        var tables = InHavana().Get<GameData>();
        var dearest = tables.upcapacity.Where(static step => step.up_capacity == CapacityType.LEGEND).Max(static step => step.material[0].count + CapacityModel.Surcharge(step));
        var before = tables.main_task.Single(task => tables.main_task.Find(task.next_id)?.type == CaribGoal.Promotions);
        Assert.True(before.feiqian >= dearest * tables.card.First(static card => card is { type: 81, quality: 5 }).price_tongbao, $"It takes {dearest} cards.");
    }

    [Fact]
    public void Who_began_with_one_star_becomes_a_legend_too_with_bought_cards_but_must_be_orange_first()
    {
        const int hilda = 102, card = 811025;
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那", prepare: static captain =>
            (captain.State.captainlist.Find(static member => member.id == hilda) ?? captain.Crew.Hire(hilda)).quality = QualityType.QUALITY5);
        Chooses(game, Proxies.captain.captainlist.Single(static member => member.id == hilda).captainid).Sees("希尔达的传奇卡")
            .Taps("补满").Taps("购买道具").SeesNoMore("补满").Taps("capacity/btn").Sees("升阶成功").SeesNoMore("升阶成功").Sees("还魂鱼汤希尔达").AgreesWithHarbour();
        Assert.Equal(0, Proxies.item.GetItemCount(card));
        Assert.Equal(Status.NotOrange, game.Asks(new up.UpCapacity { captainid = Proxies.captain.captainlist[^1].captainid }).Status);
    }
}
