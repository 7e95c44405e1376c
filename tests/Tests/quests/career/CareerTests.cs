using Protocol.codes;
using Xunit.Abstractions;

namespace Tests.quests.career;

/// <summary>
/// No step of the story is a wall. The output tells on which day each was done: look at it after a change of the tables.
/// Each camp has a class of its own, so that both play at once.
/// </summary>
public abstract class CareerTests(int camp, ITestOutputHelper output)
{
    private const int MostDaysForAStep = 14, MostVisitsForTheTitle = 7;

    public sealed class North(ITestOutputHelper output) : CareerTests(CampType.CAMP_N, output);

    public sealed class West(ITestOutputHelper output) : CareerTests(CampType.CAMP_W, output);

    [Fact]
    public void A_new_captain_plays_the_story_of_Europe_to_its_end_and_is_knighted_in_the_Caribbean()
    {
        using var player = new Player(camp, diary: output.WriteLine);
        for (var visits = 0; !player.HasEndedTheStory || !player.IsKnighted; player.Sleeps())
        {
            if (player.MayCrossTheOcean && !player.IsKnighted)
            {
                Assert.True(++visits <= MostVisitsForTheTitle, $"The title is out of reach. {player}");
                player.VisitsTheCaribbean();
            }
            player.PlaysADay();
            Assert.True(player.DaysAtThisStep < MostDaysForAStep, $"The story is stuck. {player}");
        }
    }
}
