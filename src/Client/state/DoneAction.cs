namespace Client.state;

/// <summary>The managers keep one action for each kind of request, until its answer comes.</summary>
internal static class DoneAction
{
    /// <summary>Empties the slot before the action runs, which may well send the next request of its kind.</summary>
    public static T? Take<T>(ref T? slot) where T : Delegate
    {
        var done = slot;
        slot = null;
        return done;
    }
}
