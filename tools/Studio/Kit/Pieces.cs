namespace Dravenholt.Studio.Kit;

/// <summary>All parts of the interface on their natural size. Those that stretch have their margins in slices.txt.</summary>
public static class Pieces
{
    private static readonly Lazy<Dictionary<string, Drawing>> Known = new(() => Families.Kit().ToDictionary(p => p.Name));

    public static readonly Dictionary<string, Edges?> Slices = Table.Read("kit/slices.txt", ' ', static cells => (Name: cells[0], Edges: Edges.Read(cells[1..5]))).ToDictionary(part => part.Name, part => part.Edges);

    public static Drawing Named(string name) => Known.Value[name];
}
