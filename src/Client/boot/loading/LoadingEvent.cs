namespace Client.boot.loading;

/// <summary>What the loading screen tells.</summary>
public sealed class LoadingEvent(string type) : Event(type)
{
    /// <summary>It stands, and the start may begin.</summary>
    public const string INIT_START = "init_start";

    /// <summary>All bundles have been downloaded.</summary>
    public const string MAIN_LOADED = "main_loaded";

    /// <summary>The player is in the game.</summary>
    public const string LOGIN_DONE = "login_done";

    /// <summary>The game server can't take the player; whoever showed the screen leads them back.</summary>
    public const string LOGIN_FAILED = "login_failed";

    public const string PROGRESS = "PROGRESS";

    /// <summary>From 0 to 1, with PROGRESS.</summary>
    public float progress;
}
