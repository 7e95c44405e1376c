namespace Client.framework.gui;

/// <summary>Keeps the player from touching anything while an answer is on its way, and shows that when it takes longer than a second.</summary>
public sealed class WaitingCore : MonoFrameObject
{
    private const string Request = "waiting for an answer";
    private const string Forced = "waiting cover";

    private SceneObject ani = null!, bg = null!;
    private double? beginTime;   // null: no wait is being timed
    private double showTime;

    public bool isFetch { get; private set; }
    public bool isShow { get; private set; }

    protected override void OnAwake()
    {
        Object.Active = true;
        (ani, bg) = (Object.Find("ani")!, Object.Find("bg")!);
        ShowAni(false);
    }

    public void Begin()
    {
        beginTime = Clock.Time;
        isFetch = true;
        TouchUtils.SetInteractive(false, Request);
    }

    /// <summary>Nothing is on its way any more. A forced wait keeps its cover.</summary>
    public void Done()
    {
        beginTime = null;
        isFetch = false;
        TouchUtils.SetInteractive(true, Request);
        if (!isShow) ShowAni(false);
    }

    /// <summary>Covers the screen for so many seconds, whatever happens.</summary>
    public void Show(int second)
    {
        showTime = Clock.Time + second;
        isShow = true;
        TouchUtils.SetInteractive(false, Forced);
        ShowAni(true);
    }

    public void Close()
    {
        isShow = false;
        TouchUtils.SetInteractive(true, Forced);
        // A request that has waited longer than a second wants its cover back.
        ShowAni(isFetch && beginTime is null);
    }

    public void ShowAni(bool bl) => ani.Active = bg.Active = bl;

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (isShow)
        {
            if (Clock.Time >= showTime) Close();
            return;
        }
        if (beginTime is not { } begin) return;
        // So long without a frame in between: the game was paused, and the answer with it.
        if (Clock.Time - begin >= 5) Done();
        else if (Clock.Time - begin >= 1)
        {
            ShowAni(true);
            beginTime = null;
        }
    }
}
