using protobufdata;

namespace Harbour.shop.mall;

/// <summary>A row of shelf.tsv: one tab of a shop.</summary>
public sealed class Shelf
{
    public int id { get; set; }
    public string name { get; set; } = "";
    public bool carib { get; set; }
    public int currency { get; set; }
    public int hours { get; set; }
    public int max { get; set; }
    public int draws { get; set; }
    public int for_silver { get; set; }
    public int discounts { get; set; }
    public float proportion { get; set; }
    public int lowest { get; set; }
    public int highest { get; set; }
    public bool priced { get; set; }
    public List<int> types { get; set; } = [];
    public List<int> always { get; set; } = [];
    public string intro { get; set; } = "";

    public bool Carries(Param.Item item) =>
        types.Contains(item.type) && item.quality >= lowest && item.quality <= highest && (!priced || item.price_tongbao > 0);
}
