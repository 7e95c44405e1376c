using Client.boot;
using Protocol.codes;
using Protocol.data;
using Tests.voyage;

namespace Tests.quests.career;

/// <summary>
/// From an empty data folder, by taps alone, with the program closed each night: no step of the story is a wall.
/// out/career tells how each went: look at it after a change of the tables. With other luck: CAREER_SEED=7 ./test career.
/// Each camp has a class of its own, by which ./test gives it a process.
/// </summary>
public abstract class CareerTests(int camp, ITestOutputHelper output) : VoyageTest
{
    private const int MostDaysForAStep = 6, MostDays = 32, MostVisits = 7;

    /// <summary>Crosses the ocean as soon as the game says that he may, and plays that story to its end, too.</summary>
    private bool IsCurious => this is West;

    public sealed class North(ITestOutputHelper output) : CareerTests(CampType.CAMP_N, output);

    public sealed class West(ITestOutputHelper output) : CareerTests(CampType.CAMP_W, output);

    [Fact]
    public void A_new_captain_plays_the_story_of_Europe_to_its_end_and_is_knighted_in_the_Caribbean()
    {
        var seed = int.Parse(Environment.GetEnvironmentVariable("CAREER_SEED") ?? "1");
        var game = Voyage.FromNothing(seed);
        var ledger = new Ledger(game);
        var news = new News(game.Get<GameData>());
        var player = new Player(game, ledger, news, diary: output.WriteLine);
        try
        {
            Plays(game, player);
            Assert.Empty(Curve.Faults(ledger.Rows, game.Get<GameData>()).Concat(Curve.Lulls(news.Entries)).Concat(player.Overseas.Faults()));
        }
        finally
        {
            var name = GetType().Name.ToLowerInvariant() + (seed == 1 ? "" : $"-{seed}");
            ledger.Leaves($"{name}.tsv");
            news.Leaves($"{name}-news.tsv");
            player.Overseas.Leaves($"{name}-caribbean.tsv");
        }
    }

    private void Plays(Voyage game, Player player)
    {
        player.Begins(camp);
        for (var visits = 0; !Player.HasEndedTheStory || !(IsCurious ? player.HasEndedTheStoryThere : Player.IsKnighted); player.Sleeps())
        {
            if (IsCurious ? player.IsInvitedOverTheOcean && !player.HasEndedTheStoryThere : Player.HasEndedTheStory && player.CanPayForTheTitle)
            {
                Assert.True(++visits <= MostVisits, $"The Caribbean asks for too much. {player}");
                player.VisitsTheCaribbean();
            }
            player.PlaysADay();
            game.AgreesInEverything();
            Assert.True(player.DaysAtThisStep <= MostDaysForAStep, $"The story is stuck. {player}");
            Assert.True(player.Day <= MostDays, $"The story drags. {player}");
        }
        game.AgreesWithHarbour();
    }

    public override void Dispose()
    {
        base.Dispose();
        Settings.Current = new Settings();
    }
}
