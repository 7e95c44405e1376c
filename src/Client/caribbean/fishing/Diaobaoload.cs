namespace Client.caribbean.fishing;

/// <summary>A bar that fills while the crew gets the rod ready.</summary>
public sealed class Diaobaoload : Panel
{
    private const int Frames = 150, FramesInDebug = 30;

    public static void Show(Action done) => InitPanel<Diaobaoload>("diaobaoload", LayerDistance.Lv1).done = done;

    private Action done = static () => { };
    private Bar load;
    private int frame;
    private long begun;
    private bool isRun, isReady;

    protected override void InitFace()
    {
        load = GetChild<Bar>("load");
        frame = Core.useDebug ? FramesInDebug : Frames;
    }

    protected override void OnLive()
    {
        begun = FrameSteps.Now;
        isRun = true;
        load.Value = 0;
        SetVisible(true);
    }

    protected override void OnDead() => isRun = isReady = false;

    public override void ClickBlock() { }

    protected override void OnUpdate()
    {
        // Nothing here can be tapped, and the answer may have been lost.
        if (isReady && Model.conn.GetSocket() is { IsWaiting: false }) Close();
        if (!isRun) return;
        var progress = FrameSteps.Now - begun;
        load.Value = (float)progress / frame;
        if (progress < frame) return;
        (isRun, isReady) = (false, true);
        done();
    }
}
