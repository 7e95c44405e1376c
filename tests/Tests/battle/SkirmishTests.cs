using Client.battle.boards;
using Client.boot;
using Client.world.sea;
using Client.world.sea.fleets;
using Harbour.battle;
using Harbour.folk;
using Harbour.ready;
using Harbour.world.sea;
using Protocol.codes;
using Tests.voyage;

namespace Tests.battle;

/// <summary>The folk fight, watch and fish where a player sails who has no other player to look at.</summary>
public sealed class SkirmishTests : VoyageTest
{
    private const string Fighting = "战斗中动画", Calling = "战斗中求救动画";
    private const int NoDocument = 0;   // letters

    private static Sail? At(Voyage game, Mariner fleet) =>
        game.Harbours(captain => game.Get<OpenSea>().On(captain.Realm, captain.Seen.zone!.sceneid)).Find(sail => sail.Who == fleet);

    /// <summary>Lies off the port until one of the folk in view is like that.</summary>
    private static Mariner Meets(Voyage game, Predicate<Sail> isMeant, int minutes = 30)
    {
        Mariner? met = null;
        for (var second = 0; met is null; second++)
        {
            Assert.True(second < 60 * minutes, "Nobody was met.");
            met = game.Hurries(1).Harbours(game.Get<OpenSea>().InView).Find(isMeant)?.Who;
        }
        return met;
    }

    private static MapRoleGroup Shown(Mariner fleet) => Map._instance!.roleList.Find(it => it.info.id == fleet.Number)!;

    private static string[] Effects(Mariner fleet) => [.. Shown(fleet).leader.transform.Find("buffer")!.Children.Select(static effect => effect.Name)];

    private static Voyage Inspects(Voyage game, Mariner fleet)
    {
        Proxies.menu.ShowRoleInfo(fleet.Number);
        return game.Sees(fleet.Name);
    }

    [Fact]
    public void A_friend_who_is_attacked_is_helped_and_says_thanks()
    {
        var game = Voyage.As(Ready.Newcomer, prepare: static captain => captain.State.roleLevel = 20).PutsToSea();
        var friend = Meets(game, static fleet => fleet is { Sos: SosType.SOSING, Who.Camp: CampType.CAMP_N });
        Assert.Equal([Fighting, Calling], Effects(friend));
        Assert.False(Shown(friend).leader.isMove);

        Inspects(game, friend).Taps("救援").Plays(1);
        Assert.Equal([Fighting], Effects(friend));
        Assert.Equal([NoticeDoc.CallForHelp, NoticeDoc.Rescue], game.Told.Select(static it => it.param).OfType<down.Fsa>().TakeLast(2).Select(static notice => notice.doc));
        var thanks = Assert.Single(game.LettersOf(NoDocument));
        Assert.True(thanks.Text.Contains(friend.Name) && thanks.Award.Silver > 0);
        game.Taps("救援").Sees("目标玩家不处于呼救状态");

        Rank.Show(2);
        game.Taps("查看自己").AgreesWithHarbour();
        Assert.Equal((0, 1), game.LastTold<down.RankList>().ranklist.Find(static row => row.rolename == Proxies.player.vo.name) is { } own ? (own.value, own.value2) : default);

        // Whoever won: who was helped isn't sunk.
        game.Until("the fight is over", () => At(game, friend) is not { Type: AOIType.TYPE_FIGHT }, 80);
        Assert.Equal(0, At(game, friend)!.Type);
    }

    [Fact]
    public void A_fight_is_watched_and_whoever_watches_is_seen_to()
    {
        var game = Voyage.As(Ready.Trader).PutsToSea();
        var foe = Meets(game, static fleet => fleet is { Type: AOIType.TYPE_FIGHT, Who.Camp: CampType.CAMP_W });
        var own = game.Harbours(game.Get<CaptainDirectory>().Of);
        Inspects(game, foe).Taps("观战").EntersBattle();
        Assert.Equal((foe.Name, AOIType.TYPE_WATCH), (Proxies.fight.pkData!.fighter1!.name, At(game, own)!.Type));

        game.Until("it has been watched", static () => !Proxies.fight.IsInFight, 60).Plays(3);
        Assert.Equal(0, At(game, own)!.Type);
        game.SailsTo("但泽").AgreesWithHarbour();
    }

    [Fact]
    public void What_nobody_sees_is_over()
    {
        var game = Voyage.As(Ready.Trader).PutsToSea();
        var (caller, raider) = (Meets(game, static fleet => fleet.Sos == SosType.SOSING), Meets(game, static fleet => fleet is { Type: AOIType.TYPE_FIGHT, Sos: 0 }));
        game.LogsOut();
        Assert.DoesNotContain(true, game.Harbours(_ => new[] { caller, raider }.Select(game.Get<Battles>().IsFighting)));
    }

    [Fact]
    public void The_same_two_are_not_at_it_again_within_half_an_hour()
    {
        var game = Voyage.As(Ready.Trader).PutsToSea();
        for (var half = 0; half < 4; half++)
        {
            var told = game.Told.Count;
            var calls = game.Hurries(1700, frame: 1).Told.Skip(told).Select(static it => it.param).OfType<down.Fsa>()
                .Where(static notice => notice.doc == NoticeDoc.CallForHelp).Select(static notice => (notice.rolename, notice.player2!.name)).ToList();
            Assert.Equal(calls.Distinct(), calls);
        }
    }

    [Fact]
    public void Nothing_happens_before_a_newcomers_eyes()
    {
        var game = Voyage.As(Ready.Newcomer).PutsToSea();
        for (var second = 0; second < 1200; second++)
            Assert.DoesNotContain(game.Hurries(1, frame: 1).Harbours(game.Get<OpenSea>().InView), static fleet => fleet.Type != 0);
    }

    [Fact]
    public void In_the_Caribbean_somebody_fishes_in_peace_and_sails_on()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那").PutsToSea();
        var angler = Meets(game, static fleet => fleet.Type == AOIType.TYPE_DIAOBAO);
        Assert.Equal(["钓宝中动画"], Effects(angler));
        Inspects(game, angler).SeesNoMore("攻击", 0).Hurries(70);
        Assert.NotEqual(AOIType.TYPE_DIAOBAO, At(game, angler)?.Type);
    }
}
