using Harbour.saves;
using ProtoBuf;

namespace Harbour.quests.activities.week;

/// <summary>A boss of the passage, as an activity names it.</summary>
/// <param name="Id">The activity's.</param>
/// <param name="Name">A row of the table "name".</param>
/// <param name="Ship">A ship type.</param>
/// <param name="From">The first day of this hunt.</param>
/// <param name="IsWanted">The timed activity's, whose bounty goes to the last blow.</param>
public sealed record PassageBoss(int Id, string Title, int Name, int Ship, DateOnly From, DateTimeOffset Until, bool IsWanted = false);

/// <summary>How the hunt for one boss stands. It belongs to the whole realm.</summary>
[ProtoContract]
public sealed class BossHunt
{
    [ProtoMember(1)] public int activity;
    [ProtoMember(2)] public int day;
    [ProtoMember(3)] public int sinkings;
    /// <summary>What the generation that sails, or sails next, has lost.</summary>
    [ProtoMember(4)] public int wounds;
    /// <summary>When it returns, in Unix seconds.</summary>
    [ProtoMember(5)] public long backAt;
    /// <summary>By the mariners' numbers, in the measure of the boss's life.</summary>
    [ProtoMember(6)] public Dictionary<int, int> damage = [];
    /// <summary>The damage that the mariners have seen in their battles, by their numbers. There, the boss's ships are as large as suits each of them.</summary>
    [ProtoMember(7)] public Dictionary<int, int> hits = [];

    /// <summary>Who struck the last blow at each generation: the mariners' numbers.</summary>
    [ProtoMember(8)] public List<int> sunkBy = [];

    public bool IsFor(PassageBoss boss) => activity == boss.Id && day == boss.From.DayNumber;

    public int SecondsAway(DateTimeOffset now) => (int)Math.Max(0, backAt - now.ToUnixTimeSeconds());

    /// <summary>The one that was sunk keeps its number until the next has come.</summary>
    public int Generation(DateTimeOffset now) => SecondsAway(now) > 0 ? sinkings : sinkings + 1;

    /// <summary>The most damage first.</summary>
    public List<(int Number, int Damage)> Ranking =>
        [.. damage.OrderByDescending(static it => it.Value).ThenBy(static it => it.Key).Select(static it => (it.Key, it.Value))];
}

[ProtoContract, SavedAs("boss hunts")]
internal sealed class BossHunts
{
    [ProtoMember(1)] public List<BossHunt> all = [];
}
