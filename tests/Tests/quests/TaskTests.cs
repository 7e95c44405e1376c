using Client.boot;
using Client.data;
using Client.framework.gui;
using Client.state.events;
using Engine.input;
using Harbour;
using Harbour.assets;
using Harbour.battle;
using Harbour.boot;
using Harbour.fleet;
using Harbour.quests.tasks;
using Harbour.ready;
using Harbour.shipyard;
using Harbour.world;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.quests;

public sealed class TaskTests : VoyageTest
{
    private const int NotHeld = 99, NotDone = 102, Pirates = 5;

    private static down.PlayGame Vo => Proxies.player.vo;

    private static void BeatsPirates(Captain captain, int count)
    {
        for (var i = 0; i < count; i++) captain.Did(new Fought(captain, BattleKind.Pirate, HasWon: true));
    }

    [Theory]
    [InlineData("卑尔根", "你已经位于该城市了")]
    [InlineData("不来梅", "目的地:卑尔根")]
    public void A_card_that_wants_goods_leads_to_the_port_that_sells_them(string at, string seen) => Voyage
        .As(Ready.Trader, at, prepare: static captain => captain.State.mainTask = new down.TaskInfo { id = 13, status = TaskStage.Running })
        .Taps("task/main").Sees(seen);

    [Fact]
    public void A_double_click_on_the_card_claims_and_does_not_set_out_for_the_next_step()
    {
        const int beforeAVoyage = 209;
        var game = Voyage.As(Ready.Veteran, prepare: static captain => captain.State.mainTask = new() { id = beforeAVoyage, status = TaskStage.Done, num = 99 });
        game.TapsTwice("task/main").Plays(2);
        Assert.Equal((beforeAVoyage + 1, ZoneType.ZONE_TYPE_CITY), (Proxies.task.mainTask!.id, Vo.zone!.type));
    }

    [Fact]
    public void Quick_clicks_on_the_card_claim_whatever_is_done()
    {
        var game = Voyage.As(Ready.Trader).AtHarbour(static captain => captain.State.dailyTask.ForEach(static task => task.status = TaskStage.Done)).LogsInAgain();
        game.Hammers("task/day").AgreesWithHarbour();
        Assert.DoesNotContain(Vo.dailyTask, static task => task.status == TaskStage.Done);
    }

    [Fact]
    public void A_daily_task_is_tracked_followed_and_claimed_once()
    {
        var game = Voyage.As(Ready.Trader).Taps("taskBtn").Sees("早市").Taps("nextBtn").Sees("海峡清道夫").Taps("day/1/s");
        Assert.Equal((NotDone, NotHeld), ((int)game.Asks(new up.DailyTaskSubmit { id = Pirates }).Status, (int)game.Asks(new up.DailyTaskSubmit { id = 21 }).Status));
        game.Taps("closeBtn").AtHarbour(static captain => BeatsPirates(captain, 1)).LogsInAgain();
        Assert.Equal("打敗海盜，還差2夥", game.Reads("task/day/intro"));

        var silver = game.AtHarbour(static captain => BeatsPirates(captain, 2)).Silver;
        game.Taps("task/day").AgreesWithHarbour();
        Assert.Equal(silver + TaskData.GetDayTask(Pirates)!.money, game.Silver);
        Assert.Equal(Status.Claimed, game.Asks(new up.DailyTaskSubmit { id = Pirates }).Status);

        game.Taps("taskBtn").Taps("day/0/btn").Sees("城市货物");
    }

