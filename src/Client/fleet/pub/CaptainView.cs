namespace Client.fleet.pub;

/// <summary>The catalogue of rare captains, one on each page, and the gifts for which each would come.</summary>
public sealed class CaptainView : UIItem
{
    private const int Materials = 3;

    private static readonly Func<Param.Commando, bool>[] Classes =
    [
        static it => it is { quality: QualityType.QUALITY5, capacity: CapacityType.LEGEND },
        static it => it is { quality: QualityType.QUALITY5, capacity: CapacityType.NORMAL },
        static it => it.quality == QualityType.QUALITY4,
    ];

    private readonly TabGroup tab;
    private readonly PageUI page;
    private readonly HeroCard bodyImg;
    private readonly ScrollText introTxt;
    private readonly Icon[] icons;
    private List<down.IdNum> ownerList = [];
    private Param.Commando? selectedCap;   // null: no page is shown

    public CaptainView(SceneObject node) : base(node)
    {
        page = new PageUI(node.At("sheet/page"), () => Turn(-1), () => Turn(1)) { useloop = true };
        bodyImg = new HeroCard(node.At("sheet/bodyImg"));
        introTxt = new ScrollText(node.At("sheet/introTxt"));
        icons = [.. Enumerable.Range(0, Materials).Select(i => node.IconAt("sheet/exchange/icon" + i))];
        node.OnTap("sheet/exchange/exchangeBtn", ClickExchange);
        tab = new TabGroup(node.At("TabGroup"), SelectTab);
        tab.SetData([C.c("传奇船长"), C.c("五星船长"), C.c("四星船长")]);
        Model.conn.Ask<down.CaptainOwning>(new up.CaptainOwning(), ResultCaptainOwning);
    }

    /// <summary>Anew each time: somebody may have been hired since.</summary>
    public void Show()
    {
        SetActive(true);
        ShowCaptain(page.pagenum);
    }

    private void ResultCaptainOwning(down.CaptainOwning answer)
    {
        ownerList = answer.ownerlist;
        tab.Select(Math.Max(0, tab.selectIdx), must: true);
    }

    public void SelectTab(int idx) => ShowCaptain(1);

    private void Turn(int by) => ShowCaptain((page.pagenum - 1 + by + page.pagecount) % page.pagecount + 1);

    private void ShowCaptain(int pageNum)
    {
        List<Param.Commando> listed = tab.IsSelectedNone() ? [] : [.. CaptainData.commandoList.Where(Classes[tab.selectIdx])];
        selectedCap = page.Turn(listed, pageNum, onEach: 1).FirstOrDefault();
        Write("percentTxt", CaptainPercent());
        var sheet = transform.At("sheet");
        sheet.Active = selectedCap is not null;
        if (selectedCap is not { } shown) return;

        bodyImg.Show(shown);
        introTxt.SetText(shown.intro);
        sheet.Write("nameTxt", Wording.NameOf(shown));
        sheet.Write("starsTxt", Wording.Stars(shown.quality));
        sheet.Write("getNumTxt", Txt.Format(C.c("已有{0}人获得"), CaptainOwnNum(shown.id)));
        ShowIcon(shown);
        IsGetCaptain(shown);
    }

    /// <summary>Says whether the player has this captain, and offers the exchange if not.</summary>
    private void IsGetCaptain(Param.Commando commando)
    {
        var isOwned = Proxies.captain.GetIntList().Contains(commando.id);
        Write("sheet/isGetTxt", Wording.Judged(isOwned ? C.c("已获得") : C.c("未获得"), isOwned));
        transform.At("sheet/owned").Active = isOwned;
        transform.At("sheet/exchange").Active = !isOwned;
    }

    private int CaptainOwnNum(int id) => ownerList.FindLast(owners => owners.id == id)?.num ?? 0;

    private void ShowIcon(Param.Commando commando)
    {
        foreach (var (i, icon) in icons.Index())
        {
            var material = commando.material.ElementAtOrDefault(i);
            icon.SetActive(material is not null);
            icon.Fill(material is null ? null : new down.UpdateItem { itemsn = material.itemsn });
            Write("sheet/exchange/txt" + i, material is null ? "" : Wording.OfNeeded(Proxies.item.GetItemCount(material.itemsn), material.count));
        }
    }

    public static string CaptainPercent()
    {
        static bool IsRare(Param.Commando? template) => template?.quality > QualityType.QUALITY3;
        var owned = Proxies.captain.GetIntList().Select(CaptainData.GetCommando).Count(IsRare);
        return Txt.Format(C.c("船长收集率：{0}%"), owned * 100 / Math.Max(1, CaptainData.commandoList.Count(IsRare)));
    }

    private void ClickExchange()
    {
        if (selectedCap is { } wanted) Alert.Show(Txt.Format(C.c("确认要兑换{0}吗？"), Wording.NameOf(wanted)), () => ClickOK(wanted));
    }

    private void ClickOK(Param.Commando wanted)
    {
        var stacks = wanted.material.ConvertAll(static it => new up.IdNum
        {
            id = Proxies.item.GetItemBySn(it.itemsn)?.stockId ?? 0,
            num = Proxies.item.GetItemCount(it.itemsn),
        });
        if (stacks.Exists(static stack => stack.num == 0)) Alert.ShowNotice(C.c("道具数量不足"));
        else Model.conn.Claim<down.CaptainCombo>(new up.CaptainCombo { id = wanted.id, stocklist = stacks }, _ => ShowCaptain(page.pagenum));
    }
}
