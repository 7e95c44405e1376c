using Harbour.boot;
using Harbour.state;
using Harbour.time;
using messages.down;
using protobufdata;
using Protocol.data;
using static Harbour.quests.tasks.TaskLists;

namespace Harbour.quests.tasks;

/// <summary>Daily and wanted tasks. They are dealt each morning, and at once to a captain who has just ceased to be a newcomer.</summary>
public sealed class TasksOfTheDay(GameData tables, Calendar calendar, HarbourSettings settings, Unclaimed unclaimed)
    : IRoom, IHears<Morning>, IHears<LevelRose>, IHears<LoggingIn>
{
    public void Hear(Morning deed) => Deal(deed.Captain);

    public void Hear(LevelRose deed)
    {
        Deal(deed.Captain);
        DealFirstBounties(deed.Captain);
    }

    public void Hear(LoggingIn deed)
    {
        var captain = deed.Captain;
        Deal(captain);
        var unannounced = captain.Keeps<TaskBook>().unannounced;
        foreach (var task in captain.State.rewardTask) task.isNew = unannounced.Contains(task.id);
        unannounced.Clear();
    }

    public down.DailyTaskSubmit DailyTaskSubmit(Captain captain, up.DailyTaskSubmit ask) =>
        new() { updateDailyTask = captain.Claim(ask.id, captain.State.dailyTask, captain.Keeps<TaskBook>().claimedDaily, tables.daily_task) };

    public down.RewardTaskSubmit RewardTaskSubmit(Captain captain, up.RewardTaskSubmit ask) =>
        new() { updateRewardTask = captain.Claim(ask.id, captain.State.rewardTask, captain.Keeps<TaskBook>().claimedWanted, tables.reward_task) };

    public down.RewardTaskChange RewardTaskChange(Captain captain, up.RewardTaskChange ask)
    {
        var state = captain.State;
        var index = state.rewardTask.FindIndex(task => task.id == ask.id);
        if (index < 0 || Draw(captain, 1) is not [var drawn]) throw new Refusal(Status.NoTask);
        if (state.isRewardChanged && !ask.isForced) throw new Refusal(Status.BadRequest);
        if (state.isRewardChanged) captain.Pay(Price.Gold(tables.Setting("reward_task_cost")));
        state.rewardTask[index] = drawn;
        state.isRewardChanged = true;
        return new() { oldId = ask.id, updateRewardTask = drawn, isRewardChanged = true };
    }

    /// <summary>One more wanted task, in place of one that was done today.</summary>
    public void Want(Captain captain)
    {
        var held = captain.State.rewardTask;
        if (held.Count >= captain.Vip.reward_max) throw new Refusal(Status.TasksFull);
        if (Draw(captain, 1) is not [var drawn]) throw new Refusal(Status.LevelTooLow);
        held.Add(drawn);
        captain.Tell(new TaskUpdate { updateRewardTask = AsNew([drawn]) });
    }

    private void Deal(Captain captain)
    {
        if (captain.Level < tables.Setting("newbie_level") || captain.Peek<TaskBook>()?.day >= calendar.DayMark) return;
        var state = captain.State;
        var book = captain.Keeps<TaskBook>();
        book.day = calendar.DayMark;
        book.claimedDaily = [];
        book.claimedWanted = [];
        state.isRewardChanged = false;

        unclaimed.Send(captain, state.dailyTask);
        List<int> old = [.. state.dailyTask.Select(static task => task.id)];
        var isGuest = captain.Peek<Owner>()?.isGuest == true;
        var rows = OfTheirLevel(tables.daily_task, captain).Where(row => row.type != TaskType.TYPE_31 || isGuest);
        state.dailyTask = [.. rows.Select(row => Goals.Begin(row, captain))];
        var wanted = Draw(captain, captain.Vip.reward_max - state.rewardTask.Count);
        state.rewardTask.AddRange(wanted);

        if (!captain.IsPlaying) book.unannounced.UnionWith(wanted.Select(static task => task.id));
        else captain.Tell(new TaskUpdate { oldDailyTask = old, updateDailyTask = AsNew(state.dailyTask), updateRewardTask = AsNew(wanted) });
    }

    /// <summary>They come a level later than the first daily tasks, and don't wait for the morning.</summary>
    private void DealFirstBounties(Captain captain)
    {
        if (captain.Seen.rewardTask.Count > 0 || captain.Peek<TaskBook>() is not { day: > 0, claimedWanted.Count: 0 }) return;
        if (Draw(captain, captain.Vip.reward_max) is not { Count: > 0 } wanted) return;
        captain.State.rewardTask.AddRange(wanted);
        if (!captain.IsPlaying) captain.Keeps<TaskBook>().unannounced.UnionWith(wanted.Select(static task => task.id));
        else captain.Tell(new TaskUpdate { updateRewardTask = AsNew(wanted) });
    }

    /// <summary>At most so many wanted tasks that the captain doesn't hold, and could do today. None is done already: that would be pay for nothing.</summary>
    private List<TaskInfo> Draw(Captain captain, int count)
    {
        var held = captain.State.rewardTask;
        Param.Task[] rows = [.. OfTheirLevel(tables.reward_task, captain).Where(row => IsOpen(row, captain) && !held.Exists(task => task.id == row.id))];
        settings.Chance.Shuffle(rows);
        return [.. rows.Select(row => Goals.Begin(row, captain)).Where(static task => task.status == TaskStage.Running).Take(count)];
    }

    private static IEnumerable<Param.Task> OfTheirLevel(Table<Param.Task> table, Captain captain) =>
        table.OfEurope().Where(row => row.Suits(captain));

    private bool IsOpen(Param.Task row, Captain captain)
    {
        var state = captain.State;
        var wanted = row.param.FirstOrDefault();
        return row.type switch
        {
            TaskType.TYPE_1 => state.openCities.Contains(wanted),
            TaskType.TYPE_5 => state.openGoods.Contains(wanted) && tables.gcity.Any(port =>
                state.openCities.Contains(port.city) && port.Goods.Contains(wanted)),
            TaskType.TYPE_14 => tables.fuben.Find(wanted) is { unlock: null or { id: 0 } } || captain.Keeps<TaskBook>().voyages.Contains(wanted),
            _ => true,
        };
    }
}
