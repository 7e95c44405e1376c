using Protocol.data;
using protobufdata;

namespace Harbour.world;

/// <summary>What a piece of a good costs at home on a quiet day, and how many a port has, or takes, in a day.</summary>
public sealed class GoodsPrice
{
    public int id { get; set; }
    public int price { get; set; }
    public int stock { get; set; }
}

/// <summary>How far a port lies from the entry of its sea.</summary>
public sealed class PortVoyage
{
    public int city { get; set; }
    public int steps { get; set; }
}

/// <summary>The numbers of trade that no client is told. They are read as people write them.</summary>
public sealed class TradeTables(string folder)
{
    private readonly Dictionary<string, float> rules = GameData.Settings(TableText.Read<Param.Variable>(Path.Combine(folder, "trade.tsv")));

    public Table<GoodsPrice> Goods { get; } = new(TableText.Read<GoodsPrice>(Path.Combine(folder, "goods.tsv")), row => row.id);
    public Table<PortVoyage> Voyages { get; } = new(TableText.Read<PortVoyage>(Path.Combine(folder, "voyage.tsv")), row => row.city);

    public float this[string rule] => rules[rule];
}
