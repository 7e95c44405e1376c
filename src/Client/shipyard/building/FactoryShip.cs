using Engine.device;
using Protocol.rules;

namespace Client.shipyard.building;

/// <summary>One type of ship: what it is, who has built it, and what building it takes.</summary>
public sealed class FactoryShip : Panel
{
    /// <summary>The boats before it are everybody's: the tree names nobody for them, and their owners aren't counted.</summary>
    public const int ShipOwnerLimetId = 4;

    private const int SharedShip = 2, GradeWorthSharing = 5;

    private static readonly int[] makeNumArr = [1, 2, 4, 8, 16, 32, 64, 128];

    public static FactoryShip Show() => InitPanel<FactoryShip>("factoryship", LayerDistance.Lv1);

    /// <summary>The tree's.</summary>
    public FactoryModel pm;

    private readonly Listening listening = new();
    private Param.Ship? ship;   // null: none has been shown yet
    private Param.Compose composer;
    private long totalMoney;

    private List<int> myMaterialShiplist = [];
    private List<up.IdNum> myMaterialItemList = [];

    private ShipFace face;
    private ShipLore lore;
    private ScrollText historyTxt;
    private FactoryRankUI rankGroup;
    private ShareBtn shareBtn;
    private FactoryMaterialIcon[] iconList;   // the ships first
    private PageUI page;
    private MoneyLabel money;
    private TabGroup tabG2;

    private int MakeNum => makeNumArr[page.pagenum - 1];

    protected override void InitFace()
    {
        face = new ShipFace(GetChild<Image>("view/ship"));
        lore = new ShipLore(Object);
        historyTxt = new ScrollText(Find("historyTxt"));
        rankGroup = new FactoryRankUI(Find("rankGroup"));
        shareBtn = new ShareBtn(Find("sharebtn"));
        money = new MoneyLabel(Find("money"));
        iconList = [.. Find("iconG").Children.Select(static slot => new FactoryMaterialIcon(slot))];
        page = new PageUI(Find("page"), () => UpdateMakeNum(page.pagenum - 1), () => UpdateMakeNum(page.pagenum + 1));
        _ = new XButton(Find("btn0"), null, static () => Proxies.menu.ShowFuben(0));
        _ = new XButton(Find("btn"), null, ClickCombo);

        tabG2 = new TabGroup(Find("tabG2"), tab =>
        {
            rankGroup.transform.Active = tab == 0;
            historyTxt.transform.Active = tab == 1;
        });
        tabG2.SetData([C.c("拥有者"), C.c("造船达人")]);
        tabG2.Select(0);
    }

    protected override void OnLive()
    {
        listening.To(Proxies.ship, Changed, ShipEvent.SHIP_ADDED);
        listening.To(Proxies.item, Changed, ItemEvent.ITEM_CHANGE);
    }

    protected override void OnDead() => listening.Stop();

    /// <summary>The panel stays unseen until the yard has told who built this type.</summary>
    public void Show(Param.Ship type)
    {
        Log.C("shipid:" + type.id);
        if (ShipData.GetShipCompose(type.id) is not { } recipe)
        {
            EngineLog.Warning($"Ship {type.id} can't be built: the tables have no recipe.");
            Close();
            return;
        }
        ship = type;
        composer = recipe;
        face.Show(type.id);
        lore.Show(type);
        Write("name", DisStyle.GetQualityName(type.name, type.quality));
        shareBtn.SetData(SharedShip, type.id);
        shareBtn.SetActive(type.grade >= GradeWorthSharing);
        if (type.id < ShipOwnerLimetId) tabG2.Select(1);

        iconList[0].ShowShip(ShipData.GetShipById(recipe.shipsn));
        for (var i = 1; i < iconList.Length; i++) iconList[i].ShowMaterial(recipe.material.ElementAtOrDefault(i - 1));
        Find("onlySilver").Active = !Array.Exists(iconList, static slot => slot.transform.Active);
        Write("requireTxt", Txt.Format(C.c("需要贸易等级:{0}"), recipe.require_level));
        UpdateMakeNum(1);

        SetVisible(false);
        pm.Boatyard(type.id, BoatyardDone);
    }

