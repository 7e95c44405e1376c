using Harbour.saves;
using ProtoBuf;

namespace Harbour.contests.governor;

/// <summary>A port's governorship. Captains go by their numbers, and who governs stands with the colonies.</summary>
[ProtoContract, SavedAs("governor's seat")]
internal sealed class Seat
{
    public const int Places = 5, MostArmed = 100;

    [ProtoMember(1)] public int armVal;
    [ProtoMember(2)] public long founded;    // Unix seconds

    /// <summary>The days that the governor has been in office without a break.</summary>
    [ProtoMember(3)] public int run;
    [ProtoMember(4)] public Dictionary<int, Term> terms = [];

    /// <summary>For the next contest. Null: nobody has looked at it yet.</summary>
    [ProtoMember(5)] public Contest? next;

    /// <summary>Null: there was none.</summary>
    [ProtoMember(6)] public Contest? last;

    /// <summary>When the last contest was worked out, which may be long after its hour: a mark.</summary>
    [ProtoMember(7)] public long workedOut;

    /// <summary>The marks of the days whose taxes were claimed last.</summary>
    [ProtoMember(8)] public int tradeTaxDay;
    [ProtoMember(9)] public int treasureTaxDay;

    /// <summary>The mark of the day on which a contest began last.</summary>
    [ProtoMember(10)] public int contestDay;

    public float ArmPercent => armVal / 5f;

    public void AddDay(int governor)
    {
        var term = terms[governor] = terms.GetValueOrDefault(governor) ?? new();
        term.days++;
        term.longest = Math.Max(term.longest, ++run);
    }
}

[ProtoContract]
internal sealed class Term
{
    [ProtoMember(1)] public int days;
    [ProtoMember(2)] public int longest;
}

[ProtoContract]
internal sealed class Contest
{
    [ProtoMember(1)] public List<Bid> bids = [];

    /// <summary>All five, from the moment when the first begins.</summary>
    [ProtoMember(2)] public List<Bout> bouts = [];
    [ProtoMember(3)] public int revealed;

    // As they were when it began.
    [ProtoMember(4)] public long began;
    [ProtoMember(5)] public int governor;
    [ProtoMember(6)] public float armPercent;

    public bool HasBegun => bouts.Count > 0;

    /// <summary>Of one that has been fought.</summary>
    public bool HasNewGovernor => bouts[^1].winner != governor;
}

[ProtoContract]
internal sealed class Bid
{
    [ProtoMember(1)] public int place;
    [ProtoMember(2)] public int captain;
    [ProtoMember(3)] public int silver;
}

/// <summary>0: nobody was there on that side.</summary>
[ProtoContract]
internal sealed class Bout
{
    [ProtoMember(1)] public int climber;
    [ProtoMember(2)] public int waiter;
    [ProtoMember(3)] public int winner;
    [ProtoMember(4)] public string fightId = "";

    public bool WasFought => climber != 0 && waiter != 0;
    public int Loser => winner == climber ? waiter : climber;
}
