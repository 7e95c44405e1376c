using Engine.device;
using State = Client.state.vo.AwardCaptainVO.AwardCaptainState;

namespace Client.state;

/// <summary>The captains in the player's service. A captain who changes is a new record in the old place.</summary>
public sealed class CaptainProxy : EventDispatcher
{
    /// <summary>After each record that was replaced.</summary>
    public const string CAPTAIN_UPDATE = "CAPTAIN_UPDATE";

    private const string GainColor = "#00FF00";

    /// <summary>The snapshot's own list.</summary>
    public List<down.CaptainInfo> captainlist { get; private set; } = [];

    public void Init(List<down.CaptainInfo> list) => captainlist = list;

    /// <summary>In the place of one with the same id: a server may repeat itself after a broken link.</summary>
    public AwardCaptainVO AddCaptain(down.CaptainInfo info)
    {
        captainlist.RemoveAll(captain => captain.captainid == info.captainid);
        captainlist.Add(info);
        return new AwardCaptainVO(info, State.Add);
    }

    /// <returns>Null: the player has no such captain.</returns>
    public AwardCaptainVO? RemoveCaptain(int captainid)
    {
        if (Owned(captainid) is not { } captain) return null;
        captainlist.Remove(captain);
        return new AwardCaptainVO(captain, State.Remove);
    }

    public void UpdateCaptain(List<down.CaptainInfo> list)
    {
        foreach (var info in list) UpdateCaptain(info);
    }

    /// <summary>The server sends only the history of new levels, so the old one is carried over; the highest level comes first.</summary>
    /// <returns>Null: the level is the same, or the player has no such captain.</returns>
    public AwardCaptainVO? UpdateCaptain(down.CaptainInfo info)
    {
        if (Owned(info.captainid) is not { } old) return null;
        var (rose, fell) = (info.level > old.level, info.level < old.level);
        if (rose) info.upgradeDetail.AddRange(old.upgradeDetail);
        if (fell) info.upgradeDetail = old.upgradeDetail.FindAll(entry => entry.level <= info.level);
        info.upgradeDetail.Sort(SortUpgrade);

        captainlist[captainlist.IndexOf(old)] = info;
        DispatchEvent(CAPTAIN_UPDATE);
        return rose || fell ? new AwardCaptainVO(info, rose ? State.LvUp : State.Demote) : null;
    }

    /// <summary>Null: the player has no such captain.</summary>
    public down.CaptainInfo? GetCaptain(int captainid) => captainlist.Find(captain => captain.captainid == captainid);

    /// <summary>Each captain's id in the tables.</summary>
    public List<int> GetIntList() => captainlist.ConvertAll(captain => captain.id);

    /// <summary>The name of the player's own captain; empty without one.</summary>
    public string GetMaster(bool isColorful) =>
        captainlist.FindLast(captain => captain.capacity == CapacityType.MASTER) is { } own ? ProtobufUtils.GetName(own, isColorful) : "";

    /// <summary>What one level brought, as "耐+5 攻+3 ".</summary>
    public string GetUpStr(down.CaptainInfo.UpgradeDetail upgrade)
    {
        upgrade.detail.Sort(SortUpType);
        return string.Concat(upgrade.detail.Select(gain => $"{GetPropStrByType(gain.type)}{(C.IsEnglish ? " " : "")}+{Style.SetColor($"{gain.add}", GainColor)} "));
    }

    public string GetPropStrByType(int type) => type switch { 1 => C.c("耐"), 2 => C.c("攻"), 3 => C.c("防"), 4 => C.c("速"), _ => "" };

    public static int SortUpgrade(down.CaptainInfo.UpgradeDetail x, down.CaptainInfo.UpgradeDetail y) => y.level - x.level;
    public static int SortUpType(down.CaptainInfo.UpgradeData x, down.CaptainInfo.UpgradeData y) => x.type - y.type;

    /// <summary>For ids that the server names. Null, and logged: it is wrong.</summary>
    internal down.CaptainInfo? Owned(int captainid)
    {
        var captain = GetCaptain(captainid);
        if (captain is null) EngineLog.Warning($"Captain {captainid} is skipped: not in the player's service.");
        return captain;
    }
}
