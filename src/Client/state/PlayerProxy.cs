namespace Client.state;

/// <summary>
/// The signed-in player, as the server told at the log-in and has changed since. Every window reads it here and hears of
/// changes here, always after they were made.
/// </summary>
public sealed partial class PlayerProxy : Model
{
    private const int Caribbean = 3;    // its scene id

    /// <summary>Everything about the player; empty before the first log-in. The managers of ships, items and captains keep its lists.</summary>
    public down.PlayGame vo { get; private set; } = new();

    /// <summary>Red dots. Whoever clears one calls UpdateHint.</summary>
    public down.HintUpdate hint { get; private set; } = new();

    /// <summary>What the trade war has brought each camp.</summary>
    public long camp1Profit { get; private set; }
    public long camp2Profit { get; private set; }

    /// <summary>The last move led from a dungeon voyage to open water.</summary>
    public bool isFubenLeave { get; private set; }

    /// <summary>When the timed gift is ripe, by XTimer.GetTimer.</summary>
    public long giftRipens { get; private set; }

    /// <summary>The gold that the player can spend, bought and given.</summary>
    public long Tongbao => vo.tongbao + vo.feiqian;

    public void Init(down.PlayGame data)
    {
        Core.useWaiting = true;
        Listen();
        vo = data;
        UpdateTimeTask(vo.timeTask);
        isFubenLeave = false;   // or the last captain's voyage would be settled for this one
        hint = new down.HintUpdate { randShop = vo.hintRandShop, pearlShop = vo.hintPearlShop };
        Log.C(vo.name);
        if (zone.type == ZoneType.ZONE_TYPE_CITY) zone.sceneid = CampOf(zone.cityid);
    }

    /// <summary>The next log-in fills everything again; until then views drop what they show.</summary>
    public void Logout()
    {
        Proxies.sound.Clear();
        DispatchEvent(PlayerEvent.CLEAR_DATA);
        DispatchEvent(PlayerEvent.LOGOUT);
        conn.ClearAll();
        listening.Stop();
        // Whoever waited for an answer has lost it with the connection.
        Core.FetchDone();
        Core.useWaiting = false;
        Panel.Clear();
        FullScreenView.Clear();
    }

    public void ChangeZone(down.Zone obj)
    {
        var z = zone;
        var moved = new PlayerEvent(PlayerEvent.ZONE_CHANGE);
        if (z.pos.Count > 0) z.pos[0] = Nowhere;
        isFubenLeave = z.type == ZoneType.ZONE_TYPE_FUBTN && obj.type == ZoneType.ZONE_TYPE_SEA;
        z.type = obj.type;
        switch (obj.type)
        {
            case ZoneType.ZONE_TYPE_CITY:
                z.cityid = obj.cityid;
                z.sceneid = CampOf(obj.cityid);
                break;
            case ZoneType.ZONE_TYPE_SEA:
                moved.isEnterLeaveCarib = CityData.IsDiffedentMap(z.sceneid, obj.sceneid);
                z.dir = obj.dir;
                z.sceneid = obj.sceneid;
                break;
            case ZoneType.ZONE_TYPE_YY:
                z.dir = obj.dir;
                z.sceneid = obj.sceneid;
                break;
            case ZoneType.ZONE_TYPE_ROAD:
                z.cityid = obj.cityid;
                z.roadid = obj.roadid;
                z.dir = obj.dir;
                break;
            case ZoneType.ZONE_TYPE_FUBTN:
                z.cityid = 1;
                z.fubenid = obj.fubenid;
                z.dir = obj.dir;
                break;
        }
        Log.C("服务器通知场景转换");
        DispatchEvent(moved);
    }

    /// <summary>A position that no map has: the fleet takes its next one from the server.</summary>
    private const int Nowhere = -95555;

    private down.Zone zone => vo.zone ??= new down.Zone();

    private static int CampOf(int cityid) => CityData.GetCityById(cityid)?.campid ?? 0;

    /// <summary>Any key or touch.</summary>
    public void ClickRoot() => DispatchEvent(PlayerEvent.CLICK_ROOT);

    public long GetCurrency(int currency) => currency switch
    {
        CurrencyType.TYPE_MONEY => vo.money,
        CurrencyType.TYPE_TONGBAO => Tongbao,
        CurrencyType.TYPE_SHELL => vo.shell,
        CurrencyType.TYPE_PEARL => vo.pearl,
        CurrencyType.TYPE_STARFISH => vo.starfish,
        _ => 0,
    };

    public bool HasLimitAward() =>
        vo.timedLoginStatus == 1 || hint.topupDay || hint.costDay || hint.topupMulti || hint.costMulti || hint.topupRebate;

    public bool HasNewbieAward() => vo.newbieLoginStatus == 1;
    public bool HasSignAward() => vo.signlist.Exists(static day => day.num == 1);

    /// <summary>The level that captains can reach.</summary>
    public int GetMaxLv() => vo.roleLevel + 3 + GetAddShipLv();

    /// <summary>The level that ships of this type can reach, and to which gold raises them.</summary>
    public int GetMaxShipLv(Param.Ship? type) => (type?.level_max ?? 0) + GetAddShipLv();

    /// <summary>What the player's title adds to the levels of ships and captains.</summary>
    public int GetAddShipLv() => vo.titleId > 0 ? YuanyangData.GetTitle(vo.titleId)?.captain_level_add ?? 0 : 0;

    public bool IsNewbie() => vo.roleLevel < VariableData.NewbieLevel();
    public bool InCarib() => vo.zone?.sceneid == Caribbean;

    /// <summary>The power that counts where the player is.</summary>
    public int GetPower() => InCarib() ? Proxies.carib.GetMaxPower() : Proxies.ship.GetPower();
    public bool IsTreasureFull() => vo.treasure.Count >= vo.treasureNum;
    public bool isCombo() => vo.isCombo || Core.useDebug;
}
