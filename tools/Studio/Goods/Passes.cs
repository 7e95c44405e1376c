namespace Dravenholt.Studio.Goods;

using static Bodies;
using static Shapes;
using static Tones;

/// <summary>Papers that differ in what they are good for: tickets, plans, and cards of several ranks.</summary>
public static class Passes
{
    private const string Crown = "M-25 20 L-32 -16 L-14 -2 L0 -28 L14 -2 L32 -16 L25 20Z";

    public static IEnumerable<(string Name, string Chinese, Func<string> Draw)> All =>
    [
        ("ticket", "副本入场券", () => Ticket(Orange, Body(Star(0, 2, 40), Cream, "", 6, 4))),
        ("ticket_shop", "商店刷新卡", () => Ticket(Green, Renewed(Medal(0, 0, 22, Gold, At(0, 0, Line("M0 -26 V26 M-14 -12 H14 M-26 6 Q0 40 26 6", 8, Gold.Shade)))))),
        ("ticket_pearl", "珍珠铺刷新卡", () => Ticket(Coral, Renewed(Pearl(0, 0, 21)))),
        ("ticket_merchant", "沉默的商船券", () => Ticket(Indigo, Patch(Oval(26, -28, 13), "#FFF3C4") + Patch(Oval(32, -31, 11), Indigo.Base) + At(-2, 4, Merchantman))),
        ("ticket_banker", "银行家的沉舰券", () => Ticket(Sea,
            Medal(-20, 14, 27, Gold, Line("M0 -28 V28 M-15 -12 H15 M-28 6 Q0 44 28 6", 8, Gold.Shade))
            + Medal(22, 26, 19, Gold, "") + Medal(20, -16, 15, Gold, "")
            + Line("M-52 -34 q9 -8 18 0 t18 0 M18 -40 q8 -7 16 0 t16 0", 4, "#FFFFFF", .85))),
        ("ticket_anchors", "铁锚墓地券", () => Ticket(Iron, At(14, 2, Anchor(Steel), .74, 24) + At(-16, 0, Anchor(Brass), .86, -14))),
        ("ticket_crystals", "紫晶回廊券", () => Ticket(Purple, Crystal(-26, 40, 44, -22) + Crystal(28, 40, 50, 20) + Crystal(0, 44, 84, 0) + Glint(16, -26, 13))),

        ("plan_5", "五阶船图", () => Plan(Purple, Ship([(-34, 52, 2), (12, 60, 2)], 1))),
        ("plan_6", "六阶船图", () => Plan(Orange, Ship([(-42, 46, 2), (-4, 62, 3), (34, 52, 2)], 1))),
        ("plan_7", "七阶船图", () => Plan(Yellow, Ship([(-42, 54, 2), (-4, 70, 3), (34, 60, 3)], 2))),
        ("plan_8", "八阶船图", () => Plan(Red, Ship([(-46, 54, 3), (-18, 68, 3), (12, 72, 3), (40, 56, 3)], 2))),
        ("notes_cannon", "铸炮师手札", () => Ground(88)
            + At(128, 128,
                Body("M-80 -92 L-20 -88 L30 -94 L82 -86 L86 -20 L80 40 L84 92 L20 88 L-40 94 L-84 86 L-80 20 L-86 -40Z", Parchment, Notes, 9), 1,
                -6)
            + At(196, 96, Quill, 1, 28)),

        .. Ranked("card_ship", "战舰经验卡", Sea, () =>
            At(0, 4,
                Body("M-44 10 H44 Q36 36 0 36 Q-36 36 -44 10Z", Oak, "", 5, 3.5)
                + Body("M4 -48 Q40 -30 38 2 H4Z M-4 -38 Q-34 -22 -34 2 H-4Z", Flax, "", 5, 3.5))),
        .. Ranked("card_captain", "船长经验卡", Red, () =>
            At(0, 6,
                Body("M-50 12 Q-46 -14 -22 -14 Q-14 -42 0 -40 Q14 -42 22 -14 Q46 -14 50 12 Q0 -6 -50 12Z", Black,
                    Line("M-46 8 Q0 -12 46 8", 5, Gold.Base), 5, 4)
                + Body(Oval(0, -16, 9), Crimson, "", 2, 3))),
        .. Enumerable.Range(2, 5).Select(stars => ($"card_mercenary_{stars}", $"佣兵卡·{stars}", (Func<string>)(() =>
            Papers.Card(Green, At(0, -16, Papers.Helmet, .86) + Stars(stars))))),
        .. Enumerable.Range(3, 3).Select(stars => ($"card_hire_{stars}", $"招募卡·{stars}", (Func<string>)(() => Papers.Card(Blue, At(0, -14, Recruit) + Stars(stars))))),
        ("card_supplies_fleet", "舰队物资卡", () => Papers.Card(Wine,
            At(0, 16, Papers.Barrels, .8)
            + At(0, -40, Rod("M0 34 V-26", 5, Oak, 3) + Body("M2 -26 Q20 -34 38 -24 V2 Q20 -8 2 0Z", Blue, "", 4, 3.5)))),
        ("card_supplies_governor", "总督物资卡", () => Papers.Card(Wine, At(0, 20, Papers.Barrels, .8) + At(0, -48, Body(Crown, Gold, Patch(Oval(0, 8, 5), Crimson.Base), 5, 3.5)))),
        ("card_retrain", "重练卡", () => Papers.Card(Indigo,
            Renewed(
                At(0, 0,
                    Body("M-15 -22 H15 L3 0 L15 22 H-15 L-3 0Z", Sky, Patch("M-11 22 H11 L0 8Z M-7 -10 H7 L0 0Z", Orange.Base), 3, 3.5)
                    + Body("M-20 -28 H20 V-20 H-20Z M-20 20 H20 V28 H-20Z", Gold, "", 2, 3)),
                1.2))),
        ("card_demand", "需求卡", () => Papers.Card(Sky,
            At(0, 16, Body("M-40 -16 H40 V36 H-40Z", Jute, Line("M-14 -16 V36 M14 -16 V36 M-40 10 H40", 4, Jute.Shade), 7, 4))
            + At(0, -32, Body("M0 -32 L26 -6 H11 V18 H-11 V-6 H-26Z", Red, "", 5, 4)))),
        ("card_privateer", "私掠卡", () => Papers.Card(Black,
            Rod("M-34 58 V-54", 6, Oak, 3.5)
            + Body("M-30 -52 Q0 -66 24 -50 Q40 -42 50 -48 V8 Q34 16 16 6 Q-6 -6 -30 6Z", Crimson, "", 6, 4)
            + At(8, -24,
                Body("M-15 -2 C-15 -20 15 -20 15 -2 Q14 8 8 10 V18 H-8 V10 Q-14 8 -15 -2Z", White,
                    Patch(Oval(-6, -2, 4) + Oval(6, -2, 4), Palette.Ink), 3, 3)))),
    ];

