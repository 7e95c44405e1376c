using System.Text;

namespace Dravenholt.Sound;

public static class WavFile
{
    public static void Write(Stream stream, Stage stage)
    {
        using var file = new BinaryWriter(stream, Encoding.UTF8, leaveOpen: true);
        var bytes = stage.Length * 4;
        file.Write("RIFF"u8);
        file.Write(36 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)2);
        file.Write(Tone.Rate);
        file.Write(Tone.Rate * 4);
        file.Write((short)4);
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);

        // A whisper of noise instead of rounding: quiet tails fade into air, not into grit.
        var chance = new Random(16);
        for (var i = 0; i < stage.Length; i++)
        {
            file.Write(Round(stage.Left[i], chance));
            file.Write(Round(stage.Right[i], chance));
        }
    }

    private static short Round(float sample, Random chance) =>
        (short)Math.Round(sample * 32767 + chance.NextDouble() - chance.NextDouble());
}
