namespace Client.framework.components;

/// <summary>A text with a line below it, which can be tapped.</summary>
public sealed class LinkText
{
    public LinkText(SceneObject element, Action? clickAct = null)
    {
        if (element.Get<Text>() is not { } text) return;
        text.HitTarget = text.Underlined = true;
        element.GetOrAdd<Button>().Clicked = clickAct;
    }
}
