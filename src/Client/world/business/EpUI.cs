using Client.world.market;

namespace Client.world.business;

/// <summary>The buy guide: any port of both camps with its goods, and what a piece of each earns.</summary>
public sealed class EpUI : UIItem
{
    /// <summary>The ports under one camp's tab, and the one last chosen there.</summary>
    private sealed class Camp(int campid)
    {
        public readonly List<Param.City> Ports = [.. CityData.cityList.Where(city => city.is_entry == CityEntry.CITY && city.campid == campid)];
        public int lastSelected;
    }

    private readonly Camp[] camps = [new(CampType.CAMP_N), new(CampType.CAMP_W)];
    private readonly TabGroup tab, cityTab;
    private readonly EpIconItem[] icons;
    private readonly PriceCountdown countdown;
    private Param.City? currCity;   // null: the guide is closed

    public EpUI(SceneObject node) : base(node)
    {
        tab = new TabGroup(Find("tab")!, SelectTab, Find("tabTxt"));
        tab.SetData([CampType.GetCampName(CampType.CAMP_N), CampType.GetCampName(CampType.CAMP_W)]);
        cityTab = new TabGroup(Find("cityTabGroup")!, SelectCity, Find("cityTabTxt"));
        countdown = new PriceCountdown(mono, static _ => { }, AskAgain);
        icons = [.. Find("icon")!.Children.Select((_, i) => new EpIconItem(group => Find($"{group}/{i}")!))];
        _ = new XButton(Find("btn1")!, null, ClickCity);
    }

    public void Init() => tab.Select(Proxies.player.vo.zone?.sceneid == CampType.CAMP_N ? 0 : 1, must: true);

    public void Close()
    {
        currCity = null;
        countdown.Stop();
        SetActive(false);
    }

    public void AskAgain()
    {
        if (currCity is not null) ShowCity(currCity);
    }

    private void SelectTab(int idx)
    {
        cityTab.SetData(camps[idx].Ports.ConvertAll(static port => port.name));
        cityTab.Select(camps[idx].lastSelected, must: true);
    }

    private void SelectCity(int idx)
    {
        var camp = camps[tab.selectIdx];
        camp.lastSelected = idx;
        if (idx < camp.Ports.Count) ShowCity(camp.Ports[idx]);
    }

    private void ShowCity(Param.City city)
    {
        currCity = city;
        Log.C(city.name);
        Write("cityTitle", city.name);
        Write("cityIntro", city.intro);
        GetChild<Image>("town")!.Picture = TownPicture.Of(city);
        Proxies.goods.EpCity(city.id, answer => ResultEpCity(city, answer), refused: () => ShowRows(city, []));
    }

    private void ResultEpCity(Param.City city, down.EpCity answer)
    {
        ShowRows(city, answer.buyList);
        if (city != currCity) return;
        SetActive(true);
        countdown.Start(answer.lefttime);
    }

    /// <summary>No port's goods ever stay under another's name.</summary>
    private void ShowRows(Param.City city, List<down.BuyInfo> rows)
    {
        if (city != currCity) return;
        var wanted = TradeOfTheDay.Open().LastOrDefault();
        for (var i = 0; i < icons.Length; i++)
        {
            if (i >= rows.Count) icons[i].SetActive(false);
            else icons[i].Show(rows[i], isAct: rows[i].goodsid == wanted?.goodsid1 || rows[i].goodsid == wanted?.goodsid2);
        }
    }

    private void ClickCity()
    {
        if (currCity is not null) CityGoAlert.Show(currCity);
    }
}
