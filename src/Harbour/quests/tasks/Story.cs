using Harbour.state;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.quests.tasks;

/// <summary>The main story, one step at a time. It opens the ports, and it alone brings a newcomer to level 10.</summary>
public sealed class Story(GameData tables) : IRoom, IHears<Created>, IHears<LoggingIn>
{
    public void Hear(Created deed) => BeginIfNone(deed.Captain);
    public void Hear(LoggingIn deed) => BeginIfNone(deed.Captain);

    public down.MainTaskSubmit MainTaskSubmit(Captain captain, up.MainTaskSubmit ask)
    {
        var claimed = captain.Claim(captain.State.mainTask, tables.main_task);
        var opened = tables.main_task.Find(tables.main_task.Find(claimed.id)!.next_id) is { } next ? Give(captain, next) : [];
        return new() { updateMainTask = claimed, nextMainTask = captain.State.mainTask, openCities = opened };
    }

    private void BeginIfNone(Captain captain)
    {
        var isStuck = captain.State.mainTask is { status: TaskStage.Finished } && captain.Level < tables.Setting("newbie_level");
        if (captain.State.mainTask is null || isStuck) Give(captain, tables.main_task.First(task => task.campid == captain.Camp));
    }

    /// <returns>The ports that it has opened.</returns>
    private List<int> Give(Captain captain, Param.Task step)
    {
        var state = captain.State;
        List<int> opened = [.. Ports.OpenedBy(tables, step).Except(state.openCities)];
        state.openCities.AddRange(opened);
        state.mainTask = Goals.Begin(step, captain);
        return opened;
    }
}
