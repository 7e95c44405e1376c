using Dravenholt.Studio.Ships;

namespace Dravenholt.Studio.Scenes;

/// <summary>Where the voyages into the fog lead, by the ids of the table fuben. A voyage's card shows the middle third, its door all of it.</summary>
public static partial class Voyages
{
    private const double Width = 1104, Height = 310, Middle = 552, Horizon = 172, Afloat = 268;

    private static readonly Mood Fog = Mood.Morning with
    {
        Sky = "#6F93AC #A9BFC6 45% #DCDDD0 80% #EFE6D0",
        SeaFar = "#C6D3D0",
        Sea = "#6E9CA4",
        SeaNear = "#2C5F72",
        CloudLight = "#F4F2E8",
        CloudShade = "#B4C4CA",
    };

    [Family("voyage")]
    public static IEnumerable<Drawing> All() =>
        from voyage in new (int Id, Func<string> Draw)[]
        {
            (1, BellReef), (2, SilentTrader), (3, KrakensTable), (4, BurntAnchorage), (5, BankersWreck), (6, DawnChannel),
            (11, PineShallows), (12, TarBay), (13, AnchorGraveyard), (14, ShipwrightsMaze), (15, StormsEye), (16, SunkenGrove),
            (21, PiratesForge), (22, BlueFurnace), (23, AmethystGallery), (24, SunAltar), (25, DragonsNest), (31, FogMarket), (32, SunkenOpera),
        }
        select new Drawing($"voyage_{voyage.Id}", Width, Height, voyage.Draw);

    // At midnight the bell of a ship rings that went down long ago.
    private static string BellReef()
    {
        var w = new Wash(Mood.Night, .08);
        return Scene(Mood.Night, 672, Range(Mood.Night, .3, 40, 330, 104, 4, 672) + Range(Mood.Night, .34, 800, 1090, 84, 8, 672),
            S($"""<g opacity=".5">{Ship(2, 420, 232, .62)}</g>""") + Fogbank(Mood.Night, 330, 222, 620, 70) + Crag(w, 562, 276, 250, 66, 6)
            + At(568, 214, Bell(w), 1.05) + Fogbank(Mood.Night, 900, 262, 620, 60), .15, Halo(568, 150, 110, "#BFE0FF", .38));
    }

    // The soup is still hot, and nobody is aboard.
    private static string SilentTrader()
    {
        var mood = Mood.Evening;
        return Scene(mood, 300, Land.Relief(new(mood, .5), Slope.Downs, 700, 1160, Horizon, 50, 6, 300),
            Ship(7, Middle, Afloat, 1.02) + Fogbank(mood, 250, 262, 560, 50) + Fogbank(mood, 900, 270, 620, 56), 0,
            Each([(476.0, 226.0), (500, 232), (640, 214)], lamp => Halo(lamp.Item1, lamp.Item2, 34, "#FFD98A", .95)));
    }

    // Masts like toothpicks. Whoever has eaten may not be far.
    private static string KrakensTable()
    {
        var mood = Mood.Storm with { Sea = "#2C5F5C", SeaNear = "#0C2E34" };
        var w = new Wash(mood);
        return Scene(mood, 420, "",
            Mast(w, 180, 250, 130, -14) + Mast(w, 300, 232, 88, 9) + Mast(w, 880, 240, 112, 16) + Mast(w, 985, 262, 150, -7)
            + Arm(w, 424, 282, 176, 11, 1) + Arm(w, 700, 262, 190, 12, -1)
            + Veiled(At(0, 0, Ship(12, Middle, Afloat, .92, -7)), "#16283A", .14) + Arm(w, 486, 306, 156, 13, 1)
            + Arm(w, 652, 312, 140, 14, -1) + Arm(w, 130, 318, 150, 13, -1) + Arm(w, 1040, 322, 170, 15, -1),
            .8);
    }

