using System.Globalization;

namespace Dravenholt.Studio.Chart;

/// <summary>Something written or drawn on an engraved chart.</summary>
public readonly record struct ChartName(string Kind, string Text, double X, double Y, double Size, double Turn)
{
    public static ChartName[] Of(string world) =>
    [
        .. from part in Table.Rows("map/names.txt", ' ')
           where part.Length == 7 && part[0] == world
           select new ChartName(part[1], part[2], Number(part[3]), Number(part[4]), Number(part[5]), Number(part[6]))
    ];

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
}
