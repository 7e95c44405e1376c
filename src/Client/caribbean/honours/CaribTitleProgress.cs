namespace Client.caribbean.honours;

/// <summary>Who has a title, and how far those are who race for it.</summary>
public sealed class CaribTitleProgress : Panel
{
    public static void Show(List<down.TitleUI.RankInfo> rankList) =>
        InitPanel<CaribTitleProgress>("carib/caribTitleProgress", LayerDistance.Lv1).rankList = rankList;

    private List<down.TitleUI.RankInfo> rankList = [];
    private CaribTitleProgressItem[] itemList;
    private PageUI page;

    protected override void InitFace()
    {
        itemList = [.. Find("items").Children.Select(static row => new CaribTitleProgressItem(row))];
        page = new PageUI(Find("page"), () => ShowPage(page.pagenum - 1), () => ShowPage(page.pagenum + 1));
    }

    protected override void OnLive() => ShowPage(1);

    private void ShowPage(int pagenum)
    {
        page.UpdatePage(pagenum, (rankList.Count + itemList.Length - 1) / itemList.Length);
        foreach (var (i, item) in itemList.Index()) item.Show(rankList.ElementAtOrDefault((pagenum - 1) * itemList.Length + i));
        SetVisible(true);
    }
}

public sealed class CaribTitleProgressItem(SceneObject row) : UIItem(row)
{
    /// <summary>Null hides the row.</summary>
    public void Show(down.TitleUI.RankInfo? info)
    {
        SetActive(info is not null);
        if (info is null) return;
        RankMark.In(transform).Show(info.rank);
        PlayerFace.ShowFlag(transform, info.rolename);
        Write("nameTxt", DisStyle.GetRoleName(info.rolename, info.server, titleid: info.titleId));
        Write("stateTxt", info.ts == 0 ? C.c("未获得") : Txt.Format(C.c("{0}获得"), TimeFormatter.Date(info.ts, "yyyy-M-d")));
        Write("progressTxt", Txt.Format("{0}/{1}", info.num, info.max));
    }
}