    // A whole fleet went to charcoal, and the fire came out of the sea.
    private static string BurntAnchorage()
    {
        var mood = Mood.Evening with
        {
            Sky = "#1A1326 #4A2230 34% #A8402C 64% #F08A3C 86% #FFC862",
            Sea = "#6A3A3C",
            SeaNear = "#221A30",
            SeaFar = "#E07A44",
            Glint = "#FFB45C",
            CloudLight = "#C8604A",
            CloudShade = "#3A2233",
            Haze = "#B85A40",
        };
        var w = new Wash(mood, .1);
        return Scene(mood, 620,
            Hulk(w, 210, 196, .62, 2) + Hulk(w, 840, 194, .56, 5) + Hulk(w, 990, 200, .7, 1) + Hulk(w, 418, 198, .6, 4) + Hulk(w, 694, 196, .5, 3),
            Hulk(w, 110, 252, 1.25, 3) + Hulk(w, 924, 262, 1.35, 4) + Ship(9, Middle, Afloat, .98, -5, hurt: true), .15,
            Each(Enumerable.Range(0, 60), i =>
                Patch(Oval(i * 181.7 % Width, 20 + i * 97.3 % 230, 1 + i % 3 * .7), i % 2 == 0 ? "#FFD27A" : "#FF8A3C", .8))
            + Halo(Middle, 190, 190, "#FF9A3C", .2));
    }

    // The safe still floats, wide open; the key hangs round the banker's neck.
    private static string BankersWreck()
    {
        var mood = Mood.Noon;
        var w = new Wash(Mood.Noon);
        return Scene(mood, 800, Land.Relief(new(mood, .4), Slope.Jungle, -60, 330, Horizon, 90, 5, 800),
            Crag(w, 300, 262, 170, 56, 3) + Sunk(Ship(17, 560, 300, 1.08, -27, hurt: false), 262)
            + Each(Enumerable.Range(0, 9), i => At(420 + i * 37 % 330, 266 + i * 13 % 32, Props.Crate(w), .16, i * 31 % 40 - 20))
            + Chest(w, 684, 292)
            + Each([(412, 266, 52), (486, 262, 40), (566, 265, 58), (640, 262, 36)], ((int X, int Y, int Half) f) => Foam(f.X, f.Y, f.Half)),
            .2);
    }

    // Before daybreak the fog opens a lane. Those who guard it won't.
    private static string DawnChannel()
    {
        var mood = Mood.Sunrise;
        return Scene(mood, Middle, Range(mood, .34, -90, 480, 190, 4, Middle) + Range(mood, .34, 640, 1200, 200, 7, Middle),
            Ship(25, 240, 226, .46) + Ship(25, 872, 226, .46, ours: true) + Fogbank(mood, 200, 226, 560, 84)
            + Fogbank(mood, 910, 226, 560, 84) + Ship(28, Middle, Afloat, 1.03),
            .1);
    }

