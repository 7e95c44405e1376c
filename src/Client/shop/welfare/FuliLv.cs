namespace Client.shop.welfare;

/// <summary>The award of the next level that has one, and how many trades away that is.</summary>
public sealed class FuliLv : UIItem
{
    private readonly FuliModel pm;
    private readonly IconShelf iconlist;
    private readonly XButton btn;

    public FuliLv(SceneObject section, FuliModel pm) : base(section)
    {
        this.pm = pm;
        iconlist = new IconShelf(Find("icons")!);
        btn = new XButton(Find("btn")!, C.c("领 取"), ClickGetAward);
    }

    private static down.PlayGame vo => Proxies.player.vo;

    /// <summary>Null: the player has no such task, or has claimed the last.</summary>
    private static Param.LevelAward? Award => vo.fuliLevelTask is { status: not TaskStage.Finished } task ? LvData.GetAwardById(task.id) : null;

    public void Show()
    {
        SetActive(Award is not null);
        if (Award is not { } award) return;
        iconlist.Show(new AwardIconVo
        {
            money = award.money, items = ProtobufUtils.GetItems(award.item), fbnum = award.fb_num, feiqian = award.feiqian, pearl = award.pearl,
            shelly = award.shell, snum = award.sell_num,
        });
        btn.SetMain(vo.roleLevel >= award.level);
        Write("t1", Txt.Format(C.c("升至{0}等级可领取"), Style.Green(award.level)));
        Write("tipsTxt", vo.roleLevel >= award.level ? ""
            : Proxies.player.IsNewbie() ? Txt.Format(C.c("当前等级{0},完成主线任务可升级"), Style.Green(vo.roleLevel))   // trade teaches nothing yet
            : Txt.Format(C.c("当前等级{0},再完成{1}次贸易可升级"), Style.Green(vo.roleLevel), Style.Green(TradesUntil(award.level))));
    }

    private static int TradesUntil(int goal)
    {
        var trades = 0f;
        for (var level = vo.roleLevel; level < goal && LvData.GetLevelByLv(level + 1) is { } next; level++)
            trades += (float)(next.honor - (level == vo.roleLevel ? vo.honor : 0)) / Math.Max(1, LvData.GetLevelByLv(level)?.ex_honor ?? 0);
        return Math.Max(1, (int)MathF.Ceiling(trades));   // experience that was saved under longer levels counts at the next gain
    }

    private void ClickGetAward()
    {
        if (Award is not { } award) return;
        if (vo.roleLevel >= award.level) pm.LevelTaskSubmit(Show);
        else Alert.ShowNotice(Txt.Format(C.c("升至{0}等级可领取"), award.level));
    }
}
