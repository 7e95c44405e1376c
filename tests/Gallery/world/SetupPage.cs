using Client.boot.settings;
using Client.framework;

namespace Gallery.world;

/// <summary>The player's settings.</summary>
public sealed class SetupPage : PortStage
{
    [Case]
    public void As_a_new_captain_finds_them()
    {
        Enter(14);
        // The port closes the windows of the one before.
        Core.delay.SetTimeOut(Setup.Show, .4f);
    }
}
