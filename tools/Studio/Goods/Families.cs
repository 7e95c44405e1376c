using protobufdata;
using Protocol.data;
using Tables;

namespace Dravenholt.Studio.Goods;

/// <summary>What ports trade, as the game's table of goods names it.</summary>
public sealed record Good(string Title, int Quality, Drawing Picture)
{
    private static readonly Lazy<Dictionary<string, Good>> Known = new(() =>
    {
        var rows = TableText.Read<Param.Goods>(Path.Combine(Packing.Source, "goods.tsv"));
        var pictures = Catalogue.Family("goods").ToDictionary(drawing => drawing.Name);
        return rows.ToDictionary(row => row.resid, row => new Good(row.name, row.quality, pictures[row.resid]));
    });

    public static IEnumerable<Good> All => Known.Value.Values;
}

public static class Families
{
    [Family("goods")]
    public static IEnumerable<Drawing> Goods() =>
        from good in (IEnumerable<(string Name, Func<string> Draw)>)[.. North.All, .. West.All, .. Afar.All]
        select new Drawing("goods_" + good.Name, 256, 256, () => Frame.Fit(good.Draw));

    [Family("item")]
    public static IEnumerable<Drawing> Items() => Things.Select(thing => new Drawing("item_" + thing.Name, 256, 256, () => Frame.Fit(thing.Draw)));

    public static readonly (string Name, string Title, Func<string> Draw)[] Things =
    [
        .. Purse.All, .. Tackle.All, .. Papers.All, .. Passes.All, .. Fortress.All, .. Chests.All, .. Finds.All,
    ];
}
