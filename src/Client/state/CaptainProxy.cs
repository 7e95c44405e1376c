namespace Client.state;

/// <summary>The captains in the player's service. What can be done with them comes in a later round.</summary>
public sealed class CaptainProxy : Model
{
    public void Init(List<down.CaptainInfo> captainlist) { }
}
