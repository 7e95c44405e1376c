using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.quests.tasks;

/// <summary>Taking a task's award, the same for all kinds.</summary>
internal static class Claims
{
    /// <summary>Rows from this id on are the Caribbean's.</summary>
    private const int FirstOfCaribbean = 901;

    public static IEnumerable<Param.Task> OfEurope(this Table<Param.Task> table) => table.Where(static row => row.id < FirstOfCaribbean);

    public static IEnumerable<Param.Task> OfCaribbean(this Table<Param.Task> table) => table.Where(static row => row.id >= FirstOfCaribbean);

    /// <summary>Whether a daily or wanted task is for the captain's level.</summary>
    public static bool Suits(this Param.Task row, Captain captain) => row.require_level[0] <= captain.Level && captain.Level <= row.require_level[^1];

    /// <summary>A daily or wanted task leaves its list, and is remembered for the day.</summary>
    public static TaskInfo Claim(this Captain captain, int id, List<TaskInfo> held, HashSet<int> claimed, Table<Param.Task> table)
    {
        var task = held.Find(it => it.id == id);
        if (task is null && claimed.Contains(id)) throw new Refusal(Status.Claimed);
        held.Remove(captain.Claim(task, table));
        claimed.Add(id);
        return task!;
    }

    /// <summary>Pays, and marks the task as finished.</summary>
    /// <param name="task">Null: the captain holds no such task.</param>
    public static TaskInfo Claim(this Captain captain, TaskInfo? task, Table<Param.Task> table)
    {
        if (task is { status: TaskStage.Finished }) throw new Refusal(Status.Claimed);
        if (task is null || table.Find(task.id) is not { } row) throw new Refusal(Status.NoTask);
        if (task.status != TaskStage.Done) throw new Refusal(Status.TaskNotDone);
        task.status = TaskStage.Finished;
        captain.Grant(Award.Of(row));
        return task;
    }
}
