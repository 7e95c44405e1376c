namespace Dravenholt.Sound;

/// <summary>Brings a loop from 441 samples to 320: a quarter less to store, and all that a tune has below 15 kHz stays.</summary>
public static class Resampler
{
    public const int Rate = 32000;

    /// <summary>A loop of whole hundredths of a second has no rest at either rate, and thus no seam.</summary>
    public const int Block = Tone.Rate / 100;

    private const int NewBlock = Rate / 100, Reach = 32;
    private const double CutHz = 15000;

    private static readonly double[][] Weights = [.. Enumerable.Range(0, NewBlock).Select(Weigh)];

    public static float[] Thin(float[] loop)
    {
        var thin = new float[loop.Length / Block * NewBlock];
        Parallel.For(0, loop.Length / Block, block =>
        {
            for (var i = 0; i < NewBlock; i++)
            {
                var (first, sum) = (block * Block + i * Block / NewBlock - Reach + 1 + loop.Length, 0.0);
                for (var k = 0; k < 2 * Reach; k++)
                    sum += loop[(first + k) % loop.Length] * Weights[i][k];
                thin[block * NewBlock + i] = (float)sum;
            }
        });
        return thin;
    }

    /// <summary>What the old samples around one new sample give to it.</summary>
    private static double[] Weigh(int sample)
    {
        var between = (double)(sample * Block % NewBlock) / NewBlock;
        double[] weights = [.. Enumerable.Range(1 - Reach, 2 * Reach).Select(k => Sinc(2 * CutHz / Tone.Rate * (k - between)) * (1 + Math.Cos(Math.PI * (k - between) / Reach)))];
        var all = weights.Sum();
        return [.. weights.Select(weight => weight / all)];
    }

    private static double Sinc(double x) => x == 0 ? 1 : Math.Sin(Math.PI * x) / (Math.PI * x);
}
