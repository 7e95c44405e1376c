using Engine.input;

namespace Client.shipyard.depot;

/// <summary>The warehouse: what isn't fitted to a ship, to be used, sold back or taken apart.</summary>
[Patchable]
public sealed class Depot : Panel
{
    public static void Show() => InitPanel<Depot>("depot", LayerDistance.Lv1);

    private readonly Listening listening = new();
    private Param.StockClass currType;
    private Icon? selectedIcon;   // null: no place is selected

    private TabGroup tab;
    private PageUI page;
    private XButton useBtn, recycleBtn, resolveBtn, addBtn;
    private SceneObject shineIcon;
    private DepotItemInfo itemInfo;
    private Icon[] iconList;
    private ResolveUI resolveUI;

    /// <summary>Those of the open tab, in the order of their places.</summary>
    public List<down.UpdateItem> currItems { get; private set; } = [];

    private int iconNum => iconList.Length;
    private down.UpdateItem? Selected => selectedIcon?.data as down.UpdateItem;

    protected override void InitFace()
    {
        tab = new TabGroup(Find("tabGroup"));
        tab.SetData([.. ItemData.stockClass.Select(static it => it.name)]);
        tab.Select(0);
        tab.selectAct = SelectTab;

        useBtn = new XButton(Find("actions/usedBtn"), null, ClickUse);
        recycleBtn = new XButton(Find("actions/recycleBtn"), null, ClickRecycle);
        resolveBtn = new XButton(Find("actions/resolveBtn"), null, ClickResolve);
        addBtn = new XButton(Find("addBtn"), null, AddStockNum);
        shineIcon = Find("shineIcon");
        itemInfo = new DepotItemInfo(Find("info"));
        resolveUI = new ResolveUI(Find("resolve"));
        page = new PageUI(Find("page"), PrevHandler, NextHandler);
        iconList = [.. Find("iconGroup").Children.Select(place => new Icon(place, 112, 112, frontGroup: place) { OnClick = ClickIconHandler })];
        SetVisible(true);
    }

    protected override void OnLive()
    {
        listening.To(Model.conn, AutoGoFuben, CMD.AutoGoFuben);
        listening.To(Proxies.item, ItemChanged, ItemEvent.ITEM_CHANGE);
        listening.To(Proxies.item, StockNumChanged, ItemEvent.STOCKNUM_CHANGED);
        resolveUI.SetActive(false);
        tab.Select(tab.selectIdx, must: true);
    }

    protected override void OnDead() => listening.Stop();

    private void ItemChanged(Event _) => Core.CallLater(Rebuild);

    // The last piece of a stack makes way for the next stack.
    private void Rebuild()
    {
        var used = Selected?.stockId;
        GetItems(currType, page.pagenum);
        if (Selected?.stockId != used) SecondClick.Spare(Find("actions"));
    }

    private void StockNumChanged(Event _) => ShowItems(page.pagenum);

    private static void AutoGoFuben(Event e)
    {
        var push = (down.AutoGoFuben)((RecvEvent)e).param;
        Proxies.player.UpdateAssets(push);
        if (push.zone is { } voyage) Proxies.player.ChangeZone(voyage);
    }

    private void SelectTab(int index)
    {
        if (index >= ItemData.stockClass.Count) return;
        currType = ItemData.stockClass[index];
        GetItems(currType, 1);
        ClearSelectItem();
    }

    private void GetItems(Param.StockClass type, int pagenum)
    {
        currItems =
        [
            .. from stack in Proxies.item.GetStockList()
               let item = ItemData.Shown(stack.itemsn)
               where type.type.Contains(item.type)
               orderby type.type.IndexOf(item.type), item.quality descending, item.id descending
               select stack,
        ];
        Write("hint/hintTxt", currItems.Count > 0 ? C.c("点一件物品，看看它的用处") : C.c("还没有这类物品"));
        ShowItems(pagenum);
    }

