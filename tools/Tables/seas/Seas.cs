namespace Tables.seas;

/// <summary>The two sea maps: the waters of both European camps, and the Caribbean.</summary>
public sealed class Seas(string assets)
{
    public SeaGrid Europe { get; } = new(File.ReadAllText(Path.Combine(assets, "art/map/europe.txt")));
    public SeaGrid Caribbean { get; } = new(File.ReadAllText(Path.Combine(assets, "art/map/caribbean.txt")));

    public SeaGrid Of(int camp) => camp == 3 ? Caribbean : Europe;
}
