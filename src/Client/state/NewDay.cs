using Client.battle.ranking;
using Client.battle.voyages;
using Client.quests;

namespace Client.state;

/// <summary>
/// Midnight at the server, for a player who stays. The day's push tells few of its counters, and the snapshots that have the others come
/// with the next log-in. So they are worked out here by the rules that players know, or asked for.
/// </summary>
internal static class NewDay
{
    private static PlayerProxy player => Proxies.player;

    public static void Begin()
    {
        Count();
        SignOn();
        new FubenModel().FubenUI();    // keeps the compasses
        if (!player.IsNewbie()) new DareModel().AskForAward();
        AskForLoginAwards();
        Proxies.carib.AskAgain();
    }

    private static void Count()
    {
        var (vo, vip) = (player.vo, VipData.GetDataByVipLevel(player.vo.vipLevel) ?? new());
        (vo.cmpfbNum, vo.pubnum, vo.isRewardChanged) = (vip.free_cmpfb, vip.free_pubnum, false);
        if (vo.fuliVip == OfferStage.NotYet) player.UpdateFuliVip(OfferStage.Claimable);
    }

    /// <summary>One more day of the list is due. Once all are claimed it starts anew.</summary>
    private static void SignOn()
    {
        var days = player.vo.signlist;
        if (days.TrueForAll(static day => day.num == AwardStage.Claimed)) days.ForEach(static day => day.num = AwardStage.NotYet);
        if (days.Find(static day => day.num == AwardStage.NotYet) is { } next) player.UpdateSign(next.id, AwardStage.Due);
    }

    private static void AskForLoginAwards()
    {
        var (act, vo) = (Proxies.act, player.vo);
        Ask<down.TimedActUI>(new up.TimedActUI(), runs =>
        {
            act.timedActData = runs;
            AskForDays<down.TimedLoginWatch>(runs.actlist, static id => new up.TimedLoginWatch { id = id }, static days => days.awardlist, status => vo.timedLoginStatus = status);
        });
        Ask<down.NewbieActUI>(new up.NewbieActUI(), runs =>
        {
            (act.newbieActData, vo.showNewbieAct) = (runs, runs.actlist.Exists(static run => run.status == ActStatus.Open));
            AskForDays<down.NewbieLoginWatch>(runs.actlist, static id => new up.NewbieLoginWatch { id = id }, static days => days.awardlist, status => vo.newbieLoginStatus = status);
        });
    }

    private static void AskForDays<T>(IEnumerable<down.IActEntry> runs, Func<int, object> question, Func<T, IEnumerable<down.IActDay>> daysOf, Action<int> keep)
    {
        if (runs.FirstOrDefault(static run => run is { status: ActStatus.Open, type: ActType.Login or ActType.FirstLogin }) is not { } login) Tell(ActClaim.Unearned);
        else Ask<T>(question(login.id), answer => Tell(daysOf(answer).Any(static day => day.status == ActClaim.Waiting) ? ActClaim.Waiting : ActClaim.Taken));

        void Tell(int status)
        {
            keep(status);
            Proxies.act.DispatchEvent(ActProxy.LIMITACT_STATUS_CHANGED);
            player.UpdateHint();
        }
    }

    /// <summary>The player hasn't asked, and reads nothing of a refusal.</summary>
    private static void Ask<T>(object request, Action<T> done) => Model.conn.Fetch(request.GetType().Name, recv =>
    {
        if (Errors.CheckOk(recv, false)) done((T)recv.param);
    }, request);
}
