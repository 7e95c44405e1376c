using System.Numerics;

namespace Client.framework.gui;

/// <summary>Two lacquer doors close over the screen, a wheel turns where they meet, and they open again.</summary>
public sealed class CurtainAni : Behaviour
{
    /// <summary>Covered from here on, with room to spare before the step that needs it.</summary>
    private const float Closed = .5f;
    private const float Opens = 1.05f, Opening = .6f;

    private SceneObject left = null!, right = null!, mark = null!;
    private FadeGroup markFade = null!;

    protected override void OnAwake()
    {
        (left, right, mark) = (Object.Find("left")!, Object.Find("right")!, Object.Find("mark")!);
        markFade = mark.GetOrAdd<FadeGroup>();
    }

    protected override void OnEnabled()
    {
        left.StopMotions();
        mark.StopMotions();
        Stand(0);
        Tween.Start(left, Closed, Stand).Ease(Easing.InOutSine);
        Tween.Start(left, Opening, t => Stand(1 - t)).Ease(Easing.InOutSine).After(Opens);

        markFade.Opacity = 0;
        mark.Scale = new Vector3(.6f, .6f, 1);
        Tween.Start(mark, .25f, t => Show(t)).Ease(Easing.OutBack).After(Closed - .12f);
        Tween.Start(mark, .18f, t => Show(1 - t)).After(Opens - .1f);
    }

    private void Show(float t)
    {
        markFade.Opacity = Math.Clamp(t, 0, 1);
        mark.Scale = new Vector3(.6f + .4f * t, .6f + .4f * t, 1);
    }

    /// <summary>0: out of sight, 1: the doors meet. Each is half the window, whatever its width.</summary>
    private void Stand(float closed)
    {
        var half = Object.Rect!.Width / 2;
        foreach (var (door, side) in ((SceneObject, int)[])[(left, -1), (right, 1)])
        {
            door.Rect!.Size = new Vector2(half + 2, Object.Rect.Height);
            door.Rect.AnchoredPosition = new Vector2(side * (half / 2 + (1 - closed) * (half + 60)), 0);
        }
    }
}
