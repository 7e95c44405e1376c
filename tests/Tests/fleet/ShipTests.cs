using Client.boot;
using Client.fleet.boarding;
using Client.fleet.cards;
using Client.framework.gui;
using Client.state;
using Harbour.assets;
using Harbour.net;
using Harbour.ready;
using Protocol;
using Tests.voyage;
using static Tests.voyage.Voyage;

namespace Tests.fleet;

/// <summary>The fleet's windows, against the harbour.</summary>
public sealed class ShipTests : VoyageTest
{
    [Fact]
    public void A_newcomer_hires_boards_and_fits_the_cabin_and_the_next_purchase_fills_the_larger_hold()
    {
        var game = As(Ready.Newcomer, prepare: static captain => captain.Grant(new Award { Silver = 5000 }));
        var hold = Flagship.volume;
        Proxies.menu.ShowHire();
        game.Taps("bgGroupLite/1/hireBtn").Sees("已有船长:2/30").Taps("closeBtn");
        var hired = Proxies.captain.captainlist[1];
        Assert.Equal((1, 7000), (hired.quality, game.Silver));

        Proxies.menu.ShowFleet();
        game.Taps("搭载船长").Chooses(hired).Taps("closeBtn");
        Assert.Equal([hired.captainid], Flagship.staff);
        game.Taps("info/iconGroup/4").Taps("iconGroup4/0").Taps("iconGroup/0").Sees("(+5)").Taps("equipchange/btn").Sees("卸下").Taps("closeBtn").Taps("closeBtn");
        game.Taps("btn1").Buys().AgreesWithHarbour();
        Assert.Equal(hold + 5, Flagship.cargo!.num);
    }

    [Fact]
    public void The_queue_is_ordered_by_taking_a_ship_out_and_sending_it_in_again()
    {
        var game = As(Ready.Trader, prepare: static captain => captain.Fleet.Launch(1));
        game.Taps("舰队").Taps("出战队列").Taps("txtListG/0/btn").Sees("出战队列已满");
        game.Taps("iconG/0").Taps("txtListG/0/btn").AgreesWithHarbour();
        Assert.Equal([2, 3, 4, 5, 1], Proxies.ship.masterList);
    }

    [Fact]
    public void A_cannon_is_swapped_and_the_ship_changes_by_what_was_shown()
    {
        var game = As(Ready.Trader, prepare: static captain => captain.Grant(Award.Item(201) + Award.Item(501)));
        var (attack, old) = (Flagship.attack2[0], Flagship.equipDetail!.pao[0]);
        game.Taps("舰队").Taps("变更装备").Taps("iconGroup1/0").Taps("iconGroup/1");
        var shown = int.Parse(game.Says("introTxt0").Split('(', ')')[1]);
        game.Taps("equipchange/btn").AgreesWithHarbour();
        Assert.True(shown < 0 && Flagship.attack2[0] == attack + shown, $"{attack} {shown} gave {Flagship.attack2[0]}");
        Assert.Equal(0, Proxies.item.GetItemByStock(old)!.shipid);

        var weak = Flagship.equipDetail!.pao[0];
        game.Taps("closeBtn").Taps("船只状态").Taps("自动装备").AgreesWithHarbour();
        Assert.Contains(old, Flagship.equipDetail!.pao);
        Assert.DoesNotContain(weak, Flagship.equipDetail.pao);
        game.Sees(Proxies.ship.GetPower().ToString()).Taps("全部卸下").AgreesWithHarbour();
        Assert.Equal((0, Flagship.lifemax), (Flagship.captain, Flagship.lifemax2));
    }

    [Fact]
    public void When_the_second_half_of_a_swap_is_refused_the_place_is_shown_empty()
    {
        var game = As(Ready.Trader).Taps("舰队").Taps("变更装备").Taps("iconGroup1/0").Taps("iconGroup/0");
        game.Faults.Next(CMD.Equip, Faults.Kind.Refused, Status.Busy);
        game.Taps("equipchange/btn").Sees("玩家忙").AgreesWithHarbour();
        Assert.False(game.CanTap("btnUnequip"));
    }

