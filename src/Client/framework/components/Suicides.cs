using Engine.input;

namespace Client.framework.components;

/// <summary>Removes its object after some seconds of game time.</summary>
public sealed class DelaySuicide : Behaviour
{
    public float delay { get; set; }

    protected override void OnStart() => After(delay, Object.Destroy);
}

/// <summary>After some seconds a tap on it removes it.</summary>
public sealed class DelayClickSuicide : Behaviour, IPointerClick
{
    private bool mayClose;

    public float delay { get; set; }

    protected override void OnStart() => After(delay, () => mayClose = true);

    public void PointerClick(PointerEvent e)
    {
        if (mayClose) Object.Destroy();
    }
}

/// <summary>After some seconds any key and any touch, wherever it is, removes it.</summary>
public sealed class DelayClickRootSuicide : Behaviour
{
    private bool mayClose;

    public float delay { get; set; }

    protected override void OnStart() => After(delay, () => mayClose = true);

    protected override void OnUpdate()
    {
        if (mayClose && Keys.AnyPressed) Object.Destroy();
    }
}
