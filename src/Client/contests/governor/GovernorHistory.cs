using Client.world.market;

namespace Client.contests.governor;

/// <summary>Who founded a port, and who has governed it longest.</summary>
public sealed class GovernorHistory : Panel
{
    public static void Show(down.GovernorUI data) => InitPanel<GovernorHistory>("carib/governorHistory", LayerDistance.Lv2).data = data;

    private down.GovernorUI data;
    private GovernorHistoryItem[] itemList;

    protected override void InitFace() => itemList = [.. Find("rankGroup").Children.Select(static row => new GovernorHistoryItem(row))];

    protected override void OnLive()
    {
        var city = CityData.GetCityById(data.cityid);
        SetTitle(Txt.Format(C.c("{0}历任城主"), city?.name));
        GetChild<Image>("view/town").Picture = city is null ? null : TownPicture.Of(city);
        GetChild<Image>("pFlag").Picture = data.pioneer is null ? null : PlayerFace.FlagOf(data.pioneer.name);
        Write("pNameTxt", data.pioneer is { } pioneer ? DisStyle.GetRoleName(pioneer.name, pioneer.server) : C.c("无", "person"));
        Write("pTsTxt", data.pioneer is null ? "" : TimeFormatter.Date(data.openTs, "yyyy-M-d"));
        foreach (var (i, row) in itemList.Index()) row.Show(data.ranklist.ElementAtOrDefault(i));
        SetVisible(true);
    }
}

public sealed class GovernorHistoryItem(SceneObject node) : ContestItem(node)
{
    /// <param name="info">Null: the row is hidden.</param>
    public void Show(down.GovernorUI.RankInfo? info)
    {
        SetActive(info is not null);
        if (info is null) return;
        RankMark.In(transform).Show(info.rank);
        PlayerFace.ShowFlag(transform, info.rolename);
        Write("nameTxt", DisStyle.GetRoleName(info.rolename, info.server));
        Write("numTxt", info.num);
        Write("maxTxt", info.max);
    }
}
