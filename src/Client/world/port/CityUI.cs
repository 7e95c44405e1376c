using Client.caribbean;

namespace Client.world.port;

/// <summary>The port's places as buttons, its name, and in the Caribbean who governs it.</summary>
public sealed class CityUI(SceneObject canvas, CityModel pm) : UIItem(canvas)
{
    private SceneObject? ui;        // null: no port has been shown yet
    private Param.City? city;       // for which the buttons were made
    private TitleFace? titleFace;   // null: outside the Caribbean

    /// <summary>Null: the table doesn't know the port.</summary>
    public Param.City? currCity { get; private set; }

    /// <summary>For another port, or another governor.</summary>
    public void UpdateCity(Event? _ = null)
    {
        currCity = CityData.GetCityById(Proxies.player.vo.zone?.cityid ?? 0);
        if (currCity is null) return;
        if (ui is null || city?.campid != currCity.campid) CreateObj(currCity.campid);
        city = currCity;
        ui!.Write("nameTxt", city.name);
        if (city.campid == CampType.CAMP_CARIB) ShowGovernor(city);
    }

    public void CreateObj(int campid)
    {
        ui?.Destroy();
        ui = Layouts.Build("Prefabs/module/city/cityUI" + campid, transform);
        titleFace = null;
        Place(1, C.c("交易所"), ClickExchange);
        Place(2, C.c("出港"), ClickLeave);
        if (campid != CampType.CAMP_CARIB) return;
        Place(3, C.c("造船厂"), ClickFactory);
        Place(4, C.c("城主府"), ClickZhuFu);
        Place(5, C.c("寻宝", "port"), ClickXunbao);
        titleFace = new TitleFace(ui.Find("titleName")!, ui.Find("titleBg")!);
    }

    public void ClickExchange()
    {
        if (city?.campid == CampType.CAMP_CARIB) Proxies.menu.ShowCaribExchange();
        else Proxies.menu.ShowExchange();
    }

    public void ClickLeave() => pm.LeavePort();
    public void ClickFactory() => Proxies.menu.ShowFactory21();
    public void ClickZhuFu() => Proxies.menu.ShowGovernor(city!.id);
    public void ClickXunbao() => Proxies.menu.ShowXunbao(city!.id);

    private void ShowGovernor(Param.City port)
    {
        var governor = Proxies.carib.GetCity(port.id)?.governor;
        ui!.Write("cityNameTxt", Txt.Format(C.c("{0}城主"), port.name));
        ui!.Write("gNameTxt", governor?.name ?? C.c("无", "person"));
        ui!.Write("serverTxt", governor?.server ?? C.c("无"));
        titleFace!.Show(governor?.titleId ?? 0, true);
    }

    private void Place(int number, string label, Action action) =>
        _ = new XButton(ui!.Find("btn" + number)!, label, action, ui.Find($"btn{number}Txt"));
}
