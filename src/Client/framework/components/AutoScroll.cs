using System.Numerics;

namespace Client.framework.components;

/// <summary>Keeps the end of a growing text in view.</summary>
public sealed class AutoScroll : Behaviour
{
    public bool useAuto { get; set; }

    protected override void OnResized()
    {
        if (!useAuto || Object.Rect is not { } mine || Object.Parent?.Parent?.Rect is not { } view || mine.Height <= view.Height) return;
        mine.AnchoredPosition = new Vector2(mine.AnchoredPosition.X, mine.Height - view.Height);
    }
}
