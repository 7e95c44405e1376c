namespace Bench;

/// <summary>One line of the bench.</summary>
/// <param name="Ratio">To a bare program that does the same, measured in the same run. Null: there is none to compare with.</param>
public sealed record Figure(string Name, double Value, string Unit, double? Ratio = null);

/// <summary>Measures what belongs together. The bench finds every class of this kind by itself.</summary>
public interface IMeasure
{
    IEnumerable<Figure> Measure();
}
