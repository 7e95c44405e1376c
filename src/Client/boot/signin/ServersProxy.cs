namespace Client.boot.signin;

/// <summary>Where the player's captains are.</summary>
public sealed class ServersProxy : Model
{
    /// <summary>The player is in the game.</summary>
    public void Update() { }
}
