namespace Client.shipyard.tree;

/// <summary>Who has built the most types, and who was the first to build them all.</summary>
public sealed class FactoryTreeRank : Panel
{
    public static FactoryTreeRank Show() => InitPanel<FactoryTreeRank>("factorytreerank", LayerDistance.Lv1);

    protected override void InitFace() => SetVisible(true);

    /// <param name="wendrake">Null: the honour is still to be had.</param>
    public void Show(List<down.UpgradeTree.RankInfo> ranklist, down.UpgradeTree.Wendrake? wendrake, int myRank, List<int> historylist)
    {
        for (var place = 1; place <= Rules.Podium; place++)
        {
            Find("r" + place).Active = place <= ranklist.Count;
            if (ranklist.ElementAtOrDefault(place - 1) is { } row)
                Fill("r" + place, place, row.name, DisStyle.GetRoleName(row.name, row.server, true, row.titleId), row.progress);
        }
        Find("m").Active = myRank != Rules.Unranked;
        Fill("m", myRank, Proxies.player.vo.name, DisStyle.GetMyName(), (int)MathF.Floor(historylist.Count * 100f / ShipData.composeList.Count));

        var portrait = GetChild<Image>("icon/icon");
        portrait.Object.Active = wendrake is not null;
        Find("icon/nobody").Active = wendrake is null;
        if (wendrake is not null) portrait.Picture = Proxies.res.GetRes(ResidData.GetLeadBody(wendrake.resid));
        Write("roleTxt", Txt.Format(C.c("Velnorian{0}"),
            "\n" + (wendrake is null ? C.c("无", "person") : DisStyle.GetRoleName(wendrake.name, wendrake.server, true, wendrake.titleId))));
    }

    private void Fill(string row, int place, string flag, string name, int progress)
    {
        Write(row + "/rankTxt", place);
        PlayerFace.ShowFlag(Find(row), flag);
        Write(row + "/nameTxt", name);
        Write(row + "/progressTxt", Txt.Format("{0}%", progress));
        GetChild<Bar>(row + "/bar").Value = progress / 100f;
    }
}
