namespace Client.net;

/// <summary>The bundles that code opens by name.</summary>
public static class ABNAME
{
    public const string SHIPS = "ships";
    public const string EUROPE = "europe";
    public const string CARIB = "carib";
    public const string CITYS = "citys";
    public const string SHIP_PIC = "shippic";
    public const string MUSIC = "music";
    public const string YYFIGHTSHIPS = "yyfightships";
}
