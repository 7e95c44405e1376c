using Client.boot;
using Harbour.ready;
using messages.down;
using Protocol.codes;
using Protocol.data;
using Tests.voyage;

namespace Tests.quests;

/// <summary>The tables are tuned from one version to the next, and the saves stay.</summary>
public sealed class OlderSaveTests : VoyageTest
{
    [Fact]
    public void What_was_gathered_for_longer_levels_and_a_higher_goal_still_counts()
    {
        const int level = 40, lastStep = 248;
        var game = Voyage.As(Ready.Trader);
        var next = game.Get<GameData>().level.Find(level + 1)!;
        game.AtHarbour(captain =>
        {
            var state = captain.State;
            (state.roleLevel, state.honor) = (level, next.honor * 3 / 2);
            (state.captainlist[0].level, state.captainlist[0].exp) = (level, next.captain_exp * 3 / 2);
            state.mainTask = new TaskInfo { id = lastStep, status = TaskStage.Running, num = 80 };
        }).LogsInAgain().AgreesWithHarbour();
        Assert.Equal((lastStep, TaskStage.Done), game.Harbours(static captain => (captain.State.mainTask!.id, captain.State.mainTask.status)));

        game.AtHarbour(static captain => captain.Grant(new() { Honor = 1, CaptainExp = 1 })).LogsInAgain().AgreesWithHarbour();
        Assert.Equal((level + 1, level + 1), (Proxies.player.vo.roleLevel, Proxies.player.vo.captainlist[0].level));
    }

    [Fact]
    public void The_story_goes_on_from_a_step_that_it_has_left_out_since()
    {
        const int leftOut = 267, next = 249;
        var game = Voyage.As(Ready.Trader)
            .AtHarbour(static captain => captain.State.mainTask = new TaskInfo { id = leftOut, status = TaskStage.Done, num = 1 }).LogsInAgain();
        Assert.Equal(next, game.Gets<MainTaskSubmit>(new messages.up.MainTaskSubmit()).nextMainTask!.id);
    }
}
