namespace Client.caribbean.supplies;

public sealed class CaribWuziModel : Model
{
    public void GetDayWuzi() => conn.Ask<down.GetDayWuzi>(new up.GetDayWuzi(), static answer =>
    {
        // First, since the window redraws the ration when it hears of the supplies.
        Proxies.carib.data?.dayWuziStatus = answer.dayWuziStatus;
        Show(new AwardVo(), answer.wuzi);
    });

    public void UseWuziCard(int itemsn) =>
        conn.Ask<down.UseWuziCard>(new up.UseWuziCard { id = itemsn }, static answer => Show(Proxies.player.UpdateAssets(answer), answer.wuzi));

    private static void Show(AwardVo award, int wuzi)
    {
        award.wuzi = Proxies.carib.UpdateWuzi(wuzi);
        Proxies.ani.ShowAward(award);
    }
}
