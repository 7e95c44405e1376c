using Client.battle.voyages;
using Client.boot;
using Client.data;
using Client.framework.gui;
using Engine.view;
using Engine.input;
using Engine.ui;
using Harbour.battle.voyages;
using Harbour.net;
using Harbour.ready;
using Protocol;
using Tests.voyage;

namespace Tests.battle;

/// <summary>The door of the dungeon voyages, and their settlement.</summary>
public sealed class DungeonTests : VoyageTest
{
    private const int Oak = 2101;

    private static down.Booty Stack(int id, int item, int count = 1) => new() { id = id, itemsn = item, count = count };

    private static (int, int)[] Contents(List<down.Booty> stacks) => [.. stacks.Select(static stack => (stack.itemsn, stack.count))];

    /// <summary>A trader, with four slots in his hold, who has quit before he picked. He has bought nothing, and offers would cover the booty.</summary>
    private static Voyage WithBooty(down.Booty[] held, params down.Booty[] raw) =>
        Voyage.AsCustomer().PutsToSea().AtHarbour(captain => (captain.State.treasure, captain.State.rawTreasure, captain.State.treasureNum) = ([.. held], [.. raw], 4))
            .LogsInAgain(closesWindows: false).Sees("副本结算");

    [Fact]
    public void A_run_brings_rare_bosses_and_opens_the_next_voyage_until_it_is_broken()
    {
        var game = Voyage.As(Ready.Trader).Taps("fubenBtn").Sees("在钟声礁中连续完美通关2次后解锁").Taps("钟声礁").Sees("首次进入免费").Sees("未进入全服排名");
        var (silver, compasses) = (game.Silver, Proxies.player.vo.fbnum);
        Assert.Equal(Status.OutOfTurn, game.Taps("fubenAlert/btn").IsOnRoute().Asks(new up.CompleteFuben()).Status);
        game.SailsTheVoyage().Taps("一键拾取").Taps("closeBtn").Sees("你战胜了副本内所有敌人");
        Assert.Equal(("0", "1", "1"), (game.Reads("perfectTxt0"), game.Reads("perfectTxt1"), game.Reads("bossTxt1")));
        Assert.Equal((silver, 10), (game.Silver, compasses));

        game.Taps("okBtn").Sees("以获得副本战利品").Taps("fubenBtn").Taps("钟声礁").Sees("本次进入追加1个稀有BOSS").Sees("VIP1可免费进入<color=#00FF00>3<");
        foreach (var (i, drop) in FubenData.GetFuben(1)!.lost.Index())
            Assert.Equal(drop.num > 1 ? Look.Grey : Look.Plain, game.Element($"iconGroup/{i}/icon").Get<Image>()!.Look);
        Assert.All(FubenData.fuben, static voyage => Assert.True(voyage.lost.Count <= Panel.Front!.Find("iconGroup").Children.Count, $"{voyage.name} needs more icons"));
        game.Taps("fubenAlert/btn").IsOnRoute().SailsTheVoyage();
        Assert.Contains(Proxies.player.vo.rawTreasure, static stack => stack.itemsn == 4101);
        var gold = game.Gold;
        game.Taps("传送").Taps("MoneyAlert/btn0").Taps("closeBtn").Sees("完美通关").Plays(10).Taps("okBtn").AgreesWithHarbour();
        Assert.True(game.Gold < gold && Proxies.player.vo.fbnum == 9);
        Assert.Contains(Proxies.player.vo.itemlist, static stack => stack.itemsn == 4101);

        game.Taps("fubenBtn").Sees("在钟声礁中掉落了").Sees("沉默的商船").Taps("钟声礁").Taps("fubenAlert/btn").IsOnRoute().Taps("退出").Taps("确定").Sees("制造舰船");
        Assert.Equal(("2", "0", 5), (game.Reads("perfectTxt0"), game.Reads("perfectTxt1"), game.LastTold<down.TreasureEnd>().leftBoss));
        Assert.Single(game.Shown, static text => text.Contains("副本戰利品"));
        game.Taps("closeBtn").Taps("fubenBtn").Sees("货还在").Taps("closeBtn").ArrivesAt("不来梅").AgreesWithHarbour();
        Assert.Empty(game.Harbours(static captain => captain.State.treasure));
    }

    [Fact]
    public void Only_what_was_picked_can_be_given_back_and_the_best_is_picked_first()
    {
        var game = WithBooty([Stack(1, Oak, 2), Stack(2, 6501)], Stack(3, Oak, 3), Stack(4, 201), Stack(5, 205), Stack(6, 204)).Sees("VIP3");
        game.Taps("iconGroup1/0");
        Assert.DoesNotContain(game.Asked, static it => it.cmd == CMD.TreasureUndo);
        Assert.Equal("5", game.Taps("content/row0").Reads("iconGroup1/0/txt"));
        Assert.Equal("2", game.Taps("iconGroup1/0").Reads("iconGroup1/0/txt"));

        game.Taps("一键拾取").Taps("content/row1").Sees("宝物舱已满").Taps("iconGroup1/3").Taps("content/row1");
        game.Presses(Key.Back).Sees("确定要丢弃").Presses(Key.Back).Sees("一键拾取").Taps("closeBtn").Taps("确定").Sees("稀有BOSS");
        Assert.Equal([(Oak, 5), (6501, 1), (205, 1), (201, 1)], Contents(Proxies.player.vo.treasure));
        Assert.Empty(game.Harbours(static captain => captain.State.rawTreasure));
    }