    [Fact]
    public void Midnight_deals_the_day_anew_and_announces_the_bounties_once()
    {
        var game = Voyage.As(Ready.Trader, prepare: static captain => captain.Keeps<Owner>().isGuest = true).AtHarbour(static captain => BeatsPirates(captain, 3));
        game.Taps("task/day");
        Assert.Contains(Vo.dailyTask, static task => task.id == 31);
        game.AtHarbour(static captain => (captain.Keeps<Owner>().isGuest, captain.State.rewardTask) = (false, [])).LogsInAgain();

        game.AtHarbour(static captain => captain.State.dailyTask[0].status = TaskStage.Done);
        var unclaimed = TaskData.GetDayTask(Vo.dailyTask[0].id)!;

        game.Waits(TimeSpan.FromHours(16)).Sees("新的悬赏");
        Assert.Equal(unclaimed.money, Assert.Single(game.LettersOf(0)).Award.Silver);
        Assert.Equal([1, 2, 3, 4, 5, 6, 7, 30], Vo.dailyTask.Select(static task => task.id));
        Assert.All(Vo.dailyTask, static task => Assert.Equal(0, task.num));
        Assert.Equal(VipData.GetDataByVipLevel(Vo.vipLevel)!.reward_max, Vo.rewardTask.DistinctBy(static task => task.id).Count());
        Assert.False(game.LogsInAgain(closesWindows: false).Plays(1).Shows("新的悬赏"));

        game.AtHarbour(static captain => captain.State.rewardTask.Clear()).LogsInAgain(TimeSpan.FromDays(2), closesWindows: false);
        game.Sees("新的悬赏").Sees(TaskData.GetWantedTask(Vo.rewardTask[0].id)!.name).Taps("tasknew").Sees("新的悬赏").Presses(Key.Back).SeesNoMore("新的悬赏").Sees("公告");
    }

    [Fact]
    public void What_was_done_while_the_link_was_down_can_be_claimed()
    {
        var game = Voyage.As(Ready.Trader);
        game.Home.Traffic.Links[0].Close();
        game.AtHarbour(static captain => BeatsPirates(captain, 3)).Waits(TimeSpan.FromMinutes(2)).Plays(2).Taps("task/day").AgreesWithHarbour();
        Assert.DoesNotContain(Vo.dailyTask, static task => task.id == Pirates);
        Assert.False(game.Shows("新的悬赏"));
    }

    [Fact]
    public void A_port_opens_though_the_answer_that_said_so_was_lost()
    {
        const int before = 11;
        var game = Voyage.As(Ready.Newcomer, prepare: static captain => captain.State.mainTask = new() { id = before, status = TaskStage.Done });
        game.Home.Traffic.Links[0].Close();
        game.AtHarbour(captain => game.Get<Story>().MainTaskSubmit(captain, new())).Waits(TimeSpan.FromMinutes(2)).Plays(2).Taps("task/main").Sees("目的地:卑尔根");
    }

    [Fact]
    public void The_first_change_of_a_bounty_is_free_and_the_next_costs_gold()
    {
        var game = Voyage.As(Ready.Trader).Taps("taskBtn").Taps("tab/2");
        var (first, gold) = (Vo.rewardTask[0].id, game.Gold);
        game.Taps("refreshBtn").Sees("放弃当前任务").Taps("okBtn").Sees("新的悬赏").Taps("tasknew");
        Assert.Equal((false, gold), (Vo.rewardTask.Exists(task => task.id == first), game.Gold));
        Assert.Same(Vo.rewardTask[0], Proxies.task.watchWantedTask);
        Assert.Equal(Status.BadRequest, game.Asks(new up.RewardTaskChange { id = Vo.rewardTask[0].id }).Status);

        Vo.achievement.Clear();
        Vo.rewardTask[0].status = TaskStage.Done;
        Proxies.task.DispatchEvent(TaskEvent.TASK_UPDATE);
        game.Taps("refreshBtn").Sees("未领取的奖励").Sees("强制刷新").Taps("MoneyAlert/btn0").Taps("tasknew").AgreesWithHarbour();
        Assert.False(Panel.Front!.Find("alertPoint").Active);
        Assert.Equal(gold - VariableData.RewardTaskCost(), game.Gold);
        Assert.Equal(NotHeld, game.Asks(new up.RewardTaskChange { id = 901, isForced = true }).Status);

        // No letter is for the port where the captain lies, and no goods are wanted that are aboard: that would be done at once.
        game = Voyage.As(Ready.Trader, at: "里斯本", camp: CampType.CAMP_W, prepare: static captain =>
        {
            captain.Grant(new Award { Gold = 10_000 });
            foreach (var (ship, goods) in captain.Fleet.Queue.Zip([11, 5, 60])) ship.cargo = new() { goodsid = goods, num = 1 };
        });
        for (var (i, id) = (0, Vo.rewardTask[0].id); i < 40; i++)
        {
            var drawn = game.Gets<down.RewardTaskChange>(new up.RewardTaskChange { id = id, isForced = true }).updateRewardTask!;
            Assert.Equal(TaskStage.Running, drawn.status);
            id = drawn.id;
        }
    }

