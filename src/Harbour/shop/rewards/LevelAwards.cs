/*
 * Holds one row of the level table at a time as the running task in the captain's state. A claim
 * grants that row and moves on to the next higher id, so no present can be skipped.
 */
using Harbour.data;
using Harbour.state;
using Protocol.data;

namespace Harbour.shop.rewards;

/// <summary>The presents for levels, one after the other.</summary>
public sealed class LevelAwards(GameData tables) : IHears<LoggingIn>
{
    public void Hear(LoggingIn deed) => deed.Captain.State.fuliLevelTask ??= After(0);

    public down.LevelTaskSubmit LevelTaskSubmit(Captain captain, up.LevelTaskSubmit ask)
    {
        if (captain.Seen.fuliLevelTask is not { status: TaskStage.Running } task) throw new Refusal(Status.Claimed);
        var row = tables.level_award.Named(task.id);
        if (captain.Level < row.level) throw new Refusal(Status.LevelTooLow);
        captain.Grant(Award.Of(row));

        var answer = new down.LevelTaskSubmit { updateLevelTask = new() { id = row.id, status = TaskStage.Finished }, nextLevelTask = After(row.id) };
        // After the last row the finished task stays in the state. Were it null, the next log-in
        // would start the list again from the first row.
        captain.State.fuliLevelTask = answer.nextLevelTask ?? answer.updateLevelTask;
        // MoreWait tells whether the next present can be claimed at once: at level 12 a next row
        // of level 10 gives true, one of level 15 false.
        captain.Did(new LevelAwardClaimed(captain, row, MoreWait: tables.level_award.Find(answer.nextLevelTask?.id ?? 0)?.level <= captain.Level));
        return answer;
    }

    /// <summary>Null: that was the last.</summary>
    private down.TaskInfo? After(int id) => tables.level_award.FirstOrDefault(row => row.id > id) is { } next ? new() { id = next.id, status = TaskStage.Running } : null;
}
