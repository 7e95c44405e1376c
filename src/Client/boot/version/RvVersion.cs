using System.Globalization;

namespace Client.boot.version;

/// <summary>A version such as 1.2.3 in a form that can be compared. What it doesn't name is 0; a fourth number doesn't count.</summary>
public readonly record struct RvVersion(int big, int mid, int sub)
{
    public long version => big * 1_000_000L + mid * 1000 + sub;

    /// <exception cref="FormatException">A piece is no whole number.</exception>
    public static RvVersion Parse(string text)
    {
        var numbers = text.Split('.').Take(3).Select(static piece => int.Parse(piece, NumberStyles.None, CultureInfo.InvariantCulture)).ToArray();
        return new RvVersion(numbers[0], numbers.ElementAtOrDefault(1), numbers.ElementAtOrDefault(2));
    }
}
