using static Protocol.codes.TaskType;

namespace Client.quests;

// What a task's goal means to the player: the numbers in its texts, and the way to it. The types stand in the tables' README.
public partial class TaskProxy
{
    private static readonly int[] guideType =
    [
        TYPE_1, TYPE_2, TYPE_3, TYPE_5, TYPE_6, TYPE_8, TYPE_7, TYPE_9, TYPE_10, TYPE_12, TYPE_14, TYPE_16, TYPE_23, TYPE_28, TYPE_29, TYPE_30, TYPE_31,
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
            case TYPE_3 or TYPE_6 or TYPE_7: GuideBusiness(); break;
            case TYPE_5: SailTo(CityData.GetCityByGoods(p0)); break;
            case TYPE_8 or TYPE_23: menu.ShowFactory(); break;
            case TYPE_9 or TYPE_28: menu.ShowHire(); break;
            case TYPE_10 or TYPE_14: menu.ShowFuben(AnyTab); break;
            case TYPE_12 or TYPE_16: SailTo(CityData.GetCity(Sea, CityEntry.ROAD)?.id ?? 0); break;
            case TYPE_29: menu.ShowDare(); break;
            case TYPE_30: menu.ShowShare(ShareTheGame, 0); break;
            case TYPE_31: menu.ShowAccount(); break;
        }
    }

    /// <summary>To the next step of a trade: buy here, or sell on the other side.</summary>
    private static void GuideBusiness()
    {
        var cargo = Proxies.ship.GetMasterList().FindLast(ProtobufUtils.HasCargo)?.cargo;
        var mustCross = cargo is not null && CityData.GetCityById(CityData.GetCityByGoods(cargo.goodsid))?.campid == Sea;
        if (!mustCross && Proxies.player.vo.zone?.type == ZoneType.ZONE_TYPE_CITY) Proxies.menu.ShowExchange();
        else if (!Proxies.player.IsNewbie()) Proxies.menu.ShowBusiness();
        else
        {
            var otherSea = Sea == CampType.CAMP_N ? CampType.CAMP_W : CampType.CAMP_N;
            SailTo(CityData.GetFirstCity(mustCross ? otherSea : Sea)?.id ?? 0);
            Proxies.map.autoOpenExchange = true;
        }
    }

    private static int Sea => Proxies.player.vo.zone?.sceneid ?? 0;

    /// <summary>Opens a window for who lies in that port; others sail there first.</summary>
    internal static void InPort(int cityid, Action open)
    {
        if (Proxies.player.vo.zone is { type: ZoneType.ZONE_TYPE_CITY } port && port.cityid == cityid) open();
        else SailTo(cityid);
    }

    protected static void SailTo(int cityid)
    {
        if (CityData.GetCityById(cityid) is { } city) Proxies.map.GoTargetCity(city);
    }
}
