namespace Protocol.codes;

/// <summary>The status of a task or a timed gift.</summary>
public static class TaskStage
{
    public const int Running = 1;

    /// <summary>The goal is reached and the award waits.</summary>
    public const int Done = 2;

    /// <summary>Claimed. Of the story and the timed gifts: none is left.</summary>
    public const int Finished = 3;
}
