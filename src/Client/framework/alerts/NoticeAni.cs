using System.Numerics;

namespace Client.framework.alerts;

/// <summary>A notice comes up, stays long enough to be read, floats away and removes itself. Older ones make room for it.</summary>
public sealed class NoticeAni : Behaviour
{
    private const float Rise = 60, Gap = 14;

    /// <summary>A glance, and a bit more for each letter; a Chinese one says as much as three others.</summary>
    private float Stay => 1.4f + (C.IsEnglish ? .04f : .12f) * Said(Object).Length;

    private FadeGroup fade = null!;

    protected override void OnAwake()
    {
        fade = Object.Add(new FadeGroup { Opacity = 0, TakesTouches = false });
        foreach (var other in Object.Parent!.Children)
            if (other != Object && other.Get<NoticeAni>() is not null) other.Rect!.AnchoredPosition += new Vector2(0, Object.Rect!.Height + Gap);
    }

    // The text is known by now.
    protected override void OnStart()
    {
        // Whoever taps again hears it again, not twice.
        foreach (var other in Object.Parent!.Children.ToArray())
            if (other != Object && other.Get<NoticeAni>() is not null && Said(other) == Said(Object)) other.Destroy();
        Object.Scale = new Vector3(.86f, .86f, 1);
        Object.ScaleTo(1, .22f).Ease(Easing.OutBack);
        Tween.Start(Object, .14f, t => fade.Opacity = t);
        Tween.Start(Object, Stay, static _ => { }).OnRealTime().Then(Leave);   // a hastened battle hastens no reader
    }

    private static string Said(SceneObject notice) => notice.GetBelow<Text>().FirstOrDefault()?.Value ?? "";

    private void Leave()
    {
        var height = 0f;
        Tween.Start(Object, .45f, t =>
        {
            Object.Rect!.AnchoredPosition += new Vector2(0, t * Rise - height);
            height = t * Rise;
            fade.Opacity = 1 - t;
        }).Ease(Easing.In).Then(Object.Destroy);
    }
}
