using Client.boot;
using Client.data;
using Harbour.caribbean;
using Harbour.ready;
using Protocol;
using Protocol.codes;
using Protocol.data;
using Tests.voyage;

namespace Tests.caribbean;

public sealed class CaribTaskTests : VoyageTest
{
    private static Voyage Steps(Voyage game, int count) => game.AtHarbour(captain =>
    {
        for (var i = 0; i < count; i++) captain.Did(new HuntStepped(captain));
    });

    [Fact]
    public void Story_and_daily_task_are_claimed_once_and_the_next_day_deals_anew()
    {
        var game = Steps(Voyage.As(Ready.Veteran, at: "哈瓦那").Sees("在寻宝中前进，还差3步"), 10);
        Assert.True(Client.framework.Core.mainUI!.Find("caribBottom/btnsV/content/taskBtn/point").Active);
        game.Taps("task/main").Taps("task/day").AgreesWithHarbour();
        Assert.Equal((902, 5), (Proxies.caribTask.mainTask!.id, Proxies.caribTask.dailyTask.Count));
        object[] refused = [new up.DailyTaskSubmitYY { id = 902 }, new up.MainTaskSubmitYY(), new up.AchievementSubmitYY { id = 1 }];
        Assert.Equal([107, 102, 99], refused.Select(ask => (int)game.Asks(ask).Status));

        game.Time.Advance(TimeSpan.FromHours(8));
        game.Plays(1).Time.Advance(TimeSpan.FromHours(8));
        game.Plays(1);
        Assert.Equal(6, Proxies.caribTask.dailyTask.Count(static task => task is { status: TaskStage.Running, num: 0 }));
    }

    [Fact]
    public void Midnight_sends_what_was_not_claimed_and_announces_new_bounties()
    {
        var game = Steps(Voyage.As(Ready.Veteran, at: "哈瓦那"), 10).AtHarbour(static captain =>
        {
            for (var i = 0; i < 3; i++) captain.Did(new ChestOpened(captain));
        });
        var unclaimed = Proxies.caribTask.dailyTask.FindAll(static task => task.status == TaskStage.Done).ConvertAll(static task => TaskData.GetDayTask(task.id)!);
        foreach (var bounty in Proxies.caribTask.rewardTask.FindAll(static task => task.status == TaskStage.Done))
        {
            Proxies.caribTask.RewardTaskSubmit(bounty.id);
            game.Plays(1);
        }
        game.StaysUntil(1, .1).Sees("新的悬赏");
        Assert.Equal(unclaimed.SelectMany(static task => task.item).Select(static it => it.itemsn), Assert.Single(game.LettersOf(0)).Award.Items.Select(static it => it.itemsn));
        Assert.Equal(2, unclaimed.Count);
    }

    [Fact]
    public void Tom_has_a_word_after_each_task_and_tells_where_the_fish_are()
    {
        var game = Steps(Voyage.As(Ready.Veteran, at: "哈瓦那", guided: true), 3).Taps("task/main").Sees("先“出港”，再点“钓宝”");
        Assert.All(game.Get<GameData>().main_task.Where(static task => task.campid == CampType.CAMP_CARIB), static task => Assert.True(Proxies.dialog.GetEvent(DialogData.EVENT_TYPE_10, task.id)));
    }

    [Fact]
    public void Every_task_can_be_done_on_its_day_without_gold()
    {
        var tables = Voyage.As(Ready.Newcomer).Get<GameData>();
        var free = tables.vip[0];    // the fewest tries
        Dictionary<int, double> within = new()
        {
            [CaribGoal.Catches] = free.diaobao - 1, [CaribGoal.RareCatches] = 0, [CaribGoal.Steps] = free.xunbao, [CaribGoal.Chests] = free.xunbao * .4 / 2,
            [CaribGoal.Pirates] = free.xunbao * .3 / 2, [CaribGoal.Deals] = 0, [CaribGoal.Matches] = free.tianti, [CaribGoal.Victories] = free.tianti / 2.0,
        };
        Assert.Empty(tables.daily_task.Concat(tables.reward_task).Where(row => row.id > 900 && row.param[0] > within.GetValueOrDefault(row.type, int.MaxValue)).Select(static row => row.name));
    }

    [Fact]
    public void The_free_change_of_a_bounty_is_the_regions_own()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那");
        var old = Proxies.caribTask.rewardTask[0].id;
        Proxies.caribTask.RewardTaskChange(old, null, isForced: false);
        game.Plays(1);
        Assert.DoesNotContain(Proxies.caribTask.rewardTask, task => task.id == old);
        Assert.Equal((true, false), (Proxies.carib.data!.isRewardChanged, Proxies.player.vo.isRewardChanged));
        Assert.Equal(Status.BadRequest, game.Asks(new up.RewardTaskChangeYY { id = Proxies.caribTask.rewardTask[0].id }).Status);
    }

    [Fact]
    public void In_Europe_they_move_without_a_word()
    {
        var game = Steps(Voyage.As(Ready.Veteran, at: "哈瓦那").LogsInAgain().IsAfloat(), 3);
        Assert.DoesNotContain(game.Told, static told => told.param is down.TaskUpdateYY);
        Assert.Equal([15, 15], ((object[])[new up.MainTaskSubmitYY(), new up.PlayYuanyang()]).Select(ask => (int)game.Asks(ask).Status));
        game.SailsTo("布里奇顿");
        Assert.Equal(TaskStage.Done, Proxies.caribTask.mainTask!.status);
    }
}
