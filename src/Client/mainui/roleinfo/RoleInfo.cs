using Client.battle.settlement;

namespace Client.mainui.roleinfo;

/// <summary>The card of a fleet: who commands it, its ships, what they carry, and the one thing that can be done to it.</summary>
public sealed class RoleInfo : Panel
{
    /// <summary>A fleet of the scene, by its id there.</summary>
    public static void Show(int id) => Proxies.role.SceneWatch(id, ResultWatch);

    /// <summary>A player, wherever they are. Nothing can be done to them from here.</summary>
    public static void ZhengbaShow(string id) => Proxies.role.UserBrief(id, ResultShow);

    public static void ResultWatch(down.SceneWatch data)
    {
        var onRoute = Proxies.player.vo.zone?.type is ZoneType.ZONE_TYPE_ROAD or ZoneType.ZONE_TYPE_FUBTN;
        if (data.isWendrake == WendrakeType.WORLD_BOSS) Proxies.menu.ShowCaribBossInfo(data);
        else if (onRoute && data.foo == FooType.TYPE_NPC && data.isWendrake != WendrakeType.BOSS_WITH_SHIPS) MonsterInfo.Show(data);
        else Open().ShowData(data);
    }

    public static void ResultShow(down.UserBrief data) => Open().ShowData(data);

    private static RoleInfo Open() => InitPanel<RoleInfo>("roleinfo", LayerDistance.Lv1);

    // One of the two is what the card shows, the other is null.
    private down.SceneWatch? data;
    private down.UserBrief? userBrief;

    private RoleInfoItem roleItem;
    private RoleShipItem[] shipList;
    private Icon[] goodsIconList, treasureIconList;
    private XButton xBtn;

    protected override void InitFace()
    {
        SetTitle(C.c("玩家信息"));
        roleItem = new RoleInfoItem(Find("info"), Find("btn"), Find("camp"), ClickBtn);
        shipList = [.. Find("shipTxtGroup").Children.Select((row, i) => new RoleShipItem(row, Find("shipBg").Children[i]))];
        goodsIconList = [.. Find("goodsItems").Children.Select((node, i) => new Icon(node, 80, 80, Find("goodsTxtGroup").Children[i]))];
        treasureIconList =
            [.. Find("treasureItems").Children.Select((node, i) => new Icon(node, 78, 78, Find("treasureTxtGroup").Children[i], null, Find("frontGroup")))];
        xBtn = new XButton(Find("throwBtn"), null, ClickThrow, Find("throwBtnTxt"));
        SetVisible(true);
    }

    public void ShowData(down.SceneWatch data)
    {
        (this.data, userBrief) = (data, null);
        roleItem.ShowData(data);
        ShowHolds(data.name, data.shiplist, data.treasure, data.treasureNum);
        if (Proxies.player.InCarib()) ShowTeams(data);
        else ShowShips(data.shiplist, data.foo);
    }

    public void ShowData(down.UserBrief data)
    {
        (this.data, userBrief) = (null, data);
        roleItem.ShowData(data);
        ShowHolds(data.name, data.shiplist, data.treasure, data.treasureNum);
        ShowShips(data.shiplist, data.foo);
    }

    private void ShowShips(List<down.ShipDetail> ships, int foo)
    {
        for (var i = 0; i < shipList.Length; i++)
        {
            shipList[i].SetActive(i < ships.Count);
            if (i < ships.Count) shipList[i].Show(ships[i], opens: foo != FooType.TYPE_NPC);
        }
    }

    private void ShowTeams(down.SceneWatch fleet)
    {
        for (var i = 0; i < shipList.Length; i++)
        {
            var id = fleet.masterList2.ElementAtOrDefault(i);
            var team = id == 0 ? null : fleet.helperlist.Find(it => it.id == id);
            shipList[i].SetActive(team is not null);
            if (team is not null) shipList[i].ShowTeam(team);
        }
    }

    private void ShowHolds(string name, List<down.ShipDetail> ships, List<down.Booty> treasure, int treasureNum)
    {
        Log.C("查看玩家" + name);
        SetThrowBtnActive();
        foreach (var (i, icon) in goodsIconList.Index())
        {
            icon.SetActive(i < ships.Count);
            icon.ShowCargo(ships.ElementAtOrDefault(i)?.cargo);
        }
        foreach (var (i, icon) in treasureIconList.Index())
        {
            icon.SetActive(i < Math.Max(treasure.Count, treasureNum));
            icon.ShowBooty(treasure.ElementAtOrDefault(i) ?? new());
        }
    }

    public void SetThrowBtnActive()
    {
        var (name, server, ships) = data is not null ? (data.name, data.server, data.shiplist) : (userBrief!.name, userBrief.server, userBrief.shiplist);
        // Names differ only within a server, and in the Caribbean servers meet.
        var isOwn = name == Proxies.player.vo.name && server == Proxies.player.vo.server;
        xBtn.SetActive(isOwn && ships.Exists(ProtobufUtils.HasCargo));
    }

    public void ClickBtn(FleetAction type)
    {
        if (data is null) return;
        switch (type)
        {
            case FleetAction.Rob: Proxies.role.Rob(data.id); break;
            case FleetAction.Help: Proxies.role.Help(data.id); break;
            case FleetAction.Look: Proxies.role.Look(data.id); break;
        }
    }

    public void ClickThrow()
    {
        if (data is not null) Throw.Show(data);
        else if (userBrief is not null) Throw.Show(userBrief);
    }
}
