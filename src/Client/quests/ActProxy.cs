namespace Client.quests;

/// <summary>What goes on in these days. The windows that show it come in a later round.</summary>
public sealed class ActProxy : Model
{
    public down.NewbieActUI newbieActData = new();
    public down.TimedActUI timedActData = new();

    public void Init(List<down.ActInfo> actlist) { }
}
