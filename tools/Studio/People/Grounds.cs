using Dravenholt.Studio.Scenes;
using static Dravenholt.Studio.Kit.Trim;

namespace Dravenholt.Studio.People;

/// <summary>
/// What lies behind a player's portrait, 256 × 256. Players share two faces, so each ground is told by its colour alone, and by one
/// large shape beside the hat.
/// </summary>
public static class Grounds
{
    private const int Side = 256;
    private const double Horizon = 168;

    public static readonly Func<string>[] All =
    [
        () => AtSea(Mood.Morning, Sky.Cloud(Mood.Morning, 214, 150, 190, 130, 3, 0) + Sky.Gulls("#FFFFFF", (42, 44, .5), (24, 78, .3))),
        () => AtSea(Mood.Evening, Disc(206, 118, 44, "#FFE2A0") + Sail(44, 166, .62, "#4A2F58")),
        () => Panelled("#A9382C", "#7C1F1A", Gold),
        Chart,
        () => AtSea(Mood.Night, Moon() + Sail(214, 166, .5, "#0C1B38")),
        () => AtSea(Mood.Noon, At(226, 262, Trees.Palm(new Wash(Mood.Noon), 4, 760, -60), .33) + At(8, 264, Trees.Palm(new Wash(Mood.Noon), 2, 560, 40), .33)),
        Tiles,
        Cabin,
        () => Rays("#F3C75A", "#E39A35", "#FFF0C2"),
        () => AtSea(Mood.Storm, Lightning()),
        () => Striped("#EFE3C4", "#D9C596", "#A88C58"),
        () => Curtain("#2F7A57", "#174A38"),
        () => AtSea(Mood.Sunrise, Lighthouse()),
        () => Aurora(),
        () => Curtain("#7A4AA0", "#432463"),
        () => Rays("#7CC4C0", "#4C9AA2", "#E3F1EC"),
    ];

    public static string Draw(int number) => S($"""<g clip-path="{Clip("""<rect width="256" height="256"/>""")}">{All[number]()}{Shade()}</g>""");

    /// <summary>Darker below, where the shoulders are, so that all grounds sit in their frames alike.</summary>
    private static string Shade() => Rect(0, 0, Side, Side, 0, Fade($"{Night}/0 {Night}/0 55% {Night}/.34"));

    private static string AtSea(Mood mood, string sight) => S($"""
        {Sky.Vault(mood, Side, Horizon)}{sight}
        {Rect(0, Horizon, Side, Side - Horizon, 0, Fade($"{mood.SeaFar} {mood.Sea} 40% {mood.SeaNear}"))}
        {Each([(14, 184, 50), (150, 190, 70), (190, 206, 54), (4, 212, 44), (70, 200, 40)], wave => Line(S($"M{wave.Item1} {wave.Item2}h{wave.Item3}"), 3.5, mood.Glint, .5))}
        """);

    private static string Disc(double x, double y, double r, string colour) => S($"""
        <circle cx="{x}" cy="{y}" r="{r * 1.7}" fill="{colour}" fill-opacity=".3"/>
        <circle cx="{x}" cy="{y}" r="{r}" fill="{colour}"/>
        """);

    private static string Moon() => Disc(40, 52, 26, "#F6F1DA") + S($"""<circle cx="52" cy="44" r="23" fill="#13284E"/>""");

    /// <summary>A ship far away, 100 high, on her waterline.</summary>
    private static string Sail(double x, double y, double size, string colour) => At(x, y,
        Patch("M-34 -14H38L28 2H-26ZM-4 -18V-100L-40 -26ZM2 -18V-108Q44 -66 36 -24Z", colour), size);

    private static string Lightning() => Patch("M222 0L196 60L214 62L184 122L238 50L218 48L244 0Z", "#FFF3B0")
        + Patch("M0 0H256V34Q210 58 172 38Q120 62 84 36Q40 60 0 34Z", "#1B2638", .75);

    private static string Lighthouse() => S($"""
        {Patch("M214 66L-20 20V96Z", "#FFF3C4", .42)}{Patch("M170 170Q214 138 256 150V172H170Z", "#5A4660")}
        {Part("M200 156L206 82H230L236 156Z", Ivory, 4)}{Patch("M204 108H232L234 130H202Z", Vermilion)}
        {Part("M208 82V58H228V82Z", "#FFE08A", 4)}{Part("M202 58L218 38L234 58Z", Oxblood, 4)}
        """);

    private static string Aurora() => S($"""
        {Sky.Vault(Mood.Night, Side, Side)}
        {Each([(0, "#6FE0B0", .75), (34, "#7CC8F0", .5)], veil => S($"""
            <path d="M-10 {96 + veil.Item1}C40 {20 + veil.Item1} 90 {120 + veil.Item1} 140 {50 + veil.Item1}
                S230 {90 + veil.Item1} 270 {10 + veil.Item1}V{-90 + veil.Item1}H-10Z"
                fill="{Fade($"{veil.Item2}/0 {veil.Item2}/{veil.Item3}")}"/>
            """))}
        {Patch("M-10 206L36 130L66 168L104 150L150 190L206 118L270 200V260H-10Z", "#E4EEF2")}
        {Patch("M36 130L66 168L52 200L30 176ZM206 118L270 200V240L214 190Z", "#8FA9C4")}
        """);

