/*
 * Opens the ranking windows for a captain who is logged in to the sample harbour. Cases that need
 * a past go through AsContender, which fights the matches before the login; the others log in
 * directly. Either way the window is opened by the callback handed to LogIn. Records is filled on
 * the way and stays empty in cases that skip AsContender.
 */
using Client.battle.boards;
using Client.battle.ranking;
using Client.boot.exit;
using Gallery.harbour;
using Harbour.battle.ranking;
using Harbour.folk;
using Harbour.ready;
using Harbour.time;

namespace Gallery.battle;

/// <summary>A veteran who has fought a dozen ranking matches, and whose award waits.</summary>
public abstract class RankingStage : HarbourPage
{
    protected List<down.Fsa> Records { get; private set; } = [];

    /// <summary>
    /// The callback should read Records itself: an argument worked out before this call would still
    /// be the empty list.
    /// </summary>
    protected void AsContender(Action then)
    {
        var veteran = Home.NewCaptain(Ready.Veteran);
        Home.With(veteran, captain =>
        {
            var (ranks, match, own) = (Home.Get<Ranks>(), Home.Get<RankingMatch>(), Home.Get<CaptainDirectory>().Of(captain));
            // The row is 1, 2, 3 in turn, four times each, so RowsOf has to give at least four.
            // The seed is the number of the match, which keeps chance the same from run to run.
            for (var i = 0; i < 12; i++)
            {
                var holder = ranks.Holder(captain.Realm, Ranks.RowsOf(ranks.Join(captain))[1 + i % 3]);
                var (win, account) = ranks.Fight(own, holder, new Random(i));
                ranks.Settle(own, holder, win, account);
            }
            // After the last Settle and before DareEnter, so the day turns on finished matches.
            match.Hear(new NewDay(captain.Realm, default));
            Records = match.DareEnter(captain, new()).text;
        });
        LogIn(veteran, then);
    }
}

public sealed class CampfightMenuPage : RankingStage
{
    [Case] public void An_award_waits() => AsContender(CampfightMenu.Show);
}

public sealed class DarePage : RankingStage
{
    [Case] public void A_contender() => AsContender(Dare.Show);
    [Case] public void The_first_look() => LogIn(Ready.Trader, Dare.Show);
}

public sealed class DareAwardPage : RankingStage
{
    [Case] public void Rank_seven() => LogIn(Ready.Veteran, static () => DareAward.Show(7));
}

public sealed class DareRankPage : RankingStage
{
    [Case] public void The_first_page() => LogIn(Ready.Trader, DareRank.Show);
}

public sealed class DareHistoryPage : RankingStage
{
    [Case] public void Ten_records() => AsContender(() => DareHistory.Show(Records, new DareModel()));
    /// <summary>
    /// Throws if there are fewer than three records.
    /// </summary>
    [Case] public void Three_records() => AsContender(() => DareHistory.Show(Records[..3], new DareModel()));
    [Case] public void None_yet() => LogIn(Ready.Trader, static () => DareHistory.Show([], new DareModel()));
}

public sealed class RankPage : HarbourPage
{
    [Case] public void Power() => Open(0);
    [Case] public void Trade() => Open(1);
    [Case] public void Battles() => Open(2);
    [Case] public void Ships() => Open(3);
    [Case] public void Captains() => Open(4);

    /// <summary>
    /// The tab counts from 0, in the order of the cases above.
    /// </summary>
    private void Open(int tab) => LogIn(Ready.Veteran, () => Rank.Show(tab));
}

public sealed class ExitGamePage : RankingStage
{
    [Case] public void At_the_back_key() => AsContender(ExitGame.ShowExit);
    [Case] public void As_a_reminder() => LogIn(Ready.Trader, ExitGame.Show);
}
