using System.Numerics;
using Engine.frames;
using Engine.motion;
using Engine.scene;
using Engine.view;

namespace Engine.effects;

public enum Ease { Out, In, InOut, Linear, Back, Bounce }

/// <summary>
/// Takes one value of its object from a beginning to an end, at its time. Several steps of a kind follow one another: until
/// the first of them begins, its beginning holds.
/// </summary>
public abstract class Step : Behaviour
{
    private float elapsed;
    private bool isDone;

    /// <summary>Seconds after the object appeared.</summary>
    public float At { get; set; }

    /// <summary>How long it takes.</summary>
    public float For { get; set; } = .3f;

    public Ease Ease { get; set; }

    /// <summary>Plays so many times; -1: until the object is gone.</summary>
    public int Times { get; set; } = 1;

    /// <summary>Comes back every other time.</summary>
    public bool Swings { get; set; }

    /// <summary>How many design units make one of the object's own: things in the world count larger ones.</summary>
    protected float Unit => Object.Rect is null ? Screen.UnitsPerWorldUnit : 1;

    /// <param name="t">0 at the beginning, 1 at the end; a little beyond it when the easing shoots past.</param>
    protected abstract void Show(float t);

    /// <summary>Where the layout put the object, before any step moved it.</summary>
    protected Rest Rest { get; private set; } = null!;   // set before the step shows

    protected override void OnAwake() => Rest = Object.Get<Rest>() ?? Object.Add(new Rest(Object.Position, Object.Scale, Object.Turn));

    protected override void OnEnabled()
    {
        elapsed = 0;
        isDone = false;
        if (IsFirst) Show(0);
    }

    protected override void OnUpdate()
    {
        if (isDone) return;
        elapsed += Clock.Delta;
        if (elapsed < At) return;
        var round = (elapsed - At) / MathF.Max(For, .001f);
        isDone = Times >= 0 && round >= Times;
        var part = isDone ? 1 : round - MathF.Floor(round);
        var back = Swings && (isDone ? Times % 2 == 0 : (int)round % 2 == 1);
        Show(Eased(back ? 1 - part : part));
    }

    private bool IsFirst
    {
        get
        {
            foreach (var behaviour in Object.Behaviours)
                // What pops up or lands fades and shrinks only later, and isn't seen before.
                if (behaviour.GetType() == GetType() || behaviour is Pop or Land && this is Fade or Grow) return behaviour == this;
            return true;
        }
    }

    private float Eased(float t) => Ease switch
    {
        Ease.In => Easing.In(t),
        Ease.InOut => Easing.InOut(t),
        Ease.Linear => t,
        Ease.Back => Easing.OutBack(t),
        Ease.Bounce => Easing.OutBounce(t),
        _ => Easing.Out(t),
    };
}

/// <summary>An object's own place, for all steps that move it.</summary>
public sealed class Rest(Vector3 position, Vector3 scale, float turn) : Behaviour
{
    public Vector3 Position => position;
    public Vector3 Scale => scale;
    public float Turn => turn;
}
