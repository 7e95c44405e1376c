namespace Protocol.codes;

/// <summary>The types of the Caribbean's tasks. The tables' README says what each counts.</summary>
public static class CaribGoal
{
    public const int Title = 101, Profit = 102, Catches = 103, RareCatches = 104;
    public const int Chests = 105, Steps = 106, Pirates = 107, Deals = 108;
    public const int LoadsSold = 109, LoadsBrought = 110;
    public const int Matches = 111, Victories = 112, Promotions = 113, Arms = 114, Mercenaries = 115;
}

/// <summary>The types of the tasks that a title asks for.</summary>
public static class TitleGoal
{
    public const int Arms = 1, Loads = 2, Badge = 3, Victories = 4, VictoriesInDan = 5, Ship = 6;

    /// <summary>The count at which a task is done.</summary>
    public static int TargetOf(protobufdata.Param.Task task) => task.type is Badge or Ship ? 1 : task.param.LastOrDefault();
}
