using Client.caribbean;

namespace Client.contests.governor;

/// <summary>The governor's office: who governs a port, what that brings, and how well the port is armed.</summary>
public sealed class Governor : Panel
{
    internal const string Green = "#00FF00", Red = "#FF0000";
    private const string ServerColour = "#ffdb66";

    public static void Show(int cityid) => InitPanel<Governor>("carib/governor", LayerDistance.Lv1).cityid = cityid;

    private readonly GovernorModel pm = new();
    private readonly Listening listening = new();
    private int cityid;
    private GovernorPowerItem[] itemList;
    private TitleFace titleFace;

    private down.GovernorUI data => pm.data;

    protected override void InitFace()
    {
        pm.uiDone = DataDone;
        titleFace = new TitleFace(Find("titleName"), Find("titleBg"));
        itemList = [.. Find("powers").Children.Select(static row => new GovernorPowerItem(row))];
        itemList[0].clickCall = ClickGoods;
        itemList[1].clickCall = ClickTax;
        _ = new XButton(Find("historyBtn"), null, ClickHistory);
        _ = new XButton(Find("btnCompete"), null, ClickCompete);
        _ = new XButton(Find("btnAdd"), null, ClickBuild);
        _ = new XButton(Find("btnBreak"), null, ClickBreak);
        _ = new XButton(Find("btnLog"), null, ClickLog);
    }

    protected override void OnLive() => pm.GovernorUI(cityid);

    protected override void OnDead() => listening.Stop();

    private void DataDone()
    {
        if (!isLiving) return;
        var governor = data.governor;
        Write("nameTxt", governor is null ? C.c("无", "person") : Markup.Plain(governor.name));
        Write("serverTxt", Markup.Plain(governor?.server ?? ""));
        Write("cityNameTxt", Txt.Format(C.c("{0}城主"), CityData.GetCityById(cityid)?.name));
        Write("powerTxt", Txt.Format(C.c("城主当前战力：{0}"), data.power));
        Write("armyNumTxt", Txt.Format(C.c("城主佣兵数：{0}"), data.armyNum));
        Write("introTxt", Txt.Format(C.c("已连续担任城主{0}日"), data.electNum));
        Find("roleFace").Active = governor is not null;
        if (governor is not null) GetChild<Image>("roleFace").Picture = Proxies.res.GetRes(ResidData.GetLead(governor.sex));
        titleFace.Show(governor?.titleId ?? 0, true);

        itemList[0].ShowGoods(data);
        itemList[1].ShowTax(data);
        itemList[2].ShowProfit();
        itemList[3].ShowHunt();
        SetVisible(true);
        listening.To(Proxies.item, ItemChanged, ItemEvent.ITEM_CHANGE);
        ItemChanged(null);
    }

    private void ItemChanged(Event? _)
    {
        Write("wuzhuangTxt", data.armVal);
        var bonus = Txt.Format(data.armPercent < 0 ? "{0:G7}%" : "+{0:G7}%", data.armPercent);
        Write("upTxt", Txt.Format(C.c("竞争城主时，城主及其佣兵战力 {0}"), Style.SetSize(Style.SetColor(bonus, data.armPercent < 0 ? Red : Green), 42)));
    }

    private void ClickGoods()
    {
        var server = Style.SetColor(Markup.Plain(Proxies.player.vo.server), ServerColour);
        var text = Txt.Format(C.c("你为{0}服贡献了{1}个{2}，这是您的税收奖励！"), server, InGreen(data.nativeNum), GovernorPowerItem.NameOf(data.nativeGoods));
        GovernorAlert.Show(text, data.nativeTax, ClickGetTaxAward);
    }

    private void ClickTax()
    {
        var share = VariableData.CaribGovernorTax();
        var total = share > 0 ? data.exTax * 100L / share : 0;
        var text = Txt.Format(C.c("昨日城市贸易总额为{0}银币，作为城主，您将获得{1}的税收奖励！"), InGreen(total), InGreen(data.exTax));
        GovernorAlert.Show(text, data.exTax, ClickGetExTaxAward);
    }

    private void ClickGetTaxAward() => pm.GetNativeTax(data.cityid, TaxDone);
    private void ClickGetExTaxAward() => pm.GetExTax(data.cityid, TaxDone);

    private void TaxDone()
    {
        itemList[0].ShowGoods(data);
        itemList[1].ShowTax(data);
        CloseLv(LayerDistance.Lv2);
    }

    private void ClickHistory() => GovernorHistory.Show(data);
    private void ClickCompete() => GovernorCompete.Show(cityid);
    private void ClickBuild() => GovernorWuzhuang.Show(pm, isBuild: true);
    private void ClickBreak() => GovernorWuzhuang.Show(pm, isBuild: false);
    private void ClickLog() => GovernorLog.Show(pm);

    private static string InGreen(long amount) => Style.SetColor(Txt.Format("{0}", amount), Green);
}
