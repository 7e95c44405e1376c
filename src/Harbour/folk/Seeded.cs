namespace Harbour.folk;

/// <summary>Chance that follows from a realm's seed, the same in every run of the program.</summary>
internal static class Seeded
{
    public static Random Chance(int seed, int who, string about, long n)
    {
        var mixed = Stir(Stir(Stir(0, seed), who), n);
        foreach (var letter in about) mixed = Stir(mixed, letter);
        return new Random((int)(mixed >> 33));
    }

    // SplitMix64. Generators with neighbouring seeds would begin alike, and .NET's own hashes differ from run to run.
    private static ulong Stir(ulong state, long more)
    {
        var x = state + (ulong)more + 0x9E3779B97F4A7C15;
        x = (x ^ (x >> 30)) * 0xBF58476D1CE4E5B9;
        x = (x ^ (x >> 27)) * 0x94D049BB133111EB;
        return x ^ (x >> 31);
    }
}
