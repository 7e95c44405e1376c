using Protocol.data;

namespace Client.data;

/// <summary>Activities, and the awards for signing in.</summary>
public static class ActData
{
    /// <summary>Kinds of activities: 1 is a boss, 3 trade, 11 dungeon voyages.</summary>
    public const int TYPE_1 = 1, TYPE_3 = 3, TYPE_11 = 11, TYPE_12 = 12, TYPE_13 = 13, TYPE_14 = 14, TYPE_15 = 15, TYPE_16 = 16, TYPE_17 = 17, TYPE_18 = 18,
        TYPE_19 = 19, TYPE_20 = 20, TYPE_21 = 21, TYPE_22 = 22, TYPE_23 = 23, TYPE_24 = 24, TYPE_25 = 25, TYPE_26 = 26;

    public static Table<Param.Activity> act { get; private set; } = Table<Param.Activity>.Empty;
    public static Table<Param.Sign> sign { get; private set; } = Table<Param.Sign>.Empty;

    public static void InitData(IReadOnlyList<Param.Activity> activity, IReadOnlyList<Param.Sign> sign)
    {
        act = new(activity, row => row.id);
        ActData.sign = new(sign, row => row.id);
    }

    public static Param.Activity? GetAct(int id) => act.Find(id);

    public static Param.Sign? GetSign(int id) => sign.Find(id);

    public static List<Param.Activity> GetActByType(int type) => [.. act.Where(row => row.type == type)];
}
