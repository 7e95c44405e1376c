namespace Client.ui.format;

/// <summary>Names in places that are wide enough for most of them.</summary>
public static class NarrowText
{
    private const float Readable = .95f;   // the part of their size to which letters may shrink

    /// <summary>Rather than become too small to read, a long name takes a second line. Chinese, which knows no blanks, parts in the middle.</summary>
    public static void ShowName(this Text text, string name)
    {
        text.Value = name;
        text.Wraps = text.PreferredWidth * Readable > text.Object.Rect!.Width;
        if (text.Wraps && name.IndexOfAny([' ', '<']) < 0) text.Value = name.Insert((name.Length + 1) / 2, "\n");
    }
}
