namespace Dravenholt.Studio.Goods;

using static Bodies;
using static Shapes;
using static Tones;

/// <summary>What makes a city stronger, and what its enemies bring.</summary>
public static class Fortress
{
    private static readonly Tone Stone = new("#E4E0D4", "#B3AC9C", "#6C6759");

    public static IEnumerable<(string Name, string Chinese, Func<string> Draw)> All =>
    [
        ("sandbags", "沙袋与木桩", () => Ground(100)
            + Each(new[] { 58.0, 104, 152, 198 }, x =>
                Body(S($"M{x - 13} 200 V62 L{x} 34 L{x + 13} 62 V200Z"), Oak, Line(S($"M{x - 3} 66 V190"), 3, Oak.Shade), 6))
            + Rod("M36 96 H220", 5, Straw)
            + Each(new[] { (76.0, 206.0), (178, 206), (128, 164) }, bag => At(bag.Item1, bag.Item2, Bag))),
        ("shore_gun", "岸防火炮", () => Ground(104)
            + At(134, 112,
                Body("M-84 -26 Q-98 0 -84 26 L84 17 V-17Z", Iron, Line("M-42 -23 V23 M14 -20 V20", 5, Iron.Shade) + Shine("M-76 -12 L78 -8", 5, .6),
                    10)
                + Body("M80 -23 H96 V23 H80Z", Iron, "", 4) + Body(Oval(-96, 0, 9), Iron, "", 3, 4),
                1, -14)
            + Body("M22 228 V142 H66 V168 H104 V142 H152 V168 H190 V142 H234 V228Z", Stone,
                Line("M22 196 H234 M60 168 V196 M128 168 V196 M196 168 V196 M92 196 V228 M162 196 V228", 3.5, Stone.Shade), 12)),
        ("wet_powder", "湿火药", () => Ground(96)
            + At(10, -12, Containers.Barrel(Walnut, Iron, Patch(Oval(128, 84, 52, 14), Black.Base)), .92)
            + At(128, 150,
                Body("M0 -30 C-8 -14 -22 -6 -22 12 A22 22 0 0 0 22 12 C22 -6 8 -14 0 -30Z", Blue, Shine("M-11 12 Q-10 22 -2 25", 4), 6, 4))
            + Body("M26 222 Q54 196 88 210 Q128 190 166 210 Q206 196 232 222 Q206 240 128 240 Q50 240 26 222Z", Sky,
                Line("M70 224 H118 M146 228 H190", 4, "#FFFFFF"), 6)
            + Each(new[] { (40.0, 168.0), (220, 176), (206, 140) }, d =>
                At(d.Item1, d.Item2, Body("M0 -14 C-4 -6 -9 -3 -9 5 A9 9 0 0 0 9 5 C9 -3 4 -6 0 -14Z", Blue, "", 3, 3)))),
        ("spy", "撬锁的细作", () => Ground(80)
            + Body("M40 218 C42 164 78 150 128 150 C178 150 214 164 216 218Z", Indigo, Line("M128 160 V216", 4, Indigo.Shade), 12)
            + Body("M70 136 C52 40 98 16 128 16 C158 16 204 40 186 136 C170 164 86 164 70 136Z", Indigo, "", 10)
            + Body(Oval(128, 104, 42, 44), Pink,
                Patch("M80 84 H176 V114 H80Z", Black.Base) + Patch(Oval(111, 99, 9, 7) + Oval(145, 99, 9, 7), "#FFFFFF")
                + Patch(Oval(113, 100, 4) + Oval(147, 100, 4), Palette.Ink)
                + Line("M116 130 Q128 136 142 127", 4, Pink.Shade),
                6)
            + At(190, 176, Inked(Oval(0, -20, 14), 13, 6, Gold.Base) + Rod("M0 -4 V38 M0 24 H14 M0 36 H14", 6, Gold, 3.5),
                1, 24)),
        ("sabotage", "破坏密令", () => Ground(84)
            + At(128, 142,
                Body("M-70 -70 L60 -78 L74 70 L-60 80Z", Parchment, Line("M-44 -38 L40 -42 M-42 -16 L44 -20 M-40 6 L20 3", 6, Parchment.Shade), 8),
                1, -4)
            + At(122, 178, Seal(0, 0, 21, Black, "M-6 -6 L6 6 M6 -6 L-6 6"))
            + At(174, 92,
                Body("M-46 34 C-62 -6 -30 -14 -28 -52 C-10 -40 -8 -24 -6 -14 C2 -30 10 -44 4 -70 C36 -48 58 -10 42 26 C34 50 -32 56 -46 34Z",
                    Orange, Patch("M-26 34 C-34 6 -8 2 -6 -22 C14 -4 28 10 20 30 C12 44 -18 46 -26 34Z", "#FFE692"), 6))),
        ("chronometer", "航海钟", () => Ground(98)
            + Body("M40 36 H216 V118 H40Z", Walnut, Patch("M56 50 H200 V118 H56Z", Wine.Base), 8)
            + Body("M30 112 H226 V222 H30Z", Walnut, Line("M30 190 H226", 3, Walnut.Shade) + Patch(Oval(128, 206, 9), Gold.Base), 12)
            + Medal(128, 122, 68, Brass, "")
            + Body(Oval(128, 122, 50), Ivory,
                Each(Enumerable.Range(0, 12), i => At(128, 122, Line("M0 -44 V-35", i % 3 == 0 ? 6 : 3.5), 1, i * 30))
                + Line("M128 122 V90 M128 122 L152 136", 6) + Patch(Oval(128, 122, 6), Red.Base),
                4, 4)
            + Shine("M92 98 Q102 80 122 78", 5)),
    ];

    private static string Bag => Body("M-50 8 C-52 -22 -36 -26 0 -26 C36 -26 52 -22 50 8 C48 28 30 24 0 24 C-30 24 -48 28 -50 8Z", Jute,
        Line("M-36 -12 Q0 -4 36 -12 M-26 12 H18", 3, Jute.Shade, .8), 8);
}
