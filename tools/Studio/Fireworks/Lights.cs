namespace Dravenholt.Studio.Fireworks;

/// <summary>Light, sparks and scraps that effects are made of. What is white takes the colour that the effect gives it.</summary>
public static class Lights
{
    [Family("shine")]
    public static IEnumerable<Drawing> All() =>
    [
        new("rays", 900, 900, Rays),
        new("beam", 420, 900, Beam),
        new("glow", 320, 320, () => Round(160, "#FFFFFF #FFFFFF/.62 22% #FFFFFF/.2 55% #FFFFFF/0")),
        new("ring", 360, 360, Ring),
        new("sweep", 900, 60, Sweep),
        new("glint", 96, 96, () => Round(48, "#FFFFFF/.7 #FFFFFF/0 60%") + Patch(Lozenge(48, 48, 46, .05), "#FFFFFF")),
        new("dot", 32, 32, () => Round(16, "#FFFFFF #FFFFFF/.8 30% #FFFFFF/0")),
        new("star", 72, 72, () => Part(Star(36, 38, 30, .48), Fade($"{Gleam} {Gold} 55% {Bronze}"), 4) + Patch("M36 10L42 29L36 38Z", "#FFFFFF", .7)),
        .. new[] { Vermilion, Gold, Glaze, Ivory }.Select((colour, i) => new Drawing($"paper{i + 1}", 40, 30, () => Paper(colour))),
        new("branch", 300, 560, () => At(-14, -46,
            Gear.Medals.Laurel(122, Gear.Finish.Gilt, 92) + At(128 - 128 * .8, 122 - 122 * .8, Gear.Medals.Laurel(122, Gear.Tones.Vert, 92), .8),
            2.5)),
        new("chip", 56, 24, Chip),
        new("flake", 28, 28, () => Patch("M14 2L25 11L17 26L4 18Z", Gold) + Patch("M14 2L17 26L4 18Z", Gleam)),
        new("drop", 24, 36, Drop),
        new("puff", 160, 160, Puff),
        new("crack", 420, 160, Crack),
    ];

    /// <summary>A sun behind what is celebrated: broad and slim rays in turn, gone before the edge.</summary>
    private static string Rays()
    {
        var rays = Each(Enumerable.Range(0, 24), i =>
        {
            var half = i % 2 == 0 ? 4.4 : 1.6 + i % 3 * .5;
            var reach = 450;
            string Tip(double turn) => S($"{450 + Math.Sin((i * 15 + turn) * Math.PI / 180) * reach} {450 - Math.Cos((i * 15 + turn) * Math.PI / 180) * reach}");
            return $"M450 450L{Tip(-half)}L{Tip(half)}Z";
        });
        return S($"""
            <g mask="{Mask(S($"""<circle cx="450" cy="450" r="450" fill="{Glow("#FFFFFF #FFFFFF/.7 28% #FFFFFF/.26 58% #FFFFFF/.06 82% #FFFFFF/0 98%")}"/>"""))}">
                {Patch(rays, "#FFE3A0")}
            </g>
            """)
            + At(200, 200, Round(250, "#FFF0C2/.75 #F2B04C/.3 45% #F2B04C/0"));
    }

    /// <summary>Light that falls from above.</summary>
    private static string Beam() => S($"""
        <path d="M150 0H270L400 900H20Z" fill="{Fade("#FFF4D0/0 #FFF4D0/.6 18% #FFE3A0/.28 70% #FFE3A0/0")}" filter="{Blur(9)}"/>
        <path d="M186 0H234L280 900H140Z" fill="{Fade("#FFFFFF/0 #FFFFFF/.5 25% #FFF0C2/.2 75% #FFF0C2/0")}" filter="{Blur(7)}"/>
        """);

    private static string Ring() => S($"""
        <circle cx="180" cy="180" r="178" fill="{Glow("#FFFFFF/0 #FFFFFF/0 74% #FFFFFF/.4 88% #FFFFFF 93% #FFFFFF/0 99%")}"/>
        """);

    /// <summary>A gleam that runs along a line.</summary>
    private static string Sweep() => S($"""
        <ellipse cx="450" cy="30" rx="450" ry="28" fill="{Glow("#FFFFFF/.55 #FFFFFF/.14 45% #FFFFFF/0")}"/><path d="M0 30Q450 25 900 30Q450 35 0 30Z" fill="#FFFFFF"/>
        """);

    private static string Paper(string colour) => S($"""
        {Part("M4 8Q14 2 22 8T37 6L35 22Q26 28 18 22T3 24Z", Fade($"{Mix(colour, "#FFFFFF", .35)} {colour} 60% {Mix(colour, Ink, .3)}", -30), 2)}
        """);

    private static string Chip() => Part("M2 14L16 4L40 3L54 9L38 12L50 17L24 21L10 20Z", Fade($"{WoodLight} {Wood} 55% {WoodDark}"), 3)
        + Line("M14 12H38M20 16H32", 1.6, WoodDark);

    private static string Drop() => Part("M12 3C16 13 21 18 21 25A9 9 0 0 1 3 25C3 18 8 13 12 3Z", Fade("#FFFFFF #BFE9EC 50% #5FA3AE"), 2.4);

    private static string Puff() => Round(80, "#FFFFFF/.85 #FFFFFF/.6 45% #FFFFFF/.2 75% #FFFFFF/0");

    /// <summary>Where iron gives way.</summary>
    private static string Crack()
    {
        const string line = "M4 84L70 70L104 92L166 58L204 84L258 50L300 78L352 62L416 74L352 74L300 94L262 66L206 104L164 74L106 110L70 82Z";
        return S($"""
            <path d="{line}" fill="{Flame}" stroke="{Flame}" stroke-width="14" stroke-linejoin="round" opacity=".45" filter="{Blur(8)}"/>
            """)
            + Patch(line, "#FFE9C8")
            + Line("M166 58L150 20M258 50L276 14M204 104L214 146M300 94L322 132", 5, "#FFD9A8");
    }

    private static string Round(double r, string stops) => S($"""<circle cx="{r}" cy="{r}" r="{r}" fill="{Glow(stops)}"/>""");
}
