using Client.mainui.roleinfo;

namespace Client.contests.tournament;

/// <summary>The knockout: eight slots, a replay for each match, and at the end what each has reached.</summary>
public sealed class Bracket(SceneObject node, Action<string> watch) : ContestItem(node)
{
    private const int WinsOfAChampion = 3;
    private static readonly string[] Seeds = ["A1", "B4", "A3", "B2", "B1", "A4", "B3", "A2"];

    public void Show(down.ZhengbaEnter data)
    {
        var isDecided = data is { status: TournamentStage.Finished } or { status: TournamentStage.Knockout, start: MatchStage.Decided };
        var champion = isDecided ? data.C.Find(row => row.roleid != "" && row.roleid == data.winRoleid) : null;
        Find("winRole")!.Active = champion is not null;
        if (champion is not null)
        {
            Write("winRole/nameTxt", ZhengbaRoleItem.NameOf(champion));
            Write("winRole/numberTxt", data.winNum);
            PlayerFace.Show(GetChild<Image>("winRole/portrait/round/face")!, champion.resid, champion.rolename);
        }

        foreach (var (i, seed) in Seeds.Index())
        {
            var entry = data.C.ElementAtOrDefault(i);
            int? wins = champion is null || entry is null ? null : data.matchlist.Count(match => match.winRoleid != "" && match.winRoleid == entry.roleid);
            ShowSlot($"slots/slot{i}/", seed, entry, wins);
        }

        var isRunning = data is { status: TournamentStage.Knockout, start: MatchStage.Running };
        foreach (var (i, button) in Find("watchBtnGroup")!.Children.Index())
        {
            var fightId = data.matchlist.ElementAtOrDefault(i)?.fightId;
            button.Active = fightId is not null && (isRunning || isDecided && fightId != "");
            _ = new XButton(button, null, fightId is null or "" ? null : () => watch(fightId));
        }
    }

    /// <param name="entry">Null: the groups are still playing for it.</param>
    /// <param name="wins">Null: nothing is decided yet.</param>
    private void ShowSlot(string slot, string seed, down.ZhengbaEnter.RankInfo? entry, int? wins)
    {
        string[] reached = [C.c("八强"), C.c("四强"), C.c("亚军", "slot"), C.c("冠军", "slot")];
        Write(slot + "name", entry is null ? C.c("无", "person")
            : entry.roleid == "" ? C.c("轮空")
            : NarrowText.RoleLines(entry.rolename, entry.server, entry.titleId));
        Write(slot + "num", reached.ElementAtOrDefault(wins ?? -1) ?? seed);
        var face = GetChild<Image>(slot + "face")!;
        face.Picture = null;
        if (entry is { roleid: not "" }) PlayerFace.Show(face, entry.resid, entry.rolename);
        else PlayerFace.Clear(face);
        Find(slot + "crown")!.Active = wins == WinsOfAChampion;
        _ = new XButton(Find(slot + "btn")!, null, entry is { roleid: not "" } ? () => RoleInfo.ZhengbaShow(entry.roleid) : null);
    }
}
