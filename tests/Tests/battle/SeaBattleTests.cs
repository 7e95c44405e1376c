using Client.battle.shots;
using Client.boot;
using Client.data;
using Client.framework.gui;
using Client.world.sea;
using Engine.frames;
using Engine.scene;
using Harbour;
using Harbour.battle;
using Harbour.folk;
using Harbour.ready;
using Harbour.world.sea;
using messages.down;
using Protocol;
using Protocol.codes;
using Protocol.data;
using Tests.mail;
using Tests.voyage;

namespace Tests.battle;

public sealed class SeaBattleTests : VoyageTest
{
    private const int Timber = 5, Planks = 2101;
    private const int Outcome = 0, Beaten = 5;      // letters

    private static void Load(Captain captain)
    {
        foreach (var ship in captain.Fleet.Queue.Take(2)) ship.cargo = new Cargo { goodsid = Timber, num = 20 };
        TreasureHold.Take(captain, [new Booty { itemsn = Planks, count = 3 }]);
    }

    private static Voyage Raided(int percent, Ready ready = Ready.Veteran) =>
        Voyage.As(ready, prepare: Load, settings: harbour => harbour with { Raid = percent }).PutsToSea();

    private static Voyage SetsSail(Voyage game)
    {
        Proxies.map.GoTargetCity(game.Home.Port("但泽"));
        return game;
    }

    private static int[] Cargo(Voyage game) => game.Harbours(static captain => captain.Fleet.Queue.Select(static ship => ship.cargo?.num ?? 0).ToArray());

    /// <summary>Waits for a weaker fleet of the other camp.</summary>
    private static Mariner Prey(Voyage game)
    {
        Mariner? prey = null;
        game.Until("prey is in view", () => (prey = game.Harbours(captain => game.Get<OpenSea>().InView(captain).Select(static fleet => fleet.Who)
            .FirstOrDefault(one => one.Power < 15_000 && game.Get<Robbery>().CanRob(captain, one.Number)))) is not null, 300);
        return prey!;
    }

    [Fact]
    public void Who_has_no_room_for_the_booty_of_pirates_hears_of_it()
    {
        var game = Voyage.As(Ready.Trader, prepare: static captain => captain.State.treasureNum = 0).EntersPassage();
        game.Asks(new up.Rob { id = game.LastTold<SceneDone>().events[0].id });
        game.FightsItOut().Sees("装不下的归海了");
    }

    [Fact]
    public void The_winner_takes_cargo_and_treasure_and_the_next_port_lands_it()
    {
        var game = Voyage.As(Ready.Veteran).PutsToSea();
        var prey = Prey(game);
        var (load, treasure) = (prey.Fleet[0].cargo!, prey.State.treasure[0]);
        var (exp, had) = game.Harbours(captain => (captain.Crew.Sailing.Sum(static member => member.exp + member.level * 1_000_000L), captain.Depot.Count(treasure.itemsn)));

        Proxies.menu.ShowRoleInfo(prey.Number);
        game.Sees(prey.Name).Taps("攻击").Until("the first gun fires", static () => Scenes.Find("fight")?.GetBelow<PoolObj>().Any() == true, 1.5 - Voyage.Moment);
        game.WatchesTheBattle().Sees("点击图标选取你的战利品");
        Assert.Equal(0, Panel.Front!.Find("way").TurnOver);   // towards the winner
        game.Taps("goodses2/0").Taps("treasure2/view/content/iconGroup/0");
        game.Taps("treasure1/view/content/iconGroup/0").Taps("treasure2/view/content/iconGroup/0");
        Assert.Equal([0, 0, 0, 0], game.Told.Where(static it => it.cmd is CMD.GoodsChoose or CMD.GoodsUndo).Select(static it => (int)it.status));

        game.Taps("结束").Sees("经验+").Taps("发送战报").FightsItOut().AgreesWithHarbour();
        Assert.Equal(load.num, Cargo(game).Sum());
        Assert.Equal([treasure.itemsn], Proxies.player.vo.treasure.Select(static stack => stack.itemsn));
        Assert.True(game.Harbours(static captain => captain.Crew.Sailing.Sum(static member => member.exp + member.level * 1_000_000L)) > exp);
        Assert.Single(game.Told, static it => it.param is Fsa { doc: 12, num: Verdict.Won, goodslist.Count: 1, itemlist.Count: 1 });
        Assert.Null(game.Harbours(captain => game.Get<OpenSea>().Sighted(captain, prey.Number)));
        Assert.Null(game.Harbours(_ => prey.CargoOf(prey.Fleet[0])));
        Assert.DoesNotContain(game.Harbours(_ => prey.Treasure), stack => stack.itemsn == treasure.itemsn);

        game.SailsTo("但泽").AgreesWithHarbour();
        Assert.Equal((had + treasure.count, 0), game.Harbours(captain => (captain.Depot.Count(treasure.itemsn), captain.State.treasure.Count)));

        var next = game.LogsInAgain(after: TimeSpan.FromDays(1)).Harbours(_ => prey.CargoOf(prey.Fleet[0])!);
        Assert.NotEqual((load.goodsid, load.num), (next.goodsid, next.num));
    }

