namespace Tables.seas;

/// <summary>Chance that depends on a position alone: the same place looks the same on every map and on every machine.</summary>
public static class Noise
{
    public static uint Hash(int x, int y, int salt = 0)
    {
        unchecked
        {
            var h = (uint)x * 0x9E3779B1u ^ (uint)y * 0x85EBCA77u ^ (uint)salt * 0xC2B2AE3Du;
            h = (h ^ h >> 15) * 0x2C1B3C6Du;
            h = (h ^ h >> 12) * 0x297A2D39u;
            return h ^ h >> 15;
        }
    }

    /// <summary>From 0 to 1.</summary>
    public static float Chance(int x, int y, int salt = 0) => (Hash(x, y, salt) >> 8) * (1f / 16777216);

    /// <summary>Soft hills from -1 to 1, about one unit wide.</summary>
    public static float Soft(float x, float y, int salt = 0)
    {
        int i = (int)MathF.Floor(x), j = (int)MathF.Floor(y);
        float u = x - i, v = y - j;
        u = u * u * (3 - 2 * u);
        v = v * v * (3 - 2 * v);
        float a = Chance(i, j, salt), b = Chance(i + 1, j, salt), c = Chance(i, j + 1, salt), d = Chance(i + 1, j + 1, salt);
        return 2 * (a + (b - a) * u + (c - a) * v + (a - b - c + d) * u * v) - 1;
    }

    /// <summary>Soft hills with smaller ones on them.</summary>
    public static float Clouds(float x, float y, int salt = 0, int octaves = 3)
    {
        float sum = 0, height = 1, all = 0;
        for (var i = 0; i < octaves; i++, height *= .5f, x = x * 2.03f + 17.7f, y = y * 2.03f + 5.3f)
        {
            sum += height * Soft(x, y, salt + i);
            all += height;
        }
        return sum / all * 1.4f;
    }
}
