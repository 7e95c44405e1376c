using Client.world.business;
using Client.world.market;

namespace Client.world.minimap;

/// <summary>A port's card: what it is, what it sells, how far it is, and the two ways to get there.</summary>
public sealed class MinimapCityIntro : Panel
{
    public static MinimapCityIntro Init() => InitPanel<MinimapCityIntro>("minimapCityIntro", LayerDistance.Lv2);

    private Param.City currCity;
    private MinimapCityIntroGoodsItem[] itemList;
    private ArrivalPrice price;
    private PriceCountdown countdown;

    protected override void InitFace()
    {
        itemList = [.. Find("iconG").Children.Select((_, i) => new MinimapCityIntroGoodsItem(group => Find($"{group}/{i}")))];
        price = new ArrivalPrice(new MoneyLabel(Find("money")), GetChild<Text>("txt2"));
        countdown = new PriceCountdown(Object.GetOrAdd<MonoEventObject>(), ShowTime, Ask);
        _ = new XButton(Find("btn1"), null, GoCity, Find("btn1Txt"));
        _ = new XButton(Find("btn2"), null, FeiCity, Find("btn2Txt"));
    }

    protected override void OnLive() => price.OnLive();

    protected override void OnDead()
    {
        price.OnDead();
        countdown.Stop();
    }

    protected override void OnNewDay() => price.Show();

    public void Show(Param.City city)
    {
        currCity = city;
        SetVisible(false);
        SetTitle(city.name);
        Write("cityIntroTxt", city.intro);
        GetChild<Image>("town").Picture = TownPicture.Of(city);
        Ask();
    }

    private void Ask()
    {
        var city = currCity;
        var sailing = Proxies.map.GetCityDistanceTime(city, Proxies.ship.GetSpeed());
        Write("cityTimeTxt", Txt.Format(C.c("预计到达时间:{0}秒"), TimeFormatter.mmss(sailing)));
        Proxies.goods.EpCity(city.id, answer => Result(city, answer), refused: Close);
    }

    private void Result(Param.City city, down.EpCity answer)
    {
        if (!isLiving || city != currCity) return;
        for (var i = 0; i < itemList.Length; i++)
        {
            if (i < answer.buyList.Count) itemList[i].Show(answer.buyList[i]);
            else itemList[i].SetActive(false);
        }
        countdown.Start(answer.lefttime);
        SetVisible(true);
    }

    private void ShowTime(string left) => Write("goodsTimeTxt", Txt.Format(C.c("{0}秒后,交易价格将变动"), left));

    private void GoCity()
    {
        Proxies.map.GoTargetCity(currCity);
        CloseLv(LayerDistance.Lv1);
    }

    private void FeiCity() => Proxies.map.FeiCity(currCity);
}
