namespace Client.world.permits;

/// <summary>Buys a permit. The window hears of it from the player's state.</summary>
public sealed class SnumAddModel : Model
{
    public void ExAddSnum() => conn.Claim<down.ExAddSnum>(new up.ExAddSnum());
}
