using System.Text.RegularExpressions;
using Tables.texts;

namespace Tests.data;

public partial class EnglishTests
{
    private const string Buccaneers = "海盗";   // the one word that is quoted as a word

    [GeneratedRegex("“([^”{]+)”")]
    private static partial Regex Quoted { get; }

    /// <summary>Each fault names the file in assets where the line belongs.</summary>
    [Fact]
    public void Every_text_has_its_English_line_and_no_line_is_left_over()
    {
        var faults = string.Join('\n', English.Faults());
        Assert.True(faults.Length == 0, faults);
    }

    [Fact]
    public void Texts_are_found_between_and_within_the_values_of_other_texts()
    {
        var folder = Directory.CreateTempSubdirectory();
        File.WriteAllText(Path.Combine(folder.FullName, "Card.cs"), """Write($"{day}首位 {C.c("获得")}", "{0}级");""");
        Assert.Equal(["{0}级", "获得", "首位 "], ClientTexts.In(folder.FullName));
        folder.Delete(recursive: true);
    }

    /// <summary>"Tap Hire" leads nowhere if the button says something else.</summary>
    [Fact]
    public void Who_quotes_a_button_calls_it_by_its_English_name()
    {
        var words = English.Read();
        var names = words.Keys.ToLookup(static key => key.Text, key => words.Find(key.Text, key.Place)!);
        Assert.Empty(
            from key in words.Keys
            let line = words.Find(key.Text, key.Place)!
            from Match quote in Quoted.Matches(key.Text)
            let name = quote.Groups[1].Value
            where name != Buccaneers && names.Contains(name) && !names[name].Any(own => line.Contains(own, StringComparison.OrdinalIgnoreCase))
            select $"“{name}” is {string.Join(" or ", names[name])}, not: {line}");
    }
}
