namespace Dravenholt.Sound;

/// <summary>Hanging cymbal under two soft mallets: it swells as long as the note lasts, then rings.</summary>
public sealed class Cymbal : Struck
{
    private const double Ring = 2.6;

    protected override Tone Hit(Note note, Random chance)
    {
        var (swell, turn) = (Math.Max(0.05, note.Length), chance.NextDouble());
        Span<Mode> modes = stackalloc Mode[24];
        for (var i = 0; i < modes.Length; i++)
            modes[i] = new(1 + i * 0.31 + 0.3 * chance.NextDouble(), 0.05, 30);
        return Modes.Strike(1100, swell + Ring, 0, modes)
            .With(Tone.Noise(swell + Ring, chance).HighPass(2600).Peak(6500, 4, 0.7).LowPass(11000))
            .Follow(t => t < swell
                ? Math.Pow(t / swell, 2) * (0.9 + 0.1 * Math.Sin(Math.Tau * (11 * t + turn)))
                : Math.Exp(-(t - swell) / 0.6) * Math.Min(1, (swell + Ring - t) / 0.3));
    }
}
