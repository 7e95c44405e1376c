namespace Dravenholt.Studio.Goods;

using static Bodies;
using static Heaps;
using static Shapes;
using static Tones;

/// <summary>What the stores sell: gold in six amounts, two cards, and packs put together from what is in them.</summary>
public static class Offers
{
    private const string Anchor = "M0 -34 V34 M-16 -16 H16 M-34 8 Q0 56 34 8";
    private const string Crown = "M-25 20 L-32 -16 L-14 -2 L0 -28 L14 -2 L32 -16 L25 20Z";

    private static readonly Piece Doubloon = new(Oval(0, 0, 15, 12), Gold, Line(Oval(0, 0, 9, 7), 2, Gold.Shade), 3);

    [Family("shop")]
    public static IEnumerable<Drawing> Family() => All.Select(offer => new Drawing("shop_" + offer.Name, 256, 256, offer.Draw));

    private static IEnumerable<(string Name, Func<string> Draw)> All =>
    [
        ("gold1", () => At(0, -24, Ground(70) + Coin(92, 200, Gold, 34) + CoinStack(166, 200, 2, Gold, 34) + Crowned(122, 158, 42) + Glint(152, 126, 10))),
        ("gold2", () => At(0, -14,
            Ground(92) + CoinStack(128, 180, 8, Gold, 36) + CoinStack(70, 200, 4, Gold, 36) + CoinStack(186, 202, 5, Gold, 36)
            + Crowned(126, 190, 36) + Glint(156, 92, 12))),
        ("gold3", () => At(18, 10, Containers.Sack(Crimson, Heap(128, 104, 54, 34, 2), At(128, 180, Line(Anchor, 9, Gold.Base), .7)), .86)
            + CoinStack(204, 210, 3, Gold, 26) + Coin(52, 214, Gold, 24) + Glint(156, 70, 12)),
        ("gold4", () => At(10, 4, Containers.Barrel(Oak, Gold, Heap(128, 84, 54, 36, 5)), .92) + Heap(52, 212, 26, 14, 7) + CoinStack(206, 212, 4, Gold, 28) + Glint(96, 52, 12)),
        ("gold5", () => Thing("chest_wood_open", 128, 116, .84) + Heap(128, 104, 58, 36, 3) + Heap(56, 214, 30, 18, 4) + CoinStack(204, 214, 5, Gold, 28) + Glint(150, 66, 13)),
        ("gold6", () => Heap(128, 196, 104, 62, 9) + Thing("chest_gold_open", 128, 108, .8) + CoinStack(34, 210, 6, Gold, 24)
            + CoinStack(222, 210, 8, Gold, 24) + Heap(128, 222, 66, 14, 11) + At(92, 208, Gem(0, 0, 16, Crimson, 1, 1.5))
            + At(164, 212, Gem(0, 0, 15, Sea, 1, 1.5)) + Glint(206, 60, 14)),
        ("card_month", () => Pass(Silver, Blue, "月") + CoinStack(208, 208, 3, Gold, 26)),
        ("card_ever", () => Pass(Gold, Crimson, "永") + CoinStack(212, 208, 6, Gold, 26) + Heap(50, 214, 28, 14, 4) + Glint(214, 58, 16)),
        ("pack_crew", () => Pack("contract", "book_navigation", "gift_red", "spyglass")),
        ("pack_yard", () => Pack("helm", "tools", "gift_blue", "cannon")),
        ("pack_finds", () => Pack("map", "key_gold", "chest_gold_open", "blackpearl")),
        ("pack_newbie", () => Pack("anchor", "card_travel", "gift_gold", "compass")),
        ("first", () => Pack("contract", "medal_gold", "gift_blue", "doubloon")),
        ("vip", () => Heap(128, 206, 90, 30, 6) + Thing("vip_exp.psd", 128, 108, .82) + Glint(206, 118, 12)),
    ];

    private static string Heap(double x, double y, double halfWidth, double height, int seed) => Strew(Mound(x, y, halfWidth, height, 19, seed, .8, 60), Doubloon);

    private static string Crowned(double x, double y, double r) => Medal(x, y, r, Gold, Body(Crown, Gold, Patch(Oval(0, 8, 5), Crimson.Base), 5, 3));

    /// <summary>One of the items, with its middle at x y.</summary>
    private static string Thing(string name, double x, double y, double size, double turn = 0) =>
        At(x, y, At(-128, -128, Families.Things.First(thing => thing.Name == name).Draw()), size, turn);

    private static string Pack(string left, string right, string middle, string before) =>
        Thing(left, 70, 96, .54, -16) + Thing(right, 188, 96, .52, 16) + Thing(middle, 128, 146, .72)
        + Thing(before, 206, 200, .36) + Heap(52, 212, 28, 16, 4) + Glint(128, 40, 13);

    private static string Pass(Tone metal, Tone face, string letter) => Ground(96) + At(126, 124,
        Body(Box(-108, -70, 216, 140, 16), metal, "", 7)
        + Body(Box(-96, -58, 192, 116, 9), face, Patch(Oval(-40, 0, 110, 90), Glow($"{face.Light} {face.Base}/0")) + Line(Box(-88, -50, 176, 100, 6), 2, metal.Light, .8), 6, 3.5)
        + Medal(-46, 0, 36, metal, Line(Anchor, 9, metal.Shade))
        + Letters.Write(letter, 42, 25, 70, Palette.Ink, .5, true, 0, S($"""stroke="{Palette.Ink}" stroke-width="7" stroke-linejoin="round" """))
        + Letters.Write(letter, 42, 25, 70, Fade($"{metal.Light} {metal.Base}"), .5, true), 1, -10);
}
