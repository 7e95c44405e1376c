using Harbour.ready;

namespace Tests.voyage;

/// <summary>
/// The whole game under a wild hand: nothing throws, there is always a way back to the main screen, and client and harbour agree.
/// For a long run: WILD_GAMES=100 ./test WildPlay
/// </summary>
public sealed class WildPlayTests : VoyageTest
{
    private static readonly (Ready Who, string At)[] Starts = [(Ready.Newcomer, "不来梅"), (Ready.Trader, "不来梅"), (Ready.Veteran, "伦敦"), (Ready.Veteran, "哈瓦那")];

    public static TheoryData<int> Games => [.. Enumerable.Range(0, int.Parse(Environment.GetEnvironmentVariable("WILD_GAMES") ?? "4"))];

    [Theory, MemberData(nameof(Games))]
    public void Nothing_breaks(int seed)
    {
        var (who, at) = Starts[seed % Starts.Length];
        var (game, hand) = (Voyage.As(who, at), new Random(seed));
        for (var round = 0; round < 3; round++) game.PlaysWildly(150, hand).FindsTheMainScreen().AgreesWithHarbour();
        Assert.Empty(game.Get<Harbour.saves.Saves>().Strayed());
    }
}