    private static string Merchantman => Body("M-46 12 H48 Q42 38 4 38 Q-36 38 -46 12Z", Walnut, Line("M-40 22 H42", 3, Walnut.Light), 5, 4)
        + Body("M-36 -28 Q-20 -22 -6 -28 Q-2 -10 -6 8 Q-20 2 -36 8 Q-32 -10 -36 -28Z", Flax, "", 5, 3.5)
        + Body("M4 -44 Q20 -38 36 -44 Q42 -18 36 8 Q20 2 4 8 Q10 -18 4 -44Z", Flax, Patch("M14 -14 L24 -24 L30 -10 L20 -2Z", Indigo.Light), 5, 3.5);

    private static string Quill => Body("M0 74 L-9 40 L9 40Z", Gold, "", 2, 3.5)
        + Body("M-4 44 C-30 10 -22 -50 14 -84 C26 -44 24 6 6 44Z", Flax,
            Line("M2 44 Q0 -20 12 -74 M0 10 L-14 -4 M0 -10 L-14 -26 M2 20 L14 6 M4 -6 L16 -22", 3, Flax.Shade), 6, 4);

    private static string Notes => Line("M-64 -62 H-8 M-64 -48 H-24 M26 -66 H64 M26 -52 H54", 4, "#8A5A3A", .7)
        + At(-4, 8,
            Line("M-56 -10 Q-66 8 -54 24 L48 14 V-14Z M48 -18 H58 V18 H48Z M-26 -12 V20 M8 -14 V17", 5, "#5E3322")
            + Line("M-74 44 H70 M-74 38 V50 M70 38 V50", 3, Red.Base))
        + Line(Oval(44, 66, 15) + Oval(44, 66, 7), 3.5, "#5E3322")
        + Line("M-62 68 q7 -10 12 0 t12 0 t12 0 M-62 80 H0", 3.5, "#8A5A3A", .7);

