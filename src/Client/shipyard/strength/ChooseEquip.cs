namespace Client.shipyard.strength;

/// <summary>Picks the piece to strengthen, from the warehouse or from a ship of the fleet.</summary>
[Patchable]
public sealed class ChooseEquip : Panel
{
    public static ChooseEquip Show(Action<down.UpdateItem> choose)
    {
        var window = InitPanel<ChooseEquip>("chooseEquip", LayerDistance.Lv2);
        window.choose = choose;
        return window;
    }

    private Action<down.UpdateItem> choose;
    private List<down.ShipDetail> masterList = [];
    private List<down.UpdateItem> currItems = [];
    private Icon[] iconlist;
    private TabGroup tab;
    private PageUI page;

    protected override void InitFace()
    {
        iconlist = [.. Find("iconGroup").Children.Select(place => new Icon(place, 112, 112) { OnClick = ClickIcon })];
        tab = new TabGroup(Find("tab"), TabSelected);
        page = new PageUI(Find("page"), PrevHandler, NextHandler);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        masterList = Proxies.ship.GetMasterList();
        tab.SetData([C.c("仓库"), .. masterList.Select(static ship => ship.data?.name ?? "")]);
    }

    /// <summary>On the tab of the last time. The fleet may have changed since, and may be shorter.</summary>
    public void ShowChoose()
    {
        OnLive();
        tab.Select(tab.IsSelectedNone() || tab.selectIdx > masterList.Count ? 0 : tab.selectIdx, must: true);
    }

    private void TabSelected(int index) => SetItems(index == 0 ? null : masterList[index - 1]);

    /// <param name="ship">Null: the warehouse.</param>
    private void SetItems(down.ShipDetail? ship)
    {
        currItems = Proxies.item.itemList.FindAll(stack => stack.shipid == (ship?.shipid ?? 0) && stack.data is { } item && ItemType.CanStrengthEquip(item.type));
        Find("nothing").Active = currItems.Count == 0;
        ShowItems(1);
    }

    private void PrevHandler() => ShowItems(page.pagenum - 1);
    private void NextHandler() => ShowItems(page.pagenum + 1);

    private void ShowItems(int pagenum)
    {
        var shown = page.Turn(currItems, pagenum, iconlist.Length);
        foreach (var (i, icon) in iconlist.Index())
        {
            icon.SetActive(i < shown.Count);
            if (i < shown.Count) icon.ShowData(shown[i]);
        }
    }

    private void ClickIcon(Icon icon)
    {
        var stack = (down.UpdateItem)icon.data!;
        if (ItemData.IsTopStrength(stack)) Errors.ShowGameError(Status.StrengthAtItsTop);
        else
        {
            choose(stack);
            ClickClose();
        }
    }
}
