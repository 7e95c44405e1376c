namespace Dravenholt.Studio.Trove;

/// <summary>The Caribbean's treasure games: their stages, and what moves and glitters on them.</summary>
public static class Families
{
    [Family("scene")]
    public static IEnumerable<Drawing> Stages() => [new("reef", 1920, 1080, Reef.Draw), new("grotto", 1920, 1080, Grotto.Draw)];

    [Family("trove")]
    public static IEnumerable<Drawing> Parts() =>
    [
        // Her waterline lies at 400, the tip of her rod at (752, 196).
        new("angler", 770, 450, Reef.Angler),
        new("kelp", 120, 420, Reef.Kelp),
        new("shoal", 260, 120, Reef.Shoal),
        new("bubble", 32, 32, () => Patch(Oval(16, 16, 13), "#FFFFFF", .16) + Line(Oval(16, 16, 13), 2, "#E3FAF4", .8) + Shine("M9 14Q10 9 15 8", 2.4)),
        new("needle", 56, 150, () => Part("M25 40H31V144L28 149L25 144Z", Ivory, 3)
            + Part("M28 52L6 16Q28 -6 50 16Z", Fade($"{Gleam} {Gold} 55% {Bronze}"), 4)
            + Part(Oval(28, 20, 7), Vermilion, 2.5)),
        new("flame", 90, 150, Grotto.Flame),
        new("tray", 760, 640, Velvet.Tray),
        new("drape", 440, 600, Velvet.Drape),
        .. new[] { "fish_cod", "fish_snapper", "fish_sword", "fish_puffer", "lure" }.Select(name => new Drawing(name, 256, 256, () => Afloat(Thing(name)()))),
        .. new[] { "chest_iron", "chest_iron_open", "chest_jewel", "chest_jewel_open" }.Select(name => new Drawing(name, 460, 460, () => At(0, 0, Thing(name)(), 1.8))),
    ];

    /// <summary>An item as it is drawn, without the ground that it has in an icon.</summary>
    internal static Func<string> Thing(string name) => Goods.Families.Things.First(thing => thing.Name == name).Draw;

    /// <summary>Without the dark on which it rests, which every item begins with: nothing lies under what swims or hangs.</summary>
    private static string Afloat(string item) => item[(item.IndexOf("/>", StringComparison.Ordinal) + 2)..];

    [Board] public static string Reefs() => Document(1920, 1080, () => Reef.Draw() + At(210, 10, Reef.Angler()));
    [Board] public static string Grottoes() => Document(1920, 1080, Grotto.Draw);
}
