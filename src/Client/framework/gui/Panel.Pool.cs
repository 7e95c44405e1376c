namespace Client.framework.gui;

/// <summary>The windows that exist, from the one opened first to the one opened last.</summary>
public abstract partial class Panel
{
    /// <summary>Closed windows wait here for their next opening; the oldest leaves when there are more.</summary>
    private const int PoolNum = 6;

    private static readonly List<Panel> panelList = new(PoolNum + 1);
    private static PanelBlock? blocker;   // null: no window has been shown yet

    private static PanelBlock Block => blocker ??= Core.uiCanvas.gameObject.Find("panelBlocker")!.GetOrAdd<PanelBlock>();

    /// <summary>Opens the window of that layout. Each window has a Show of its own that calls this.</summary>
    public static T InitPanel<T>(string resname, LayerDistance lv) where T : Panel, new()
    {
        var panel = GetPanel(resname);
        if (panel is null)
        {
            panel = InitUI<T>("module/" + resname, Core.uiCanvas, (float)lv);
            panel.uiName = resname;
        }
        panelList.Remove(panel);
        panelList.Add(panel);
        panel.panelLv = lv;
        panel.SetLayout((float)lv);
        panel.Open();
        while (panelList.Count > PoolNum) Delete(panelList[0]);
        return (T)panel;
    }

    /// <summary>Closes every open window of that layer and of nearer ones. What they covered comes back.</summary>
    public static void CloseLv(LayerDistance lv)
    {
        foreach (var panel in panelList.AsEnumerable().Reverse().Where(p => p.panelLv <= lv).ToArray()) panel.Die();
        // The newest may have been opened a moment ago and not be in sight yet.
        if (panelList.FindLast(static p => p.isLiving) is not { } newest) return;
        panelList.Remove(newest);
        panelList.Add(newest);
        Settle();
    }

    /// <summary>The back key closes all windows at once, whatever their layers; only the front one while any of them would ask.</summary>
    public static void Back()
    {
        if (panelList.Exists(static p => p.isLiving && p.AsksBeforeClosing)) Front?.ClickClose();
        else CloseLv(LayerDistance.Lv1);
    }

    /// <summary>Those that a newer window covers come back as they were, so they are told, too.</summary>
    public static void BeginDay()
    {
        foreach (var panel in panelList.FindAll(static p => p.hasLived)) panel.OnNewDay();
    }

    /// <summary>Open and seen; those that a newer window covers don't count.</summary>
    public static List<Panel> GetLivePanels() => panelList.FindAll(static p => p.IsShown && p.Object.ActiveInTree);

    /// <summary>The window that the player looks at. Null: none is open.</summary>
    public static Panel? Front => panelList.FindLast(static p => p.IsShown && p.Object.ActiveInTree);

    /// <summary>Null: no such window is open or waits for its next opening.</summary>
    public static Panel? GetPanel(string uiname) => panelList.Find(p => p.uiName == uiname);

    /// <summary>An open window is closed first, so that nothing of it goes on listening.</summary>
    public static void Delete(Panel panel)
    {
        panelList.Remove(panel);
        panel.Die();
        panel.Object.Destroy();
    }

    /// <summary>All windows. Who signs in next must not see what the last player saw.</summary>
    public static void Clear()
    {
        while (panelList.Count > 0) Delete(panelList[^1]);
    }

    /// <summary>
    /// The newest window that can be seen covers the others. One that still waits for its data covers nothing: if the server
    /// refuses, the player keeps what was there.
    /// </summary>
    private static void Settle()
    {
        if (panelList.FindLast(static p => p.IsShown) is not { } top) return;
        top.Object.Active = true;
        Block.Add(top);
        foreach (var panel in panelList.ToArray())
            if (panel != top && panel.IsShown) panel.Object.Active = false;
    }

    internal static void Reset()
    {
        panelList.Clear();
        blocker = null;
    }
}
