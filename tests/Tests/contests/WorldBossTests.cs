using Client.boot;
using Client.contests.boss;
using Client.data;
using Client.world.sea;
using Engine.input;
using Gallery.contests;
using Protocol.codes;
using Tests.voyage;

namespace Tests.contests;

public sealed class WorldBossTests : VoyageTest
{
    private const int Sunday = 6, FirstBoss = Exploits.FirstBoss, BossStars = 5;

    private static down.Act4BossUI State(Voyage game) => game.Gets<down.Act4BossUI>(new up.Act4BossUI { id = 1 });

    private static bool IsOnTheSea(int boss) => Map._instance!.roleList.Exists(fleet => fleet.info.id == boss);

    private static int Attacks(Voyage game, int boss, int atMost = 200) => game.Harbours(captain =>
    {
        captain.PutsToSea(game.Home);
        return Enumerable.Range(0, atMost).TakeWhile(_ => captain.Attacks(game.Home, boss)).Count();
    });

    [Fact]
    public void On_Sunday_the_boss_comes_is_sunk_and_its_prize_is_drawn()
    {
        var game = Voyage.InHavana().ComesBackToHavana(Sunday, 5.98).Sees("活动即将开启").PutsToSea();
        game.Waits(TimeSpan.FromMinutes(2)).Sees("活动正在进行").Until("the boss is at sea", static () => IsOnTheSea(FirstBoss));
        var cell = game.LastTold<down.Act4BossPosUpdate>();
        game.Plays(6);
        Assert.NotEqual((cell.x, cell.y), (game.LastTold<down.Act4BossPosUpdate>().x, game.LastTold<down.Act4BossPosUpdate>().y));

        var attacks = 0;
        for (; game.LastTold<down.ActUpdateYY>().status == 1 && attacks < 20; attacks++)
        {
            game.Taps("watchBtn").Taps("row0/btn").Sees("BOSS剩余总耐久");
            Assert.Equal(game.LastTold<down.ActUpdateYY>().damage, game.LastTold<down.Act4BossSceneWatch>().damageInfo!.ranklist.Find(row => row.roleid == game.RoleId)?.damage ?? 0);
            game.Taps("attackBtn").SkipsTheBattle();
        }
        Assert.InRange(attacks, 4, 6);
        Assert.False(IsOnTheSea(FirstBoss));
        var named = game.Told.Select(static it => it.param).OfType<down.Fsa>().Where(static news => news.quality == BossStars).Select(static news => news.doc);
        Assert.Equal([NoticeDoc.BossCalls, NoticeDoc.BossAttack, NoticeDoc.BossFleetSunk], named.Distinct().Order());
        Assert.All(game.Told.Select(static it => it.param).OfType<down.PkEnd>(), static end => Assert.Empty(end.bootyItem));

        game.Sees("幸运抽奖", within: 40).Plays(25);
        var draw = game.LastTold<down.Act4BossDrawAni>();
        Assert.Equal(draw.damageSum, draw.ranklist.Sum(static row => row.damage));
        var prize = ItemData.Shown(Roll.PrizeOf(draw)!.itemsn).name;
        Assert.False(game.Shows(prize));
        game.Sees(prize).Plays(2).Presses(Key.Back);
        Assert.Equal(draw.winRoleid == game.RoleId ? 1 : 0, game.LettersOf(34).Count);
        Assert.Equal((false, true), (IsOnTheSea(FirstBoss), IsOnTheSea(FirstBoss + 1)));

        game.Taps("actBtn").Taps("伤害奖励").Taps("领取奖励").Sees("活动未结束").Presses(Key.Back);
        game.StaysUntil(Sunday, 23.51).Until("the boss has gone", static () => !IsOnTheSea(FirstBoss + 1)).SeesNoMore("活动正在进行");
        game.Taps("actBtn").Taps("伤害奖励").Taps("领取奖励").Sees("已领取").Taps("攻击奖励").Taps("全部拾取");
        Assert.False(Proxies.carib.actPointAct);
        Assert.Equal([107, 106], new object[] { new up.GetAct4DamageAward { id = 1 }, new up.GetAct4AttackAward { id = 1 } }.Select(game.StatusOf));
        game.AgreesWithHarbour();
    }

    [Fact]
    public void The_folk_take_half_in_the_first_hour_and_never_more()
    {
        var game = Voyage.InHavana().ComesBackToHavana(Sunday, 6.5);
        double Taken() => State(game).drawlist[0] is var draw ? (double)draw.ranklist.Sum(static row => row.damage) / draw.damageSum : 0;
        Assert.Equal(.25, Taken(), .005);
        game.StaysUntil(Sunday, 12);
        Assert.Equal((.5, 20), (Taken(), State(game).drawlist[0].ranklist.Count));
        Assert.Equal(16, game.StatusOf(new up.Act4BossSceneWatch { id = FirstBoss }));
    }

    [Fact]
    public void What_a_player_leaves_the_folk_sink_and_a_month_later_each_award_has_come_once()
    {
        var game = Voyage.InHavana().ComesBackToHavana(Sunday, 6.01);
        Attacks(game, FirstBoss, atMost: 3);
        var damage = State(game).damage;
        game.ComesBackToHavana(Sunday + 30, 9);

        Assert.Single(State(game).drawText);
        Assert.Equal((0, 0), (State(game).damage, State(game).attackAward.Count));
        Assert.Equal(YuanyangData.GetNowDamageLevel(damage)!.money, game.LettersOf(0).Where(static letter => letter.Title.Contains("Boss")).Sum(static letter => letter.Award.Silver));
    }

    [Theory]
    [InlineData("A A B C", "C", "C")]
    [InlineData("A B C D E F", "A", "A")]
    [InlineData("A B C D E F", "nobody", "E")]
    [InlineData("A B", "nobody", null)]
    [InlineData("A B C D E F", "", null)]
    public void The_roll_stops_on_the_winner_however_short_it_is(string names, string winner, string? fifth)
    {
        Voyage.InHavana();   // brings the tables
        var draw = new down.Act4BossDrawAni
        {
            drawId = 1, winRoleid = winner, ranklist = [.. names.Split(' ').CountBy(static name => name).Select(static name => new down.Act4BossDrawInfo { roleid = name.Key, num = name.Value })],
        };
        Assert.Equal(fifth, Roll.Of(draw, 4).ElementAtOrDefault(4)?.roleid);
        Assert.Equal(winner != "", Roll.PrizeOf(draw) is not null);
    }

    [Fact]
    public void A_show_with_an_unknown_prize_that_is_closed_early_leaves_nothing_behind()
    {
        var game = Voyage.InHavana();
        CaribDrawAni.Show(new() { drawId = 99 });
        game.Sees("幸运抽奖").Presses(Key.Back).Plays(27);
        Assert.False(game.Shows("幸运抽奖"));
    }
}
