using protobufdata;

namespace Tables.rules;

/// <summary>
/// What tasks give, told in what a captain of that level earns anyway: silver in voyages, experience in trades.
/// Written awards stay as they are.
/// </summary>
public abstract class TaskRule(string table, double voyages, double trades, int gold) : Completing
{
    public const int FirstOfCaribbean = 901;

    public override string Table => table;

    protected abstract List<Param.Task> Tasks(Param tables);

    /// <summary>As much experience as so many trades of that level.</summary>
    protected virtual double Trades(int level) => trades;

    protected override void Complete(Param tables)
    {
        foreach (var task in Tasks(tables))
        {
            if (task.require_level is not [var level, ..]) continue;
            // Bounties pay in silver or in gold, as the board shows one of the two.
            if (task.money == 0 && (task.feiqian == 0 || gold > 0)) task.money = Purse.Award(level, voyages);
            // The Caribbean's answers have no field for experience.
            if (task.honor == 0 && task.id < FirstOfCaribbean) task.honor = (int)(tables.level.First(row => row.level == level).ex_honor * Trades(level));
            if (task.feiqian == 0 && gold > 0) task.feiqian = gold + level / 5;
        }
    }
}

/// <summary>The story. A task leads to the next row where nothing else is said.</summary>
public sealed class MainTaskRule() : TaskRule("main_task", voyages: .5, trades: 1.3, gold: 3)
{
    private const int Promotions = 113;

    protected override List<Param.Task> Tasks(Param tables) => tables.main_task;

    /// <summary>Levels get longer, and each step should lead a good part of the way to the next.</summary>
    protected override double Trades(int level) => base.Trades(level) + level / 6.0;

    protected override void Complete(Param tables)
    {
        base.Complete(tables);
        foreach (var (task, next) in tables.main_task.Zip(tables.main_task.Skip(1)))
        {
            if (task.next_id == 0 && next.campid == task.campid) task.next_id = next.id;
            // Who is asked to promote a captain has just been given the gold for the cards.
            if (next.type == Promotions) task.feiqian += UpcapacityRule.CardsBehindTheFolk * CardRule.PriceOfALegends;
        }
    }
}

public sealed class DailyTaskRule() : TaskRule("daily_task", voyages: 1, trades: 1, gold: 0)
{
    protected override List<Param.Task> Tasks(Param tables) => tables.daily_task;
}

public sealed class RewardTaskRule() : TaskRule("reward_task", voyages: 2, trades: 1.5, gold: 0)
{
    protected override List<Param.Task> Tasks(Param tables) => tables.reward_task;
}
