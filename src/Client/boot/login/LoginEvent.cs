namespace Client.boot.login;

/// <summary>How far the log-in has come.</summary>
public sealed class LoginEvent() : Event(LOGIN_STEP)
{
    public const string LOGIN_STEP = "login_step";

    /// <summary>What the player reads.</summary>
    public string intro = "";

    /// <summary>From 0 to 1.</summary>
    public float done;
}
