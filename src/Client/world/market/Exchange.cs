using Client.world.business;
using Engine.input;

namespace Client.world.market;

/// <summary>The market of a European port: its goods to buy or unlock, and the fleet's holds to sell.</summary>
public sealed class Exchange : Panel
{
    private const int Rows = 5;

    public static void Show() => InitPanel<Exchange>("exchange", LayerDistance.Lv1);

    private readonly ExchangeModel pm = new();
    private CityCargoItem[] cityItems;
    private ShipCargoItem[] shipItems;
    private MoneyLabel totalMoney, profitMoney, purse;
    private XButton sellBtn;
    private Text sellTxt, governorTxt;
    private PriceCountdown countdown;
    private Param.City? currCity;   // null: the table doesn't know the port
    private down.BuyInfo currBuy;

    protected override void InitFace()
    {
        pm.UpdateShip = UpdateShip;
        pm.UpdateBuy = UpdateBuy;
        SetTitle(C.c("交易所"));
        cityItems = [.. Enumerable.Range(0, Rows).Select(i => new CityCargoItem(group => Find($"{group}/{i}"), Buy))];
        shipItems = [.. Enumerable.Range(0, Rows).Select(i => new ShipCargoItem(Find($"cargoIconG/{i}"), Find($"cargoIconTxt/{i}")))];
        totalMoney = new MoneyLabel(Find("total"), Find("totalTxt"));
        profitMoney = new MoneyLabel(Find("profit"));
        purse = new MoneyLabel(Find("purse"));
        sellBtn = new XButton(Find("sellBtn"), txtT: Find("sellBtnTxt"));
        sellTxt = GetChild<Text>("sellTxt");
        governorTxt = GetChild<Text>("governorTxt");
        GetChild<Image>("exchangeIcon").Picture = Proxies.res.GetRes(ResidData.SNUM);
        countdown = new PriceCountdown(Object.GetOrAdd<MonoEventObject>(), static _ => { }, AskForPrices);
    }

    protected override void OnLive()
    {
        // It still holds the rows of the last port.
        SetVisible(false);
        currCity = CityData.GetCityById(Proxies.player.vo.zone?.cityid ?? 0);
        Write("portTxt", currCity is null ? "" : $"{currCity.name} · {CampType.GetCampName(currCity.campid)}");
        var fleet = Proxies.ship.masterList;
        for (var i = 0; i < Rows; i++)
        {
            if (i < fleet.Count) shipItems[i].Take(fleet[i]);
            else shipItems[i].Close();
        }
        AskForPrices();
        Proxies.player.AddEventListener(PlayerEvent.MONEY_CHANGE, ShowPurse);
        ShowPurse();
    }

    protected override void OnDead()
    {
        countdown.Stop();
        Proxies.player.RemoveEventListener(PlayerEvent.MONEY_CHANGE, ShowPurse);
    }

    protected override void OnNewDay() => AskForPrices();

    /// <summary>At the opening, and whenever they have changed since: a sale brings what the port pays at that moment.</summary>
    private void AskForPrices() => pm.ExEnter(ExEnterDone, refused: Close);

    private void ShowPurse(Event? _ = null) => purse.ShowIntro(Txt.Format("{0}", Proxies.player.vo.money));

    private void ExEnterDone(down.ExEnter answer)
    {
        if (!isLiving) return;
        governorTxt.Value = "";
        for (var i = 0; i < Rows; i++)
        {
            if (i >= answer.buyList.Count) cityItems[i].Close();
            else ShowRow(cityItems[i], answer.buyList[i]);
        }
        UpdateShip(answer.shipList);
        if (answer.lefttime > 0) countdown.Start(answer.lefttime);
        SetVisible(true);
    }

    private void ShowRow(CityCargoItem row, down.BuyInfo info)
    {
        row.Show(info);
        if (info.governor is not { } governor) return;
        governorTxt.Value = Txt.Format(C.c("{0} 城主解锁该货物"), DisStyle.GetRoleName(governor.name, governor.server));
        governorTxt.Object.WorldPosition = governorTxt.Object.WorldPosition with { Y = row.Pos().Y };
    }

