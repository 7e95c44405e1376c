namespace Client.mainui.roleinfo;

/// <summary>The card of anybody's ship, to look at only. It opens on the tab that was used last.</summary>
public sealed class ShipInfo : Panel
{
    public static void Show(string roleid, int id) => Proxies.role.ShipBrief(roleid, id, ResultWatch);

    public static void ResultWatch(down.ShipBrief data) => Show0(data.shipDetail);

    public static void Show0(down.ShipDetail? data) => InitPanel<ShipInfo>("shipInfo", LayerDistance.Lv2).data = data;

    private down.ShipDetail? data;   // null: the answer named none
    private ShipInfoBody info;
    private ShipInfoEquip equip;
    private TabGroup tab;

    protected override void InitFace()
    {
        SetTitle(C.c("舰船信息"));
        info = new ShipInfoBody(Find("info"));
        equip = new ShipInfoEquip(Find("equip"));
        tab = new TabGroup(Find("tabLv2"), SelectedTab, Find("tabTxtG"));
        tab.SetData([C.c("状态"), C.c("装备")]);
    }

    protected override void OnLive()
    {
        tab.Select(tab.IsSelectedNone() ? 0 : tab.selectIdx, must: true);
        SetVisible(true);
    }

    public void SelectedTab(int idx)
    {
        info.SetActive(idx == 0);
        equip.SetActive(idx == 1);
        if (data is null) return;
        if (idx == 0) info.Show(data);
        else equip.Show(data);
    }
}
