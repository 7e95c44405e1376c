using protobufdata;

namespace Tables.rules;

/// <summary>
/// The ladder of levels, told in what players do: how many trades lead to the next level, and how many minutes of idle
/// training a ship of the player's own level takes. Both grow with the level,
/// so that each level is a step longer than the last and none is a wall.
/// </summary>
public sealed class LevelRule : Rule
{
    public const int Highest = 120;

    /// <summary>From here on each level is hardly longer than the last, so that the story keeps its pace; after its end the ladder gets steep.</summary>
    private const int Steady = 16, EndOfStory = 65;

    public override string Table => "level";

    public override IEnumerable<object> Rows(Param tables)
    {
        var settings = Protocol.data.GameData.Settings(tables.variable);
        var interval = settings["hang_interval"] / 60;
        var minutesForGold = settings["cost_time"] / 60;
        for (var level = 1; level <= Highest; level++)
        {
            yield return new Param.Level
            {
                level = level,
                honor = Honor(level),
                ex_honor = HonorOfTrade(level),
                exp = Exp(level),
                captain_exp = Exp(level),
                ex_add = (int)(ExpOfMinute(level) * interval),
                kill_exp = 3 * ExpOfMinute(level),
                captain_upgrade = Math.Max(1, (int)(Minutes(level + 1) / minutesForGold)),
            };
        }
    }

    /// <summary>Trades from this level to the next: 1 at first, 5 at level 10, 10 at 16, 13 at 40, 15 at 65, 85 at 100.</summary>
    private static int Trades(int level) => (int)Math.Max(1, Math.Round(Length(level)));

    private static double Length(int level) => level switch
    {
        <= Steady => .161 * Math.Pow(level, 1.5),
        <= EndOfStory => Length(Steady) + .1 * (level - Steady),
        _ => Length(EndOfStory) + 2 * (level - EndOfStory),
    };

    private static int HonorOfTrade(int level) => 20 + 5 * level;

    /// <summary>From the level below to this one.</summary>
    private static int Honor(int level) => level == 1 ? 0 : Trades(level - 1) * HonorOfTrade(level - 1);

    private static int ExpOfMinute(int level) => 10 + 2 * level;

    private static int Minutes(int level) => level == 1 ? 0 : 2 + (int)(4 * Length(level - 1));

    /// <summary>From the level below to this one.</summary>
    private static int Exp(int level) => Minutes(level) * ExpOfMinute(level);
}
