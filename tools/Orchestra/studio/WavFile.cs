using System.Text;

namespace Dravenholt.Sound;

public static class WavFile
{
    public static void Write(Stream stream, Stage stage)
    {
        using var file = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
        var (rate, left, right) = stage.Loops ? (Resampler.Rate, Resampler.Thin(stage.Left), Resampler.Thin(stage.Right)) : (Tone.Rate, stage.Left, stage.Right);
        var bytes = left.Length * 4;
        file.Write("RIFF"u8);
        file.Write(36 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(rate);
        file.Write(rate * 4);
        file.Write((short)4);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);

        // A whisper of noise instead of rounding: quiet tails fade into air, not into grit.
        var chance = new Random(16);
        for (var i = 0; i < left.Length; i++)
        {
            file.Write(Round(left[i], chance));
            file.Write(Round(right[i], chance));
        }
    }

    private static short Round(float sample, Random chance) =>
        (short)Math.Clamp(Math.Round(sample * 32767 + chance.NextDouble() - chance.NextDouble()), short.MinValue, short.MaxValue);
}
