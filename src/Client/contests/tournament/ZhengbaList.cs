using Client.mainui.roleinfo;

namespace Client.contests.tournament;

/// <summary>A list of the tournament's model, which may come before or after its window has opened.</summary>
public abstract class TournamentList : Panel
{
    protected const int space = 80;

    private readonly Listening listening = new();
    protected ZhengbaModel pm = new();

    protected abstract void ShowBattleLog();

    protected override void OnLive()
    {
        listening.To(pm, Changed, ZhengbaModel.LISTS_CHANGED);
        ShowBattleLog();
        SetVisible(true);
    }

    protected override void OnDead() => listening.Stop();

    private void Changed(Event _) => ShowBattleLog();
}

/// <summary>The player's last fights on the ladders.</summary>
public sealed class ZhengbaList : TournamentList
{
    public static void Show(ZhengbaModel pm) => InitPanel<ZhengbaList>("carib/zhengbaList", LayerDistance.Lv1).pm = pm;

    private RowList<ZhengbaListItem> itemList;

    protected override void InitFace() => itemList = new(Find("role/view/content"), space, static row => new(row));

    protected override void ShowBattleLog() => itemList.Show(pm.msglist, (row, fight) => row.Show(fight, pm));
}

public sealed class ZhengbaListItem(SceneObject node) : ContestItem(node)
{
    public void Show(down.ZhengbaGroupWatch.MsgInfo msgInfo, ZhengbaModel pm)
    {
        Write("time", TimeFormatter.Date(msgInfo.ts, "yyyy/M/d HH:mm"));
        PlayerFace.ShowFlag(transform, msgInfo.rolename);
        Write("name", DisStyle.GetRoleName(msgInfo.rolename, msgInfo.server, true, msgInfo.titleId));
        Write("win", msgInfo.win == Verdict.Won ? C.c("胜利") : C.c("失败"));
        OnTap("btn", () => pm.FightWatch(msgInfo.fightId));
    }
}

/// <summary>Who has won the tournament most often.</summary>
public sealed class ChampionList : TournamentList
{
    public static void Show(ZhengbaModel pm) => InitPanel<ChampionList>("carib/championList", LayerDistance.Lv1).pm = pm;

    private RowList<ChampionListItem> itemList;

    protected override void InitFace() => itemList = new(Find("role/view/content"), space, static row => new(row));

    protected override void ShowBattleLog() => itemList.Show(pm.ranklist, static (row, champion) => row.Show(champion));
}

public sealed class ChampionListItem(SceneObject node) : ContestItem(node)
{
    public void Show(down.ZhengbaChampion.RankInfo rankInfo)
    {
        new RankMark(Find("time")!, Find("medal")!).Show(rankInfo.rank);
        PlayerFace.ShowFlag(transform, rankInfo.rolename);
        Write("name", DisStyle.GetRoleName(rankInfo.rolename, rankInfo.server, true, rankInfo.titleId));
        Write("win", rankInfo.num);
        OnTap("btn", () => RoleInfo.ZhengbaShow(rankInfo.roleid));
    }
}
