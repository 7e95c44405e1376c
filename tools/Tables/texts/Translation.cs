using System.Text;
using Protocol.texts;

namespace Tables.texts;

/// <summary>The table by which the client finds its texts in another language: a line for each, key and text.</summary>
public static class Translation
{
    // The client's reader splits at these; so no text that it looks up may hold one.
    private const char Between = (char)3;

    // Parts a text from the place where it has a word of its own, as the client asks for it.
    private const char At = (char)4;

    public static string Traditional(IEnumerable<string> texts) => Table(texts.Select(static text => (text, Protocol.texts.Traditional.Of(text))));

    public static string English(IEnumerable<string> texts, Wordbook words)
    {
        var places = words.Keys.Where(static key => key.Place.Length > 0).ToLookup(static key => key.Text, static key => key.Place);
        return Table(
            from text in texts
            from place in places[text].Prepend("")
            select (place.Length > 0 ? text + At + place : text, words.Find(text, place) ?? text));
    }

    private static string Table(IEnumerable<(string Text, string Own)> texts)
    {
        var table = new StringBuilder();
        foreach (var (text, own) in texts)
            if (own != text && (text + own).IndexOfAny(['\n', '\r', Between]) < 0) table.Append(text).Append(Between).Append(own).Append('\n');
        return table.ToString();
    }
}
