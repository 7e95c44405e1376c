using protobufdata;

namespace Harbour.shop.pay;

/// <summary>A row of product.tsv: something that a store sells.</summary>
public sealed class Product
{
    public const string Gold = "gold", Card = "card", Gift = "gift", Newbie = "newbie";

    /// <summary>The days of a card that never ends.</summary>
    public const int ForEver = -1;

    public string id { get; set; } = "";
    public string kind { get; set; } = "";
    public string name { get; set; } = "";
    public string resid { get; set; } = "";
    public int fee { get; set; }
    public int worth { get; set; }
    public int tongbao { get; set; }
    public int limit { get; set; }
    public int day { get; set; }
    public int feiqian { get; set; }
    public int vipExp { get; set; }
    public int money { get; set; }
    public int pearl { get; set; }
    public List<Param.ItemCount> item { get; set; } = [];
    public string intro { get; set; } = "";

    /// <summary>Of a pack that comes by letter.</summary>
    public Award Contents => new() { Silver = money, Gold = feiqian, Pearls = pearl, Items = [.. item] };
}
