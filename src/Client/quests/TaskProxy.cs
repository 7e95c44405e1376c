namespace Client.quests;

/// <summary>The player's tasks. Their window comes in a later round.</summary>
public class TaskProxy : Model
{
    /// <param name="main">Null: the captain has no story.</param>
    public void Init(down.TaskInfo? main, List<down.TaskInfo> daily, List<down.TaskInfo> reward, List<down.TaskInfo> achievement) { }
}

/// <summary>Those of the Caribbean.</summary>
public sealed class CaribTaskProxy : TaskProxy;
