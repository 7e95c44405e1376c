using System.Numerics;
using Engine.input;

namespace Client.framework.touch;

/// <param name="touchedPos">As a part of the window's size.</param>
/// <param name="twoMvDis">How much farther two fingers are apart than a frame ago, likewise; 0 for one finger.</param>
public readonly record struct TouchEventArgs(Vector2 touchedPos, float twoMvDis = 0)
{
    public override string ToString() => $"touchedPos: {touchedPos}\t twoMvDis: {twoMvDis}";
}

public delegate void TouchEventHandler(TouchEventArgs e);

/// <summary>What fingers do beside the interface: one touches and moves, two pinch. A mouse's wheel pinches too.</summary>
public sealed class TouchManager : Behaviour
{
    private static TouchManager? instance;   // null: none has started yet

    public event TouchEventHandler? onFirstTouchBegan, onFirstTouchMoved, onFirstTouchEnded, onTwoTouchMoved;

    private Vector2 touchStartPos;
    private bool getTwoTouch;
    private float disBtwTouch;

    public static bool IsInited() => instance is not null;
    public static TouchManager? GetInstance() => instance;

    protected override void OnStart() => instance = this;

    protected override void OnDestroyed()
    {
        if (instance == this) instance = null;
    }

    protected override void OnUpdate()
    {
        var touches = Touches.Current;
        // Fingers that lift one after the other must not end a pinch as a drag.
        if (touches.Count == 0 || IsOverInterface(touches[0].Position)) getTwoTouch = false;
        else if (touches.Count == 1) OneFinger(touches[0]);
        else if (touches.Count == 2) TwoFingers(touches[0], touches[1]);
    }

    private static bool IsOverInterface(Vector2 position) =>
        !TouchUtils.isInteractive || Engine.input.Pointer.AllAt(position).Count > 0;

    private void OneFinger(Touch finger)
    {
        switch (finger.Phase)
        {
            case TouchPhase.Began:
                touchStartPos = finger.Position;
                Tell(onFirstTouchBegan);
                break;
            case TouchPhase.Moved when !getTwoTouch:
                Tell(onFirstTouchMoved);
                touchStartPos = finger.Position;
                break;
            case TouchPhase.Ended when !getTwoTouch:
                Tell(onFirstTouchEnded);
                break;
        }
    }

    private void TwoFingers(Touch first, Touch second)
    {
        // A finger that has just come down only begins: compared with the last pinch, the two would leap.
        var apart = ScreenCoords.GetGenScreenDis(first.Position, second.Position);
        if (getTwoTouch && IsDown(first) && IsDown(second)) onTwoTouchMoved?.Invoke(new TouchEventArgs(Vector2.Zero, apart - disBtwTouch));
        getTwoTouch = true;
        disBtwTouch = apart;
    }

    private static bool IsDown(Touch finger) => finger.Phase is TouchPhase.Stationary or TouchPhase.Moved;

    private void Tell(TouchEventHandler? listeners) => listeners?.Invoke(new TouchEventArgs(ScreenCoords.GetGenScreenPos(touchStartPos)));
}
