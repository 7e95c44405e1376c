using static Dravenholt.Studio.Kit.Trim;

namespace Dravenholt.Studio.People;

/// <summary>The flags that players' ships fly besides their camp's, as trading houses do: ten patterns in eight pairs of colours.</summary>
public static class HouseFlags
{
    private const string Cloth = "M14 14C40 2 62 24 90 14S126 6 138 10V88C124 84 112 82 90 92S40 80 14 92Z";

    private static readonly (string Field, string Charge)[] Colours =
        [
            ("#C23B2B", Ivory), ("#23508C", "#F2C862"), (Ivory, "#2F66A8"), ("#EDB83C", "#22304A"), ("#2F8A62", Ivory), ("#1F8796", "#FFE59A"),
            ("#7A3F9C", "#F6E6C8"), ("#E87632", "#1F2C4C"),
        ];

    private static readonly Func<string, string>[] Patterns =
    [
        charge => S($"""<circle cx="74" cy="50" r="20" fill="none" stroke="{charge}" stroke-width="12"/>"""),
        charge => Patch("M34 0H50V110H34ZM98 0H114V110H98ZM0 42H150V58H0Z", charge),
        charge => Patch("M8 -6L150 94V116H128L0 16V-6ZM150 -6V14L24 116H0V94L132 -6Z", charge),
        charge => Patch("M0 48L25 30L50 48L75 30L100 48L125 30L150 48V74L125 56L100 74L75 56L50 74L25 56L0 74Z", charge),
        charge => Patch("M36 0H60V110H36ZM92 0H116V110H92Z", charge),
        charge => Patch("M0 0H76V50H0ZM76 50H150V110H76Z", charge),
        charge => Patch("M0 60V110H40L150 34V-10H112Z", charge),
        charge => Patch("M0 -4L84 51L0 106Z", charge),
        charge => Patch("M76 18L118 51L76 84L34 51Z", charge),
        charge => Patch("M0 0H150V110H0ZM30 30V72H122V30Z", charge) + At(76, 51, Lozenge(0, 0, 20, charge)),
    ];

    public static int Count => Colours.Length * Patterns.Length;

    public static string Draw(int number)
    {
        var (field, charge) = Colours[number % Colours.Length];
        return S($"""
            {Rect(4, 2, 10, 100, 5, Fade($"{WoodLight} {Wood}", -90))}
            {Rect(4, 2, 10, 100, 5, "none", $"""stroke="{Ink}" stroke-width="3" """)}
            <g clip-path="{Clip($"""<path d="{Cloth}"/>""")}">
                {Patch(Cloth, field)}
                <g fill-rule="evenodd">{Patterns[number / Colours.Length](charge)}</g>
                {Patch("M44 0Q58 50 44 104H62Q76 50 62 0ZM104 0Q118 50 104 104H122Q134 50 120 0Z", Night, .2)}
                {Patch("M22 0Q34 50 22 104H36Q48 50 36 0ZM82 0Q94 50 82 104H94Q106 50 94 0Z", "#FFFFFF", .16)}
            </g>
            <path d="{Cloth}" fill="none" stroke="{Ink}" stroke-width="4.500" stroke-linejoin="round"/>
            """);
    }
}
