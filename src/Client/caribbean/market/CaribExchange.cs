using Client.world.market;
using Engine.input;

namespace Client.caribbean.market;

/// <summary>The market of a Caribbean port. It sells nothing, takes any cargo, and pays extra for the one good that it wants.</summary>
[Patchable]
public sealed class CaribExchange : Panel
{
    private const int Holds = 5, IconSize = 150;
    private static readonly string[] Bands = ["衰败", "普通", "振兴", "兴旺", "繁华", "巅峰"];

    public static void Show() => InitPanel<CaribExchange>("caribexchange", LayerDistance.Lv1);

    private CaribExchangeModel pm;
    private ShipCargoItem[] shipItems;
    private Icon needIcon, goodsIcon;
    private MoneyLabel profitLabel;
    private TimerTxt lefttimeTxt;
    private Param.City? currCity;   // null: the table doesn't know the port

    protected override void InitFace()
    {
        pm = new CaribExchangeModel(this) { UpdateShip = UpdateShip };
        shipItems = [.. Enumerable.Range(0, Holds).Select(i => new ShipCargoItem(Find($"cargoIconG/{i}"), Find($"cargoIconTxt/{i}")))];
        needIcon = new Icon(Find("iconN"), IconSize, IconSize);
        goodsIcon = new Icon(Find("goodsIcon"), IconSize, IconSize);
        profitLabel = new MoneyLabel(Find("profit"));
        lefttimeTxt = new TimerTxt(Find("lefttimeTxt"), TimeDone);
        _ = new XButton(Find("sellBtn"), null, ClickSell);
        _ = new XButton(Find("rankBtn"), null, ClickRank);
    }

    protected override void OnLive()
    {
        currCity = CityData.GetCityById(Proxies.player.vo.zone?.cityid ?? 0);
        Write("portTxt", currCity is null ? "" : $"{currCity.name} · {CampType.GetCampName(currCity.campid)}");
        var fleet = Proxies.ship.masterList;
        foreach (var (i, slot) in shipItems.Index())
        {
            if (i < fleet.Count) slot.Take(fleet[i]);
            else slot.Close();
        }
        pm.ExEnterYY(ExEnterDone);
    }

    private void ExEnterDone()
    {
        var data = pm.data;
        var special = CityData.GetGcityByYY(currCity?.id ?? 0);
        var wanted = GoodsData.GetGoodsById(data.needGoodsid);
        var treasure = GoodsData.GetGoodsById(special?.goods ?? 0);
        needIcon.ShowGoods(wanted, isOpen: true);
        goodsIcon.ShowGoods(treasure, isOpen: true);
        Write("needTxt", GoodsLook.Name(wanted));
        Write("needCityTxt", CityData.GetCityById(CityData.GetCityByGoods(data.needGoodsid))?.name);
        Write("needProfitTxt", Txt.Format("{0}%", data.profitAdd));
        Write("bizTxt", GetBizText(data.bizVal));
        Write("goodsTxt", GoodsLook.Name(treasure));
        Write("cityNameTxt", CityData.GetCityById(special?.gcity ?? 0)?.name);
        Write("numTxt", data.nativeNum);
        // At 0 the countdown would ask again at once, and so without end.
        lefttimeTxt.ShowLefttime(Math.Max(1, data.lefttime), C.c("{0} 后刷新需求货物"));
        UpdateShip(data.shipList);
        Write("sellIconTxt", data.snum);
        SetVisible(true);
    }

    /// <summary>Each band spans a fifth of the highest value; what lies beyond them counts to the nearest.</summary>
    public static string GetBizText(int bizVal)
    {
        var band = (int)Math.Clamp(Math.Floor(bizVal / (Math.Max(1, VariableData.BizMax()) / 5.0)), 0, Bands.Length - 1);
        return DisStyle.GetQualityName(C.c(Bands[band]), band + 1);
    }

    private void TimeDone() => pm.ExEnterYY(ExEnterDone);

    private void UpdateShip(List<down.SellInfo> list)
    {
        foreach (var info in list) Array.Find(shipItems, slot => slot.shipid == info.shipid)?.Show(info);
        Write("needNumTxt", pm.data.needNum);
        Write("sellIconTxt", Proxies.player.vo.snum);
        SecondClick.Spare(Find("sellBtn"));   // all is sold, and it would ask for gold to sell nothing
        UpdateTotal();
    }

    private void UpdateTotal() =>
        profitLabel.ShowIntro(GoodsLook.Profit(shipItems.Where(static slot => slot.goods is not null).Sum(static slot => (long)slot.info!.profit)));

    private static void ClickRank() => CaribExchangeRank.Show();

    private void ClickSell()
    {
        var player = Proxies.player.vo;
        var forced = VariableData.CaribSellForced();
        var (question, cost) = (player.snum, pm.data.needNum) switch
        {
            (0, 0) => (C.c("当前城市需求货物数量和贸易许可证数量均为0,是否花费{0}金币强行卖出?"), player.snumTongbao + forced),
            (_, 0) => (C.c("当前城市需求货物数量为0,是否花费{0}金币强行卖出?"), forced),
            (0, _) => (C.c("当前贸易许可证数量为0,是否花费{0}金币强行卖出?"), player.snumTongbao),
            _ => (null, 0),
        };
        if (question is null) pm.ExSellYY();
        else MoneyAlert.Show(Txt.Format(question, cost), pm.ExSellYYForced, null, C.c("确定"), cost, CurrencyType.TYPE_TONGBAO);
    }
}
