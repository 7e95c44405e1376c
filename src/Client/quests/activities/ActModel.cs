namespace Client.quests.activities;

/// <summary>Asks for the details of an activity, and claims its awards. It goes with its window, and so with the log-out: its caches are one player's.</summary>
[Patchable]
public sealed class ActModel : Model
{
    public Action<down.ActBossWatch>? bossDone;
    public Action<down.FubenWatch>? fubenDone;
    public Action<down.TimedLoginWatch>? awardDone;
    public Action<down.TimedTongbaoWatch>? tongBaoDone;
    public Action<down.TimedRankWatch>? rankDone;
    public Action<down.TimedStarfishWatch>? mallDone;
    public Action<down.TimedBossWatch>? limiteBossDone;
    public Action<down.TimedCollectionWatch>? collectionDone;
    public Action<down.TimedWelfareWatch>? welfareDone;
    public Action<down.TimedYuanyangLostWatch>? loseWatchDone;
    public Action<down.TimedRebateWatch>? rebateWatchDone;
    public Action<down.NewbieLoginWatch>? nbawardDone;
    public Action<down.NewbieTongbaoWatch>? nbtongBaoDone;
    public Action<down.NewbieRankWatch>? nbrankDone;
    public Action<down.NewbieRebateWatch>? nbrebateWatchDone;

    private readonly KeptAnswers goods = new();

    public void ActBossWatch(int id) => conn.Ask<down.ActBossWatch>(new up.ActBossWatch { id = id }, ResultActBossWatch);
    public void FubenWatch(int fubenid) => conn.Ask<down.FubenWatch>(new up.FubenWatch { fubenid = fubenid }, ResultFubenWatch);
    public void TimedLoginWatch(int id) => conn.Ask<down.TimedLoginWatch>(new up.TimedLoginWatch { id = id }, ResultTimedLoginWatch);
    public void TimedTongbaoWatch(int id) => conn.Ask<down.TimedTongbaoWatch>(new up.TimedTongbaoWatch { id = id }, ResultTimedTongbaoWatch);
    public void TimedRankWatch(int id) => conn.Ask<down.TimedRankWatch>(new up.TimedRankWatch { id = id }, ResultTimedRankWatch);
    public void TimedBossWatch(int id) => conn.Ask<down.TimedBossWatch>(new up.TimedBossWatch { id = id }, ResultTimedBossWatch);
    public void TimedWelfareWatch(int id) => conn.Ask<down.TimedWelfareWatch>(new up.TimedWelfareWatch { id = id }, ResultTimedWelfareWatch);
    public void TimedYuanyangLostWatch(int id) => conn.Ask<down.TimedYuanyangLostWatch>(new up.TimedYuanyangLostWatch { id = id }, ResultTimedYuanyangLostWatch);
    public void TimedRebateWatch(int id) => conn.Ask<down.TimedRebateWatch>(new up.TimedRebateWatch { id = id }, ResultTimedRebateWatch);
    public void NewbieLoginWatch(int id) => conn.Ask<down.NewbieLoginWatch>(new up.NewbieLoginWatch { id = id }, ResultNewbieLoginWatch);
    public void NewbieTongbaoWatch(int id) => conn.Ask<down.NewbieTongbaoWatch>(new up.NewbieTongbaoWatch { id = id }, ResultNewbieTongbaoWatch);
    public void NewbieRankWatch(int id) => conn.Ask<down.NewbieRankWatch>(new up.NewbieRankWatch { id = id }, ResultNewbieRankWatch);
    public void NewbieRebateWatch(int id) => conn.Ask<down.NewbieRebateWatch>(new up.NewbieRebateWatch { id = id }, ResultNewbieRebateWatch);

    /// <summary>All runs have the same goods.</summary>
    public void TimedStarfishWatch(int id) => goods.Ask<down.TimedStarfishWatch>(new up.TimedStarfishWatch(), ResultTimedStarfishWatch);

    public void TimedCollectionWatch(int id) => goods.Ask<down.TimedCollectionWatch>(new up.TimedCollectionWatch { id = id }, ResultTimedCollectionWatch);

