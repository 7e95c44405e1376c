namespace Client.contests.governor;

/// <summary>What has happened to a port's armament.</summary>
public sealed class GovernorLog : Panel
{
    public static void Show(GovernorModel pm) => InitPanel<GovernorLog>("carib/governorLog", LayerDistance.Lv2).pm = pm;

    private GovernorModel pm;

    protected override void OnLive() => pm.GetArmValText(DataDone);

    private void DataDone(down.GetArmValText answer)
    {
        new ScrollText(Find("text")).SetText(ContestItem.Lines(answer.text, "\n\r\n\r"));
        SetVisible(true);
    }
}
