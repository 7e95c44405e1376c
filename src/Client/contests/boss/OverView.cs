namespace Client.contests.boss;

/// <summary>The bosses, and when they come.</summary>
public sealed class OverView : ContestItem
{
    private readonly Carousel page;
    private down.Act4BossUI data = new();
    private down.SiegeWatch? boss;   // null: none was named

    public OverView(SceneObject node) : base(node)
    {
        GetChild<Image>("ship")!.Picture = CaribBossModel.Ship;
        page = new Carousel(Find("Page")!, DataDone);
        OnTap("watchBossBtn", ClickWatchBoss);
        OnTap("watchRulesBtn", ClickWatchRules);
    }

    public void Show(down.Act4BossUI state)
    {
        data = state;
        page.Open(data.piratelist.FindIndex(one => one.id == data.fooId), data.piratelist.Count);
    }

    private void DataDone(int index)
    {
        boss = data.piratelist.ElementAtOrDefault(index);
        Write("shipName", FubenData.GetNpcName(boss?.id ?? 0)?.name ?? C.c("无"));
        Write("timeTxt", Schedule(YuanyangData.yuanyangActivity.FirstOrDefault()));
    }

    private static string Schedule(Param.Activity? row)
    {
        if (row is not { starttime: [var fromHour, var fromMinute, ..], endtime: [var toHour, var toMinute, ..] }) return "";
        string[] weekdays = [C.c("周一"), C.c("周二"), C.c("周三"), C.c("周四"), C.c("周五"), C.c("周六"), C.c("周日")];
        return Txt.Format(C.c("每{0}-{1}:{2}~{3}:{4}开战"),
            weekdays.ElementAtOrDefault(row.weekday - 1), GetActTime(fromHour), GetActTime(fromMinute), GetActTime(toHour), GetActTime(toMinute));
    }

    private static string GetActTime(int time) => Txt.Format("{0:00}", time);

    private static void ClickWatchRules() => AlertTxt.Show(C.c("加勒比Boss"), TextData.GetTxt(TextData.CARIBBOSS));

    private void ClickWatchBoss()
    {
        if (boss is not null) Proxies.menu.ShowSiegeQueue(boss.helperlist, boss.masterList2);
    }
}