    [Fact]
    public void Who_loses_the_link_while_the_winner_chooses_reads_what_is_gone_and_comes_out_of_the_battle()
    {
        var game = SetsSail(Raided(200)).Plays(3).WatchesTheBattle().Sees("等待对方选择战利品");
        _ = new BareCaptain(game, game.Home.NewCaptain(Ready.Trader));   // the harbour's time goes on
        game.WithoutALink(() => game.Hurries(20)).Sees("损失").Until("the battle is over", static () => !Proxies.fight.IsInFight, within: 12).AgreesWithHarbour();
    }

    [Theory]
    [InlineData(200, CMD.PkAniEnd)]
    [InlineData(50, CMD.ChooseEnd)]
    public void A_crew_learns_from_a_battle_whose_end_went_down_with_the_link(int percent, string report)
    {
        var game = SetsSail(Raided(percent)).Plays(3).EntersBattle();
        var traffic = game.Home.Traffic;
        traffic.Arriving = packet => traffic.IsHeld |= packet.cmd == report;
        game.Until("its end is under way", () => traffic.IsHeld, within: 180).Plays(7);
        traffic.Links[0].Close();
        (traffic.Arriving, traffic.IsHeld) = (null, false);
        game.Sees("经验+").FightsItOut().AgreesWithHarbour();
    }

    [Fact]
    public void Reports_that_pile_up_while_the_link_is_down_are_answered_once()
    {
        var game = SetsSail(Raided(200)).EntersBattle();
        game.WithoutALink(() => game.Hurries(1500, frame: 1)).FightsItOut().AgreesWithHarbour();
        Assert.Single(game.Told, static it => it.cmd == CMD.PkEnd);
    }

    [Fact]
    public void Who_missed_the_beginning_of_a_battle_with_the_link_is_told_its_end_as_soon_as_others()
    {
        var game = SetsSail(Raided(200));
        game.Home.Traffic.IsHeld = true;
        game.Plays(3).Home.Traffic.Links[0].Close();
        game.Home.Traffic.IsHeld = false;
        game.Plays(2);
        Assert.False(Proxies.fight.IsInFight);
        game.Sees("等待对方选择战利品", within: 75);
    }

    [Fact]
    public void A_stronger_raider_takes_one_piece_of_each_kind_and_leaves_the_player_in_peace_then()
    {
        var game = SetsSail(Raided(200)).Plays(3).WatchesTheBattle().Sees("等待对方选择战利品");
        Assert.Equal(180, Panel.Front!.Find("way").TurnOver);
        game.Taps("goodses2/0").Sees("非胜方");
        Assert.True(Proxies.fight.pkData!.isRobbed);
        game.Sees("损失").FightsItOut().AgreesWithHarbour();
        Assert.Equal([0, 20, 0, 0, 0], Cargo(game));
        Assert.Equal(DialogData.EVENT_TYPE_8, Proxies.dialog.currDialogSet!.type);
        Assert.Empty(game.Harbours(static captain => captain.State.treasure));
        Assert.DoesNotContain(game.Told, static it => it is { cmd: CMD.SceneStop, status: not 0 });

        game.SailsTo("但泽");
        Assert.Single(game.Told, static it => it.cmd == CMD.Pk);
    }

