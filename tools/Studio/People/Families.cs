using Dravenholt.Studio.Captains;
using static Dravenholt.Studio.Kit.Trim;

namespace Dravenholt.Studio.People;

public static class Families
{
    /// <summary>What tells one player from another who has the same face.</summary>
    [Family("people")]
    public static IEnumerable<Drawing> All() => Enumerable.Range(0, Grounds.All.Length).Select(i => new Drawing($"ground_{i}", 256, 256, () => Grounds.Draw(i)))
        .Append(new Drawing("friends", 660, 520, Friends))
        .Append(new Drawing("rim", 64, 64, () => Rim(3, 3, 58, 58, 9, Night, 6) + Rim(3, 3, 58, 58, 9, Fade($"{Gleam} {Gold} 45% {Bronze}"), 3)) { Edges = new(16, 16, 16, 16) })
        .Concat(Enumerable.Range(0, HouseFlags.Count).Select(i => new Drawing($"flag_{i}", 142, 104, () => HouseFlags.Draw(i))));

    /// <summary>Two who have met again in the evening.</summary>
    private static string Friends() => At(0, -70, Grounds.Draw(1), 2.6)
        + At(4, 92, HouseFlags.Draw(33), 1.1) + At(656, 92, Mirror(0, HouseFlags.Draw(12)), 1.1)
        + At(-34, 150, Mirror(128, Captain.Draw(Sitter.Named("captain_lead14"))), 1.54) + At(306, 150, Mirror(128, Captain.Draw(Sitter.Named("captain_lead13"))), 1.54);

    /// <summary>Forty players with two faces.</summary>
    [Board]
    public static string Crowd() => Document(1280, 900, () => Rect(0, 0, 1280, 900, 0, Indigo) + Each(Enumerable.Range(0, 40), i =>
    {
        var who = Sitter.Named(i / 3 % 2 == 0 ? "captain_lead13" : "captain_lead14");
        var flag = who.Lit > 0 ? At(184, 104, HouseFlags.Draw(i * 7 % HouseFlags.Count), .55) : At(0, 104, HouseFlags.Draw(i * 7 % HouseFlags.Count), .55);
        var front = flag + At(-9, 0, Captain.Draw(who), 1.07);
        return At(20 + i % 8 * 157, 20 + i / 8 * 174,
            S($"""
                <g clip-path="{Clip(S($"""<rect width="256" height="256" rx="20"/>"""))}">
                    {Grounds.Draw(i % Grounds.All.Length)}{(i % 5 < 2 ? Mirror(128, front) : front)}
                </g>
                """),
            .56);
    }));
}
