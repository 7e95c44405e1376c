using Client.world.market;

namespace Client.world.business;

/// <summary>Asks how the fleet shall get to a port: under sail, or at once.</summary>
public sealed class CityGoAlert : Panel
{
    public static void Show(Param.City city) => InitPanel<CityGoAlert>("cityGoAlert", LayerDistance.Lv2).city = city;

    private Param.City city;
    private ArrivalPrice price;

    protected override void InitFace()
    {
        SetTitle(C.c("航行", "port"));
        price = new ArrivalPrice(new MoneyLabel(Find("money1")), GetChild<Text>("txt1"));
        _ = new XButton(Find("btn0"), null, GoCity, Find("btn0Txt"));
        _ = new XButton(Find("btn1"), null, FeiCity, Find("btn1Txt"));
        SetVisible(true);
    }

    protected override void OnLive()
    {
        Write("txt", Txt.Format(C.c("前往{0}"), city.name));
        GetChild<Image>("town").Picture = TownPicture.Of(city);
        price.OnLive();
    }

    protected override void OnDead() => price.OnDead();

    protected override void OnNewDay() => price.Show();

    private void GoCity()
    {
        Proxies.map.GoTargetCity(city);
        CloseLv(LayerDistance.Lv1);
    }

    private void FeiCity() => Proxies.map.FeiCity(city);
}