    /// <summary>A cabin's wall: damask between two rails.</summary>
    private static string Panelled(string cloth, string shade, string thread) => S($"""
        {Rect(0, 0, Side, Side, 0, Fade($"{cloth} {shade}"))}
        {Each(Enumerable.Range(0, 45), i => Lozenge(i % 5 * 56 + i / 5 % 2 * 28 + 4, i / 5 * 30 + 8, 15, thread))}
        {Each(Enumerable.Range(0, 45), i => Lozenge(i % 5 * 56 + i / 5 % 2 * 28 + 4, i / 5 * 30 + 8, 7, shade))}
        """);

    private static string Chart() => S($"""
        {Rect(0, 0, Side, Side, 0, Fade($"#F4E6C2 {Sand}"))}
        {Patch("M-8 96Q38 84 44 50T92 -10H-8ZM256 120Q226 140 232 176T206 262H262V120Z", "#C9BE86")}
        {Line("M-8 96Q38 84 44 50T92 -10M256 120Q226 140 232 176T206 262", 5, "#7A5A38")}
        {At(210, 50,
            Each(Enumerable.Range(0, 16), i =>
                Line(S($"M0 0L{320 * Math.Cos(i * Math.PI / 8)} {320 * Math.Sin(i * Math.PI / 8)}"), 2, "#A8744A", .6))
            + Each([0, 90, 180, 270], turn => At(0, 0, Part("M0 -44L10 -10L0 0L-10 -10Z", Vermilion, 3), 1, turn))
            + S($"""<circle r="9" fill="{Gold}" stroke="{Ink}" stroke-width="3"/>"""))}
        """);

    private static string Tiles() => S($"""
        {Rect(0, 0, Side, Side, 0, "#F4F1E6")}
        {Each(Enumerable.Range(0, 16), i =>
            At(i % 4 * 64 + 32, i / 4 * 64 + 32, S($"""
                <path d="M-32 -32H32V32H-32Z" fill="none" stroke="#A9BDD3" stroke-width="3"/>
                <path d="M-32 0Q-6 -6 0 -32Q6 -6 32 0Q6 6 0 32Q-6 6 -32 0Z" fill="#3C78B8"/><circle r="9" fill="{Gold}"/>
                {Each([0, 90, 180, 270], turn => At(0, 0, Patch("M32 32V14A18 18 0 0 0 14 32Z", Glaze), 1, turn))}
                """)))}
        """);

    /// <summary>The great cabin's panes, with evening light in them.</summary>
    private static string Cabin() => S($"""
        {Rect(0, 0, Side, Side, 0, Fade($"#7A4A2A {WoodDark}"))}
        {Each([-8, 152], x => S($"""
            <path d="M{x} 190V60Q{x + 56} 4 {x + 112} 60V190Z" fill="{Fade("#FFE6A6 #F7B46A 55% #C8607A")}" stroke="{WoodLight}" stroke-width="10"/>
            {Line(S($"M{x + 37} 36V190M{x + 75} 36V190M{x} 88H{x + 112}M{x} 138H{x + 112}"), 5, WoodDark)}
            """))}
        """);

    private static string Rays(string ground, string other, string light) => S($"""
        {Rect(0, 0, Side, Side, 0, ground)}
        {Each(Enumerable.Range(0, 12), i => At(128, 124, Patch("M0 0L-46 -240H46Z", i % 2 == 0 ? other : ground), 1, i * 30 + 15))}
        <circle cx="128" cy="124" r="190" fill="{Glow($"{light} {light}/.55 40% {light}/0")}"/>
        """);

    /// <summary>A sail with its seams and reef points.</summary>
    private static string Striped(string canvas, string seam, string rope) => S($"""
        {Rect(0, 0, Side, Side, 0, Fade($"#FFF8E4 {canvas}"))}
        {Each(Enumerable.Range(0, 4), i => Patch(S($"M{i * 68 + 10} 0H{i * 68 + 36}V256H{i * 68 + 10}Z"), "#C4553F", .88))}
        {Line("M-4 70H260", 7, seam)}{Each(Enumerable.Range(0, 8), i => Line(S($"M{i * 34 + 10} 70q-6 16 2 30"), 5, rope))}
        """);

    private static string Curtain(string cloth, string shade) => S($"""
        {Rect(0, 0, Side, Side, 0, Fade($"{cloth} {shade}"))}
        {Each(Enumerable.Range(0, 7), i =>
            Patch(S($"M{i * 42 - 6} 0Q{i * 42 + 14} 128 {i * 42 - 10} 256H{i * 42 + 8}Q{i * 42 + 26} 128 {i * 42 + 10} 0Z"),
                i % 2 == 0 ? shade : "#FFFFFF", i % 2 == 0 ? .6 : .16))}
        {Patch("M0 0H256V20Q236 48 213 20Q192 48 170 20Q149 48 128 20Q107 48 86 20Q64 48 43 20Q22 48 0 20Z", Gold)}
        {Line("M0 20Q22 48 43 20Q64 48 86 20Q107 48 128 20Q149 48 170 20Q192 48 213 20Q236 48 256 20", 4, Bronze)}
        """);
}