    // A build tells of each of its ships, and then closes the panel.
    private void Changed(Event _) => Core.CallLater(ShowAgain);

    private void ShowAgain()
    {
        if (!isLiving || ship is null) return;
        var ordered = page.pagenum;
        Show(ship);
        UpdateMakeNum(ordered);   // ships also learn while the player orders
    }

    private void BoatyardDone(down.Boatyard answer)
    {
        if (!isLiving || ship is null) return;
        historyTxt.SetText(string.Concat(answer.text.Select(static build => Proxies.notice.GetFsa(build) + "\n")));
        Find("nobody").Active = answer.ownerlist.Count == 0;
        rankGroup.Show(answer.ownerlist);
        Write("roleNumTxt",
            ship.id < ShipOwnerLimetId ? "" : Txt.Format(C.c("共有{0}人拥有{1}"), answer.num, DisStyle.GetQualityName(ship.name, ship.quality)));
        SetVisible(true);
    }

    private void UpdateMakeNum(int pagenum)
    {
        if (ship is null) return;
        page.UpdatePage(pagenum, makeNumArr.Length);
        Write("makeNumTxt", MakeNum);
        Write("shipNumTxt", Txt.Format(C.c("当前拥有:{0}艘"), Proxies.ship.GetShipBySn(ship.id).Count));
        Write("shipMaxTxt", Txt.Format(C.c("最多拥有{0}艘{1}"), ship.compose_max, ship.name));
        foreach (var slot in iconList) slot.ShowMakeNum(MakeNum);

        totalMoney = BuildPrice.Of(composer, VipData.GetDataByVipLevel(Proxies.player.vo.vipLevel)) * MakeNum;
        money.ShowMoney(totalMoney);
    }

    private void ClickCombo()
    {
        if (Obstacle(ship!) is { } obstacle)
        {
            Alert.ShowNotice(obstacle);
            return;
        }
        var materials = iconList.Skip(1).Where(static slot => slot.itemCount is not null).ToList();
        List<down.ShipDetail> ships = [.. iconList[0].ships.Order(Comparer<down.ShipDetail>.Create(SortLv)).Take(iconList[0].max)];
        myMaterialItemList = [.. materials.Select(static slot => slot.Offer()).OfType<up.IdNum>()];
        myMaterialShiplist = ships.ConvertAll(static used => used.shipid);
        myMaterialShiplist.ForEach(static id => Log.C("合成船只+" + id));

        List<FactoryCostVo> costList =
            [FactoryCostVo.OfSilver(totalMoney), .. materials.Select(FactoryCostVo.OfMaterial), .. FactoryCostVo.OfShips(iconList[0].ship, ships)];
        if (costList.TrueForAll(static row => row.isOk)) Compose();
        else
        {
            var sheet = FactoryCost.Show();
            sheet.composeFunc = Compose;
            sheet.Show(costList);
        }
    }

    /// <summary>What no gold makes up for. Null: nothing.</summary>
    private string? Obstacle(Param.Ship type) =>
        Proxies.player.vo.roleLevel < composer.require_level ? C.c("贸易等级不足")
        : Proxies.ship.GetShipBySn(type.id).Count + MakeNum > type.compose_max ? C.c("造船后数量超过上限，无法合成")
        : iconList[0] is { ship: { } older, costNum: > 0 and var missing } ? Txt.Format(C.c("材料船数量不足,还需要{0}艘{1}"), missing, older.name)
        : null;

    /// <summary>The best grown first, of equals those that don't sail, and then those that carry nothing, since the yard takes no others.</summary>
    private static int SortLv(down.ShipDetail x, down.ShipDetail y) =>
        (y.level, Proxies.ship.IsMaster(x.shipid), ProtobufUtils.HasCargo(x)).CompareTo((x.level, Proxies.ship.IsMaster(y.shipid), ProtobufUtils.HasCargo(y)));

    private void Compose() => pm.Compose(ship!.id, MakeNum, myMaterialShiplist, myMaterialItemList);
}
