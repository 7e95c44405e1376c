using Harbour.saves;
using ProtoBuf;

namespace Harbour.contests.boss;

/// <summary>One Sunday's bosses, and what players have done to them. Times are Unix seconds, captains go by their numbers.</summary>
[ProtoContract, SavedAs("world boss")]
internal sealed class Raid
{
    [ProtoMember(1)] public int day;

    /// <summary>All three, also those that never came.</summary>
    [ProtoMember(2)] public List<Boss> bosses = [];

    [ProtoMember(3)] public Dictionary<int, Share> shares = [];

    public Share ShareOf(int captain) => shares.GetValueOrDefault(captain) ?? new();

    public long DamageOf(int captain) => bosses.Sum(boss => boss.damage.GetValueOrDefault(captain));
}

[ProtoContract]
internal sealed class Boss
{
    public const int Teams = 5, Stars = 5;

    /// <summary>Its row of the table name.</summary>
    [ProtoMember(1)] public int id;
    [ProtoMember(2)] public long life;

    [ProtoMember(3)] public long rose;    // 0: it hasn't come
    [ProtoMember(4)] public long sank;    // 0: it hasn't sunk

    /// <summary>What players have done, by team and by player.</summary>
    [ProtoMember(5)] public Dictionary<int, long> wounds = [];
    [ProtoMember(6)] public Dictionary<int, long> damage = [];

    [ProtoMember(7)] public int winner;   // 0: the draw is still to come
    [ProtoMember(8)] public int prize;

    /// <summary>Clients write its name in the colour of its stars.</summary>
    public void IsNamedIn(down.Fsa notice) => (notice.id, notice.quality) = (id, Stars);
}

[ProtoContract]
internal sealed class Share
{
    [ProtoMember(1)] public List<down.IdNum> drops = [];
    [ProtoMember(2)] public bool hasTierAward;

    /// <summary>The boss whose draw took place while this player was in a battle. 0: none.</summary>
    [ProtoMember(3)] public int missedDraw;
}

/// <summary>As clients number them.</summary>
internal enum Phase { Running = RaidPhase.Running, Over = RaidPhase.Over, Coming = RaidPhase.Coming, Drawing = RaidPhase.Drawing }

/// <param name="Boss">The one that is coming, is there or has just sunk; when all is over, the last that came.</param>
/// <param name="Until">Unix seconds.</param>
internal readonly record struct RaidStage(Phase Phase, Boss Boss, long Until);
