using Harbour.state;
using Harbour.time;
using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.quests.tasks;

/// <summary>A row of gifts, each ripe some time after the one before was taken, whether the player stays or not.</summary>
public sealed class TimedGifts(GameData tables, Calendar calendar) : IRoom, IHears<LoggingIn>
{
    /// <summary>The client counts down by itself, and may be a little ahead.</summary>
    private const int LeewayMilliseconds = 1000;

    private long Now => calendar.Mark * 1000;

    public void Hear(LoggingIn deed)
    {
        var captain = deed.Captain;
        var gift = captain.State.timeTask ??= Begin(captain, tables.time_award.FirstOrDefault());
        if (gift.status == TaskStage.Finished) return;
        gift.lefttime = (int)Math.Max(0, Math.Ceiling((captain.Keeps<TaskBook>().giftAt - Now) / 1000.0));
        gift.status = gift.lefttime > 0 ? TaskStage.Running : TaskStage.Done;
    }

    public down.TimeTaskSubmit TimeTaskSubmit(Captain captain, up.TimeTaskSubmit ask)
    {
        var state = captain.State;
        if (state.timeTask is { status: TaskStage.Finished }) throw new Refusal(Status.Claimed);
        if (state.timeTask is null || tables.time_award.Find(state.timeTask.id) is not { } row) throw new Refusal(Status.NoTask);
        if (captain.Keeps<TaskBook>().giftAt - Now > LeewayMilliseconds) throw new Refusal(Status.TaskNotDone);
        captain.Grant(Award.In(row.currency, row.value));
        state.timeTask = Begin(captain, tables.time_award.FirstOrDefault(next => next.id > row.id));
        return new() { updateTimeTask = new TimeTaskInfo { id = row.id, status = TaskStage.Finished }, nextTimeTask = state.timeTask };
    }

    /// <param name="row">Null: none is left.</param>
    private TimeTaskInfo Begin(Captain captain, Param.TimeAward? row)
    {
        if (row is null) return new() { status = TaskStage.Finished };
        captain.Keeps<TaskBook>().giftAt = Now + row.time * 1000L;
        return new() { id = row.id, status = TaskStage.Running, lefttime = row.time };
    }
}
