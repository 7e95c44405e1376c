using System.Numerics;

namespace Client.framework.components;

/// <summary>Makes a text an underlined link.</summary>
public sealed class LinkText
{
    private const int Measured = 64;

    public LinkText(SceneObject element, Action? clickAct = null)
    {
        if (element.Get<Text>() is not { } text) return;
        text.HitTarget = true;
        var line = Underline(element, text);
        // Widths are rounded up to whole units, which over a long link would add up to a letter's width.
        line.Spacing = 0;
        line.Value = new string('_', Measured);
        line.Value = new string('_', Math.Max(1, (int)MathF.Round(text.PreferredWidth / (line.PreferredWidth / Measured), MidpointRounding.ToEven)));
        // Whole letters end beside the text. What is missing or too much is shared among them; in words the engine takes a quarter of it.
        line.Spacing = 4 * (text.PreferredWidth - line.PreferredWidth) / line.Value.Length;
        element.GetOrAdd<Button>().Clicked = clickAct;
    }

    private static Text Underline(SceneObject element, Text like)
    {
        const string name = "Underline";
        var it = element.Find(name) ?? new SceneObject(name, element);
        var rect = it.MakeRect();
        rect.Size = element.Rect!.Size;
        rect.AnchoredPosition = Vector2.Zero;
        var line = it.GetOrAdd<Text>();
        line.Size = like.Size;
        line.Bold = like.Bold;
        line.Tint = like.Tint;
        line.Align = like.Align;
        return line;
    }
}
