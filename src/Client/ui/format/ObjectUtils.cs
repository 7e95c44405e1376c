using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace Client.ui.format;

/// <summary>What lists and texts are asked again and again.</summary>
public static partial class ObjectUtils
{
    [GeneratedRegex(@"\{(?<Name>[^\}]+)\}")]
    private static partial Regex Named { get; }

    /// <summary>Blanks around the text don't count. In capitals, as the operator compares it.</summary>
    public static string MD5(string str) => Convert.ToHexString(System.Security.Cryptography.MD5.HashData(Encoding.UTF8.GetBytes(str.Trim())));

    /// <summary>Puts the object's properties where the format names them in braces. What it doesn't have stays as it is written.</summary>
    public static string ToString(object obj, string format) => Named.Replace(format, found =>
        obj.GetType().GetProperty(found.Groups["Name"].Value) is { } property
            ? Convert.ToString(property.GetValue(obj), CultureInfo.InvariantCulture) ?? ""
            : found.Value);

    public static bool Compare(int[] arr0, int[] arr1) => arr0.AsSpan().SequenceEqual(arr1);

    public static List<T> Clone<T>(IReadOnlyList<T> list) => [.. list];

    /// <summary>At most so many from one place on; none from beyond the end.</summary>
    public static List<T> GetRangeList<T>(IReadOnlyList<T> list, int idx, int count) => [.. list.Skip(idx).Take(count)];

    public static void Repeated<T>(List<T> list, T value, int count)
    {
        for (var i = 0; i < count; i++) list.Add(value);
    }

    public static void Shuffle<T>(IList<T> list)
    {
        for (var n = list.Count; n > 1; n--)
        {
            var other = Chance.Between(0, n);
            (list[n - 1], list[other]) = (list[other], list[n - 1]);
        }
    }

    /// <summary>Nothing from an empty list; so do the next two.</summary>
    public static T? GetRandom<T>(IReadOnlyList<T> list) => list.Count > 0 ? list[Chance.Between(0, list.Count)] : default;

    /// <summary>Takes the last one.</summary>
    public static T? Pop<T>(List<T> list) => Take(list, list.Count - 1);

    /// <summary>Takes the first one.</summary>
    public static T? Shift<T>(List<T> list) => Take(list, 0);

    private static T? Take<T>(List<T> list, int at)
    {
        if (list.Count == 0) return default;
        var taken = list[at];
        list.RemoveAt(at);
        return taken;
    }

    public static string Log<T>(IEnumerable<T> list) => string.Join(",", list);
    public static string ToLog<T>(IEnumerable<T> list) => string.Concat(list.Select(static it => "   " + it));
}
