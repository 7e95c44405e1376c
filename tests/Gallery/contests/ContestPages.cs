using Client.contests.boss;
using Client.contests.governor;
using Client.contests.tournament;
using Client.data;
using Harbour;
using Harbour.contests.boss;
using Harbour.contests.governor;
using Harbour.contests.tournament;
using static Gallery.contests.Exploits;

namespace Gallery.contests;

/// <summary>The governor's office and the contest for it.</summary>
public sealed class GovernorPage : ContestStage
{
    [Case] public void Own_office() => AsGovernor();
    [Case] public void Trade_tax() => AsGovernor(Tap<Governor>("powers/1/btn"));
    [Case] public void History() => AsGovernor(Tap<Governor>("historyBtn"));
    [Case] public void Cards() => AsGovernor(Tap<Governor>("btnAdd"));
    [Case] public void Log() => AsGovernor(Tap<Governor>("btnLog"));
    [Case] public void Last_contest() => AsGovernor(Tap<Governor>("btnCompete"), Tap<GovernorCompete>("historyBtn"));

    [Case]
    public void No_cards()
    {
        On(0, 12, static captain => captain.State.itemlist.Clear());
        Open(static () => Governor.Show(Havana), Tap<Governor>("btnAdd"));
    }

    [Case]
    public void Coming_contest()
    {
        On(0, 17.3);
        Open(static () => GovernorCompete.Show(Havana));
    }

    [Case]
    public void Second_round()
    {
        On(0, 17.3);
        On(0, 20.05);
        Open(static () => GovernorCompete.Show(Havana));
    }

    [Case]
    public void Bid()
    {
        On(0, 17.3);
        Open(static () => GovernorCompete.Show(Havana), Tap<GovernorCompete>("seats/seat1/btn"));
    }

    [Case]
    public void Nobody_governs_and_a_round_too_many() => OpenWith(
        [new down.GovernorUI { cityid = Havana }, new down.CompeteUI { cityid = Havana, actionlist = [new() { round = 9 }] }],
        static () => Governor.Show(Havana), Tap<Governor>("btnCompete"));

    private void AsGovernor(params Action[] steps)
    {
        On(0, 12, captain => Home.Get<Bidding>().CompeteJoin(captain, new() { cityid = Havana, pos = 5, price = 110_000 }));
        On(1, 13, captain => Home.Get<Office>().UseArmValCard(captain, new() { cityid = Havana, stockId = captain.Seen.itemlist.Find(static stack => stack.itemsn == 7702)!.stockId }));
        Open([static () => Governor.Show(Havana), .. steps]);
    }
}

/// <summary>The world boss.</summary>
public sealed class WorldBossPage : ContestStage
{
    private const int Sunday = 6, SecondBoss = 202;    // of May, and of the table name

    private down.Act4BossDrawAni? firstDraw;   // null: the case hasn't got there

    [Case] public void Overview() => AfterTheFirstHasSunk(static () => CaribBoss.Show(0));
    [Case] public void Draw() => AfterTheFirstHasSunk(static () => CaribBoss.Show(1));
    [Case] public void Damage() => AfterTheFirstHasSunk(static () => CaribBoss.Show(2));
    [Case] public void Drops() => AfterTheFirstHasSunk(static () => CaribBoss.Show(3));
    [Case] public void Tiers() => AfterTheFirstHasSunk(DamageReward.Show);
    [Case] public void Prizes() => AfterTheFirstHasSunk(static () => LuckyDrawPool.Show(true));
    [Case] public void Record() => AfterTheFirstHasSunk(static () => CaribBoss.Show(1), Tap<CaribBoss>("LuckyDraw/watchRecordBtn"));
    [Case] public void Card() => AfterTheFirstHasSunk(static () => CaribBossInfo.Show(new down.SceneWatch { id = FirstBoss + 1, name = FubenData.GetNpcName(SecondBoss)!.name }));
    [Case] public void Roll() => AfterTheFirstHasSunk(() => CaribDrawAni.Show(firstDraw));

    [Case]
    public void No_bosses_and_damage_past_the_last_tier() => OpenWith(
        [new down.Act4BossUI { peopleStatus = 1, damage = 99_000_000 }], static () => CaribBoss.Show(0),
        Tap<CaribBoss>("OverView/Page/nextBtn"), Tap<CaribBoss>("OverView/watchBossBtn"), Tap<CaribBoss>("tab/1"), Tap<CaribBoss>("tab/2"));

    [Case]
    public void A_boss_without_life() => OpenWith(
        [new down.Act4BossSceneWatch { helperlist = [new() { id = 3 }], masterList2 = [3, 0, 7], damageInfo = new() { ranklist = [new()] } }],
        static () => CaribBossInfo.Show(new down.SceneWatch()));

    private void AfterTheFirstHasSunk(params Action[] steps)
    {
        On(Sunday, 6.6, captain =>
        {
            captain.PutsToSea(Home);
            while (captain.Attacks(Home)) { }
        });
        On(Sunday, 7, captain =>
        {
            for (var attacks = 0; attacks < 4; attacks++) captain.Attacks(Home, FirstBoss + 1);
            firstDraw = Home.Get<Spoils>().Act4BossUI(captain, new()).drawlist[0];
        });
        Open(steps);
    }
}

/// <summary>The tournament through its week.</summary>
public sealed class TournamentPage : ContestStage
{
    private const int Saturday = 5;

    [Case] public void Groups() => At(0, 13);
    [Case] public void Fights() => At(0, 13, Tap<Zhengba>("GroupA/listBtn"));
    [Case] public void Group_awards() => At(0, 13, Tap<Zhengba>("GroupA/awardBtn"));
    [Case] public void Before_the_knockout() => At(Saturday, 19);
    [Case] public void During_the_knockout() => At(Saturday, 20.55);
    [Case] public void Finished() => At(Saturday + 1, 12);
    [Case] public void Knockout_awards() => At(Saturday + 1, 12, Tap<Zhengba>("Top8/awardBtn"));
    [Case] public void Champions() => At(Saturday + 1, 12, Tap<Zhengba>("Top8/listBtn"));

    [Case]
    public void No_tournament() => OpenWith(
        [new down.ZhengbaEnter()], Zhengba.Show);

    private void At(int day, double hour, params Action[] steps)
    {
        On(0, 12, captain =>
        {
            foreach (var place in (int[])[30, 20, 1]) Challenge(captain, place);
        });
        On(day, hour);
        Open([Zhengba.Show, .. steps]);
    }

    private void Challenge(Captain captain, int place)
    {
        var standings = Home.Get<TournamentStandings>().ZhengbaEnter(captain, new());
        Home.Get<Challenges>().ZhengbaDare(captain, new() { roleid = standings.A[place - 1].roleid });
        captain.LeavesTheBattle(Home);
    }
}
