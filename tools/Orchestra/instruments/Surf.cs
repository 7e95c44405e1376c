namespace Dravenholt.Sound;

/// <summary>A wave that gathers, breaks in the middle of its note, and runs out as foam.</summary>
public sealed class Surf : Struck
{
    protected override Tone Hit(Note note, Random chance)
    {
        var length = Math.Max(1, note.Length * 1.5);
        var water = Tone.Noise(length, chance).BandPass(700, 0.4).Follow(t => Math.Pow(Math.Sin(Math.PI * t / length), 2));
        var foam = Tone.Noise(length, chance).HighPass(2800).LowPass(9500)
            .Follow(t => Math.Pow(Math.Sin(Math.PI * Math.Pow(t / length, 1.4)), 3) * (0.85 + 0.15 * Math.Sin(Math.Tau * 1.7 * t)));
        return water.With(foam.Times(0.8));
    }
}
