namespace Client.battle.ranking;

/// <summary>The ranking match's requests and pushes. Each window has a model of its own.</summary>
public sealed class DareModel : Model
{
    private const int CoolingDown = 64;

    public Action<down.DareEnter>? enterDone;
    public Action? enterRefused;
    public Action<down.DareMsgUpdate>? msgUpdate;
    public Action<int>? refreshAward;

    private int dareRank;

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

    public void DareEnter() => conn.Fetch(CMD.DareEnter, ResultDareEnter, new up.DareEnter());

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
    public void Dare(int rank, bool isForced) => conn.Fetch(CMD.Dare, ResultDare, new up.Dare { rank = dareRank = rank, isForced = isForced });

    public void DareForced() => Dare(dareRank, isForced: true);

    public void DareAward() => conn.Fetch(CMD.DareAward, ResultDareAward, new up.DareAward());

    public void FightWatch(string sid) => conn.Fetch(CMD.FightWatch, ResultFightWatch, new up.FightWatch { fightId = sid });

    private void RankUpdate(Event _) => DareEnter();
    private void MsgUpdate(Event e) => msgUpdate?.Invoke((down.DareMsgUpdate)((RecvEvent)e).param);

    private void ResultDareEnter(RecvEvent recv)
    {
        if (Errors.CheckOk(recv)) enterDone?.Invoke((down.DareEnter)recv.param);
        else enterRefused?.Invoke();
    }

    private void ResultDare(RecvEvent recv)
    {
        if (recv.status == CoolingDown)
        {
            MoneyAlert.Show(C.c("当前处于挑战冷却时间,是否立即挑战？"), DareForced, null, C.c("挑战"), VariableData.DareCdCost(), CurrencyType.TYPE_TONGBAO);
            return;
        }
        if (!Errors.CheckOk(recv)) return;
        Proxies.player.TakeAssets(recv.param);
        Proxies.fight.Save(ranking.Dare.Show);
        Panel.CloseLv(LayerDistance.Lv1);
    }

    private static void ResultFightWatch(RecvEvent recv)
    {
        if (Errors.CheckOk(recv)) Proxies.fight.Save(ranking.Dare.Show);
    }

    private void ResultDareAward(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.DareAward)recv.param;
        Proxies.player.TakeAssets(answer);
        Proxies.player.UpdateDareAward(answer.awardStatus);
        refreshAward?.Invoke(answer.awardStatus);
    }
}
