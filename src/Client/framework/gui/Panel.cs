using System.Numerics;
using Engine.input;

namespace Client.framework.gui;

/// <summary>
/// A window. It is made once, opened and closed many times, and kept for the next opening. How windows cover each other and
/// give way is in Panel.Pool.cs.
/// </summary>
public abstract partial class Panel : UIWapper
{
    private string _title = "";
    private bool needLive, hasLived, hasAppeared;
    private bool opensVisible;   // as InitFace left it

    public LayerDistance panelLv { get; private set; }

    /// <summary>It is open, though a newer window may cover it.</summary>
    public bool isLiving { get; private set; }

    public string title => _title.Length > 0 ? _title : uiName;

    /// <summary>Once: find the window's children here.</summary>
    protected virtual void InitFace() { }

    /// <summary>The frame after each opening. Whoever opened the window has told it by then what it needs to know.</summary>
    protected virtual void OnLive() { }

    /// <summary>Once for each closing.</summary>
    protected virtual void OnDead() { }

    /// <summary>Something would be lost, or somebody wait in vain, so not even the back key closes it without its ClickClose.</summary>
    public virtual bool AsksBeforeClosing => false;

    /// <summary>A tap beside the window.</summary>
    public virtual void ClickBlock() => ClickClose();

    public virtual void ClickClose() => Close();

    /// <summary>With the window go all others of its layer and of nearer ones.</summary>
    public virtual void Close() => CloseLv(panelLv);

    public void SetTitle(string v)
    {
        _title = v;
        if ((Object.Find("titleTxt") ?? Object.Find("bg/titleTxt"))?.Get<Text>() is { } text) text.Value = v;
    }

    protected override void InitLayout(float distance)
    {
        SetLayout(distance);
        SetVisible(false, true);
    }

    protected override void InitAwake()
    {
        if (Object.Find("bg/closeBtn")?.Get<Button>() is { } button) button.Clicked = ClickClose;
        InitFace();
        opensVisible = isVisible;
    }

    protected override void OnActive()
    {
        if (IsShown) Block.Add(this);
        if (needLive) GoLive();
    }

    // Waits a frame, so that what is said to the window right after its opening counts.
    private void GoLive()
    {
        needLive = false;
        Core.CallLater(Live);
        Log.C($"打开{{{title}}}界面:{Object.Name} ({GetType().Name})    {uiName}");
    }

    protected override void Disabled() => Block.Remove(this);

    private void Live()
    {
        if (!isLiving) return;
        OnLive();
        hasLived = isLiving;   // one with nothing to show has closed itself
        PlaceInDepth();
    }

    // A window opened again would show what it held the last time, for a frame.
    protected override bool IsShown => isVisible && hasLived && isLiving;

    protected override void PlaceInDepth()
    {
        base.PlaceInDepth();
        if (!hasLived) return;
        if (!IsShown) Block.Remove(this);
        Settle();
        if (IsShown && !hasAppeared) Appear();
    }

    /// <summary>Comes forward as it opens. One that fills the screen stands at once: its edges would show.</summary>
    private void Appear()
    {
        hasAppeared = true;
        SecondClick.Spare(Object);   // it may have been clicked, and ask the next question
        // Keys go to the window in front.
        if (TextField.Focused is { } field && field.Object.GetAbove<Panel>() != this) field.Release();
        if (rect.Width >= ScreenSize.Resolution.X || rect.Height >= ScreenSize.Resolution.Y) return;
        Object.StopMotions();
        Object.Scale = new Vector3(.94f, .94f, 1);
        Object.ScaleTo(1, .16f).Ease(Easing.OutBack).OnRealTime();
    }

    private void Open()
    {
        isLiving = needLive = true;
        Object.Active = true;
        // One that is open already is told again: what it was asked to show may have changed.
        if (isActive && needLive) GoLive();
    }

    private void Die()
    {
        if (!isLiving) return;
        var wasActive = Object.Active;
        isLiving = needLive = hasLived = hasAppeared = false;
        Object.Active = false;
        PlaceInDepth();
        OnDead();
        // One that waits for an answer waits again at its next opening, and doesn't show the last one's.
        SetVisible(opensVisible);
        Log.C(wasActive ? $"关闭{{{title}}}界面" : $"关闭{{{title}界面}}");
    }

    protected override void OnDispose() => panelList.Remove(this);
}
