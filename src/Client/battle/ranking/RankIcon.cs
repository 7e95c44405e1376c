namespace Client.battle.ranking;

/// <summary>A row that begins with a rank: a badge for the first three, a number for all others.</summary>
public class RankIcon(SceneObject row) : UIItem(row)
{
    private readonly RankMark mark = new(row.Find("rankTxt")!, row.Find("rankIcon")!);

    public void ShowRank(int rank) => mark.Show(rank);

    /// <summary>Rows name nobody by an id.</summary>
    protected static bool IsOwn(string rolename, string server) => rolename == Proxies.player.vo.name && server == Proxies.player.vo.server;
}