    [Theory]
    [InlineData(null)]
    [InlineData("哈瓦那")]
    public void Whoever_holds_as_many_bounties_as_VIP_allows_can_still_change_one(string? port)
    {
        var game = Voyage.As(Ready.Veteran, port, prepare: static captain => (captain.State.vipLevel, captain.State.openGoods, captain.State.rewardTask) = (15, [], []));
        game.LogsInAgain(TimeSpan.FromDays(1)).Taps("taskBtn").Taps("tab/2").Sees("1/8").Taps("refreshBtn").Taps("okBtn").Sees("新的悬赏");
    }

    [Fact]
    public void Bounties_say_from_which_level_on_they_come()
    {
        const int letter = 6701;
        var game = Voyage.As(Ready.Newcomer, prepare: static captain =>
        {
            captain.State.roleLevel = 10;
            captain.Grant(Award.Item(letter));
        });
        game.Taps("taskBtn").Taps("tab/2").Sees("贸易等级达到11后");
        Proxies.item.UseDepot(game.Stack(letter), null);
        game.Sees("贸易等级不够");
    }

    [Fact]
    public void An_achievement_pays_once_and_stays()
    {
        var game = Voyage.As(Ready.Newcomer).AtHarbour(static captain => captain.Did(new Sold(captain, 13, [], 100_000)));
        var gold = game.Gold;
        game.Taps("taskBtn").Sees("每天都有新任务").Taps("tab/3").Taps("领取奖励").AgreesWithHarbour();
        Assert.Equal((gold + 20, false), (game.Gold, game.Shows("领取奖励")));
        Assert.Equal(Status.Claimed, game.Asks(new up.AchievementSubmit { id = 1 }).Status);
        game.LogsInAgain();
        Assert.Equal(TaskStage.Finished, Vo.achievement.Single(static task => task.id == 1).status);
    }

    [Fact]
    public void The_timed_gift_counts_down_behind_other_views_and_offline()
    {
        var game = Voyage.As(Ready.Newcomer).Taps("mainTimeAward/face").Plays(30);
        Assert.DoesNotContain(game.Asked, static packet => packet.cmd == CMD.TimeTaskSubmit);
        Assert.Equal(NotDone, game.Asks(new up.TimeTaskSubmit()).Status);
        Proxies.scene.DispatchEvent(SceneProxy.FACTORY_SHOW);
        Proxies.scene.DispatchEvent(SceneProxy.FACTORY_CLOSE);

        game.Sees("可领取", within: 31).Taps("mainTimeAward/face").Sees("剩余0");
        Assert.Equal(3500, game.Silver);
        for (var gift = 2; gift <= TaskData.timeAward.Count; gift++) game.LogsInAgain(TimeSpan.FromHours(2)).Taps("mainTimeAward/face").AgreesWithHarbour();
        Assert.False(game.CanTap("mainTimeAward/face"));
        Assert.Equal(Status.Claimed, game.Asks(new up.TimeTaskSubmit()).Status);
    }

    [Fact]
    public void The_timed_gift_counts_down_from_a_log_in_behind_which_there_is_no_main_screen() =>
        Voyage.As(Ready.Newcomer).EntersPassage().Plays(20).LogsInAgain().Plays(20).IsAfloat().Sees("可领取", within: 20);

    [Fact]
    public void A_captain_from_before_the_story_gets_it_and_its_last_step_ends_it()
    {
        var game = Voyage.As(Ready.Newcomer, camp: CampType.CAMP_W, prepare: static captain => captain.State.mainTask = new() { status = TaskStage.Finished });
        Assert.Equal(101, Proxies.task.mainTask!.id);

        game = Voyage.As(Ready.Veteran, prepare: static captain => captain.State.mainTask = new() { id = 248, status = TaskStage.Done });
        game.Taps("task/main").Until("the story's card is gone", () => !game.CanTap("task/main")).Taps("taskBtn").Taps("tab/0").Sees("你已经完成所有任务").AgreesWithHarbour();
        Assert.Equal(Status.Claimed, game.Asks(new up.MainTaskSubmit()).Status);
    }

