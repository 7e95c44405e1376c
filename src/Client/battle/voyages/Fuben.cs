namespace Client.battle.voyages;

/// <summary>The dungeon voyages, tab by tab.</summary>
public sealed class Fuben : Panel
{
    private const int spNum = 390, LastTab = -1;

    /// <param name="initTab">-1: the one that was chosen last.</param>
    public static void Show(int initTab) => InitPanel<Fuben>("fuben", LayerDistance.Lv1).initTab = initTab;

    private readonly FubenModel pm = new();
    private RowList<FubenItem> itemList;
    private TabGroup tab;
    private TurnTextUI trunTxt;
    private int initTab = LastTab;

    protected override void InitFace()
    {
        SetTitle(C.c("副本"));
        trunTxt = new TurnTextUI(Find("txt"));
        pm.resultUI = ResultUI;
        itemList = new(Find("items/view/content"), spNum, static card => new FubenItem(card, ClickItem)) { Sideways = true };
        tab = new TabGroup(Find("tab"), SelectedTab, Find("tabTxtG"));
        tab.SetData([.. FubenData.fubenTab.Select(static row => row.name)], 208);
    }

    protected override void OnLive()
    {
        SetVisible(false);
        pm.FubenUI();
    }

    protected override void OnNewDay() => pm.FubenUI();

    private void ResultUI()
    {
        trunTxt.ShowStr(pm.fubenUI!.text.ConvertAll(Proxies.notice.GetFsa));
        Write("numTxt", Proxies.player.vo.fbnum);
        if (isVisible)
        {
            // A new day: the player has chosen already.
            ShowVoyages();
            return;
        }
        SetVisible(true);
        if (initTab < 0 || initTab >= tab.labelList.Count) initTab = Math.Max(0, tab.selectIdx);
        tab.Select(initTab, must: true);
    }

    private void SelectedTab(int _)
    {
        ShowVoyages();
        itemList.ToStart();
    }

    private void ShowVoyages()
    {
        var id = FubenData.fubenTab.ElementAtOrDefault(tab.selectIdx)?.id;
        var voyages = FubenData.fuben.Where(fuben => fuben.tab == id).ToList();
        itemList.Show(voyages, (item, fuben) => item.ShowData(fuben, pm.GetFubenData(fuben.id)));
    }

    private static void ClickItem(FubenItem item) => FubenAlert.Show(item.fuben);
}