    /// <summary>Every tab pages through all places. The one after the last holds the button that buys more.</summary>
    private void ShowItems(int pagenum)
    {
        var places = Proxies.player.vo.stockNum;
        var pages = places / iconNum + 1;
        page.UpdatePage(Math.Min(pagenum, pages), pages);

        var first = (page.pagenum - 1) * iconNum;
        foreach (var (i, icon) in iconList.Index())
        {
            icon.SetActive(first + i < places);
            icon.ShowNone();
            if (first + i < Math.Min(places, currItems.Count)) icon.ShowData(currItems[first + i]);
        }
        addBtn.SetActive(places < first + iconNum);
        if (addBtn.transform.Active) MoveOnto(addBtn.transform, iconList[places - first]);
        RefreshSelectItem();
    }

    private void PrevHandler() => ShowItems(page.pagenum - 1);
    private void NextHandler() => ShowItems(page.pagenum + 1);

    // The place stays selected, whatever has come to lie on it.
    private void RefreshSelectItem()
    {
        if (Selected is null) ClearSelectItem();
        ClickIconHandler(selectedIcon ?? iconList[0]);
    }

    private void ClickIconHandler(Icon icon)
    {
        if (icon.data is not down.UpdateItem stack) return;
        selectedIcon = icon;
        shineIcon.Active = true;
        Find("hint").Active = false;
        MoveOnto(shineIcon, icon);
        ShowActions(stack.data);
        itemInfo.Show(stack);
    }

    private void ClearSelectItem()
    {
        selectedIcon = null;
        shineIcon.Active = false;
        Find("hint").Active = true;
        ShowActions(null);
        itemInfo.Close();
    }

    /// <param name="kind">Null: there is nothing to act on.</param>
    private void ShowActions(Param.Item? kind)
    {
        useBtn.SetActive(kind is { is_usable: true });
        recycleBtn.SetActive(kind is { is_recycle: true });
        resolveBtn.SetActive(kind is not null && ItemData.IsCouldResolve(kind.id) is not null);
    }

    private static void MoveOnto(SceneObject it, Icon place) => it.WorldPosition = place.transform.WorldPosition;

    private void ClickUse()
    {
        if (Selected is not { data: { } kind } stack) return;
        var (disused, elsewhere) =
            Proxies.player.InCarib() ? (ItemType.caribDisused, "此地不能使用，请先返回欧洲") : (ItemType.europeDisused, "只能在加勒比使用");
        if (disused.Contains(kind.type))
        {
            Alert.ShowNotice(C.c(elsewhere));
            return;
        }
        switch (kind.type)
        {
            case ItemType.typeExpCard: Proxies.menu.ShowShipLvUp(); break;
            case ItemType.typeExpCaptainCard: Proxies.menu.ShowCaptainExpUp(); break;
            case ItemType.typeWuziCard: Proxies.menu.ShowWuzi(); break;
            case ItemType.autoGoFuben:
                Alert.Show(Txt.Format(C.c("立即进入【{0}】\n*本次进入不会消耗副本罗盘\n*本次进入不会消耗免费进入次数"), FubenData.GetFuben(kind.value)?.name ?? kind.name),
                    () => Proxies.item.UseDepot(stack, null));
                break;
            default: Proxies.item.UseDepot(stack, null); break;
        }
    }

    private void ClickRecycle()
    {
        if (Selected is { data.is_recycle: true } stack)
            MoneySlider.Show(count => Proxies.item.Recycle(stack, count, null), null, C.c("回收"), C.c("回收")).ShowRecycle(stack);
    }

    private void ClickResolve()
    {
        if (Selected is { } stack && ItemData.IsCouldResolve(stack.itemsn) is { } yield) resolveUI.Show(stack, yield);
    }

    private static void AddStockNum() =>
        MoneyAlert.Show(Txt.Format(C.c("立即增加{0}个仓库格子"), VariableData.NumStock()), static () => Proxies.item.StockUnlock(1), null, C.c("确定"),
            VariableData.CostStock(), CurrencyType.TYPE_TONGBAO);
}
