using protobufdata;

namespace Tables.rules;

/// <summary>Daily awards of the ranking match: seven bands of ranks in each of four bands of levels. Better captains get better oils, better ranks more of them.</summary>
public sealed class DareAwardRule : Rule
{
    private static readonly int[] Ranks = [1, 2, 4, 11, 51, 201, 1001, 10_000];

    // From this level on: the oil, the chest and its key.
    private static readonly (int Level, int Oil, int Chest, int Key)[] Leagues = [(10, 2201, 4102, 4201), (30, 2202, 4103, 4202), (50, 2203, 4104, 4203), (70, 2204, 4105, 4203)];

    public override string Table => "dare_award";

    public override object Key(object row) => string.Join('-', ((Param.DareAward)row).rank.Concat(((Param.DareAward)row).level));

    public override IEnumerable<object> Rows(Param tables) =>
        from league in Leagues.Index()
        from band in Enumerable.Range(0, Ranks.Length - 1)
        let last = league.Index + 1 < Leagues.Length ? Leagues[league.Index + 1].Level - 1 : LevelRule.Highest
        select new Param.DareAward
        {
            rank = [Ranks[band], Ranks[band + 1] - 1],
            level = [league.Item.Level, last],
            item = [.. Award(league.Item, Ranks.Length - 1 - band)],
        };

    private static IEnumerable<Param.ItemCount> Award((int Level, int Oil, int Chest, int Key) league, int worth)
    {
        yield return new() { itemsn = league.Oil, count = worth };
        if (worth < 4) yield break;
        yield return new() { itemsn = league.Chest, count = worth - 3 };
        yield return new() { itemsn = league.Key, count = worth - 3 };
    }
}
