using Engine.device;

namespace Tests.framework;

/// <summary>A data folder for the player of one test. The device has it until the test is over.</summary>
public sealed class PlayerFolder : IDisposable
{
    private readonly Device before = Device.Current;

    public string Path { get; } = Directory.CreateTempSubdirectory("player").FullName;

    public PlayerFolder() => Device.Current = new Device { DataFolder = Path };

    public void Dispose()
    {
        Client.boot.Proxies.End();
        Device.Current = before;
        Directory.Delete(Path, recursive: true);
    }
}
