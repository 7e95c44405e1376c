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
        page = new PageUI(Find("page"), () => ShowItems(page.pagenum - 1), () => ShowItems(page.pagenum + 1));
        SetVisible(true);
    }

    /// <summary>On the tab of the last time, or else on the first that has anything. The fleet is read first: it may have changed since, and may be shorter.</summary>
    public void ShowChoose()
    {
        masterList = Proxies.ship.GetMasterList();
        tab.SetData([C.c("仓库"), .. masterList.Select(static ship => ship.data?.name ?? "")]);
        var last = tab.IsSelectedNone() || tab.selectIdx > masterList.Count ? 0 : tab.selectIdx;
        var filled = Enumerable.Range(0, masterList.Count + 1).Where(it => PiecesOf(OwnerAt(it)).Count > 0).ToList();
        tab.Select(filled.Count == 0 || filled.Contains(last) ? last : filled[0], must: true);
    }

    private void TabSelected(int index) => SetItems(OwnerAt(index));

    /// <returns>Null: the warehouse.</returns>
    private down.ShipDetail? OwnerAt(int index) => index == 0 ? null : masterList[index - 1];

    private static List<down.UpdateItem> PiecesOf(down.ShipDetail? ship) =>
        Proxies.item.itemList.FindAll(stack => stack.shipid == (ship?.shipid ?? 0) && stack.data is { } item && ItemType.CanStrengthEquip(item.type));

    /// <param name="ship">Null: the warehouse.</param>
    private void SetItems(down.ShipDetail? ship)
    {
        currItems = PiecesOf(ship);
        Find("nothing").Active = currItems.Count == 0;
        ShowItems(1);
    }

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