    [Theory]
    [InlineData(Faults.Kind.ClosedSocket)]
    [InlineData(Faults.Kind.Refused)]
    public void Booty_whose_settlement_was_lost_is_offered_again_before_the_next_voyage(Faults.Kind fault)
    {
        var game = WithBooty([], Stack(1, Oak, 2), Stack(2, 6501)).Taps("content/row0");
        game.Faults.Next(CMD.TreasureEnd, fault, Status.Busy);
        game.Taps("closeBtn").Taps("确定").Waits(TimeSpan.FromMinutes(4)).FindsTheMainScreen().AgreesInEverything();
        game.Taps("fubenBtn").Taps("钟声礁").Taps("fubenAlert/btn").Sees("副本结算");
        game.Taps("closeBtn").Taps("确定").Taps("okBtn").Taps("fubenBtn").Taps("钟声礁").Taps("fubenAlert/btn").IsOnRoute();
    }

    [Fact]
    public void An_order_given_on_a_voyage_waits_until_the_booty_is_sorted()
    {
        var game = Voyage.As(Ready.Trader).Taps("fubenBtn").Taps("钟声礁").Taps("fubenAlert/btn").IsOnRoute();
        game.Presses(Key.Back).Taps("btn0").Taps("哥本哈根").Taps("ep/btn1").Taps("cityGoAlert/btn0").SailsTheVoyage().Plays(30);
        game.Taps("一键拾取").Taps("closeBtn").Moors("哥本哈根");
    }

    [Fact]
    public void Booty_that_the_server_does_not_mind_keeps_nobody_from_the_next_voyage()
    {
        var game = Voyage.As(Ready.Trader);
        Proxies.player.vo.rawTreasure.Add(Stack(1, Oak));
        game.Taps("fubenBtn").Taps("钟声礁").Taps("fubenAlert/btn").IsOnRoute();
    }

    [Fact]
    public void A_settlement_refuses_what_cannot_be_and_changes_nothing()
    {
        var game = WithBooty([Stack(1, Oak), Stack(2, 2102), Stack(3, 2103)], Stack(4, 201), Stack(5, 202));
        game.AtHarbour(static captain => captain.State.stockNum = 0);
        (object, int)[] refused =
        [
            (new up.TreasureChoose { idlist = [4, 4] }, Status.NoBooty), (new up.TreasureChoose { idlist = [1] }, Status.NoBooty),
            (new up.TreasureChoose { idlist = [4, 5] }, Status.NoRoom), (new up.TreasureTransfer { idlist = [4] }, Status.NoRoom),
            (new up.TreasureUndo { id = 1 }, Status.NotPicked), (new up.GoFuben { fubenid = 1 }, Status.Busy),
        ];
        foreach (var (ask, status) in refused) Assert.Equal(status, game.Asks(ask).Status);
        game.AtHarbour(static captain => captain.State.stockNum = Proxies.player.vo.stockNum).AgreesWithHarbour();
        Assert.Equal((3, 2), game.Harbours(static captain => (captain.State.treasure.Count, captain.State.rawTreasure.Count)));
    }

    [Theory]
    [InlineData(true, 0, 0, 0, 0)]
    [InlineData(false, 1, 2, 0, 0)]
    [InlineData(false, 1, 3, 500, 0)]
    [InlineData(false, 0, 3, 500, 10)]
    public void An_entry_takes_a_compass_or_gold_and_a_free_entry_or_silver(bool isFirst, int compasses, int freeUsed, int silver, int gold)
    {
        var game = Voyage.As(Ready.Trader).AtHarbour(captain =>
        {
            captain.State.fbnum = compasses;
            captain.Keeps<VoyageLog>().voyages[1] = new() { wasEntered = !isFirst, freeToday = freeUsed };
        });
        var before = (game.Silver, game.Gold);
        game.Taps("fubenBtn").Taps("钟声礁").Taps("fubenAlert/btn");
        if (gold > 0) game.Sees("今日进入次数已用尽").Taps("仍然进入");
        game.IsOnRoute().AgreesWithHarbour();
        Assert.Equal((before.Silver - silver, before.Gold - gold, 0), (game.Silver, game.Gold, Proxies.player.vo.fbnum));
        int FreeEntries() => game.Gets<down.FubenWatch>(new up.FubenWatch { fubenid = 1 }).freenum;
        Assert.Equal(isFirst ? 3 : 0, FreeEntries());

        game.LogsInAgain(after: TimeSpan.FromDays(1));
        Assert.Equal((10, 3), (Proxies.player.vo.fbnum, FreeEntries()));
    }

    [Theory]
    [InlineData(99, null, Status.NoVoyage)]
    [InlineData(2, null, Status.VoyageLocked)]
    [InlineData(1, "哈瓦那", Status.WrongPlace)]
    public void Some_doors_stay_shut(int voyage, string? port, int status)
    {
        var game = Voyage.As(Ready.Trader);
        if (port is not null) game.IsMovedTo(port);
        Assert.Equal(status, game.Asks(new up.GoFuben { fubenid = voyage, isForced = true }).Status);
    }

    [Fact]
    public void A_price_that_was_not_told_is_not_paid()
    {
        var game = Voyage.As(Ready.Veteran).Taps("fubenBtn").Taps("钟声礁").Sees("本次掉落").Taps("closeBtn");
        game.Faults.Next(CMD.FubenWatch, Faults.Kind.Refused, Status.Busy);
        game.Taps("沉默的商船").Sees("玩家忙");
        Panel.GetPanel("fubenAlert")!.Find("btn").Get<Button>()!.Clicked!();
        Assert.False(game.Shows("本次掉落"));
        Assert.DoesNotContain(game.Plays(1).Asked, static it => it.cmd == CMD.GoFuben);

        Fuben.Show(FubenData.fubenTab.Count);
        game.Plays(1).Sees("钟声礁");
    }
}
