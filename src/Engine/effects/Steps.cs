using System.Numerics;
using Engine.motion;
using Engine.ui;
using Engine.view;

namespace Engine.effects;

/// <summary>Appears, or vanishes with from="1" to="0", with all that lies on it.</summary>
public sealed class Fade : Step
{
    public float From { get; set; }
    public float To { get; set; } = 1;

    protected override void Show(float t) => Object.GetOrAdd<FadeGroup>().Opacity = float.Lerp(From, To, t);
}

/// <summary>Moves from one place to another. Both count from where the layout puts it, to the right and down.</summary>
public sealed class Move : Step
{
    public Vector2 From { get; set; }
    public Vector2 To { get; set; }

    protected override void Show(float t)
    {
        var way = Vector2.Lerp(From, To, t) / Unit;
        Object.Position = Rest.Position + new Vector3(way.X, -way.Y, 0);
    }
}

/// <summary>Grows from one size to another; 1 is as the layout has it.</summary>
public sealed class Grow : Step
{
    public Vector2 From { get; set; }
    public Vector2 To { get; set; } = Vector2.One;

    protected override void Show(float t) => Object.Scale = Rest.Scale * new Vector3(Vector2.Lerp(From, To, t), 1);
}

/// <summary>Turns clockwise, in whole rounds or parts of them.</summary>
public sealed class Spin : Step
{
    public float From { get; set; }
    public float To { get; set; } = 1;

    protected override void Show(float t) => Object.Turn = Rest.Turn - float.Lerp(From, To, t) * 360;
}

/// <summary>Comes with weight: large and faint at first, then it lands.</summary>
public sealed class Land : Step
{
    public float From { get; set; } = 1.8f;

    public Land() => For = .28f;

    protected override void Show(float t)
    {
        // It falls faster and faster and gives way a little where it hits.
        var fall = MathF.Min(1, t / .7f);
        var give = t < .7f ? 0 : .06f * MathF.Sin((t - .7f) / .3f * MathF.PI);
        Object.Scale = Rest.Scale * (float.Lerp(From, 1, fall * fall) - give);
        Object.GetOrAdd<FadeGroup>().Opacity = MathF.Min(1, t * 2.2f);
    }
}

/// <summary>Springs up where it stands.</summary>
public sealed class Pop : Step
{
    public Pop() => For = .34f;

    protected override void Show(float t)
    {
        Object.Scale = Rest.Scale * float.Lerp(.3f, 1, Easing.OutBack(t));
        Object.GetOrAdd<FadeGroup>().Opacity = MathF.Min(1, t * 3);
    }
}

/// <summary>Trembles, less and less.</summary>
public sealed class Shake : Step
{
    /// <summary>How far at first.</summary>
    public float By { get; set; } = 12;

    protected override void Show(float t)
    {
        var reach = By / Unit * (1 - t) * MathF.Min(1, t * 20);
        Object.Position = Rest.Position + new Vector3(reach * MathF.Sin(t * 61), reach * .6f * MathF.Sin(t * 83), 0);
    }
}

/// <summary>Shows numbered pictures one after the other: art="fx/fire_#" count="6".</summary>
public sealed class Film : Step
{
    private Picture[] pictures = [];

    public string Art { get; set; } = "";
    public int Count { get; set; } = 1;

    public Film() => Ease = Ease.Linear;

    protected override void OnAwake()
    {
        base.OnAwake();
        pictures = [.. Enumerable.Range(0, Count).Select(i => Pictures.Get(Art.Replace("#", i.ToString())))];
    }

    protected override void Show(float t)
    {
        var picture = pictures[Math.Clamp((int)(t * Count), 0, Count - 1)];
        if (Object.Get<Image>() is { } image) image.Picture = picture;
        else if (Object.Get<Sprite>() is { } sprite) sprite.Picture = picture;
    }
}
