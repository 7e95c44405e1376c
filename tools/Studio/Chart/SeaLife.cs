namespace Dravenholt.Studio.Chart;

/// <summary>Gulls, the shadows of clouds, and the lighthouse of the sea map.</summary>
public static class SeaLife
{
    public static IEnumerable<Drawing> All() =>
    [
        .. Enumerable.Range(1, 3).Select(i => Draw("gull" + i, 56, 40, () => Gull(i - 2))),
        .. Enumerable.Range(0, 3).Select(i => Draw($"cloud{i + 1}_shadow", 360, 200, () => CloudShadow(i))),
        Draw("lighthouse", 104, 168, Lighthouse),
    ];

    private static Drawing Draw(string name, double w, double h, Func<string> draw) => new(name, w, h, draw);

    /// <param name="beat">-1 wings up, 0 gliding, 1 wings down.</param>
    private static string Gull(int beat)
    {
        double tip = 16 + beat * 9, bend = 9 + beat * 3;
        return S($"""
            <path d="M28 20Q18 {bend} 4 {tip}Q16 {bend + 8} 25 25Z" fill="#FFFFFF" stroke="{Ink}" stroke-width="1.7" stroke-linejoin="round"/>
            <path d="M28 20Q38 {bend} 52 {tip}Q40 {bend + 8} 31 25Z" fill="#C9D6E0" stroke="{Ink}" stroke-width="1.7" stroke-linejoin="round"/>
            <path d="M4 {tip}Q9 {tip - 3.6 - beat} 13 {tip - 4 - beat * 2}L11 {tip + 1}ZM52 {tip}Q47 {tip - 3.6 - beat} 43 {tip - 4 - beat * 2}L45 {tip + 1}Z"
                fill="{Ink}"/>
            <path d="M28 13Q33 17 31 26L33 34L28 31L23 34L25 26Q23 17 28 13Z" fill="{Ivory}" stroke="{Ink}" stroke-width="1.7"
                stroke-linejoin="round"/>
            <path d="M26.6 13.6L28 8.6L29.4 13.6Z" fill="#F0A93A" stroke="{Ink}" stroke-width="1"/>
            """);
    }

    private static string CloudShadow(int kind)
    {
        (double X, double Y, double R)[][] heaps =
        [
            [(90, 118, 44), (144, 92, 56), (206, 84, 62), (262, 112, 48), (180, 126, 54), (118, 132, 36), (238, 132, 38)],
            [(76, 112, 34), (122, 94, 46), (178, 104, 50), (232, 88, 44), (284, 110, 34), (206, 124, 42), (140, 126, 38)],
            [(112, 110, 48), (172, 88, 54), (228, 106, 50), (170, 124, 46), (274, 122, 28)],
        ];
        return S($"""
            <g filter="{Blur(12)}" opacity=".3">
                {Each(heaps[kind], c => S($"""<ellipse cx="{c.X}" cy="{c.Y}" rx="{c.R}" ry="{c.R * .66}" fill="{Night}"/>"""))}
            </g>
            """);
    }

    private static string Lighthouse() => S($"""
        <path d="M4 152Q52 140 100 150Q84 166 48 165Q16 164 4 152Z" fill="{Foam}" opacity=".8" filter="{Blur(1.5)}"/>
        <path d="M12 154L20 136L34 128L46 132L62 126L80 134L92 152Q52 164 12 154Z" fill="{Fade("#D9D6CE #A9A8A6 50% #6F7480", -40)}" stroke="{Ink}"
            stroke-width="2.2" stroke-linejoin="round"/>
        <path d="M34 128L38 146M62 126L66 150L80 134" fill="none" stroke="{Ink}" stroke-width="1.3" opacity=".5"/>
        <path d="M52 38L2 20V54Z" fill="{Fade($"{Gleam}/0 {Gleam}/.9", -90)}"/>
        <path d="M54 38L102 24V50Z" fill="{Fade($"{Gleam}/.9 {Gleam}/0", -90)}"/>
        <path d="M40 54H66L72 134Q54 142 34 134Z" fill="{Ivory}"/>
        <path d="M39 68H67.6L69 86H37.6ZM36.4 104H70.4L71.6 122H35Z" fill="{Vermilion}"/>
        <path d="M58 54H66L72 134Q66 138 60 138Z" fill="{Indigo}" opacity=".35"/>
        <path d="M40 54H66L72 134Q54 142 34 134Z" fill="none" stroke="{Ink}" stroke-width="2.2" stroke-linejoin="round"/>
        <path d="M48 138v-10a5 5 0 0 1 10 0v10Z" fill="{WoodDark}" stroke="{Ink}" stroke-width="1.4"/>
        <path d="M50 92h5v7h-5z" fill="{Ink}"/>
        <path d="M35 50H71L68 56H38Z" fill="{Slate}" stroke="{Ink}" stroke-width="2" stroke-linejoin="round"/>
        <rect x="43" y="28" width="20" height="22" fill="{Glow($"#FFFFFF {Gleam} 40% {Gold}")}" stroke="{Ink}" stroke-width="2"/>
        <path d="M53 28V50" stroke="{Ink}" stroke-width="1.2"/>
        <path d="M38 29Q53 8 68 29Z" fill="{Fade($"{Flame} {Vermilion} 40% {Oxblood}", -50)}" stroke="{Ink}" stroke-width="2.2"
            stroke-linejoin="round"/>
        <path d="M53 20v-13" stroke="{Ink}" stroke-width="2.4"/>
        <circle cx="53" cy="6" r="2.6" fill="{Gold}" stroke="{Ink}" stroke-width="1.2"/>
        """);
}
