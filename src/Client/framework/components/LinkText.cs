using System.Numerics;

namespace Client.framework.components;

/// <summary>Makes a text an underlined link.</summary>
public sealed class LinkText
{
    public LinkText(SceneObject element, Action? clickAct = null)
    {
        if (element.Get<Text>() is not { } text) return;
        text.HitTarget = true;
        var line = Underline(element, text);
        line.Value = "_";
        line.Value = new string('_', Math.Max(1, (int)MathF.Round(text.PreferredWidth / line.PreferredWidth, MidpointRounding.ToEven)));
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
        (line.Size, line.Bold, line.Tint, line.Align) = (like.Size, like.Bold, like.Tint, like.Align);
        return line;
    }
}