    private void UpdateBuy(List<down.BuyInfo> list)
    {
        foreach (var info in list) Array.Find(cityItems, row => row.info?.goodsid == info.goodsid)?.UpdateInfo(info);
    }

    private void UpdateShip(List<down.SellInfo> list)
    {
        foreach (var info in list) Array.Find(shipItems, slot => slot.shipid == info.shipid)?.Show(info);
        UpdateTotal();
    }

    private void UpdateTotal()
    {
        var laden = Array.FindAll(shipItems, static slot => slot.goods is not null);
        var canSell = laden.Any(slot => slot.goods!.campid != currCity?.campid);
        totalMoney.SetActive(canSell);
        profitMoney.SetActive(canSell);
        foreach (var part in (string[])["totalTitle", "profitTitle", "exchangeTxt", "exchangeIcon"]) Find(part).Active = canSell;
        sellTxt.Object.Active = !canSell;
        sellBtn.SetActive(laden.Length > 0);
        if (!canSell) SecondClick.Spare(sellBtn.transform);
        sellBtn.SetLabel(canSell ? C.c("卖出") : C.c("卖出导航"));
        sellBtn.SetAction(canSell ? ClickSell : OpenBusiness);

        totalMoney.ShowIntro(Txt.Format("{0}", laden.Sum(static slot => (long)slot.info!.sale)));
        profitMoney.ShowIntro(GoodsLook.Profit(laden.Sum(static slot => (long)slot.info!.profit)));
        sellTxt.Value = laden.Length == 0 ? C.c("在上方买入货物") : ExchangeModel.SellsOnlyAbroad(currCity?.campid ?? 0);
    }

    private void Buy(CityCargoItem row)
    {
        currBuy = row.info!;
        if (currBuy.isOpen) pm.ExBuy(currBuy.goodsid);
        else if (row.goods is { } goods) AskToUnlock(goods);
    }

    private void AskToUnlock(Param.Goods goods)
    {
        if (Proxies.player.vo.roleLevel < goods.unlock_level) Alert.ShowNotice(C.c("贸易等级不足，请先完成主线任务"));
        else if (GoodsType.NeedsGovernor(goods.id)) UnlockExplain.Show(goods.id);
        else if (GetLastUnLockItem() != currBuy) Alert.ShowNotice(C.c("需要依次解锁货物"));
        else if (goods.unlock_formula != 0) Proxies.menu.ShowFormula(1, goods.id);
        else
            MoneyAlert2.Show(C.c("解锁当前货物"), Unlock, UnlockTb, C.c("银币解锁"), C.c("金币解锁"),
                goods.unlock_cost, PriceData.GetTongbaoByMoney(goods.unlock_cost), CurrencyType.TYPE_MONEY, CurrencyType.TYPE_TONGBAO, C.c("解锁"));
    }

    /// <summary>The only row that can be unlocked now. Null: all are open.</summary>
    private down.BuyInfo? GetLastUnLockItem() => Array.Find(cityItems, static row => row.info is { isOpen: false })?.info;

    private void Unlock() => pm.ExUnlock(currBuy.goodsid, CurrencyType.TYPE_MONEY);
    private void UnlockTb() => pm.ExUnlock(currBuy.goodsid, CurrencyType.TYPE_TONGBAO);

    private void ClickSell()
    {
        var player = Proxies.player.vo;
        if (player.snum > 0) pm.ExSell();
        else
            MoneyAlert.Show(C.c("当前贸易许可证数量为0 是否花费金币强行卖出"), pm.ExSell, null, C.c("确定"),
                player.snumTongbao, CurrencyType.TYPE_TONGBAO);
    }

    private void OpenBusiness()
    {
        ClickClose();
        Proxies.menu.ShowBusiness();
    }
}
