using Client.caribbean.bars;

namespace Client.contests.boss;

/// <summary>What the player's attacks have dropped, until it is picked up.</summary>
public sealed class AttackAward : ContestItem
{
    private readonly CaribBossModel pm;
    private readonly XButton getAward;
    private readonly List<Icon> iconList;

    public AttackAward(SceneObject node, CaribBossModel pm) : base(node)
    {
        this.pm = pm;
        iconList = Icons(Find("iconGroup")!, 104);
        pm.getAct4AttackAwardDone = ClearStock;
        getAward = OnTap("getAwardBtn", () => pm.GetAct4AttackAward(CaribBossModel.Activity));
        OnTap("watchAwardBtn", static () => LuckyDrawPool.Show(false));
        new ScrollText(Find("ruleTxt")!).SetText(TextData.GetTxt(TextData.ATTACKAWARD));
    }

    public void Show()
    {
        new ScrollText(Find("historyTxt")!).SetText(Lines(pm.data.attackText));
        DisStyle.ShowAwardIcons(new AwardIconVo { iconList = iconList, items = ProtobufUtils.GetItems(pm.data.attackAward) });
        foreach (var icon in iconList) icon.SetActive(true);
        getAward.SetMain(pm.data.attackAward.Count > 0);
    }

    private void ClearStock()
    {
        pm.data.attackAward.Clear();
        Show();
        CaribMainAwardShow.instance?.ClearShowItem();
    }
}
