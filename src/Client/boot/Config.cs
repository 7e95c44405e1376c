namespace Client.boot;

/// <summary>What was settled when this client was built.</summary>
public static class Config
{
    /// <summary>Selects the platform record.</summary>
    public const string plat = "Dravenholt";
    public const string version = "1.0.0";
    public const int versionCode = 52;
}
