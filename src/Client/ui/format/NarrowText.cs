using Protocol.texts;

namespace Client.ui.format;

/// <summary>Names in places that are wide enough for most of them.</summary>
public static class NarrowText
{
    private const float Readable = .95f;    // the part of their size to which letters may shrink
    private const float Roomy = .88f;       // the part of its place that a name fills without looking squeezed

    /// <summary>A long name takes a second line. A Chinese one, which knows no blanks, parts in the middle, and only when it would become too small to read.</summary>
    public static void ShowName(this Text text, string name)
    {
        text.Value = name;
        var isChinese = Wordbook.IsChinese(name) && !name.Contains(' ');
        text.Wraps = isChinese ? !name.Contains('<') && IsTooLong(text) : text.PreferredWidth > Roomy * text.Object.Rect!.Width;
        if (text.Wraps && isChinese) text.Value = name.Insert((name.Length + 1) / 2, "\n");
    }

    /// <summary>A player's name on a narrow place. The server may stand above it.</summary>
    public static void ShowRole(this Text text, string name, string server, int titleid = 0)
    {
        text.Value = DisStyle.GetRoleName(name, server, titleid: titleid);
        if (IsTooLong(text) && server.Length > 0) text.Value = RoleLines(name, server, titleid);
    }

    /// <summary>A player in two lines.</summary>
    public static string RoleLines(string name, string server, int titleid = 0) =>
        Style.SetColor(Markup.Plain(server), Style.server) + "\n" + DisStyle.GetRoleName(name, titleid: titleid);

    private static bool IsTooLong(Text text) => text.PreferredWidth * Readable > text.Object.Rect!.Width;
}