    private static string Recruit => Body("M-36 26 C-36 2 -18 -2 0 -2 C18 -2 36 2 36 26Z", Blue, Line("M-10 0 L0 14 L10 0", 4, Gold.Base), 5, 4)
        + Body(Oval(0, -16, 17, 19), Pink,
            Patch("M-20 -16 Q0 0 20 -16 V10 H-20Z", Coffee.Base) + Line("M-5 -8 Q0 -5 5 -8", 3, Pink.Base)
            + Patch(Oval(-7, -20, 2.4) + Oval(7, -20, 2.4), Palette.Ink),
            4, 4)
        + Body("M-38 -24 Q-28 -52 0 -48 Q28 -52 38 -24 Q0 -38 -38 -24Z", Black, Line("M-32 -28 Q0 -42 32 -28", 4, Gold.Base), 4, 4);

    private static string Anchor(Tone metal) => Body(Ring(0, -44, 12, 5), metal, "", 2, 3.5)
        + Body("""
            M-5 -34 H5 V-24 H22 V-14 H5 V32 Q28 28 32 6 L24 10 L36 -12 L50 8 L41 8 Q38 48 0 52 Q-38 48 -41 8 L-50 8 L-36 -12 L-24 10 L-32 6
            Q-28 28 -5 32 V-14 H-22 V-24 H-5Z
            """,
            metal, "", 5, 4);

    private static string Crystal(double x, double y, double height, double turn) => At(x, y, Body(S($"M-13 0 V{-height * .7} L0 {-height} L13 {-height * .7} V0Z"), Purple,
        Patch(S($"M-13 0 V{-height * .7} L0 {-height} L-3 {-height * .66} V0Z"), "#F3DFFF", .75), 3, 3.5), 1, turn);

    /// <summary>Two arrows that chase each other round a thing.</summary>
    private static string Renewed(string thing, double size = 1)
    {
        var half = Inked("M-33 -18 A38 38 0 0 1 24 -29", 16, 8, "#FFFFFF") + At(30, -23, Body("M-4 -15 L15 8 L-14 9Z", White, "", 0, 4));
        return At(0, 0, half, size) + At(0, 0, half, size, 180) + thing;
    }

    private static string Ticket(Tone paper, string device) => Ground(92)
        + At(128, 128,
            Body("M-102 -66 H102 V-17 A17 17 0 0 0 102 17 V66 H-102 V17 A17 17 0 0 0 -102 -17Z", paper,
                Patch(Oval(-16, 0, 76, 62), Glow($"{paper.Light} {paper.Base}/0"))
                + Line("M-88 -53 H48 M-88 53 H48", 3.5, paper.Light)
                + Line("M62 -60 V62", 4.5, paper.Shade).Replace("stroke-linecap=\"round\"", "stroke-dasharray=\"7 7\"")
                + Patch(Lozenge(83, 0, 13, .3) + Lozenge(83, -34, 7, .3) + Lozenge(83, 34, 7, .3), paper.Light),
                9)
            + At(-18, 0, device, 1.02),
            1, -12);

