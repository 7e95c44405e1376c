namespace Client.contests.governor;

/// <summary>One port's governorship, for the office and all its windows.</summary>
public sealed class GovernorModel : Model
{
    public down.GovernorUI data { get; private set; } = new();
    public Action uiDone = static () => { };

    public void GovernorUI(int cityid) => conn.Ask<down.GovernorUI>(new up.GovernorUI { cityid = cityid }, ResultGovernorUI);

    public void GetNativeTax(int cityid, Action callback) =>
        conn.Ask<down.GetNativeTax>(new up.GetNativeTax { cityid = cityid }, answer => ResultGetNativeTax(answer, callback));

    public void GetExTax(int cityid, Action callback) =>
        conn.Ask<down.GetExTax>(new up.GetExTax { cityid = cityid }, answer => ResultGetExTax(answer, callback));

    public void UseArmValCard(int stockId) =>
        conn.Ask<down.UseArmValCard>(new up.UseArmValCard { cityid = data.cityid, stockId = stockId }, ResultUseArmValCard);

    public void GetArmValText(Action<down.GetArmValText> done) => conn.Ask(new up.GetArmValText { cityid = data.cityid }, done);

    private void ResultGovernorUI(down.GovernorUI answer)
    {
        data = answer;
        uiDone();
    }

    private void ResultGetNativeTax(down.GetNativeTax answer, Action nativeTaxDone)
    {
        Proxies.player.TakeAssets(answer);
        data.nativeStat = answer.nativeStat;
        nativeTaxDone();
    }

    private void ResultGetExTax(down.GetExTax answer, Action exTaxDone)
    {
        Proxies.player.TakeAssets(answer);
        data.exStat = answer.exStat;
        exTaxDone();
    }

    // The windows redraw when the depot changes, so the new values have to be here before.
    private void ResultUseArmValCard(down.UseArmValCard answer)
    {
        var change = Txt.Format("{0:+#;-#;0}", answer.armVal - data.armVal);
        Proxies.ani.ShowPropAni(new PropItem(PropAniType.Type4, Txt.Format(C.c("{0}武装度{1}"), CityData.GetCityById(answer.cityid)?.name, change)));
        data.armVal = answer.armVal;
        data.armPercent = answer.armPercent;
        Proxies.player.TakeAssets(answer);
    }
}
