namespace Client.quests.activities.views;

/// <summary>The wanted boss: its ship, and the bounty for the last blow.</summary>
public sealed class ActWantedBossUI(SceneObject node) : ActView(node)
{
    private readonly MoneyLabel money = new(node.Find("money")!);
    private readonly ShipFace face = new(node.Find("face")!.Get<Image>()!);

    public void ShowAct(down.TimedBossWatch data)
    {
        face.Show(data.shipresid);
        Write("bossnameTxt", FubenData.GetNpcName(data.fooId)?.name);
        Write("introTxt", TextData.GetTxt(TextData.LIMET_BOSS));
        money.SetActive(true);
        money.ShowVaule(data.money, data.currency);
        SetActive(true);
    }
}