    private void ResultActBossWatch(down.ActBossWatch answer) => bossDone?.Invoke(answer);
    private void ResultFubenWatch(down.FubenWatch answer) => fubenDone?.Invoke(answer);
    private void ResultTimedLoginWatch(down.TimedLoginWatch answer) => awardDone?.Invoke(answer);
    private void ResultTimedTongbaoWatch(down.TimedTongbaoWatch answer) => tongBaoDone?.Invoke(answer);
    private void ResultTimedRankWatch(down.TimedRankWatch answer) => rankDone?.Invoke(answer);
    private void ResultTimedStarfishWatch(down.TimedStarfishWatch answer) => mallDone?.Invoke(answer);
    private void ResultTimedBossWatch(down.TimedBossWatch answer) => limiteBossDone?.Invoke(answer);
    private void ResultTimedCollectionWatch(down.TimedCollectionWatch answer) => collectionDone?.Invoke(answer);
    private void ResultTimedWelfareWatch(down.TimedWelfareWatch answer) => welfareDone?.Invoke(answer);
    private void ResultTimedYuanyangLostWatch(down.TimedYuanyangLostWatch answer) => loseWatchDone?.Invoke(answer);
    private void ResultTimedRebateWatch(down.TimedRebateWatch answer) => rebateWatchDone?.Invoke(answer);
    private void ResultNewbieLoginWatch(down.NewbieLoginWatch answer) => nbawardDone?.Invoke(answer);
    private void ResultNewbieTongbaoWatch(down.NewbieTongbaoWatch answer) => nbtongBaoDone?.Invoke(answer);
    private void ResultNewbieRankWatch(down.NewbieRankWatch answer) => nbrankDone?.Invoke(answer);
    private void ResultNewbieRebateWatch(down.NewbieRebateWatch answer) => nbrebateWatchDone?.Invoke(answer);

    public void TimedLoginAward(int id, Action done) =>
        conn.Claim<down.TimedLoginAward>(new up.TimedLoginAward { id = id }, answer => ResultTimedLoginAward(answer, done));

    public void NewbieLoginAward(int id, Action done) =>
        conn.Claim<down.NewbieLoginAward>(new up.NewbieLoginAward { id = id }, answer => ResultNewbieLoginAward(answer, done));

    /// <param name="done">Is told the tier's new status.</param>
    public void TimedTongbaoAward(int id, int id2, Action<int> done) =>
        conn.Claim<down.TimedTongbaoAward>(new up.TimedTongbaoAward { id = id, id2 = id2 }, answer => ResultTimedTongbaoAward(answer, done));

    public void NewbieTongbaoAward(int id, int id2, Action<int> done) =>
        conn.Claim<down.NewbieTongbaoAward>(new up.NewbieTongbaoAward { id = id, id2 = id2 }, answer => ResultNewbieTongbaoAward(answer, done));

    public void TimedRebateAward(int id, Action<down.TimedRebateAward> doneAct) =>
        conn.Claim<down.TimedRebateAward>(new up.TimedRebateAward { id = id }, answer => ResultTimedRebateAward(answer, doneAct));

    public void NewbieRebateAward(int id, Action<down.NewbieRebateAward> doneAct) =>
        conn.Claim<down.NewbieRebateAward>(new up.NewbieRebateAward { id = id }, answer => ResultNewbieRebateAward(answer, doneAct));

    /// <summary>Of each thing only the first stack counts.</summary>
    public void TimedCollectionAward(int id, down.TimedCollectionWatch.AwardInfo info)
    {
        var request = new up.TimedCollectionAward { id = id, id2 = info.id };
        foreach (var need in info.item)
        {
            if (Proxies.item.GetItemBySn(need.id) is not { } stack || stack.count < need.num)
            {
                Alert.ShowNotice(C.c("数量不足"));
                return;
            }
            request.stocklist.Add(new() { id = stack.stockId, num = need.num });
        }
        conn.Claim<down.TimedCollectionAward>(request, ResultTimedCollectionAward);
    }

    private void ResultTimedLoginAward(down.TimedLoginAward answer, Action done)
    {
        Proxies.player.vo.timedLoginStatus = answer.status;
        done();
    }

    private void ResultNewbieLoginAward(down.NewbieLoginAward answer, Action done)
    {
        Proxies.player.vo.newbieLoginStatus = answer.status;
        done();
    }

    private void ResultTimedTongbaoAward(down.TimedTongbaoAward answer, Action<int> done) => done(answer.status);
    private void ResultNewbieTongbaoAward(down.NewbieTongbaoAward answer, Action<int> done) => done(answer.status);

    private void ResultTimedRebateAward(down.TimedRebateAward answer, Action<down.TimedRebateAward> doneAct)
    {
        Proxies.player.hint.topupRebate = false;
        Proxies.player.UpdateHint();
        doneAct(answer);
    }

    private void ResultNewbieRebateAward(down.NewbieRebateAward answer, Action<down.NewbieRebateAward> doneAct)
    {
        Proxies.player.hint.newbieTopupRebate = false;
        Proxies.player.UpdateHint();
        doneAct(answer);
    }

    private void ResultTimedCollectionAward(down.TimedCollectionAward answer) =>
        goods.Ask<down.TimedCollectionWatch>(new up.TimedCollectionWatch { id = answer.id }, known =>
        {
            foreach (var entry in known.awardlist.Where(entry => entry.id == answer.id2))
            {
                entry.product = answer.product;
                entry.limitNum = answer.limitNum;
                entry.usedNum = answer.usedNum;
            }
            collectionDone?.Invoke(known);
        });
}
