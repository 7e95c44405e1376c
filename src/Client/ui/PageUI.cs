namespace Client.ui;

/// <summary>
/// A pager. Either its owner turns the page at each tap, or the pager counts by itself, faster and faster while a button is
/// held, and says when a page has to be shown.
/// </summary>
public sealed class PageUI : UIItem
{
    private readonly Action? prevFunc, nextFunc, fastFunc;
    private readonly Text? pageTxt;   // null: the buttons alone say where it ends
    private readonly SceneObject? prevBtn, nextBtn;
    private readonly MonoFrameObject? frameObj;

    private int pressWay;             // -1 and 1 while a button is held
    private double fastTime;
    private long lastStep;
    private bool useChangeFunc;       // pages went by since the owner was last told

    public int pagenum { get; private set; }
    public int pagecount { get; private set; }
    public int min { get; private set; }

    /// <summary>After every update. Null: nobody asks.</summary>
    public Action? pageNumChange;

    /// <summary>There is a way on at both ends.</summary>
    public bool useloop;

    public PageUI(SceneObject node, Action? prevFunc = null, Action? nextFunc = null, Action? fastFunc = null, SceneObject? txtT = null) : base(node)
    {
        this.prevFunc = prevFunc;
        this.nextFunc = nextFunc;
        this.fastFunc = fastFunc;
        pageTxt = (txtT ?? node.Find("txt"))?.Get<Text>();
        (prevBtn, nextBtn) = (node.Find("prevBtn"), node.Find("nextBtn"));
        if (prevBtn?.Get<Button>() is { } prev) prev.Clicked = ClickPrev;
        if (nextBtn?.Get<Button>() is { } next) next.Clicked = ClickNext;
        if (fastFunc is null) return;
        frameObj = node.GetOrAdd<MonoEventObject>();
        Hold(prevBtn, OnPrevPress, OnPrevNotPress);
        Hold(nextBtn, OnNextPress, OnNextonNotPress);
    }

    public void ClickPrev()
    {
        if (pagenum > min || useloop) prevFunc?.Invoke();
    }

    public void ClickNext()
    {
        if (pagenum < pagecount || useloop) nextFunc?.Invoke();
    }

    public void UpdatePage(int num, int count, int min = 1)
    {
        this.min = min;
        pagenum = Math.Max(num, min);
        pagecount = Math.Max(count, pagenum);
        pageNumChange?.Invoke();
        if (pageTxt is not null) pageTxt.Value = Txt.Format("{0}/{1}", pagenum, pagecount);
        else
        {
            if (prevBtn is not null) prevBtn.Active = pagenum != min;
            if (nextBtn is not null) nextBtn.Active = pagenum < pagecount;
        }
    }

    /// <summary>Goes to a page of a list, or to the nearest that it has.</summary>
    /// <returns>What stands on that page.</returns>
    public List<T> Turn<T>(IReadOnlyList<T> list, int wanted, int onEach)
    {
        var pages = Math.Max(1, (list.Count + onEach - 1) / onEach);
        UpdatePage(Math.Min(wanted, pages), pages);
        return ObjectUtils.GetRangeList(list, (pagenum - 1) * onEach, onEach);
    }

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        if (pageTxt is not null) pageTxt.Object.Active = show;
    }

    public void OnPrevPress() => Press(-1);
    public void OnNextPress() => Press(1);
    public void OnPrevNotPress() => Release(-1);
    public void OnNextonNotPress() => Release(1);

    private static void Hold(SceneObject? button, Action pressed, Action released)
    {
        if (button?.Get<StateButton>() is not { } states) return;
        states.onPress = pressed;
        states.onNotPress = released;
        states.onNormal = static () => { };
    }

    private void Press(int way)
    {
        pressWay = way;
        fastTime = Clock.Time;
        lastStep = FrameSteps.Now;
        frameObj?.AddEventListener(MonoEvent.UPDATE, OnFrame);
        if (way > 0 ? pagenum >= pagecount : pagenum <= min) return;
        UpdatePage(pagenum + way, pagecount, min);
        Tell();
    }

    private void Release(int way)
    {
        if (pressWay != way) return;
        pressWay = 0;
        frameObj?.RemoveEventListener(MonoEvent.UPDATE, OnFrame);
        if (useChangeFunc) Tell();
    }

    private void OnFrame(Event _)
    {
        // A button that was hidden or switched off under the finger reports no release.
        var held = (pressWay > 0 ? nextBtn : prevBtn)?.Get<StateButton>();
        if (held is not { State: ControlState.Pressed })
        {
            Release(pressWay);
            return;
        }
        var steps = (int)(FrameSteps.Now - lastStep);
        lastStep += steps;
        if (pressWay > 0 ? pagenum >= pagecount : pagenum <= min) return;
        var step = steps * Speed(Clock.Time - fastTime);
        if (step == 0) return;
        var page = Math.Clamp(pagenum + step * pressWay, min, pagecount);
        useChangeFunc = true;
        UpdatePage(page, pagecount, min);
        if (page == min || page == pagecount) Tell();
    }

    /// <summary>Pages for each thirtieth of a second: none at first, then more and more.</summary>
    private static int Speed(double held) => held switch { <= .5 => 0, < 1 => 1, < 2 => 10, _ => 100 };

    private void Tell()
    {
        useChangeFunc = false;
        fastFunc?.Invoke();
    }
}
