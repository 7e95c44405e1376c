namespace Client.shop.vip;

/// <summary>One VIP level at a time: its privileges and its gift.</summary>
public sealed class VipUI : UIItem
{
    private const float LineStep = 58;

    private readonly VipModel pm;
    private readonly VipBar vipBar;
    private readonly PageUI page;
    private readonly RowList<VipItem> itemList;
    private readonly IconShelf iconList;
    private readonly XButton btn;

    /// <summary>The level in view. Null: the next showing begins with the player's own.</summary>
    public Param.Vip? currLv;

    /// <summary>Level 0 has nothing to show, so who has no level sees the first.</summary>
    public static Param.Vip? OwnRow => VipData.GetDataByVipLevel(Math.Max(1, Proxies.player.vo.vipLevel));

    public VipUI(SceneObject view, VipBar bar) : base(view)
    {
        vipBar = bar;
        pm = new VipModel(InitDone);
        page = new PageUI(Find("page")!, () => Turn(-1), () => Turn(1));
        itemList = new(Find("items/view/content")!, LineStep, static row => new VipItem(row)) { Columns = 2, Across = Find("items/view/content/row")!.Rect!.Width + 6 };
        iconList = new IconShelf(Find("iconG")!);
        btn = new XButton(Find("btn")!, C.c("领取"), () => pm.GetVipGift(currLv!.level));
    }

    public void Show()
    {
        SetActive(true);
        if (currLv is null) ShowVip(OwnRow);
    }

    public void Close() => SetActive(false);

    public void Refresh()
    {
        if ((currLv ?? OwnRow) is { } row) vipBar.SetVip(row);
        ShowVip(currLv);
    }

    private void Turn(int way) => ShowVip(VipData.vipList.ElementAtOrDefault(page.pagenum + way));

    private void ShowVip(Param.Vip? row)
    {
        if (row is null) return;
        currLv = row;
        page.UpdatePage(VipData.vipList.ToList().IndexOf(row), VipData.vipList.Count - 1);
        vipBar.SetVip(row);
        btn.SetActive(false);
        pm.VipUI();
    }

    private void InitDone()
    {
        if (currLv is not { } row) return;
        var isReached = Proxies.player.vo.vipLevel >= row.level;
        var isClaimed = pm.vipList.Contains(row.level);
        btn.SetActive(Find("t0")!.Active = isReached && !isClaimed);
        Find("doneTxt")!.Active = isReached && isClaimed;

        Write("titleTxt", Txt.Format(C.c("VIP{0} 特权"), row.level));
        GetChild<Image>("badge")!.Picture = Proxies.res.LoadSprite("UI/VIP", Txt.Format("v{0}", row.level));
        iconList.Show(ProtobufUtils.GetItems(row.item));
        itemList.Show(row.intro, (line, text) => line.Show(ObjectUtils.ToString(row, text)));
    }
}

/// <summary>One privilege.</summary>
public sealed class VipItem(SceneObject line) : UIItem(line)
{
    public void Show(string text) => Write("txt", text);
}
