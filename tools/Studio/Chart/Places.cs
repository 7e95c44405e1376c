using protobufdata;
using Protocol.data;
using Tables;

namespace Dravenholt.Studio.Chart;

/// <summary>The seas and ports of the game's own tables: what is painted is what ships sail.</summary>
public static class Places
{
    private static readonly Lazy<Param.City[]> All = new(() => [.. TableText.Read<Param.City>(Path.Combine(Packing.Source, "city.tsv")).Where(city => city.resid != "")]);

    public static Lazy<Seas> Seas { get; } = new(() => new(Path.Combine(Packing.Source, "..")));

    public static IEnumerable<Param.City> Ports(params int[] camps) => All.Value.Where(city => camps.Contains(city.campid));
}
