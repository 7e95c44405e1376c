using Client.boot;
using Client.data;
using Harbour.battle;
using Harbour.battle.rules;
using Harbour.battle.teams;
using Harbour.caribbean.crafting;
using Harbour.caribbean.mercenaries;
using Harbour.caribbean.paper;
using Harbour.folk;
using Harbour.ready;
using Harbour.world.sea;
using messages.down;
using Protocol;
using Protocol.codes;
using Protocol.data;
using Tests.mail;
using Tests.voyage;

namespace Tests.battle.teams;

/// <summary>Supplies, the open water and the siege.</summary>
public sealed class TeamBattleTests : VoyageTest
{
    private const int Veracruz = 45, FirstPirate = 4501;

    private static Mariner Sights(Voyage game, Func<Mariner, bool> fits)
    {
        Mariner? found = null;
        game.Until("such a fleet is in view", () => (found = game.Harbours(captain => game.Get<OpenSea>().InView(captain).Select(static fleet => fleet.Who)
            .FirstOrDefault(one => fits(one) && game.Get<Robbery>().CanRob(captain, one.Number)))) is not null, 600);
        return found!;
    }

    private static Voyage Attacks(Voyage game, Mariner prey)
    {
        Proxies.menu.ShowRoleInfo(prey.Number);
        return game.Sees(prey.Name).Taps("攻击");
    }

    [Fact]
    public void Ten_pirates_are_beaten_in_their_order_and_the_town_is_founded()
    {
        var game = Voyage.InHavana().HiresCaptains(4);
        var other = new BareCaptain(game, game.Home.NewCaptain(Ready.Veteran, "哈瓦那", name: "Morgan"));
        other.Asks(new up.PlayYuanyang());
        Assert.Equal([111, 156, 156, 157], new[] { FirstPirate + 1, FirstPirate + 10, 4601, 4301 }.Select(id => (int)game.StatusOf(new up.Siege { id = id })));

        var (silver, bread) = (game.Silver, Proxies.item.GetItemCount(1470));
        Proxies.map.GoTargetCity(CityData.GetCityById(Veracruz)!);
        game.Sees("滩头流浪汉", within: 300).Sees("战力提升").Taps("helpBtn").Sees("无舰队").Taps("siegeQueue/bg/closeBtn").Taps("helpBtn").Taps("siegeQueue/bg/closeBtn");
        Assert.Single(game.Asked, static packet => packet.cmd == CMD.SiegeWatch);

        game.Taps("攻击").EntersBattle();
        Proxies.carib.AskAgain();   // the region's snapshot is without the battle's supplies already
        Assert.Equal(Status.Busy, game.StatusOf(new up.FireArmy { id = 2 }));
        game.WatchesTheBattle().Sees("消耗物资:5").FightsItOut().Sees("海龟猎人").Taps("page/nextBtn").Sees("2/2");
        Assert.Equal(158, game.StatusOf(new up.Siege { id = FirstPirate }));
        for (var left = 9; left > 0; left--) game.Taps("攻击").SkipsTheBattle();

        Assert.Equal((silver - 110_000, bread + 9, 150), (game.Silver, Proxies.item.GetItemCount(1470), game.Supplies));
        Assert.Equal((ColonyStatus.Founded, Proxies.player.vo.name), (Proxies.carib.GetCityStatus(Veracruz), Proxies.carib.GetCity(Veracruz)!.governor!.name));
        Assert.Equal(ColonyStatus.Besieged, Assert.Single(other.Pushed<CityOpened>()).updateCity.Single(static city => city.cityid == 46).status);
        Assert.Contains(game.LastTold<SiegeEnd>().updateItem, static stack => stack.itemsn == 4104);
        Assert.Contains(game.Told, static it => it.param is Fsa { doc: 48, id: Veracruz });
        game.Plays(5).SailsTo("韦拉克鲁斯").AgreesWithHarbour();
    }

