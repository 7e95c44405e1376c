using Client.boot;
using Client.channels;
using Client.shop.pay;

namespace Tests.voyage.wild;

/// <summary>
/// The whole game under a wild hand: nothing throws, there is always a way back to the main screen, and client and harbour agree.
/// Fifty games of 2,000 actions: WILD_GAMES=100-149 ./test WildPlay. What they met is counted in out/wild.
/// </summary>
public sealed class WildPlayTests : VoyageTest
{
    /// <summary>Null: the short round.</summary>
    private static readonly string? Asked = Environment.GetEnvironmentVariable("WILD_GAMES");

    public static TheoryData<int> Games => (Asked ?? "0-5").Split('-').Select(int.Parse).ToArray() is var ends
        ? [.. Enumerable.Range(ends[0], ends[^1] - ends[0] + 1)] : [];

    public static TheoryData<int> MadGames => Asked is null ? [2, 4, 12] : Games;

    [Theory, MemberData(nameof(Games))]
    public void Nothing_breaks(int seed)
    {
        Settings.Current = new Settings { Channels = ChannelsOf(seed) };
        var start = Start.All[seed % Start.All.Length];
        var game = start.Begin(seed);
        var hand = new WildHand(game, start, seed);
        Sky[] skies = [Sky.Fair, Sky.Fair, Sky.Rough, Sky.Storm];
        new Random(seed).Shuffle(skies);
        try
        {
            foreach (var sky in skies)
            {
                hand.Plays(Asked is null ? 100 : 500, sky);
                game.FindsTheMainScreen();
                // Some of what the harbour has said over a link that broke comes with the next log-in only.
                if (sky != Sky.Storm) game.AgreesInEverything(linksWereCut: sky == Sky.Rough);
                game.FindsAPort();
                if (sky != Sky.Fair) start.ComeBack(game.LogsInAgain().FindsTheMainScreen().AgreesInEverything());
            }
            Assert.Empty(game.Get<Harbour.saves.Saves>().Strayed());
        }
        catch (Exception failure)
        {
            hand.Diary.Write("fails");
            throw new InvalidOperationException($"{failure.Message}\n{hand.Diary.LastLines}", failure);
        }
        finally
        {
            hand.Diary.Report(Asked ?? "short", seed);
        }
    }

    [Theory, MemberData(nameof(MadGames))]
    public void After_any_nonsense_of_the_operator_a_new_log_in_helps(int seed)
    {
        var start = Start.All[seed % Start.All.Length];
        var game = start.Begin(seed);
        var hand = new WildHand(game, start, seed);
        game.ForgivesFailures = true;
        try
        {
            hand.Plays(Asked is null ? 200 : 500, Sky.Mad);
            game.Plays(1).ForgivesFailures = false;
            game.LogsInAgain(closesWindows: false).FindsTheMainScreen().AgreesInEverything();
        }
        catch (Exception failure)
        {
            throw new InvalidOperationException($"{failure.Message}\n{hand.Diary.LastLines}", failure);
        }
    }

    public override void Dispose()
    {
        Settings.Current = new Settings();
        base.Dispose();
    }

    /// <summary>The usual edition, one that shares and invites, or one for each store in turn.</summary>
    private static string[] ChannelsOf(int seed) => (seed % 3) switch
    {
        0 => [],
        1 => ["微信登录", "微信支付", "支付宝"],
        _ => Store(PayWay.All[seed / 3 % PayWay.All.Count].Key),
    };

    private static string[] Store(string payKey) => [payKey, .. Channels.All.Where(it => it.PayKey == payKey).Select(static it => it.SignKey).OfType<string>()];
}
