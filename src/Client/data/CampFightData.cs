using Protocol.data;

namespace Client.data;

/// <summary>The awards of the ranking match.</summary>
public static class CampFightData
{
    public static Table<Param.DareAward> dareAward { get; private set; } = Table<Param.DareAward>.Empty;

    public static void InitData(IReadOnlyList<Param.DareAward> dareAward) => CampFightData.dareAward = new(dareAward);
}
