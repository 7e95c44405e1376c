namespace Dravenholt;

/// <summary>All that settings.json can say. The names there are these, beginning with a small letter.</summary>
public sealed class Settings
{
    public WindowSettings Window { get; } = new();

    /// <summary>Addresses of an operator and what belongs to them. Untouched, the game sails from its own harbour.</summary>
    public Client.boot.Settings Operator { get; } = new();

    public DeveloperSettings Developer { get; } = new();
}

public sealed class WindowSettings
{
    public int Width { get; set; }
    public int Height { get; set; }
}

public sealed class DeveloperSettings
{
    /// <summary>0: nobody can ask.</summary>
    public int Port { get; set; }
}