    [Fact]
    public void Who_calls_for_help_is_not_plundered()
    {
        var game = SetsSail(Raided(200)).EntersBattle().Taps("help/btn0").Sees("来救你了").WatchesTheBattle().Sees("损失").FightsItOut();
        Assert.Equal([20, 20, 0, 0, 0], Cargo(game));
        Assert.Equal([13, 14], game.Told.Select(static it => it.param).OfType<Fsa>().Select(static notice => notice.doc).Where(static doc => doc is 13 or 14));
    }

    [Fact]
    public void Help_comes_to_who_has_called_and_is_gone()
    {
        var game = SetsSail(Raided(200)).EntersBattle().Taps("help/btn0").LogsInAgain().IsAfloat().AgreesWithHarbour();
        Assert.Equal([20, 20, 0, 0, 0], Cargo(game));
        Assert.Empty(Assert.Single(game.LettersOf(Beaten)).Param!.goodslist);
    }

    [Fact]
    public void Who_calls_for_help_and_wins_still_plunders()
    {
        var game = SetsSail(Raided(50)).EntersBattle().Taps("help/btn0").Sees("来救你了").WatchesTheBattle();
        Assert.True(Proxies.fight.pkEndData is { win: Verdict.Won, isSelectbooty: true });
        game.FightsItOut().AgreesWithHarbour();
    }

    [Fact]
    public void A_newcomer_beats_the_two_pirates_of_the_story()
    {
        const int thugs = 10;   // the task
        var game = Voyage.As(Ready.Newcomer, prepare: static captain => captain.State.mainTask = new TaskInfo { id = thugs, status = TaskStage.Running }).EntersPassage();
        foreach (var pirate in game.LastTold<SceneDone>().events.OrderBy(static pirate => pirate.power).Take(2))
        {
            Proxies.role.Rob(pirate.id);
            game.WatchesTheBattle().Sees("胜利");
            Assert.Equal(pirate.power, Proxies.fight.pkData!.fighter2!.power);
            game.FightsItOut();
        }
        Assert.Equal((thugs, TaskStage.Done), game.AgreesWithHarbour().Harbours(static captain => (captain.State.mainTask!.id, captain.State.mainTask.status)));
    }

    [Fact]
    public void The_story_counts_a_beaten_pirate_when_the_player_has_seen_the_battle()
    {
        const int pirates = 217, marque = 9201;
        var game = Voyage.As(Ready.Trader, prepare: static captain => captain.State.mainTask = new TaskInfo { id = pirates, status = TaskStage.Running });
        game.IsGiven((marque, 1)).Taps("仓库").Taps("道具").PicksItem(marque).Taps("usedBtn").Taps("closeBtn").PutsToSea().Sees("还差3伙");
        game.BeforeEachFrame = () => Assert.False(game.Shows("还差2伙") && Proxies.fight.IsInFight);
        Proxies.role.Rob(Map._instance!.roleList.Select(static fleet => fleet.info).Where(static it => it.foo == FooType.TYPE_NPC).MinBy(static it => it.power)!.id);
        game.FightsItOut().Sees("还差2伙");
    }

    [Fact]
    public void A_quick_attack_waits_for_no_answer_and_is_fought_like_any_other()
    {
        var game = Voyage.As(Ready.Veteran).EntersPassage();
        Proxies.fight.RobQuick(999_999);
        Assert.DoesNotContain(game.Plays(1).Told, static it => it.cmd == CMD.Pk);
        Proxies.fight.RobQuick(game.LastTold<SceneDone>().events.MinBy(static pirate => pirate.power)!.id);
        game.WatchesTheBattle().Sees("胜利").FightsItOut().AgreesWithHarbour();
    }

    [Fact]
    public void Young_traders_are_left_alone_and_land_their_treasure_where_it_is_safe()
    {
        int Aboard(Voyage game) => game.Harbours(static captain => captain.State.treasure.Count);
        var game = Raided(200, Ready.Trader).SailsTo("但泽");
        Assert.DoesNotContain(game.Told, static it => it.cmd == CMD.Pk);
        Assert.Equal(0, Aboard(game));
        Assert.Equal(1, Aboard(game.AtHarbour(Load).ArrivesAt("伦敦")));
    }

