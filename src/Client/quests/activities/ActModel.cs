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

    public void ActBossWatch(int id) => conn.Ask(new up.ActBossWatch { id = id }, bossDone);
    public void FubenWatch(int fubenid) => conn.Ask(new up.FubenWatch { fubenid = fubenid }, fubenDone);
    public void TimedLoginWatch(int id) => conn.Ask(new up.TimedLoginWatch { id = id }, awardDone);
    public void TimedTongbaoWatch(int id) => conn.Ask(new up.TimedTongbaoWatch { id = id }, tongBaoDone);
    public void TimedRankWatch(int id) => conn.Ask(new up.TimedRankWatch { id = id }, rankDone);
    public void TimedBossWatch(int id) => conn.Ask(new up.TimedBossWatch { id = id }, limiteBossDone);
    public void TimedWelfareWatch(int id) => conn.Ask(new up.TimedWelfareWatch { id = id }, welfareDone);
    public void TimedYuanyangLostWatch(int id) => conn.Ask(new up.TimedYuanyangLostWatch { id = id }, loseWatchDone);
    public void TimedRebateWatch(int id) => conn.Ask(new up.TimedRebateWatch { id = id }, rebateWatchDone);
    public void NewbieLoginWatch(int id) => conn.Ask(new up.NewbieLoginWatch { id = id }, nbawardDone);
    public void NewbieTongbaoWatch(int id) => conn.Ask(new up.NewbieTongbaoWatch { id = id }, nbtongBaoDone);
    public void NewbieRankWatch(int id) => conn.Ask(new up.NewbieRankWatch { id = id }, nbrankDone);
    public void NewbieRebateWatch(int id) => conn.Ask(new up.NewbieRebateWatch { id = id }, nbrebateWatchDone);

    /// <summary>All runs have the same goods.</summary>
    public void TimedStarfishWatch(int id) => goods.Ask(new up.TimedStarfishWatch(), mallDone);

    public void TimedCollectionWatch(int id) => goods.Ask(new up.TimedCollectionWatch { id = id }, collectionDone);

    public void TimedLoginAward(int id, Action done) => conn.Claim<down.TimedLoginAward>(new up.TimedLoginAward { id = id }, answer =>
    {
        Proxies.player.vo.timedLoginStatus = answer.status;
        done();
    });

    public void NewbieLoginAward(int id, Action done) => conn.Claim<down.NewbieLoginAward>(new up.NewbieLoginAward { id = id }, answer =>
    {
        Proxies.player.vo.newbieLoginStatus = answer.status;
        done();
    });

    /// <param name="done">Is told the tier's new status.</param>
    public void TimedTongbaoAward(int id, int id2, Action<int> done) =>
        conn.Claim<down.TimedTongbaoAward>(new up.TimedTongbaoAward { id = id, id2 = id2 }, answer => done(answer.status));

    public void NewbieTongbaoAward(int id, int id2, Action<int> done) =>
        conn.Claim<down.NewbieTongbaoAward>(new up.NewbieTongbaoAward { id = id, id2 = id2 }, answer => done(answer.status));

    public void TimedRebateAward(int id, Action<down.TimedRebateAward> doneAct) => conn.Claim<down.TimedRebateAward>(new up.TimedRebateAward { id = id }, answer =>
    {
        Proxies.player.hint.topupRebate = false;
        Proxies.player.UpdateHint();
        doneAct(answer);
    });

    public void NewbieRebateAward(int id, Action<down.NewbieRebateAward> doneAct) => conn.Claim<down.NewbieRebateAward>(new up.NewbieRebateAward { id = id }, answer =>
    {
        Proxies.player.hint.newbieTopupRebate = false;
        Proxies.player.UpdateHint();
        doneAct(answer);
    });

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
