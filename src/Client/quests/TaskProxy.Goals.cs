using static Protocol.codes.TaskType;

namespace Client.quests;

// What a task's goal means to the player: the numbers in its texts, and the way to it. The types stand in the tables' README.
public partial class TaskProxy
{
    private static readonly int[] guideType =
    [
        TYPE_1, TYPE_2, TYPE_3, TYPE_5, TYPE_6, TYPE_8, TYPE_7, TYPE_9, TYPE_10, TYPE_12, TYPE_14, TYPE_16, TYPE_23, TYPE_28, TYPE_29, TYPE_30, TYPE_31,
        TYPE_11, TYPE_13, TYPE_15, TYPE_17, TYPE_18, TYPE_19, TYPE_20, TYPE_21, TYPE_22, TYPE_24, TYPE_25, TYPE_26,
    ];

    private const int AnyTab = -1, ShareTheGame = 3;

    /// <summary>One of the row's texts, with the names and numbers of this moment in it.</summary>
    public virtual string GetIntro(down.TaskInfo info, Param.Task data, string baseStr)
    {
        var p0 = data.param.ElementAtOrDefault(0);
        var p1 = data.param.ElementAtOrDefault(1);
        var num = info.num;
        object?[]? values = data.type switch
        {
            TYPE_1 => [CityData.GetCityById(p0)?.name],
            TYPE_3 or TYPE_9 or TYPE_10 or TYPE_11 or TYPE_12 or TYPE_13 or TYPE_17 or TYPE_29 or TYPE_30 => [p0, Math.Max(0, p0 - num)],
            TYPE_5 => [Phrases.Within(GoodsData.GetGoodsById(p0)?.name), CityData.GetCityById(CityData.GetCityByGoods(p0))?.name],
            TYPE_6 or TYPE_18 or TYPE_19 or TYPE_21 or TYPE_25 => [p0, GetP(num, p0)],
            TYPE_7 => [p0, GetP(Proxies.player.vo.roleLevel, p0)],
            TYPE_8 => [p1, Phrases.Within(ShipData.GetShipById(p0)?.name), GetP(num, p1)],
            TYPE_14 or TYPE_15 => [FubenData.GetFuben(p0)?.name, p1, GetP(num, p1)],
            TYPE_20 => [QualityType.GetQualityStr(p0, true)],
            TYPE_22 => [p1],
            TYPE_23 or TYPE_24 => [p0],
            _ => null,
        };
        return values is null ? baseStr : Txt.Format(baseStr, values);
    }

    /// <summary>What is left to do. Of a finished task that would be "0 more".</summary>
    public string GetGuide(down.TaskInfo info, Param.Task data) =>
        info.status == TaskStage.Done && data.guide.Contains("{1}") && !data.guide.Contains("{1}%") ? C.c("已经完成，来领赏吧") : GetIntro(info, data, data.guide);

    /// <summary>In whole percent. A goal of nothing is reached.</summary>
    public static int GetP(int num, int param) => param <= 0 ? 100 : (int)Math.Min(100, num * 100L / param);

    public virtual bool CanGuide(int type) => guideType.Contains(type);

    /// <summary>Sails to where the task can be done, or opens the window for it.</summary>
    public virtual void Guide(Param.Task data)
    {
        var menu = Proxies.menu;
        var p0 = data.param.ElementAtOrDefault(0);
        switch (data.type)
        {
            case TYPE_1: SailTo(p0); break;
            case TYPE_2 when data.param is [var x, var y, var sceneid, ..]: Proxies.map.GoTargetPoint(x, y, sceneid); break;
            case TYPE_3 or TYPE_6 or TYPE_7 or TYPE_17 or TYPE_18 or TYPE_19: GuideBusiness(); break;
            case TYPE_5 when !HasRoomAt(CityData.GetCityByGoods(p0)): TradeFirst(data.type); break;
            case TYPE_5: InPort(CityData.GetCityByGoods(p0), menu.ShowExchange); break;
            case TYPE_8 when Proxies.player.IsNewbie() && !CanBuild(p0, data.param.ElementAtOrDefault(1) - (mainTask?.num ?? 0)): TradeFirst(data.type); break;
            case TYPE_8 when Proxies.player.IsNewbie() && MustTrain(p0): menu.ShowDepot(); break;
            case TYPE_9 when Proxies.player.IsNewbie() && !CanHire: TradeFirst(data.type); break;
            case TYPE_8 or TYPE_23: menu.ShowFactory(); break;
            case TYPE_9 or TYPE_20 or TYPE_24 or TYPE_28: menu.ShowHire(); break;
            case TYPE_10 or TYPE_14 or TYPE_15 or TYPE_21: menu.ShowFuben(AnyTab); break;
            case TYPE_11 or TYPE_22: menu.ShowStrengthen(); break;
            case TYPE_13: menu.ShowCaptain(); break;
            case TYPE_25 or TYPE_26: menu.ShowFleet(); break;
            case TYPE_12 or TYPE_16: SailTo(CityData.GetCity(Sea, CityEntry.ROAD)?.id ?? 0); break;
            case TYPE_29: menu.ShowDare(); break;
            case TYPE_30: menu.ShowShare(ShareTheGame, 0); break;
            case TYPE_31: menu.ShowAccount(); break;
        }
    }

    /// <summary>Opens a window for who lies in that port; others sail there first.</summary>
    internal static void InPort(int cityid, Action open)
    {
        if (Proxies.player.vo.zone is { type: ZoneType.ZONE_TYPE_CITY } port && port.cityid == cityid) open();
        else SailTo(cityid);
    }
}
