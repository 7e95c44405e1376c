using Harbour.state;
using Protocol.data;

namespace Harbour.quests.tasks;

/// <summary>A captain holds all of them from the first day, and keeps those that are claimed.</summary>
public sealed class Achievements(GameData tables) : IRoom, IHears<Created>, IHears<LoggingIn>
{
    public void Hear(Created deed) => GiveMissing(deed.Captain);

    public void Hear(LoggingIn deed)
    {
        GiveMissing(deed.Captain);
        // There are eleven pages of them: what can be claimed comes first, then what is soon done and so pays least, and what is over last.
        var state = deed.Captain.State;
        state.achievement = [.. state.achievement.OrderBy(task => (task.status != TaskStage.Done, task.status, tables.achievement.Find(task.id)?.feiqian, task.id))];
    }

    public down.AchievementSubmit AchievementSubmit(Captain captain, up.AchievementSubmit ask) =>
        new() { updateAchievement = captain.Claim(captain.State.achievement.Find(task => task.id == ask.id), tables.achievement) };

    private void GiveMissing(Captain captain)
    {
        var held = captain.State.achievement;
        foreach (var row in tables.achievement.OfEurope())
            if (!held.Exists(task => task.id == row.id)) held.Add(Goals.Begin(row, captain));
    }
}
