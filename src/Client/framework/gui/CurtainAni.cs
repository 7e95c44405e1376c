using System.Numerics;

namespace Client.framework.gui;

/// <summary>Two lacquered doors close over the screen and open again.</summary>
public sealed class CurtainAni : Behaviour
{
    /// <summary>Covered from here on, with room to spare before the step that needs it.</summary>
    private const float Closed = .5f;
    private const float Opens = 1.05f, Opening = .6f;

    /// <summary>The doors' shadows leave the window too.</summary>
    private const float Beyond = 40;

    private SceneObject left = null!, right = null!;

    protected override void OnAwake() => (left, right) = (Object.Find("left")!, Object.Find("right")!);

    protected override void OnEnabled()
    {
        Object.StopMotions();
        Stand(0);
        Tween.Start(Object, Closed, Stand).Ease(Easing.OutCubic);
        Tween.Start(Object, Opening, t => Stand(1 - t)).Ease(Easing.InOutSine).After(Opens);
    }

    /// <summary>0: out of sight, 1: the doors meet. They cover a window of any shape.</summary>
    private void Stand(float closed)
    {
        var window = Object.Rect!.Size;
        var door = left.Get<Image>()!.Picture!.Size;
        var size = door * MathF.Max(window.X / 2 / door.X, window.Y / door.Y);
        var away = (1 - closed) * (window.X / 2 + Beyond);
        left.Rect!.Size = right.Rect!.Size = size;
        left.Rect.AnchoredPosition = new Vector2(-away, 0);
        right.Rect.AnchoredPosition = new Vector2(away, 0);
    }
}
