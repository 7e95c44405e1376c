namespace Client.battle.ranking;

/// <summary>The ranking match's requests and pushes. Each window has a model of its own.</summary>
public sealed class DareModel : Model
{
    public Action<down.DareEnter>? enterDone;
    public Action? enterRefused;
    public Action<down.DareMsgUpdate>? msgUpdate;
    public Action<int>? refreshAward;

    private int dareRank;
    private List<down.DareEnter.RankInfo> ranklist = [];

    public void Init()
    {
        conn.AddEventListener(CMD.DareRankUpdate, RankUpdate);
        conn.AddEventListener(CMD.DareMsgUpdate, MsgUpdate);
        DareEnter();
    }

    public void Clear()
    {
        conn.RemoveEventListener(CMD.DareRankUpdate, RankUpdate);
        conn.RemoveEventListener(CMD.DareMsgUpdate, MsgUpdate);
        DareLeave();
    }

    public void DareEnter() => conn.Ask<down.DareEnter>(new up.DareEnter(), ResultDareEnter, () => enterRefused?.Invoke());

    /// <summary>For the red dot: only this answer tells whether the player's rank has earned an award.</summary>
    public void AskForAward()
    {
        enterDone = answer =>
        {
            Proxies.player.UpdateDareAward(answer.awardStatus);
            if (!Panel.GetLivePanels().Exists(static window => window is ranking.Dare)) DareLeave();
        };
        DareEnter();
    }

    /// <summary>Nobody waits for the answer to DareEnter any more.</summary>
    public void GiveUp() => conn.GetSocket()?.Forget(CMD.DareEnter);

    public void DareLeave() => conn.Send(CMD.DareLeave, new up.DareLeave());

    /// <param name="isForced">The player has agreed to pay for not waiting.</param>
    public void Dare(int rank, bool isForced)
    {
        dareRank = rank;
        conn.AskQuietly<down.Dare>(new up.Dare { rank = rank, isForced = isForced }, ResultDare, DareRefused);
    }

    public void DareForced() => Dare(dareRank, isForced: true);

    public void DareAward() => conn.Claim<down.DareAward>(new up.DareAward(), ResultDareAward);

    public void FightWatch(string sid) => conn.Ask<down.FightWatch>(new up.FightWatch { fightId = sid }, ResultFightWatch);

    private void RankUpdate(Event _) => DareEnter();
    private void MsgUpdate(Event e) => msgUpdate?.Invoke((down.DareMsgUpdate)((RecvEvent)e).param);

    private void ResultDareEnter(down.DareEnter answer)
    {
        // A question to pay may still stand. If somebody else holds its rank now, it challenges nobody.
        if (RivalAmong(answer.ranklist) != RivalAmong(ranklist)) dareRank = 0;
        ranklist = answer.ranklist;
        enterDone?.Invoke(answer);
    }

    /// <summary>Who holds the rank that was challenged last. Null: it isn't among them.</summary>
    private (string, string)? RivalAmong(List<down.DareEnter.RankInfo> ranks) =>
        ranks.Find(row => row.rank == dareRank) is { } rival ? (rival.rolename, rival.server) : null;

    private static void ResultDare(down.Dare answer)
    {
        Proxies.player.TakeAssets(answer);
        Proxies.fight.Save(ranking.Dare.Show);
        Panel.CloseLv(LayerDistance.Lv1);
    }

    private void DareRefused(RecvEvent refusal)
    {
        if (refusal.status != Status.CoolingDown) Errors.ShowGameError(refusal.status);
        else MoneyAlert.Show(C.c("当前处于挑战冷却时间,是否立即挑战？"), DareForced, null, C.c("挑战"),
            VariableData.DareCdCost(), CurrencyType.TYPE_TONGBAO);
    }

    private static void ResultFightWatch(down.FightWatch _) => Proxies.fight.Save(ranking.Dare.Show);

    private void ResultDareAward(down.DareAward answer)
    {
        Proxies.player.UpdateDareAward(answer.awardStatus);
        refreshAward?.Invoke(answer.awardStatus);
    }
}
