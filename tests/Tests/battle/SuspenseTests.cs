using Client.boot;
using Client.state.events;
using Gallery.contests;
using Harbour.battle.ranking;
using Harbour.folk;
using Harbour.quests.activities.week;
using Harbour.ready;
using messages.down;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.battle;

public sealed class SuspenseTests : VoyageTest
{
    private const int Sunday = 6;

    /// <summary>A fleet that nobody beats.</summary>
    private static Voyage Mighty(Voyage game) => game.AtHarbour(static captain => captain.State.shiplist.ForEach(static ship => (ship.id, ship.level) = (30, 200)));

    /// <returns>The request that begins the battle.</returns>
    private static (Voyage Game, object Attack) Before(string battle)
    {
        var game = Mighty(battle is "passage" or "ranking" ? Voyage.As(Ready.Veteran) : Voyage.InHavana());
        switch (battle)
        {
            case "passage":
                game.EntersPassage(westward: false).AtHarbour(captain => game.Get<Bounties>().Strike(captain, game.Get<Bounties>().OfTheDay!, damage: 2900, hull: 1000));
                return (game.Plays(1), new up.Rob { id = BossAhead.SceneId });
            case "ranking":
                game.AtHarbour(captain =>
                {
                    game.Get<Ranks>().Join(captain);
                    game.Get<Ranks>().Settle(game.Get<CaptainDirectory>().Of(captain), game.Get<Ranks>().Holder(captain.Realm, 20), Verdict.Won, new Pk());
                });
                return (game, new up.Dare { rank = 1 });
            case "ladder":
                game.Gets<TiantiUI>(new up.TiantiUI());
                return (game, new up.TiantiDare());
            case "tournament": return (game, new up.ZhengbaDare { roleid = game.Gets<ZhengbaEnter>(new up.ZhengbaEnter()).B[^1].roleid });
            default: return (game.ComesBackToHavana(Sunday, 6.02).PutsToSea().Plays(8), new up.RobYY { id = Exploits.FirstBoss });
        }
    }

    [Theory]
    [InlineData("passage")]
    [InlineData("ranking")]
    [InlineData("ladder")]
    [InlineData("tournament")]
    [InlineData("world boss")]
    public void Nobody_reads_of_a_victory_before_its_view_has_closed(string battle)
    {
        var (game, attack) = Before(battle);
        var (heard, told) = (new List<string>(), game.Told.Count);
        foreach (var type in (string[])[NoticeEvent.NOTICE, NoticeEvent.CHAT_NOTICE]) Proxies.notice.AddEventListener(type, e => heard.Add(((NoticeEvent)e).notice));

        Assert.Equal(Status.OK, game.Asks(attack).Status);
        game.WatchesTheBattle().Plays(1);
        Assert.Equal(Verdict.Won, Proxies.fight.pkEndData!.win);
        Assert.Empty(heard);
        Assert.DoesNotContain(game.Told.Skip(told), static it => it.cmd == CMD.ActUpdateYY);
        game.FightsItOut();
        Assert.Contains(heard, static notice => notice.Contains(Proxies.player.vo.name));
    }
}