    [Fact]
    public void Cards_and_gold_bring_the_level_and_cost_the_price_that_were_shown_and_the_page_stays()
    {
        var game = As(Ready.Trader, prepare: static captain =>
        {
            for (var i = 0; i < 2; i++) captain.Fleet.Launch(8 - i);
        });
        var ship = Proxies.ship.shiplist[^1].shipid;
        game.Taps("舰队").Taps("fleet/page/nextBtn").Taps("升级").Taps("使用").Sees("请选择经验卡").Taps("row0/page/nextBtn").Taps("row0/page/nextBtn");
        var level = ShipLvUpCalc.CalcShip(Proxies.ship.GetShip(ship)!, 400);
        Assert.Contains($"{Proxies.ship.GetShip(ship)!.data!.name}可升到 {level} ", game.Says("ships/view/content/txt"));
        game.Taps("shiplvup/btn").Sees("0/8").Taps("closeBtn").Sees($"等级:{level}/20");
        Assert.Equal(("2/2", true), (game.Says("page/txt"), level > 1));

        var gold = game.Gold;
        game.Taps("btnAdd");
        var price = int.Parse(game.Says("money/txt"));
        game.Taps("btn0").Sees("等级:20/20").AgreesWithHarbour();
        Assert.True(price > 0 && game.Gold == gold - price);
        Assert.False(game.CanTap("btnAdd"));
    }

    [Fact]
    public void A_page_without_the_chosen_tab_shows_the_queue()
    {
        var game = As(Ready.Trader, prepare: static captain => Array.ForEach([1, 2], type => captain.Fleet.Launch(type)));
        game.Taps("舰队").Taps("tabs/3").Taps("fleet/page/nextBtn").Sees("操作").SeesNoMore("船长组合");
    }

    [Fact]
    public void Two_captains_of_a_combo_get_their_frame_and_the_totals_grow_by_what_it_says()
    {
        var game = As(Ready.Veteran, prepare: static captain => captain.State.itemlist.RemoveAll(static stack => stack.shipid == 1));
        game.Taps("舰队").Taps("全部卸下").Taps("搭载船长");
        var (cook, mender) = (Owned(102), Owned(103));
        game.Chooses(cook).Sees("同一组合");
        var life = Flagship.lifemax2;
        game.Chooses(mender).Sees("鱼汤与渔网").Sees("耐久+60").AgreesWithHarbour();
        Assert.Equal(life + mender.lifeAdd / 5 + 60, Flagship.lifemax2);

        game.Taps("comboBg0/button").Sees("最高加成:+90%").Taps("closeBtn").Taps("place/icon").SeesNoMore("鱼汤与渔网").AgreesWithHarbour();
        Assert.Equal((0, mender.captainid), (Flagship.captain, Flagship.staff.Single()));
        game.Taps("vice0/icon").AgreesWithHarbour();
        Assert.Empty(Flagship.staff);
        game.Taps("自动搭载").AgreesWithHarbour();
        Assert.Equal(Proxies.captain.captainlist.Where(static it => it.shipid is 0 or 1).Max(static it => it.power), Proxies.captain.GetCaptain(Flagship.captain)!.power);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_change_of_a_main_captain_closes_only_after_its_last_success(bool succeeds)
    {
        var game = As(Ready.Trader);
        var ashore = Proxies.captain.captainlist.First(static it => it.shipid == 0);
        CaptainChange.Show(Flagship);
        if (!succeeds) game.Faults.Next(CMD.Equip, Faults.Kind.Refused, Status.Busy);
        game.Taps("txtListG/1/icon").AgreesWithHarbour();
        Assert.Equal((succeeds ? ashore.captainid : 0, succeeds), (Flagship.captain, Panel.Front is null));
    }

    private static down.CaptainInfo Owned(int template) => Proxies.captain.captainlist.Single(it => it.id == template);
}