    [Fact]
    public void The_alert_falls_each_midnight_and_a_victory_survives_a_killed_program()
    {
        var game = Voyage.InHavana();
        var fresh = game.Gets<SiegeUI>(new up.SiegeUI { cityid = Veracruz });
        game.Waits(TimeSpan.FromDays(1));
        var later = game.Gets<SiegeUI>(new up.SiegeUI { cityid = Veracruz });
        Assert.Equal((20, 15, 0), (fresh.powerPercent, later.powerPercent, later.piratelist[^1].winPeople));
        Assert.Equal(12_000, fresh.piratelist[^1].power, 30.0);
        Assert.Equal(11_500, later.piratelist[^1].power, 30.0);

        game.Gets<Siege>(new up.Siege { id = FirstPirate });
        game.EntersBattle().LogsInAgain().AgreesWithHarbour();
        Assert.DoesNotContain(game.Told, static it => it.param is SiegeEnd);
        Assert.True(game.SailsTo("哈瓦那").Gets<SiegeUI>(new up.SiegeUI { cityid = Veracruz }).piratelist[0].isKilled);
    }

    [Fact]
    public void A_pirates_teams_are_as_strong_as_the_siege_says_after_midnight_too()
    {
        var game = Voyage.InHavana().StaysUntil(0, 23.9);
        Proxies.menu.ShowSiege(Veracruz);
        string Watched() => game.Taps("helpBtn").InFront;
        var yesterday = Watched();
        game.Taps("siegeQueue/bg/closeBtn").StaysUntil(1, .1);
        Assert.NotEqual(yesterday, Watched());
    }

    [Fact]
    public void A_fleet_of_the_own_camp_is_plundered_and_the_paper_tells_of_it()
    {
        var game = Voyage.InHavana().HiresCaptains(4).PutsToSea();
        var prey = Sights(game, static one => one is { Camp: CampType.CAMP_N, Power: < 35_000, State.treasure.Count: > 0 });
        Assert.Equal(Status.WrongPlace, game.StatusOf(new up.Rob { id = prey.Number }));
        Attacks(game, prey).WatchesTheBattle().Sees("点击图标选取你的战利品").Taps("treasure2/view/content/iconGroup/0").Taps("fightrob/btn");
        game.Sees("消耗物资:5").Taps("发送战报").FightsItOut().AgreesWithHarbour();
        Assert.InRange(game.LastTold<SceneWatch>().helperlist.Count, 1, 3);
        var report = Assert.Single(game.Harbours(game.Get<Paper>().Reports));
        Assert.Equal((74, prey.Name, Verdict.Won, prey.State.treasure[0].itemsn), (report.doc, report.rolename, report.num, report.itemlist[0].id));
    }

    [Fact]
    public void A_quick_attack_costs_supplies_like_any_other()
    {
        var game = Voyage.InHavana().HiresCaptains(4).PutsToSea();
        Proxies.fight.RobQuickYY(Sights(game, static one => one.Power < 35_000).Number);
        Assert.InRange(game.EntersBattle().FightsItOut().AgreesWithHarbour().Supplies, 190, 199);
    }

    [Fact]
    public void Who_is_beaten_by_another_player_keeps_the_supplies_and_is_pointed_to_the_mercenaries()
    {
        var game = Voyage.InHavana().PutsToSea();
        var other = new BareCaptain(game, game.Home.NewCaptain(Ready.Veteran, "哈瓦那", name: "Morgan"));
        other.Asks(new up.PlayYuanyang());
        foreach (var folk in other.Gets<ArmyWatch>(new up.ArmyWatch { pagenum = 1 }).army) other.Asks(new up.HireArmy { roleid = folk.roleid });
        other.Asks(new up.LeavePort());
        other.Asks(new up.SceneDone());
        var me = game.Harbours(game.Get<CaptainDirectory>().Of);

        game.AtHarbour(_ => game.Get<OpenSea>().Mark(me, AOIType.TYPE_DIAOBAO));
        Assert.Equal(Status.IsFishing, other.Asks(new up.RobYY { id = me.Number }).Status);
        game.AtHarbour(_ => game.Get<OpenSea>().Mark(me, 0));
        Assert.Equal(Status.OK, other.Asks(new up.RobYY { id = me.Number }).Status);

        Assert.False(game.EntersBattle().Plays(3).CanTap("endBtn"));
        Assert.Equal((Proxies.player.vo.name, 4), (Proxies.fight.pkYYData!.fighter1!.name, Proxies.fight.pkYYData.fighter2!.helperlist.Count));
        game.FightsItOut().Sees("雇佣佣兵可助你战胜强敌");
        Assert.Equal((200, 196), (game.Supplies, Assert.Single(other.Pushed<PkEnd>()).wuzi));
        Assert.Equal(75, Assert.Single(game.Harbours(game.Get<Paper>().Reports)).doc);
    }

