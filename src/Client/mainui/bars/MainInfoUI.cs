using System.Globalization;
using Client.world.permits;

namespace Client.mainui.bars;

/// <summary>The player's bar: face, level, camp, power, place and time, and the purse.</summary>
public sealed class MainInfoUI : UIItem
{
    private const int TicksForPower = 2;

    /// <summary>The clock speaks the game's language, whatever the machine's is.</summary>
    private readonly DateTimeFormatInfo halvesOfTheDay = new() { AMDesignator = C.c("上午"), PMDesignator = C.c("下午") };

    /// <summary>Null: the main screen hasn't been seen yet.</summary>
    public static MainInfoUI? instance => MainUI.instance?.info;

    /// <summary>Where coins fly.</summary>
    public SceneObject moneyCoin { get; }

    private readonly Listening listening = new();
    private readonly CampUI campUI;
    private readonly SceneObject watchBtn;
    private readonly XTimer timer;
    private int powerTimeIdx;
    private (int Type, int City, int Sea, int X, int Y) zoneShown;

    public MainInfoUI(SceneObject element) : base(element)
    {
        moneyCoin = Find("moneyCoin")!;
        watchBtn = Find("watchBtn")!;
        campUI = new CampUI(Find("camp")!, Find("campTxt")!);
        timer = new XTimer(mono, 1000, OnTimer);
        _ = new XButton(Find("snumBtn")!, null, AddSnum);
        _ = new XButton(Find("tongbaoBtn")!, null, AddTongbao);
        _ = new XButton(Find("moneyBtn")!, null, AddMoney);
        _ = new XButton(watchBtn, null, ShowNearBy);
        EnterMain();
    }

    private static PlayerProxy player => Proxies.player;
    private static down.PlayGame vo => Proxies.player.vo;

    public void OnActive()
    {
        Find("moneyBtn")!.Active = Find("tongbaoBtn")!.Active = !player.InCarib();
        listening.To(player, MoneyChanged, PlayerEvent.MONEY_CHANGE);
        listening.To(player, TongbaoChanged, PlayerEvent.FEIQIAN_CHANGE, PlayerEvent.TONGBAO_CHANGE);
        listening.To(player, LevelChanged, PlayerEvent.LEVEL_CHANGE);
        listening.To(player, HonorChanged, PlayerEvent.HONOR_CHANGE);
        listening.To(player, SnumChange, PlayerEvent.SNUM_CHANGE);
        listening.To(player, UpdateZone, PlayerEvent.ZONE_CHANGE);
        listening.To(Proxies.map, UpdateZone, MapEvent.POS_CHANGE);

        // It may be another captain than the last time.
        PlayerFace.Show(GetChild<Image>("headMask/round/head")!, ResidData.GetLead(vo.sex), vo.name);
        powerTimeIdx = TicksForPower;
        UpdateMoney();
        UpdateTongbao();
        LevelChanged(null);
        UpdateHonor();
        UpdateZone(null);
        SnumChange(null);
        timer.Start();
        OnTimer();
    }

    public void Disabled()
    {
        listening.Stop();
        timer.Stop();
    }

    public void EnterMain() => campUI.ShowCamp(vo.campid);
    public void EnterYY() => campUI.ShowServer(vo.server);

    private void OnTimer()
    {
        // In English, AM and PM go with twelve hours only.
        var time = Proxies.date.GetNow().ToString(C.IsEnglish ? "h:mm:ss tt " : "HH:mm:ss tt ", halvesOfTheDay);
        Write("timeTxt", time + Txt.Format("{0:+00;-00}", Clock.Now.Offset.Hours));
        if (++powerTimeIdx < TicksForPower) return;
        powerTimeIdx = 0;
        Write("powerTxt", player.GetPower());
    }

    // An answer may change an amount several times; it is drawn once.
    private void MoneyChanged(Event _) => Core.CallLater(UpdateMoney);
    private void TongbaoChanged(Event _) => Core.CallLater(UpdateTongbao);
    private void HonorChanged(Event _) => Core.CallLater(UpdateHonor);

    private void UpdateMoney() => Write("moneyTxt", DisStyle.GetSimpleNum(vo.money));
    private void UpdateTongbao() => Write("tongbaoTxt", player.Tongbao);
    private void SnumChange(Event? _) => Write("snumTxt", vo.snum);

    private void LevelChanged(Event? _)
    {
        Write("lvTxt", vo.roleLevel);
        watchBtn.Active = !player.IsNewbie();
    }

    private void UpdateHonor()
    {
        Write("lvTxt", vo.roleLevel);
        var needed = LvData.GetHonorByLv(vo.roleLevel + 1);
        GetChild<Bar>("honorBar")!.Value = needed > 0 ? (float)vo.honor / needed : 1;
    }

    // Under sail this is told at every frame, so the line is written only when it changes.
    private void UpdateZone(Event? _)
    {
        if (vo.zone is not { } zone) return;
        watchBtn.Active = zone.type != ZoneType.ZONE_TYPE_CITY;
        var now = (zone.type, zone.cityid, zone.sceneid, Proxies.map.lx, Proxies.map.ly);
        if (now == zoneShown) return;
        zoneShown = now;
        if (zone.type == ZoneType.ZONE_TYPE_CITY && CityData.GetCityById(zone.cityid) is { } city) Write("zoneTxt", Txt.Format(C.c("现位于:{0}"), city.name));
        if (zone.type != ZoneType.ZONE_TYPE_SEA) return;
        var sea = CampType.GetCampName(zone.sceneid);
        if (now.lx == 0 || now.ly == 0) Write("zoneTxt", Txt.Format(C.c("现位于:{0}", "sea"), sea));
        else Write("zoneTxt", Txt.Format(C.c("现位于:{0}({1},{2})"), sea, now.lx, now.ly));
    }

    private static void AddSnum() => SnumAddPanel.Show();
    private static void AddTongbao() => Proxies.menu.ShowMall(1, 0);
    private static void AddMoney() => Proxies.menu.ShowHelpIntro(HelpData.GET_MONEY);
    private static void ShowNearBy() => Proxies.menu.ShowNearBy();
}
