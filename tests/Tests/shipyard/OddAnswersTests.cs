using Client.boot;
using Client.data;
using Client.framework.gui;
using Client.net;
using Client.shipyard.formula;
using Client.shipyard.legends;
using Gallery.framework;
using Harbour.ready;
using Tests.voyage;

namespace Tests.shipyard;

/// <summary>The yard's windows before a server that says what the harbour never would.</summary>
public sealed class OddAnswersTests : VoyageTest
{
    private readonly Voyage game;
    private readonly Answers server;

    public OddAnswersTests()
    {
        game = Voyage.As(Ready.Veteran);
        Model.conn.ClearAll();
        server = Answers.Connect();
        game.TakeComplaints();
    }

    private void HasLogged(string complaint) => Assert.Contains(game.TakeComplaints(), line => line.Contains(complaint));

    [Fact]
    public void A_build_without_a_ship_and_with_an_unknown_item_still_ends()
    {
        server.With(new down.UpgradeTree()).With(new down.Boatyard())
            .With(new down.Compose { masterList = Proxies.ship.masterList, idleCaptainlist = [999], updateItem = [new() { stockId = 999, itemsn = 5, count = 1 }] });

        game.Taps("船厂").PicksShip(1).Taps("factoryship/btn").Taps("rankBtn").Sees("Velnorian");
        HasLogged("no new ship");
    }

    [Fact]
    public void The_build_panel_waits_unseen_and_closes_when_it_is_refused()
    {
        server.With(new down.UpgradeTree());
        game.Taps("船厂").PicksShip(1);
        Assert.Null(Panel.Front);

        server.With(new down.Boatyard(), status: 38);
        server.Answer(new down.Boatyard());
        game.Sees("制造数量");
        Proxies.item.DispatchEvent(Client.state.events.ItemEvent.ITEM_CHANGE);
        game.Sees("无船只");
        Assert.False(Panel.GetPanel("factoryship")!.isLiving);
    }

    [Fact]
    public void Nobody_races_for_a_legend()
    {
        server.With(new down.BoatyardYY { id = 21 }).With(new down.ComposeProgressYY { id = 21 });
        FactoryTree21.Show();

        game.Sees("领先者").Taps("factorytree21/btn").Sees("1/1").Sees("点击选船");
        HasLogged("ranking is empty");
    }

    [Fact]
    public void A_late_ranking_of_formulas_stays_off_the_tab_that_is_shown_by_then()
    {
        Formula.Show(2, 0);
        game.Sees("解锁详情");
        Formula.Show(0, 0);
        game.Sees("一键合成");

        server.Answer(new down.FormulaWatch());
        game.Waits(TimeSpan.FromSeconds(1));
        Assert.False(Panel.Front!.Find("intro").Active);
    }

    [Fact]
    public void A_formula_shorter_than_the_slots_is_combined_from_those_that_it_has()
    {
        protobufdata.Param.Formula formula = new() { id = 1, product = 70301, known_num = 2, material = [.. FormulaData.formula[0].material.Take(2)] };
        FormulaData.InitData([formula], FormulaData.cardCost, FormulaData.cardbag, FormulaData.formulaMaterial);
        server.With(new down.FormulaTryWatch { id = 1 }).With(new down.FormulaWatch());
        Formula.Show(2, 0);

        game.Sees("首位解锁者").Taps("货物解锁").Taps("自动放入").Taps("comboBtn");
        Assert.Equal(Protocol.CMD.FormulaCombo, server.Asked[^1].cmd);
        HasLogged("fewer materials");
    }
}
