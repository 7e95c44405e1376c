using Client.boot;
using Client.data;
using Client.framework;
using Client.framework.gui;
using Dravenholt.developing;
using Engine.device;
using Engine.input;
using Engine.scene;
using Protocol.codes;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>Seconds: a lost answer is given up after three minutes, and a battle may follow.</summary>
    private const int LongestWayBack = 480;

    private static readonly string[] WaysOut = ["继续等待", "取消", "closeBtn", "exitBtn", "endBtn", "tasknew", "okBtn", "body/blocker"];

    /// <summary>
    /// What a sensible player does after a wild hand: waits, closes what is open, gives up booty and says no to all else, until the
    /// main screen takes taps. The program isn't started again, unless the hand has ended it.
    /// </summary>
    public Voyage FindsTheMainScreen()
    {
        if (Device.Current.HasQuit) LogsInAgain();
        else if (Proxies.scene.currScene == SceneName.Signin) LogsIn();
        for (var (tries, calm) = (0, 0); tries < LongestWayBack && calm < 3; tries++)
        {
            Hurries(1);
            if (InTheWay() is null) { calm++; continue; }
            calm = 0;
            if (Shows("丢弃") && CanTap("确定")) Taps("确定");
            else if (Core.dialog!.Object.Active && Core.dialog.dialog is not null && !TouchBlocks.Any) FollowsTheGuide();
            else if (Shows("确定退出当前副本吗") && CanTap("okBtn")) Taps("okBtn");
            else if (tries > LongestWayBack / 2 && CanTap("fubenUI/btn1")) Taps("fubenUI/btn1");
            else if (WaysOut.FirstOrDefault(CanTap) is { } way) Taps(way);
            else if (Panel.GetLivePanels().Count > 0 && !TouchBlocks.Any) Presses(Key.Back);
        }
        return Until("the main screen takes taps", InTheWay, within: 1);
    }

    /// <summary>Whatever was lost, the player can sail on and put in somewhere, and then lies where the harbour has the fleet.</summary>
    public Voyage FindsAPort()
    {
        const int Attempts = 8, LongestWay = 200;
        for (var attempt = 0; attempt < Attempts; attempt++)
        {
            FindsTheMainScreen();
            var (own, harbours) = (Proxies.player.vo.zone!, Harbours(static captain => captain.Seen.zone!));
            if (own.type == ZoneType.ZONE_TYPE_CITY && (own.type, own.cityid) == (harbours.type, harbours.cityid)) return this;

            if (CanTap("chat/body/closeBtn")) Taps("chat/body/closeBtn");
            if (own.type == ZoneType.ZONE_TYPE_CITY) Taps("出港");
            else if (Scenes.ActiveName == SceneName.Map) Proxies.map.GoTargetCity(NearestOpenPort());
            for (var left = LongestWay; left > 0 && Scenes.ActiveName != SceneName.City; left--) Hurries(1);
        }
        Assert.Fail($"No port is reached. The player reads: {string.Join(" | ", Shown)}\n{LastWords()}");
        return this;
    }

    /// <summary>The order that the chart would give. No time passes.</summary>
    public Voyage SetsCourse(string port)
    {
        Proxies.map.GoTargetCity(CityData.GetCityById(Home.Port(port).id)!);
        return this;
    }

    private protobufdata.Param.City NearestOpenPort() => Proxies.player.InCarib() ? CityData.GetCityById(Home.Port("哈瓦那").id)!
        : Proxies.player.vo.openCities.Select(CityData.GetCityById).OfType<protobufdata.Param.City>().Where(static city => city.is_entry == CityEntry.CITY)
            .MinBy(city => (city.campid != Proxies.player.vo.zone!.sceneid, Math.Abs(city.pos[0] - Cell.X) + Math.Abs(city.pos[1] - Cell.Y)))!;

    /// <summary>Null: nothing.</summary>
    public static string? InTheWay() =>
        Proxies.fight.IsInFight ? "a battle goes on"
        : TouchBlocks.Any ? "touches are blocked"
        : Panel.GetLivePanels() is [var open, ..] ? $"{open.GetType().Name} is open"
        : Sight.Reach("sysBtn", out var obstacle) is null ? $"its settings button is {obstacle}" : null;
}