    // At ebb a hundred years of planks dry on the sand.
    private static string PineShallows()
    {
        var mood = Mood.Morning;
        var w = new Wash(Mood.Morning);
        var dice = new Random(5);
        var sand = Patch("M-10 252Q180 226 420 240T820 236T1114 246V320H-10Z", Fade($"{w.Light("#F6E3B4")} {w.Plain("#DDBF86")}"))
            + Pen.Line("M-10 252Q180 226 420 240T820 236T1114 246", 3, "#FFFFFF", .8);
        return Scene(mood, 860,
            Land.Relief(new(mood, .35), Slope.Downs, -50, 520, Horizon + 4, 60, 6, 860)
            + Each(Enumerable.Range(0, 17), i => At(8 + i * 29, Horizon + 6 + i % 3 * 4, Trees.Pine(new(mood, .25), i, 620), .1 + i % 4 * .018)),
            sand
            + Each(Enumerable.Range(0, 34), _ => At(dice.Next(1104), 256 + dice.Next(52), Plank(w, 26 + dice.Next(44)), 1, dice.Next(50) - 25))
            + Ribs(w, 230, 276, .95) + Ribs(w, 776, 270, .86) + Ribs(w, 1010, 290, 1.05) + Ship(5, Middle, 276, .98, 9, aground: true)
            + Patch(S($"M440 268Q{Middle} 260 680 268Q696 298 {Middle} 298Q404 298 440 268Z"), w.Plain("#DDBF86")),
            0);
    }

    // So black that no face is mirrored in it.
    private static string TarBay()
    {
        var mood = Mood.Evening with
        {
            Sky = "#2B2A3C #6B5560 40% #C98A54 74% #F0C070",
            Sea = "#2A2430",
            SeaNear = "#100E1A",
            SeaFar = "#8A6248",
            Glint = "#E8A858",
            Haze = "#A87A58",
            CloudLight = "#D8A070",
            CloudShade = "#54424E",
        };
        return Scene(mood, 760, Range(mood, .2, -60, 350, 150, 12, 760) + Range(mood, .24, 800, 1180, 130, 15, 760),
            Each([(170.0, 262.0, 20.0), (330, 284, 28), (770, 252, 17), (850, 288, 30), (980, 266, 22), (404, 250, 13), (398, 292, 22),
                (704, 290, 21)],
                b => Bubble(b.Item1, b.Item2, b.Item3))
            + Ship(11, Middle, Afloat, 1)
            + Patch("M448 262Q470 274 486 268Q500 284 520 270Q552 282 574 268Q590 288 606 270Q630 278 656 260L650 284Q560 304 452 284Z", "#17131F")
            + Pen.Line("M470 276Q520 288 600 282", 2.5, "#B98A5C", .7),
            0);
    }

    // Three hundred anchors stand on the ground like a wood that never flowers.
    private static string AnchorGraveyard()
    {
        var w = new Wash(Fog, .3);
        (int X, int Y, double Size, int Turn)[] anchors =
            [(90, 256, .66, -12), (214, 244, .52, 15), (330, 262, .7, -6), (776, 252, .62, 14), (880, 246, .5, -16), (1010, 262, .74, 8)];
        return Scene(Fog, 800, Each(Enumerable.Range(0, 13), i => At(30 + i * 84, 196 + i % 3 * 7, Anchor(new(Fog, .62)), .3, i * 37 % 40 - 20)),
            Fogbank(Fog, Middle, 206, 1300, 44)
            + Each(anchors, a => At(a.X, a.Y, Anchor(w), a.Size, a.Turn) + Foam(a.X, a.Y + 2, 34 * a.Size))
            + Ship(8, Middle, Afloat, 1.02)
            + Each([(420, 304, 1.02, 12), (712, 308, 1.1, -14)], ((int X, int Y, double Size, int Turn) a) =>
                At(a.X, a.Y, Anchor(new(Fog, .05)), a.Size * .8, a.Turn) + Foam(a.X, a.Y, 40)),
            0);
    }

    // He hid his drawings in a yard, and the yard in the fog.
    private static string ShipwrightsMaze()
    {
        var (far, near) = (new Wash(Fog, .55), new Wash(Fog, .12));
        return Scene(Fog, 300, Each(Enumerable.Range(0, 7), i => Ribs(far, 60 + i * 168, 198, .5)),
            Fogbank(Fog, Middle, 204, 1300, 50) + Ribs(near, 310, 254, .95) + Ribs(near, 60, 254, 1.05)
            + Ribs(near, 800, 256, .98) + Ribs(near, 1050, 256, 1.05) + Jetty(near, -10, 272, 436)
            + Jetty(near, 688, 274, 430) + Ship(19, Middle, Afloat, 1.02) + Fogbank(Fog, 160, 296, 500, 40)
            + Fogbank(Fog, 960, 296, 500, 40),
            0);
    }

    // Storm on all sides, and in the middle one hears shavings fall.
    private static string StormsEye()
    {
        var mood = Mood.Storm;
        var w = new Wash(Mood.Storm, .2);
        var beam = S($"""<path d="M490 -20H620L730 300H380Z" fill="{Fade("#FFF6D8/.6 #FFF0C2/.22 70% #FFF0C2/0")}" filter="{Blur(13)}"/>""");
        return Scene(mood, Middle,
            Sky.Cloud(mood, 120, 176, 560, 170, 3, Middle) + Sky.Cloud(mood, 990, 176, 560, 176, 6, Middle)
            + Ribs(w, 150, 200, .7) + Ribs(w, 960, 200, .7),
            Bolt(214, 40, 176, 4) + Bolt(900, 30, 180, 9) + Ship(25, Middle, Afloat, 1.03) + Jetty(new(mood), -20, 270, 280)
            + Jetty(new(mood), 850, 270, 290),
            .5, beam + Halo(Middle, 20, 190, "#FFF6D8", .4));
    }

    // The best timber lies down here, and waits for a shipwright who deserves it.
    private static string SunkenGrove()
    {
        var mood = Mood.Night with
        {
            Sky = "#08231F #0F4238 40% #2A7A5C 76% #8FD09A",
            Sea = "#155046",
            SeaNear = "#07231F",
            SeaFar = "#5FAE86",
            Glint = "#D8FFC8",
            Haze = "#3A8A6C",
            Light = "#A8D8B0",
            CloudLight = "#5FA888",
            CloudShade = "#174A3E",
        };
        return Scene(mood, Middle,
            Each([(60, .8), (190, .62), (300, .5), (404, .42), (702, .44), (800, .52), (930, .68), (1050, .86)], ((int X, double Size) t) =>
                At(t.X, 216, Giant(new(mood, .5 - t.Size * .3), t.X), t.Size)),
            Fogbank(mood, Middle, 214, 1300, 50) + Veiled(Ship(27, Middle, Afloat, 1.02), "#0A3A30", .16)
            + At(-6, 320, Giant(new(mood), 3), 1.3) + At(1112, 320, Giant(new(mood), 8), 1.3),
            0, Each(Enumerable.Range(0, 46), i => Halo(i * 211.3 % Width, 30 + i * 83.7 % 260, 4 + i % 4 * 2, "#E8FFB8", .85)));
    }

    // The furnace has burnt in this cave for twenty years.
    private static string PiratesForge()
    {
        var mood = Mood.Night;
        var w = new Wash(Mood.Night);
        const string mouth = "M734 262C730 190 760 132 826 126C896 122 936 180 934 262Z";
        return Scene(mood, 240, "",
            Crag(w, 90, 262, 200, 70, 5) + Crag(w, 1010, 268, 260, 120, 8)
            + At(-176, 0,
                Crag(w, 850, 270, 560, 236, 21, "#6E6474")
                + Patch(mouth, Fade("#7A1F1A #E0522C 45% #FFB04A 80% #FFE08A")) + Pen.Line(mouth, 5, "#1A1226")
                + At(790, 252, Forge())
                + Patch("M726 262Q830 250 944 262L930 278Q830 270 740 278Z", "#FFB45C", .55))
            + Ship(9, 452, 278, .86),
            .2, Halo(658, 210, 240, "#FF9A3C", .46));
    }

    // Swedish iron, an English furnace and a French temper.
    private static string BlueFurnace()
    {
        var mood = Mood.Night with { Sky = "#0A1230 #1C2F6E 40% #3A6CC0 74% #A8DCFF", SeaFar = "#7AB4EC", Sea = "#1E4A8C", SeaNear = "#0A1B44", Glint = "#E6F6FF" };
        var w = new Wash(mood, .1);
        return Scene(mood, 130,
            Range(mood, .16, 620, 1160, 70, 3, 300) + Range(mood, .2, 190, 500, 44, 6, 300) + Chimney(w, 700, 172, 118)
            + Chimney(w, 790, 160, 138) + Chimney(w, 880, 154, 112) + Chimney(w, 300, 172, 84) + Chimney(w, 404, 172, 112),
            Veiled(Ship(18, Middle, Afloat, .98), "#12307A", .14), .2,
            Each([(700.0, 46.0), (790, 14), (880, 34), (300, 80), (404, 52)], top =>
                Halo(top.Item1, top.Item2, 64, "#7CD0FF", .9) + Halo(top.Item1, top.Item2, 20, "#FFFFFF", .95)));
    }

    // All walls are amethyst, and all of them show a surprised face.
    private static string AmethystGallery()
    {
        var mood = Mood.Evening with
        {
            Sky = "#2A1A4E #7A4A9E 45% #D89AD0 80% #FFE0E8",
            Sea = "#5A3A8A",
            SeaNear = "#1E1644",
            SeaFar = "#D8A0DC",
            Glint = "#FFE8FF",
            Haze = "#A878C0",
        };
        string Vault(double reach, string fill) => Patch(S($"""
            M0 0H{Width}V{Height}H{Middle + reach + 60}C{Middle + reach + 20} 150 {Middle + reach * .7} 26 {Middle} {60 - reach * .12}
            C{Middle - reach * .7} 26 {Middle - reach - 20} 150 {Middle - reach - 60} {Height}H0Z
            """),
            fill);
        string Druse(double x, double y, double size, double turn) => At(x, y,
            Each([(-26.0, .62), (24.0, .7), (-4.0, 1.0), (46.0, .42)], c => At(c.Item1 * .5, 0, Crystal(), c.Item2, c.Item1)), size, turn);
        return Scene(mood, Middle, "",
            Vault(340, "#54347E")
            + Each(Enumerable.Range(0, 9), i => Druse(150 + i * 100, 34 - Math.Abs(i - 4) * -17, .34, 180 + (i - 4) * 14))
            + Ship(16, Middle, Afloat, 1) + Vault(520, "#24184A") + Druse(396, 318, .5, 8) + Druse(708, 318, .54, -8)
            + Druse(280, 322, .66, 6) + Druse(824, 322, .62, -8) + Druse(40, 300, 1.05, 12) + Druse(170, 316, .7, 4)
            + Druse(1064, 300, 1.1, -14) + Druse(930, 318, .72, -6) + Druse(20, 30, .7, 140) + Druse(1090, 26, .7, -140),
            0, Halo(120, 240, 190, "#E89AFF", .3) + Halo(990, 240, 190, "#E89AFF", .3));
    }

    // At noon one ray falls into the gun, which has been warm ever since.
    private static string SunAltar()
    {
        var mood = Mood.Noon with
        {
            Sky = "#D8702C #F4A83C 40% #FFDC7A 76% #FFF4C8",
            SeaFar = "#FFD890",
            Sea = "#C8884A",
            SeaNear = "#6A3A34",
            Glint = "#FFFBE0",
            Haze = "#F8C878",
            CloudLight = "#FFF4D0",
            CloudShade = "#E8A860",
            Shade = "#A8604A",
        };
        var w = new Wash(mood, .08);
        return Scene(mood, Middle,
            S($"""<circle cx="{Middle}" cy="92" r="86" fill="#FFFBE0"/>""")
            + Each(Enumerable.Range(0, 24), i => At(Middle, 92, Patch("M-5 -98L0 -134L5 -98Z", "#FFF6C8", .9), i % 2 == 0 ? 1 : 1.12, i * 15)),
            Temple(w, 70, 232) + Temple(w, 1034, 232) + Temple(w, 322, 246) + Temple(w, 782, 246) + Ship(20, Middle, 280, .98), .1,
            Halo(Middle, 92, 300, "#FFF4C0", .3));
    }

    // The shells are still warm. Be quick, and quiet.
    private static string DragonsNest()
    {
        var mood = Mood.Evening with
        {
            Sky = "#2A0E1E #7A1F2A 40% #D8503A 74% #FFB46A",
            Sea = "#7A2C34",
            SeaNear = "#2A1024",
            SeaFar = "#F08A5A",
            Glint = "#FFD8A0",
            Haze = "#B8483C",
            CloudLight = "#F08A62",
            CloudShade = "#5A1E34",
        };
        var w = new Wash(mood, .06);
        return Scene(mood, 300,
            Range(mood, .12, -120, 400, 196, 9, 300, new("#8A3A3C", "#C8705A", 2, .9))
            + Range(mood, .12, 700, 1230, 210, 13, 300, new("#8A3A3C", "#C8705A", 2, .9)) + At(660, 84, Dragon("#2A0E1E"), .9)
            + At(352, 52, Dragon("#5A1828"), .42, -8),
            Ship(22, 500, 256, .94) + Crag(w, 716, 304, 330, 72, 3, "#8A4A4A")
            + Each([(628, 270, .8, -10), (680, 260, 1, 4), (738, 262, .9, 12), (790, 274, .7, -6)], ((int X, int Y, double Size, int Turn) e) =>
                At(e.X, e.Y, Egg(), e.Size, e.Turn))
            + Crag(w, 170, 292, 280, 64, 6, "#8A4A4A") + Crag(w, 1010, 286, 240, 60, 9, "#8A4A4A"),
            .2, Halo(700, 240, 130, "#FFB45C", .4));
    }

    // One pays with courage here, and haggles with guns.
    private static string FogMarket()
    {
        var mood = Mood.Evening;
        var w = new Wash(Mood.Evening, .1);
        (double X, double Y, double Size)[] lamps =
        [
            (70, 250, 1), (150, 274, 1.25), (250, 244, .8), (330, 280, 1.1), (408, 256, .7), (474, 298, 1), (600, 302, 1.05), (696, 290, 1.2),
            (760, 248, .8), (850, 272, 1.15), (950, 246, .85), (1040, 280, 1.3),
        ];
        return Scene(mood, 200,
            Each([(120, .3), (290, .26), (820, .28), (980, .34)], ((int X, double Size) s) => Ship(s.X % 3 == 0 ? 13 : 16, s.X, 204, s.Size)),
            Fogbank(mood, Middle, 212, 1300, 60) + Ship(13, Middle, Afloat, 1.02)
            + Each(lamps, l => At(l.X, l.Y, Lampion(w), l.Size)) + Fogbank(mood, 200, 296, 500, 30),
            0, Each(lamps, l => Halo(l.X, l.Y - 12, 40 * l.Size, "#FFB45C", .6)));
    }

    // The company went down, and the show went on. In the third act the guns are real.
    private static string SunkenOpera()
    {
        var mood = Mood.Night;
        string Beam(double x, double to, string colour) => Patch(S($"M{x - 6} 0H{x + 6}L{to + 70} 290H{to - 70}Z"), Fade($"{colour}/.5 {colour}/.16 70% {colour}/0"));
        var curtain = Patch("M-10 -10H250C236 60 250 120 196 176C150 220 120 250 112 320H-10Z", Fade("#E0442C #A82A22 40% #5A1418", -70))
            + Each([40, 82, 124, 166, 206], x =>
                Pen.Line(S($"M{x} -10C{x - 2} 80 {x * .9} 140 {x * .62} 200T{x * .5} 320"), 7, "#4A1018", .5)
                + Pen.Line(S($"M{x + 12} -10C{x + 10} 80 {x * .9 + 10} 140 {x * .62 + 8} 200T{x * .5 + 6} 320"), 3, "#FF9A7A", .4))
            + Pen.Line("M250 -10C236 60 250 120 196 176C150 220 120 250 112 320", 7, Bronze)
            + Pen.Line("M250 -10C236 60 250 120 196 176C150 220 120 250 112 320", 4, "#F4CE6A")
            + Pen.Line("M-4 204Q90 222 176 190", 9, Bronze) + Pen.Line("M-4 203Q90 221 176 189", 5, "#F4CE6A");
        var curtains = S($"""<g transform="scale(1.62 1)">{curtain}</g>""");
        var valance = Patch("M-10 -10H1114V18" + Each(Enumerable.Range(0, 12), _ => "q-23 34 -46 14t-47 -14") + "Z", Fade("#A82A22 #D8402C"))
            + Pen.Line("M1114 18" + Each(Enumerable.Range(0, 12), _ => "q-23 34 -46 14t-47 -14"), 3, "#F4CE6A");
        return Scene(mood, 800, "", Ship(26, Middle, Afloat, 1.02), .1, Beam(360, 500, "#FFF0C2") + Beam(744, 604, "#FFD0E0") + curtains + Mirror(Middle, curtains) + valance);
    }

    [Board]
    public static string VoyageDoors() => Document(2 * Width + 30, 10 * (Height + 10) + 10, () => Each(All().Index(), v =>
        At(10 + v.Index % 2 * (Width + 10), 10 + v.Index / 2 * (Height + 10), S($"""
            <svg width="{Width}" height="{Height}" viewBox="0 0 {Width} {Height}">{v.Item.Draw()}</svg>
            """))));
}
