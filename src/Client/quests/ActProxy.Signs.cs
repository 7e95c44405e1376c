namespace Client.quests;

// What the main screen shows of the activities: its dots, two of its buttons, and the draw among those on line.
public sealed partial class ActProxy
{
    public const string WEEKACT_STATUS_CHANGED = "活动状态变换", LIMITACT_STATUS_CHANGED = "限时活动状态变换", WELFARE_UPDATE = LIMITACT_STATUS_CHANGED;

    /// <summary>The draw that was announced last. Null: none.</summary>
    public down.TimedWelfareUpdate? welfareData;

    /// <summary>When it is drawn, by XTimer.GetTimer.</summary>
    public long lefttime;

    public bool HasOpenAct() => Proxies.player.vo.actlist.Exists(static act => act.status == 1);
    public bool HasLimitOpenAct() => timedActData.actlist.Exists(static act => act.status == 1);
    public bool HasNewbieOpenAct() => Proxies.player.vo.showNewbieAct;
}
