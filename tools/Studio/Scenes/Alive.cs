namespace Dravenholt.Studio.Scenes;

/// <summary>What moves on the screens before the game: the title and the choice of a camp are put together from these parts.</summary>
public static class Alive
{
    private const double Near = 1.28;

    [Family("alive")]
    public static IEnumerable<Drawing> Parts() =>
    [
        // The waterline of a ship lies at 570 of 620, her middle at 400 of 740. The one of camp 2 sails to the left.
        new("ship_1", 740, 640, () => At(400, 570, Vessel.Draw(CreateScene.Near, 1, true), Near)),
        new("ship_2", 740, 640, () => Mirror(370, At(400, 570, Vessel.Draw(CreateScene.Near, 2, true), Near))),
        new("reflection_1", 560, 330, () => At(280, 0, Vessel.Mirrored(CreateScene.Near, Camp[1]), Near)),
        new("reflection_2", 560, 330, () => At(280, 0, Vessel.Mirrored(CreateScene.Near, Camp[2]), Near)),

        // Straight ones, which the wind of the game bends.
        new("pennant_1", 84, 24, () => Patch("M0 2L82 10Q84 12 82 14L0 20Z", CreateScene.Near.Light(Camp[1].Base))),
        new("pennant_2", 84, 24, () => Patch("M0 2L82 10Q84 12 82 14L0 20Z", CreateScene.Near.Light(Camp[2].Base))),

        new("corner_1", 520, 760, () => At(0, -320, TitleScene.Corner(1, false))),
        new("corner_2", 520, 760, () => Mirror(260, At(0, -320, TitleScene.Corner(2, true)))),

        new("flag_1", 420, 300, () => At(8, 40, Flag.Cloth(CreateScene.Near, 1), .86)),
        new("flag_2", 420, 300, () => At(8, 40, Flag.Cloth(CreateScene.Near, 2), .86)),
        new("pole", 40, 1300, () => At(26, 70, Flag.Pole(CreateScene.Near, 1500), .86)),
        new("waves", 1920, 300, () => At(0, -800, CreateScene.Waves())),

        // Lies over the side that isn't chosen, and behind a captain's head; the game gives it a colour.
        new("dusk", 200, 60, () => $"""<rect width="200" height="60" fill="{Fade($"{Night}/.62 {Night}/.5 55% {Night}/0", -90)}"/>"""),
        new("ground", 116, 144, () => $"""<rect width="116" height="144" rx="4" fill="{Glow("#FFFFFF #D2D2D2 45% #787878", .5, .42, .75)}"/>"""),
        new("die", 40, 40, () => At(20, 20, Die())),

        new("glint", 128, 12, () => Patch("M0 6Q56 0 128 6Q60 12 0 6Z", "#FFF2CE")),
        .. Enumerable.Range(0, 6).Select(beat => new Drawing($"gull_{beat}", 72, 56, () => Gull(beat))),
    ];

    public static string Die() => Part(Box(-16, -16, 32, 32, 7), Ivory, 3)
        + Each([(-8, -8), (8, -8), (0, 0), (-8, 8), (8, 8)], ((int X, int Y) pip) => Patch(Oval(pip.X, pip.Y, 3.4), Vermilion));

    /// <summary>A far gull from the side, in six parts of one wing beat.</summary>
    private static string Gull(int beat)
    {
        // How high the tips are, from wide above the back to deep below it and up again.
        double[] tips = [-20, -12, 2, 14, 6, -9];
        var tip = tips[beat];
        var bend = -8 - tip * .12;
        return At(36, 28, S($"""
            <path d="M-32 {tip}C-24 {bend + tip * .35} -12 {bend} -1 -1C9 {bend - 2} 22 {bend + tip * .35 - 3} 34 {tip - 5}
                C24 {bend + tip * .4 + 6} 12 -2 6 3Q1 7 -5 3C-11 -1 -22 {bend + tip * .4 + 8} -32 {tip}Z"
                fill="#FFF6E6"/>
            <path d="M-5 3Q1 7 6 3Q10 0 13 -2Q8 8 0 7Q-3 6 -5 3Z" fill="#B9A9B4"/>
            """));
    }
}
