namespace Client.caribbean;

/// <summary>Tells at the gate why the Caribbean can't be entered. Its own windows come with the region; until then the server decides.</summary>
public static class CaribRemind
{
    private const int Closed = 131;

    /// <summary>False: the player may not enter, and has been told why.</summary>
    public static bool Show() => true;

    public static void ShowTimeClosed() => Errors.ShowGameError(Closed);
}
