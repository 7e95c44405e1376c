namespace Client.quests;

/// <summary>What goes on in these days. The windows that show it come in a later round.</summary>
public sealed partial class ActProxy : Model
{
    public down.NewbieActUI newbieActData = new();
    public down.TimedActUI timedActData = new();

    private const int Open = 1, Sunday = 7;

    /// <summary>The state of the week's activities.</summary>
    public List<down.ActInfo> actlist { get; private set; } = [];

    public void Init(List<down.ActInfo> actlist) => this.actlist = actlist;

    public down.ActInfo? GetInfo(int id) => actlist.Find(info => info.id == id);

    public bool IsOpen(Param.Activity act) => GetInfo(act.id)?.status == Open;

    public List<Param.Activity> GetActToday() => GetActByWeekday(Proxies.date.GetNow().DayOfWeek is not DayOfWeek.Sunday and var day ? (int)day : Sunday);

    /// <param name="weekday">From 1, Monday, to 7.</param>
    public List<Param.Activity> GetActByWeekday(int weekday) =>
        [.. actlist.Select(static info => ActData.GetAct(info.id)).OfType<Param.Activity>().Where(act => act.weekday == weekday)];
}
