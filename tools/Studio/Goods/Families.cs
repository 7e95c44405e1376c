namespace Dravenholt.Studio.Goods;

/// <summary>What ports trade. Names, home, quality, price and story stand in goods.txt; the drawing stands under the same name in North, West or Afar.</summary>
public sealed record Good(string Name, string Title, string Home, int Quality, int Price, string Story, Func<string> Picture)
{
    public static readonly Good[] All =
    [
        .. from row in Table.Rows("goods/goods.txt") join drawn in (IEnumerable<(string Name, Func<string> Draw)>)[.. North.All, .. West.All, .. Afar.All] on row[0] equals drawn.Name
           select new Good(row[0], row[1], row[2], int.Parse(row[3]), int.Parse(row[4]), row[5], () => Frame.Fit(drawn.Draw))
    ];

    public static Good Named(string name) => All.First(good => good.Name == name);
}

public static class Families
{
    [Family("goods")]
    public static IEnumerable<Drawing> Goods() => Good.All.Select(good => new Drawing("goods_" + good.Name, 256, 256, good.Picture));

    [Family("item")]
    public static IEnumerable<Drawing> Items() => Things.Select(thing => new Drawing("item_" + thing.Name, 256, 256, () => Frame.Fit(thing.Draw)));

    public static readonly (string Name, string Title, Func<string> Draw)[] Things = [.. Purse.All, .. Tackle.All, .. Papers.All, .. Passes.All, .. Fortress.All, .. Chests.All, .. Finds.All];
}
