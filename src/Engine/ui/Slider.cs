using System.Numerics;
using Engine.input;
using Engine.scene;

namespace Engine.ui;

/// <summary>A number between two others, set with a finger. The child "fill" shows how much it is, the child "knob" stands at its end.</summary>
public class Slider : Control, IPointerDrag
{
    private float value, min, max = 1;

    /// <summary>Only whole numbers.</summary>
    public bool HasWholeSteps { get; set; }

    /// <summary>On every change, by a finger or by code.</summary>
    public Action<float>? Changed { get; set; }

    public float Min { get => min; set { min = value; Value = this.value; } }
    public float Max { get => max; set { max = value; Value = this.value; } }

    public float Value
    {
        get => value;
        set
        {
            // The bounds may be set one after the other; while they are the wrong way round, the lower one counts.
            var goal = MathF.Max(min, MathF.Min(max, HasWholeSteps ? MathF.Round(value) : value));
            var isNew = goal != this.value;
            this.value = goal;
            Place();
            if (isNew) Changed?.Invoke(goal);
        }
    }

    /// <summary>From 0 to 1.</summary>
    public float Part => max > min ? (value - min) / (max - min) : 0;

    public override void PointerDown(PointerEvent e)
    {
        base.PointerDown(e);
        Follow(e);
    }

    public void Drag(PointerEvent e) => Follow(e);

    private void Follow(PointerEvent e)
    {
        if (!IsUsable || Object.Rect is not { } rect || Object.GetAbove<view.Canvas>() is not { } canvas) return;
        var at = Object.ToLocal(canvas.Object.ToWorld(canvas.FromScreen(e.Position)));
        var area = rect.Area;
        Value = min + (max - min) * Math.Clamp((at.X - area.X) / area.Width, 0, 1);
    }

    protected override void OnAwake() => Place();
    protected override void OnResized() => Place();

    private void Place()
    {
        if (Object is null) return;
        Object.Find("fill")?.Get<Image>()?.Filled = Part;
        if (Object.Find("knob")?.Rect is not { } knob) return;
        knob.Anchor = new Vector2(Part, .5f);
        knob.AnchoredPosition = default;
    }
}

/// <summary>Shows how much of something there is. The child "fill" grows with it.</summary>
public sealed class Bar : Behaviour
{
    private float value;

    /// <summary>From 0 to 1.</summary>
    public float Value
    {
        get => value;
        set
        {
            this.value = Math.Clamp(value, 0, 1);
            if (Object?.Find("fill")?.Get<Image>() is { } fill) fill.Filled = this.value;
        }
    }

    protected override void OnAwake() => Value = value;
}