    [Fact]
    public void Young_traders_who_lose_a_battle_keep_their_cargo()
    {
        var game = Voyage.As(Ready.Trader, prepare: Load).PutsToSea();
        game.AtHarbour(captain => game.Get<Battles>().Begin(captain, Encounter.With(game.Get<CaptainDirectory>().Folk(captain.Realm).Where(one => one.Camp != captain.Camp).MaxBy(static one => one.Power)!)));
        game.WatchesTheBattle();
        Assert.True(Proxies.fight.pkEndData is { win: Verdict.Lost, isSelectbooty: false });
    }

    [Fact]
    public void By_the_rules_a_raider_comes_after_a_while_and_is_a_little_weaker()
    {
        var game = Voyage.As(Ready.Veteran, prepare: Load).Waits(TimeSpan.FromMinutes(20));
        var ports = new Queue<string>(["但泽", "不来梅", "但泽", "不来梅", "但泽", "不来梅"]);
        game.Until("a raider comes", () =>
        {
            if (Proxies.player.vo.zone!.type == ZoneType.ZONE_TYPE_CITY && Proxies.player.vo.zone.cityid == game.Home.Port(ports.Peek()).id) ports.Dequeue();
            if (Proxies.player.vo.zone.type == ZoneType.ZONE_TYPE_CITY && Clock.Frame % 60 == 0) Proxies.map.GoTargetCity(game.Home.Port(ports.Peek()));
            return Proxies.fight.pkData is not null;
        }, 600);
        Assert.InRange(100.0 * Proxies.fight.pkData!.fighter2!.power / Proxies.fight.pkData.fighter1!.power, 70, 95);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void Who_beats_the_raider_and_is_gone_has_the_spoils_and_a_letter_that_names_them(int minutes)
    {
        var game = SetsSail(Raided(50)).EntersBattle().LogsInAgain(TimeSpan.FromMinutes(minutes)).IsAfloat();
        Assert.All(Cargo(game), static load => Assert.True(load > 0));
        Assert.True(game.Harbours(static captain => captain.State.treasure.Count) > 1);
        var (sold, text) = (game.Harbours(static captain => captain.Fleet.Queue[^1].cargo!), Assert.Single(game.LettersOf(Outcome)).Text);
        Assert.Contains($"{game.Get<GameData>().goods.Find(sold.goodsid)!.name}×", text);
        game.AgreesWithHarbour();
    }

    [Theory]
    [InlineData("playback")]
    [InlineData("plunder")]
    [InlineData("taken")]
    [InlineData("result")]
    public void Killed_at_any_moment_the_program_finds_the_battle_settled_once(string moment)
    {
        var game = SetsSail(Raided(200)).EntersBattle();
        int[] Experience() => game.Harbours(static captain => captain.Fleet.Queue.Select(static ship => ship.exp).ToArray());
        var learnt = Experience();
        if (moment != "playback") game.WatchesTheBattle();
        if (moment == "taken") game.Plays(4);
        if (moment == "result") game.Sees("损失");

        game.Told.Clear();
        game.LogsInAgain().IsAfloat().LogsInAgain().IsAfloat().AgreesWithHarbour();
        Assert.Equal([0, 20, 0, 0, 0], Cargo(game));
        Assert.Equal(learnt, Experience());
        var letter = Assert.Single(game.LettersOf(Beaten)).Param!;
        Assert.Equal([(Timber, 20), (Planks, 3)], letter.goodslist.Concat(letter.itemlist).Select(static it => (it.id, it.num)));
        Assert.Equal(Proxies.date.GetServerNow().Date, DateTimeOffset.FromUnixTimeSeconds(letter.time).Date);
        Assert.DoesNotContain(game.Told, static it => it.cmd is CMD.PkEnd or CMD.ChooseEnd or CMD.ShowExpEnd);
        game.SailsTo("但泽");
    }
}
