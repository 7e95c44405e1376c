namespace Client.fleet.boarding;

/// <summary>Gives a ship another main captain from those ashore, or none.</summary>
public sealed class CaptainChange : Panel
{
    public static CaptainChange Show(down.ShipDetail ship)
    {
        var panel = InitPanel<CaptainChange>("captainchange", LayerDistance.Lv2);
        panel.shipid = ship.shipid;
        panel.ShowCaptain(1);
        return panel;
    }

    private int shipid;
    private CaptainChangeItem[] iconList;
    private PageUI page;

    protected override void InitFace()
    {
        SetTitle(C.c("更换船长"));
        CaptainChangeItem[] cells = [.. Find("txtListG").Children.Select(cell => new CaptainChangeItem(cell, ChangeCaptain))];
        cells[0].ShowUninstall();
        iconList = cells[1..];
        page = new PageUI(Find("page"), () => ShowCaptain(page!.pagenum - 1), () => ShowCaptain(page!.pagenum + 1));
        SetVisible(true);
    }

    public void ShowCaptain(int pageNum)
    {
        var ashore = page.Turn(Proxies.captain.captainlist.FindAll(static captain => captain.shipid == 0), pageNum, iconList.Length);
        foreach (var (i, cell) in iconList.Index()) cell.ShowData(ashore.ElementAtOrDefault(i));
    }

    /// <summary>The new one boards only when the old one has left, or he would come as a vice captain.</summary>
    /// <param name="captain">Null: the ship shall have none.</param>
    public void ChangeCaptain(down.CaptainInfo? captain)
    {
        Action then = captain is null ? EquipDone : () => Board(captain);
        if (Proxies.ship.GetShip(shipid) is { captain: not 0 } ship) Proxies.ship.Unequip(shipid, then, 0, ship.captain);
        else if (captain is not null) Board(captain);
    }

    private void Board(down.CaptainInfo captain)
    {
        if (isLiving) ShowCaptain(page.pagenum);
        Proxies.ship.Equip(shipid, EquipDone, 0, captain.captainid);
    }

    public void EquipDone()
    {
        if (isLiving) Close();
    }
}

/// <summary>One captain to choose, or the cell that takes the ship's own off.</summary>
public sealed class CaptainChangeItem : UIItem
{
    private readonly Icon icon;

    public CaptainChangeItem(SceneObject node, Action<down.CaptainInfo?> changeFunc) : base(node)
    {
        icon = node.IconAt("icon");
        icon.OnClick = tapped => changeFunc(tapped.data as down.CaptainInfo);
    }

    public void ShowUninstall()
    {
        Write("nameTxt", C.c("卸下"));
        transform.At("cross").Active = true;
    }

    /// <param name="captain">Null hides the cell.</param>
    public void ShowData(down.CaptainInfo? captain)
    {
        SetActive(captain is not null);
        icon.Fill(captain);
        if (captain is null) return;
        Write("nameTxt", Wording.NameOf(captain));
        Write("powerTxt", Txt.Format(C.c("战:{0}"), captain.power));
    }
}
