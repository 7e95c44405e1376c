namespace Client.battle.ranking;

/// <summary>A row that begins with a rank: a badge for the first three, a number for all others.</summary>
public class RankIcon(SceneObject row) : UIItem(row)
{
    private static readonly string[] Badges = [ResidData.btnRank1, ResidData.btnRank2, ResidData.btnRank3];

    private readonly Image img = row.Find("rankIcon")!.Get<Image>()!;
    private readonly Text txt = row.Find("rankTxt")!.Get<Text>()!;

    public void ShowRank(int rank)
    {
        var badge = Badges.ElementAtOrDefault(rank - 1);
        (img.Object.Active, txt.Object.Active) = (badge is not null, badge is null);
        if (badge is not null) img.Picture = Proxies.res.LoadSprite(ResidData.btnBody, badge);
        txt.Value = Txt.Format("{0}", rank);
    }

    /// <summary>Rows name nobody by an id.</summary>
    protected static bool IsOwn(string rolename, string server) => rolename == Proxies.player.vo.name && server == Proxies.player.vo.server;
}
