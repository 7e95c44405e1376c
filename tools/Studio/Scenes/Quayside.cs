namespace Dravenholt.Studio.Scenes;

/// <summary>
/// What moves in a port's picture, in the size at which it stands there: the own captain in the colours of their camp,
/// and people who cross the square. Each hour has its own, since light changes everything.
/// </summary>
public static class Quayside
{
    /// <summary>Nearer than this, in metres, the square belongs to those who walk.</summary>
    public const double Walk = 27;

    private static readonly int[] Camps = [1, 2], People = [3, 4, 2, 9, 7, 8];

    [Family("quayside")]
    public static IEnumerable<Drawing> Parts() => Port.Hours.SelectMany(OfHour);

    private static IEnumerable<Drawing> OfHour(Mood hour)
    {
        var near = new Wash(hour);
        foreach (var camp in Camps)
        {
            // Feet at (130, 356).
            foreach (var lady in (bool[])[false, true])
                yield return new($"{hour.Name}_captain{camp}{(lady ? "f" : "m")}", 300, 380, () => At(130, 356, Mirror(0, Captain.Draw(near, camp, lady)), .8));
        }
        // A metre is 60 units, as for the nearest of them. Feet in the middle, at 124.
        yield return new($"{hour.Name}_shadow", 100, 20, () => At(12, 6, Props.Shadow(near), .6));
        foreach (var (i, seed) in People.Index())
            foreach (var closed in (bool[])[false, true])
                yield return new($"{hour.Name}_walker{i}{(closed ? "b" : "a")}", 80, 128, () => At(40, 124, Props.Walker(new(hour, .06), seed, closed), .6));
    }
}
