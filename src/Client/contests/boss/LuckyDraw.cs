namespace Client.contests.boss;

/// <summary>Each boss's draw: who took part with which chances, and who won what.</summary>
public sealed class LuckyDraw : ContestItem
{
    private const int spNum2 = 64, WinnersPlace = 18;

    private readonly Carousel page;
    private readonly RowList<LuckyDrawItem> itemList;
    private readonly RowList<LuckyDrawRoleItem> roleList;
    private readonly Icon awardIcon;
    private down.Act4BossUI data = new();

    public LuckyDraw(SceneObject node) : base(node)
    {
        page = new Carousel(Find("Page")!, RefreshUI);
        itemList = LuckyDrawItem.ListIn(Find("item/view/content")!);
        roleList = new(Find("role/view/content")!, spNum2, static row => new(row));
        awardIcon = new Icon(Find("awardIcon/icon")!, 104, 104);
        new ScrollText(Find("ruleTxt")!).SetText(TextData.GetTxt(TextData.LUCKYDRAW));
        OnTap("watchAwardBtn", ClickWatchAward);
        OnTap("watchRecordBtn", ClickWatchRecord);
    }

    public void Show(down.Act4BossUI state)
    {
        data = state;
        page.Open(0, data.drawlist.Count);
    }

    private void RefreshUI(int index)
    {
        var draw = data.drawlist.ElementAtOrDefault(index) ?? new();
        ShowRole(draw);
        itemList.Show(draw.ranklist, (row, attacker) => row.Show(attacker, draw.damageSum));
    }

    private void ShowRole(down.Act4BossDrawAni draw)
    {
        var isDrawn = Roll.IsDrawn(draw);
        var winner = draw.ranklist.Find(one => one.roleid == draw.winRoleid);
        Write("bossName", FubenData.GetNpcName(draw.fooId)?.name ?? C.c("无"));
        Write("luckyTxt", isDrawn ? C.c("中奖者") : C.c("未击杀"));
        Write("luckyNameTxt", !isDrawn ? C.c("击杀BOSS后才能触发抽奖") : winner is null ? C.c("无", "person") : Roll.NameOf(winner));
        var prize = Roll.PrizeOf(draw);
        Find("awardIcon")!.Active = prize is not null;
        awardIcon.ShowData(prize);

        roleList.Show(Roll.Of(draw, WinnersPlace), static (row, attacker) => row.Show(attacker));
        foreach (var (i, row) in roleList.Shown.Index()) row.Find("light")!.Active = i == WinnersPlace && winner is { num: > 0 };
        var scroll = GetChild<ScrollView>("role")!;
        scroll.Offset = new(0, Math.Clamp((WinnersPlace + .5f) * spNum2 - scroll.View.Height / 2, 0, scroll.Reach.Y));
    }

    private static void ClickWatchAward() => LuckyDrawPool.Show(true);

    private void ClickWatchRecord() => LuckyDrawRecord.Show(data.drawText);
}

/// <summary>An attacker's share of a boss's life.</summary>
public sealed class LuckyDrawItem(SceneObject node) : ContestItem(node)
{
    private const int spNum = 70;

    internal static RowList<LuckyDrawItem> ListIn(SceneObject content) => new(content, spNum, static row => new(row));

    public void Show(down.Act4BossDrawInfo data, long sum)
    {
        Write("name", Roll.NameOf(data));
        Write("damage", Txt.Format("{0:F2}%", sum > 0 ? (float)data.damage / sum * 100 : 0));
        if (Find("num") is not null) Write("num", data.num);
    }
}

/// <summary>A name of the roll.</summary>
public sealed class LuckyDrawRoleItem(SceneObject node) : ContestItem(node)
{
    public void Show(down.Act4BossDrawInfo attacker) => Write("role", Roll.NameOf(attacker));
}
