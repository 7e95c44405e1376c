using Client.battle.ranking;
using Client.battle.voyages;
using Client.quests;
using Protocol.rules;

namespace Client.state;

/// <summary>
/// Midnight at the server, for a player who stays. The day's push tells few of its counters, and the snapshots that have the others come
/// with the next log-in. So they are worked out here by the rules that players know, or asked for.
/// </summary>
internal static class NewDay
{
    private const float AskAgainAfter = 5;   // seconds

    /// <summary>The most that the client's clock runs behind the server's: as long as the snapshot took at the log-in.</summary>
    private static readonly TimeSpan Lag = TimeSpan.FromSeconds(10);

    private static PlayerProxy player => Proxies.player;

    public static void Begin()
    {
        Count();
        SignOn();
        new FubenModel().FubenUI();    // keeps the compasses
        if (!player.IsNewbie()) new DareModel().AskForAward();
        AskForLoginAwards();
        Proxies.carib.AskAgain();
        TellWindows();
    }

    private static bool IsBeforeMidnight => Proxies.date.GetServerNow().TimeOfDay > TimeSpan.FromDays(1) - Lag;

    /// <summary>Once all that was asked is there, since until then nobody can touch them anyway, and the date is the new one here, too.</summary>
    private static void TellWindows()
    {
        if (!Proxies.isLogin) return;
        if (Model.conn.IsWaiting || IsBeforeMidnight)
        {
            Core.CallLater(TellWindows);
            return;
        }
        Panel.BeginDay();
        FullScreenView.BeginDay();
    }

    private static void Count()
    {
        var vo = player.vo;
        var vip = VipData.GetDataByVipLevel(vo.vipLevel) ?? new();
        vo.cmpfbNum = vip.free_cmpfb;
        vo.pubnum = vip.free_pubnum;
        vo.isRewardChanged = false;
        PutOutDots();
        if (vo.fuliVip == OfferStage.NotYet) player.UpdateFuliVip(OfferStage.Claimable);
    }

    /// <summary>A day's awards that nobody has claimed come by letter. The server only lights their dots.</summary>
    private static void PutOutDots()
    {
        foreach (var type in (int[])[ActType.TopupDay, ActType.CostDay])
            foreach (var isNewbie in (bool[])[false, true]) ActDots.Light(player.hint, type, isNewbie, on: false);
        player.UpdateHint();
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
        var act = Proxies.act;
        var vo = player.vo;
        AskFor<down.TimedActUI>(new up.TimedActUI(), runs =>
        {
            act.timedActData = runs;
            AskForDays<down.TimedLoginWatch>(runs.actlist, static id => new up.TimedLoginWatch { id = id },
                static days => days.awardlist, status => vo.timedLoginStatus = status);
        });
        AskFor<down.NewbieActUI>(new up.NewbieActUI(), runs =>
        {
            act.newbieActData = runs;
            vo.showNewbieAct = runs.actlist.Exists(static run => run.status == ActStatus.Open);
            AskForDays<down.NewbieLoginWatch>(runs.actlist, static id => new up.NewbieLoginWatch { id = id },
                static days => days.awardlist, status => vo.newbieLoginStatus = status);
        });
    }

    /// <summary>Nobody asks for it later in the day, so a server that is busy at midnight is asked again.</summary>
    private static void AskFor<T>(object question, Action<T> done) => Model.conn.AskQuietly(question, done, refusal =>
    {
        if (refusal.status == Status.Busy) Core.delay.SetTimeOut(() =>
        {
            if (!Proxies.isLogin) return;
            AskFor(question, done);
            TellWindows();
        }, AskAgainAfter);
    });

    private static void AskForDays<T>(IEnumerable<down.IActEntry> runs, Func<int, object> question, Func<T, IEnumerable<down.IActDay>> daysOf, Action<int> keep)
    {
        var login = runs.FirstOrDefault(static run => run is { status: ActStatus.Open, type: ActType.Login or ActType.FirstLogin });
        if (login is null) Tell(AwardStage.NotYet);
        else AskFor<T>(question(login.id), answer =>
            Tell(daysOf(answer).Any(static day => day.status == AwardStage.Due) ? AwardStage.Due : AwardStage.Claimed));

        void Tell(int status)
        {
            keep(status);
            Proxies.act.DispatchEvent(ActProxy.LIMITACT_STATUS_CHANGED);
            player.UpdateHint();
        }
    }
}
