using System.Globalization;

namespace Bench;

/// <summary>One line of the bench.</summary>
/// <param name="Ratio">To what it is compared with in the same run, mostly a bare program that does the same. Null: there is nothing.</param>
public sealed record Figure(string Name, double Value, string Unit, double? Ratio = null)
{
    /// <summary>Null: it is only to be known.</summary>
    public Limit? Limit { get; init; }

    // Written so that a measure that went wrong, and is no number, misses too.
    public bool Misses => Limit is { } limit && !((limit.IsRatio ? Ratio : Value) <= limit.Most);

    public override string ToString()
    {
        var ratio = Ratio is null ? "" : Write($"{Ratio:0.00} ×");
        var limit = Limit is null ? "" : Write($"at most {Limit.Most:0.#} {(Limit.IsRatio ? "×" : Unit)}");
        return Write($"{Name,-62}{Value,10:#,0.###} {Unit,-6}{ratio,8}   {limit,-16}{(Misses ? "MISSED" : "")}").TrimEnd();
    }

    private static string Write(FormattableString text) => text.ToString(CultureInfo.InvariantCulture);
}

/// <summary>The most that a figure may be.</summary>
/// <param name="IsRatio">It holds for the figure's ratio, not for its value.</param>
public sealed record Limit(double Most, bool IsRatio = false)
{
    public static readonly Limit FrameOf60 = new(1000 / 60.0), BesideBareFrame = Times(1.5), Nothing = new(0);

    public static Limit Times(double most) => new(most, IsRatio: true);
}

/// <summary>Measures what belongs together. The bench finds every class of this kind by itself.</summary>
public interface IMeasure
{
    IEnumerable<Figure> Measure();
}
