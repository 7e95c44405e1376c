namespace Client.battle.ranking;

/// <summary>A rank that may be challenged, or the player's own.</summary>
public sealed class DareRankItem : RankIcon
{
    private readonly XButton btn;
    private down.DareEnter.RankInfo info = new();

    public DareRankItem(SceneObject row, Action<down.DareEnter.RankInfo> dareAct) : base(row) => btn = new XButton(Find("btn")!, null, () => dareAct(info));

    public void ShowData(down.DareEnter.RankInfo info)
    {
        this.info = info;
        ShowRank(info.rank);
        PlayerFace.ShowFlag(transform, info.rolename);
        Write("nameTxt", $"({CampType.GetCampName(info.campid)}) {DisStyle.GetRoleName(info.rolename, info.server, titleid: info.titleId)}");
        Write("powerTxt", info.power);
        var isOwn = IsOwn(info.rolename, info.server);
        btn.SetActive(!isOwn);
        Find("own")!.Active = isOwn;
    }
}
