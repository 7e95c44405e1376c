namespace Client.quests.activities.views;

/// <summary>The day's boss: its life, the bounty, and who has done how much of the damage.</summary>
public sealed class ActBossUI : ActView
{
    private readonly MoneyLabel money;
    private readonly UIRect lifeBar;
    private readonly float lifeNum;
    private readonly ActBossRankItem[] list;
    private readonly PageUI page;
    private down.ActBossWatch data = new();

    public ActBossUI(SceneObject node) : base(node)
    {
        money = new(Find("money")!);
        lifeBar = Find("lifeBar")!.Rect!;
        lifeNum = lifeBar.Width;
        list = [.. Enumerable.Range(0, Find("rankTxtG")!.Children.Count).Select(i => new ActBossRankItem(node, i))];
        page = new(Find("page")!, () => Turn(-1), () => Turn(1));
    }

    public static string Percent(int part, int whole) => NoticeProxy.GetPercent(part, whole) + "%";

    public void ShowAct(down.ActBossWatch data)
    {
        this.data = data;
        money.SetActive(true);
        money.ShowVaule(data.money, data.currency);
        GetChild<Image>("face")!.Picture = GetChild<Image>("none/ship")!.Picture = Proxies.res.GetRes(FubenData.GetNpcName(data.fooId)?.resid ?? ResidData.UNKOWN);
        Write("bossTxt", Txt.Format(C.c("{0}{1}世"), FubenData.GetNpcName(data.fooId)?.name, data.num));
        Write("lifeTxt", Percent(data.life, data.lifemax));
        Find("lifeBg")!.Active = Find("lifeTxt")!.Active = data.lifemax != 0;
        lifeBar.Owner.Active = data.lifemax != 0 && data.life > 0;
        if (data.lifemax != 0) lifeBar.Width = lifeNum * Math.Clamp((float)data.life / data.lifemax, 0, 1);
        Find("none")!.Active = data.ranklist.Count == 0;
        Find("page")!.Active = data.ranklist.Count > 0;
        page.UpdatePage(1, (data.ranklist.Count + list.Length - 1) / list.Length);
        ShowRank();
        SetActive(true);
    }

    private void Turn(int by)
    {
        page.UpdatePage(page.pagenum + by, page.pagecount);
        ShowRank();
    }

    private void ShowRank()
    {
        for (var i = 0; i < list.Length; i++) list[i].Show(data.ranklist.ElementAtOrDefault((page.pagenum - 1) * list.Length + i), data.damageSum);
    }
}

public sealed class ActBossRankItem(SceneObject view, int i)
{
    private readonly Text roleTxt = Of(view, "roleTxtG", i), pTxt = Of(view, "pTxtG", i);
    private readonly SceneObject bg = view.Find("bgG")!.Children[i];
    private readonly RankMark mark = new(view.Find("rankTxtG")!.Children[i], view.Find("medalG")!.Children[i]);

    /// <param name="rank">Null: the page has no more.</param>
    public void Show(down.ActBossWatch.RankInfo? rank, int damageSum)
    {
        mark.Show(rank?.rank ?? 0);
        bg.Active = roleTxt.Object.Active = pTxt.Object.Active = rank is not null;
        if (rank is null) return;
        roleTxt.Value = DisStyle.GetRoleName(rank.rolename);
        pTxt.Value = ActBossUI.Percent(rank.damage, damageSum);
    }

    private static Text Of(SceneObject view, string group, int i) => view.Find(group)!.Children[i].Get<Text>()!;
}
