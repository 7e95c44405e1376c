namespace Harbour.world.war;

/// <summary>Both camps' profits of a day.</summary>
public readonly record struct Score(long North, long West)
{
    public static Score Of(IEnumerable<WarStanding> standings) =>
        standings.Aggregate(default(Score), static (score, standing) => score.Plus(standing.Trader.Camp, standing.Profit));

    /// <summary>A tie goes to the north.</summary>
    public int Leader => North >= West ? CampType.CAMP_N : CampType.CAMP_W;

    public long this[int camp] => camp == CampType.CAMP_N ? North : West;

    public Score Plus(int camp, long profit) => camp == CampType.CAMP_N ? this with { North = North + profit } : this with { West = West + profit };

    /// <summary>Clients read profit1 as the west's.</summary>
    public down.CampProfitUpdate AsUpdate() => new() { profit1 = West, profit2 = North };
}