    /// <summary>Four cards of one kind, from copper to a crown.</summary>
    private static IEnumerable<(string, string, Func<string>)> Ranked(string name, string chinese, Tone back, Func<string> device) =>
    [
        (name, chinese, () => Papers.Card(back, device(), Copper)),
        (name + "_silver", chinese + "·银", () => Papers.Card(back, device(), Silver)),
        (name + "_gold", chinese + "·金", () => Papers.Card(back, device() + Glint(40, -58, 14), Gold)),
        (name + "_crown", chinese + "·王冠", () => Papers.Card(back,
            At(0, 16, device(), .92) + At(0, -52, Body(Crown, Gold, Patch(Oval(0, 8, 5), Crimson.Base), 5, 3.5), .92), Gold)),
    ];

    private static string Stars(int count) => Each(Enumerable.Range(0, count), i => Body(Star((i - (count - 1) / 2.0) * Math.Min(22, 100.0 / count), 61, 12), Gold, "", 0, 3));

    /// <summary>A rolled sheet with white lines on coloured paper.</summary>
    private static string Plan(Tone paper, string plan) => Ground(96)
        + At(128, 128,
            Body("M-90 -78 H90 V80 H-90Z", paper,
                Line("M-90 -52 H90 M-90 -26 H90 M-90 0 H90 M-90 26 H90 M-90 52 H90 M-60 -78 V80 M-30 -78 V80 M0 -78 V80 M30 -78 V80 M60 -78 V80",
                    1.5, paper.Light, .45)
                + plan.Replace("SHADE", paper.Shade),
                8)
            + Body("M-102 -92 H-86 Q-74 -92 -74 -78 V90 Q-74 98 -88 98 Q-104 98 -104 86Z", paper, Line("M-88 -86 V90", 3, paper.Light), 7)
            + Body("M102 -92 H86 Q74 -92 74 -78 V90 Q74 98 88 98 Q104 98 104 86Z", paper, Line("M88 -86 V90", 3, paper.Light), 7),
            1, -5);

    /// <summary>A ship as her builder draws her, with her length below.</summary>
    /// <param name="masts">Where each stands, how high, and how many sails it carries.</param>
    private static string Ship((double X, double Height, int Sails)[] masts, int decks)
    {
        const double Deck = 18;
        var rig = Each(masts, mast => S($"M{mast.X} {Deck} V{Deck - mast.Height - 14}"));
        var sails = Each(masts, mast => Each(Enumerable.Range(0, mast.Sails), i =>
        {
            var tall = mast.Height / mast.Sails;
            var wide = 15 - i * 2.6;
            var foot = Deck - 6 - i * tall;
            return S($"M{mast.X - wide} {foot} Q{mast.X} {foot - 5} {mast.X + wide} {foot} L{mast.X + wide - 2.5} {foot - tall + 5} H{mast.X - wide + 2.5}Z");
        }));
        var ports = Each(Enumerable.Range(0, decks), deck => Each(Enumerable.Range(0, 7 - deck), i => Box(-44 + i * 14 + deck * 5, 26 + deck * 10, 5, 5)));
        const string Hull = "M-66 2 L-50 4 L-46 18 H44 L62 10 Q58 44 34 50 H-46 Q-60 40 -66 2Z M62 10 L72 -6";
        const string Length = "M-62 64 H64 M-62 59 V69 M64 59 V69";
        return Line(Hull + rig, 8, "SHADE", .5) + Line(rig, 3, "#FFFFFF") + Patch(sails, "SHADE", .65)
            + Line(sails, 3, "#FFFFFF") + Patch(Hull[..^13], "SHADE", .5) + Line(Hull, 4.5, "#FFFFFF")
            + Patch(ports, "#FFFFFF") + Line(Length, 2.5, "#FFFFFF", .85);
    }
}
