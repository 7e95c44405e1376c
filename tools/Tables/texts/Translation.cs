using System.Text;

namespace Tables.texts;

/// <summary>The table by which the client finds its texts in traditional Chinese: a line for each, key and text.</summary>
public static class Translation
{
    // The client's reader splits at these; so no text that it looks up may hold one.
    private const char Between = (char)3;

    public static string Traditional(IEnumerable<string> texts)
    {
        var table = new StringBuilder();
        foreach (var text in texts.Where(text => text.IndexOfAny(['\n', '\r', Between]) < 0))
            if (Protocol.texts.Traditional.Of(text) is var own && own != text) table.Append(text).Append(Between).Append(own).Append('\n');
        return table.ToString();
    }
}
