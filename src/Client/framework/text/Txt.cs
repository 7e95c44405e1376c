using System.Globalization;
using System.Text.RegularExpressions;

namespace Client.framework.text;

/// <summary>
/// Puts values into texts that come from tables and translations. A slip of a translator must not stop a window:
/// a placeholder without a value stays empty, and a brace that begins none is a brace. Numbers look the same on every machine.
/// "{0:0}" writes one that is read again, without commas.
/// </summary>
public static partial class Txt
{
    [GeneratedRegex(@"\{([0-9]{1,2})(:[^{}]*)?\}")]
    private static partial Regex Placeholder { get; }

    public static string Format(string text, params ReadOnlySpan<object?> values)
    {
        var all = values.ToArray();
        return Placeholder.Replace(text, found => Value(all.ElementAtOrDefault(int.Parse(found.Groups[1].ValueSpan)), found.Groups[2].Value));
    }

    private static string Value(object? value, string form)
    {
        if (form.Length == 0)
            form = value switch
            {
                int or long or float when C.IsEnglish && Math.Abs(Convert.ToDouble(value)) >= 1000 => ":#,0.##",
                float => ":G7",   // it has seven digits; the eighth is noise
                _ => "",
            };
        try { return string.Format(CultureInfo.InvariantCulture, "{0" + form + "}", value); }
        catch (FormatException) { return string.Format(CultureInfo.InvariantCulture, "{0}", value); }
    }
}
