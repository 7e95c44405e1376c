using Client.fleet;
using Client.fleet.ships;

namespace Client.shipyard.legends;

/// <summary>Picks a ship for a legend. One that isn't fully grown can be raised on the spot.</summary>
public sealed class FactorySelectShip : Panel
{
    /// <param name="used">What has been picked already.</param>
    public static void Show(Action<down.ShipDetail> call, int shipGrade, List<down.ShipDetail> used)
    {
        var picker = InitPanel<FactorySelectShip>("factoryselectship", LayerDistance.Lv2);
        picker.OnSelect = call;
        picker.shipGrade = shipGrade;
        picker.used = used;
    }

    private readonly ShipLvUpModel lvUpPm = new();
    private readonly Listening listening = new();
    private Action<down.ShipDetail> OnSelect;
    private int shipGrade;
    private List<down.ShipDetail> used = [], shiplist = [];
    private FactorySelectShipItem[] rows;
    private PageUI page;

    protected override void InitFace()
    {
        rows = [.. Find("rowG").Children.Select(row => new FactorySelectShipItem(row, ClickShip))];
        page = new PageUI(Find("page"), () => ShowPage(page.pagenum - 1), () => ShowPage(page.pagenum + 1));
        SetVisible(true);
    }

    protected override void OnLive()
    {
        Write("tipsTxt", Txt.Format(C.c("只有满级的{0}阶船才能选择"), shipGrade));
        shiplist = Proxies.ship.shiplist.FindAll(ship => ship.data?.grade == shipGrade && !used.Exists(other => other.shipid == ship.shipid));
        ShowPage(1);
        // A raised ship's power follows the answer, by the push that also brings new ships.
        listening.To(Proxies.ship, _ => ShowPage(page.pagenum), ShipEvent.SHIP_ADDED);
    }

    protected override void OnDead() => listening.Stop();

    // A ship that was raised is a new record.
    private void ShowPage(int pagenum)
    {
        var shown = page.Turn(shiplist, pagenum, rows.Length);
        foreach (var (i, row) in rows.Index()) row.Show(i < shown.Count ? Proxies.ship.GetShip(shown[i].shipid) : null);
    }

    private void ClickShip(int shipid)
    {
        if (Proxies.ship.GetShip(shipid) is not { data: { } type } ship) return;
        if (ship.level >= type.level_max)
        {
            OnSelect(ship);
            Close();
            return;
        }
        // Gold raises a ship as far as the player's title allows, which is more than the yard asks for.
        var vo = Proxies.player.vo;
        var price = Proxies.ship.GetShipUpPrice(vo.roleLevel, ship.exp, ship.level, Proxies.player.GetMaxShipLv(type), vo.vipLevel);
        MoneyAlert.Show(C.c("船只需要达到满级才能选择 是否立即升至满级？"), () => lvUpPm.Upgrade(shipid, () => ShowPage(page.pagenum)),
            null, C.c("确定"), price, CurrencyType.TYPE_TONGBAO);
    }
}

public sealed class FactorySelectShipItem : UIItem
{
    private readonly Icon icon;
    private int shipid;

    public FactorySelectShipItem(SceneObject node, Action<int> click) : base(node)
    {
        icon = new Icon(Find("icon")!, 78, 78);
        _ = new XButton(Find("btn")!, null, () => click(shipid));
    }

    /// <param name="ship">Null hides the row.</param>
    public void Show(down.ShipDetail? ship)
    {
        SetActive(ship is not null);
        if (ship?.data is not { } type) return;
        shipid = ship.shipid;
        icon.ShowData(type);
        Write("nameTxt", Wording.NameOf(type));
        Write("lvTxt", ship.level);
        Write("powerTxt", Proxies.ship.GetShipPower(ship));
        Write("captainTxt", Proxies.captain.GetCaptain(ship.captain) is { } captain ? ProtobufUtils.GetName(captain, true) : "");
    }
}
