using Client.boot.settings;

namespace Gallery.world;

/// <summary>The player's settings.</summary>
public sealed class SetupPage : PortStage
{
    [Case]
    public void As_a_new_captain_finds_them()
    {
        Enter(14);
        Setup.Show();
    }
}
