using Harbour.battle;
using Harbour.folk;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;

namespace Harbour.contests.tournament;

/// <summary>One week of the tournament. Captains go by their numbers.</summary>
[ProtoContract, SavedAs("tournament")]
internal sealed class Season
{
    [ProtoMember(1)] public int monday;    // the mark of the week

    /// <summary>The ladders, from place 1 down.</summary>
    [ProtoMember(2)] public List<int> a = [];
    [ProtoMember(3)] public List<int> b = [];

    /// <summary>In the order of the bracket. Empty: the groups are still playing.</summary>
    [ProtoMember(4)] public List<int> eight = [];

    /// <summary>All seven from the knockout's hour on, and how many of them the clock has revealed.</summary>
    [ProtoMember(5)] public List<Match> matches = [];
    [ProtoMember(6)] public int revealed;

    public bool AreGroupsClosed => eight.Count > 0;

    public bool IsDecided => revealed > 0 && revealed == matches.Count;

    /// <summary>Null: that captain holds no place.</summary>
    public (List<int> Group, int Index)? PlaceOf(int captain) =>
        a.IndexOf(captain) is >= 0 and var inA ? (a, inA) : b.IndexOf(captain) is >= 0 and var inB ? (b, inB) : null;

    /// <summary>As documents number them.</summary>
    public int NumberOf(List<int> group) => group == a ? 1 : 2;
}

[ProtoContract]
internal sealed class Match
{
    [ProtoMember(1)] public int first;
    [ProtoMember(2)] public int second;
    [ProtoMember(3)] public int winner;
    [ProtoMember(4)] public string fightId = "";

    public int Loser => winner == first ? second : first;
}

/// <summary>What outlasts a week.</summary>
[ProtoContract, SavedAs("titles of the tournament")]
internal sealed class Titles
{
    [ProtoMember(1)] public Dictionary<int, int> byCaptain = [];
    [ProtoMember(2)] public int champion;
    [ProtoMember(3)] public int inARow;

    /// <summary>When the groups were last closed, which may be long after their time: a mark.</summary>
    [ProtoMember(4)] public long workedOut;
}

/// <summary>Deals a week's ladders when somebody first needs them.</summary>
public sealed class Seasons(Replays replays, CaptainDirectory directory, Saves saves, Calendar calendar)
{
    private const int Dealt = 80;

    /// <summary>On a false date the season of a later week may have begun. It plays on in that week.</summary>
    internal bool IsOfThisWeek(Season season) => season.monday <= calendar.WeekMark;

    internal Season Open(string realm)
    {
        var season = saves.Open<Season>(realm);
        var monday = calendar.WeekMark;
        if (season.monday >= monday) return season;

        foreach (var match in season.matches) replays.Release(realm, match.fightId);
        var pairs = directory.Folk(realm).OrderByDescending(static one => one.Power).Take(Dealt).Select(static one => one.Number).Chunk(2).ToList();
        season.a = pairs.ConvertAll(static pair => pair[0]);
        season.b = pairs.ConvertAll(static pair => pair[1]);
        season.monday = monday;
        season.eight = [];
        season.matches = [];
        season.revealed = 0;
        return season;
    }
}