    [Fact]
    public void Whoever_comes_back_knows_what_supplies_are_left()
    {
        var game = Voyage.InHavana(supplies: 0);
        game.WithoutALink(() => game.AtHarbour(captain => game.Get<Supplies>().GetDayWuzi(captain, new()))).Plays(2);
        Assert.InRange(game.Supplies, 1, 200);
    }

    [Fact]
    public void Badges_strengthen_all_teams_and_save_supplies()
    {
        var game = Voyage.InHavana().HiresCaptains(3);
        var plain = Proxies.carib.data!.helperlist.ConvertAll(static team => team.power);
        game.AtHarbour(captain => Array.ForEach([3, 5], badge => Badges.Unlock(game.Get<CaptainDirectory>().Of(captain), badge)));
        game.Gets<Siege>(new up.Siege { id = FirstPirate });
        var side = game.SkipsTheBattle().LastTold<PkYY>().fighter1!;
        Assert.All(side.helperlist.Zip(plain), static team => Assert.Equal(1.1 * team.Second, team.First.power, 20.0));
        Assert.Equal((game.Gets<PlayYuanyang>(new up.PlayYuanyang()).power, 196), (side.power, game.Supplies));
        game.Gets<Siege>(new up.Siege { id = FirstPirate + 1 });
        Assert.Equal(200 - 2 * 4 + 1, game.SkipsTheBattle().Supplies);    // a fifth of eight
    }

    [Fact]
    public void A_battle_that_was_fought_without_anybody_is_replayed_for_nothing()
    {
        var game = Voyage.InHavana();
        var id = game.Harbours(captain =>
        {
            var sides = game.Get<CaptainDirectory>().FolkNear(captain.Realm, 50, 2).Select(game.Get<Queues>().SideOf).ToList();
            var (outcome, duels) = TeamRules.Fight(sides[0], sides[1], seed: 1, game.Get<GameData>());
            return game.Get<Replays>().Keep(captain.Realm, TeamRules.AccountOf(sides[0], sides[1], outcome.Win, duels));
        });
        Assert.Equal(Status.NoTarget, game.StatusOf(new up.FightWatchYY { fightId = id + "0" }));
        Proxies.carib.FightWatchYY(id, null);
        game.FightsItOut().Sees("佣兵").AgreesWithHarbour();
        Assert.Equal((200, false), (game.Supplies, game.Told.Exists(static it => it.param is PkEnd)));
    }

    [Fact]
    public void Out_of_supplies_the_day_and_cards_bring_more()
    {
        var game = Voyage.InHavana(supplies: 0).Taps("tiantiBtn").Sees("免费次数").Taps("挑战").Sees("当前物资为0").Taps("tianti/bg/closeBtn");
        var (ration, gold) = (game.Harbours(static captain => captain.Vip.wuzi), game.Gold);
        game.Taps("点击补充").Sees("0/200").Taps("领取").Sees($"{ration}/200").Sees("已领取").Taps("rows/1/btn").Sees($"{ration + 5}/200").Sees("当前数量:19");
        game.Taps("rows/3/btn").Sees("需要花费4金币").Taps("确定").Sees($"{ration + 25}/200").AgreesWithHarbour();
        Assert.Equal(gold - 4, game.Gold);

        Assert.Equal((107, 28), (game.StatusOf(new up.GetDayWuzi()), game.StatusOf(new up.UseWuziCard { id = 7801 })));
        Assert.Equal(ration + 225, game.Gets<UseWuziCard>(new up.UseWuziCard { id = 1464 }).wuzi);
        Assert.Equal(134, game.StatusOf(new up.UseWuziCard { id = 1472 }));
        Assert.Equal(1, game.Waits(TimeSpan.FromDays(1)).Gets<PlayYuanyang>(new up.PlayYuanyang()).dayWuziStatus);
    }
}