    [Fact]
    public void Who_is_sent_for_oranges_and_has_them_aboard_is_done()
    {
        const int before = 205, forOranges = 206, oranges = 26;
        var game = Voyage.As(Ready.Trader, prepare: static captain =>
        {
            Buys(captain, oranges);
            captain.State.mainTask = new() { id = before, status = TaskStage.Done };
        });
        game.Taps("task/main").Until("the next step is done, too", static () => Proxies.task.mainTask is { id: forOranges, status: TaskStage.Done }).AgreesWithHarbour();

        // An older save may wait for another load.
        game.AtHarbour(static captain => captain.State.mainTask = new() { id = forOranges, status = TaskStage.Running }).LogsInAgain().AgreesWithHarbour();
        Assert.Equal(TaskStage.Done, Proxies.task.mainTask!.status);
    }

    [Fact]
    public void Tasks_without_a_row_are_not_shown()
    {
        var unknown = new down.TaskInfo { id = 7777, status = TaskStage.Done, isNew = true };
        var game = Voyage.As(Ready.Newcomer).AtHarbour(captain =>
            captain.Tell(new down.TaskUpdate { updateMainTask = unknown, updateDailyTask = [unknown], updateRewardTask = [unknown] }));
        Assert.DoesNotContain(["task/main", "task/day", "task/wanted"], game.CanTap);
        game.Taps("taskBtn").Taps("tab/0").Sees("你已经完成所有任务").Taps("tab/2").Sees("每天都有新任务");
    }

    private static readonly (int Type, int[] Param, Func<Captain, CaptainsDeed> Counts, Func<Captain, CaptainsDeed> DoesNot)[] Counted =
    [
        (2, [6, 96, 2], static c => new Stopped(c, 2, 7, 95), static c => new Stopped(c, 1, 6, 96)),
        (5, [15], static c => Buys(c, 15), static c => Buys(c, 14)),
        (6, [500], static c => new Sold(c, 2, [], long.MaxValue / 2), static c => new Sold(c, 2, [], -900)),
        (8, [7, 2], static c => new Built(c, 7, 2), static c => new Built(c, 1, 2)),
        (10, [1], static c => new VoyageEnded(c, 3, true, false), static c => new VoyageEnded(c, 3, false, false)),
        (12, [1], static c => new Fought(c, BattleKind.Pirate, true), static c => new Fought(c, BattleKind.Pirate, false)),
        (12, [1], static c => new Fought(c, BattleKind.Boss, true), static c => new Fought(c, BattleKind.Captain, true)),
        (13, [3], static c => new CrewRose(c, 3), static c => new Hired(c)),
        (14, [4, 1], static c => new VoyageEnded(c, 4, true, false), static c => new VoyageEnded(c, 5, true, true)),
        (29, [1], static c => new Fought(c, BattleKind.RankingMatch, false), static c => new Fought(c, BattleKind.Captain, true)),
        (30, [1], static c => new Shared(c), static c => new AccountBound(c)),
    ];

    private static Bought Buys(Captain captain, int goods)
    {
        captain.Fleet.Queue[0].cargo = new() { goodsid = goods, num = 1 };
        return new(captain, 2, goods, 1);
    }

    [Fact]
    public void Each_goal_counts_its_own_deeds_only() => Voyage.As(Ready.Newcomer).AtHarbour(static captain => Assert.All(Counted, goal =>
    {
        var row = new protobufdata.Param.Task { type = goal.Type, param = [.. goal.Param] };
        var task = Goals.Begin(row, captain);
        down.TaskInfo? After(CaptainsDeed deed)
        {
            captain.Did(deed);
            return Goals.After(task, row, captain, deed);
        }
        Assert.Null(After(goal.DoesNot(captain)));
        Assert.Equal(TaskStage.Done, After(goal.Counts(captain))?.status);
    }));

    [Fact]
    public void Texts_never_count_below_nothing_or_beyond_all()
    {
        Voyage.As(Ready.Newcomer);
        string Intro(int type, int goal, int num) => Proxies.task.GetIntro(new() { num = num }, new() { type = type, param = [goal] }, "{0}/{1}");
        Assert.Equal(["3/0", "3/33", "100/100", "0/100", "{0}/{1}"], [Intro(29, 3, 5), Intro(6, 3, 1), Intro(6, 100, 150), Intro(6, 0, 0), Intro(77, 1, 1)]);
    }
}
