using Harbour.folk;
using Harbour.mail;
using Harbour.ready;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean.ladder;

/// <summary>Where a captain stands on the ladder. The rank counts over all dans.</summary>
public sealed record Rung(Mariner Who, int Points, int Rank, Param.TtPoint Dan);

/// <summary>What the ladder remembers of a player.</summary>
[ProtoContract, SavedAs("ladder")]
internal sealed class Climb
{
    [ProtoMember(1)] public int points;
    [ProtoMember(2)] public bool hasFoughtThisWeek;

    /// <summary>Captains by their numbers. 0: none.</summary>
    [ProtoMember(3)] public int opponent;
    [ProtoMember(4)] public int lastOpponent;
    [ProtoMember(5)] public int lastWin;

    /// <summary>So many free matches were fought on the day of that mark.</summary>
    [ProtoMember(6)] public int day;
    [ProtoMember(7)] public int matches;
}

/// <summary>The order of a realm's ladder, and the end of its week.</summary>
public sealed class LadderStandings(CaptainDirectory directory, Letters letters, GameData tables, Saves saves, Calendar calendar) : IHears<NewHour>, IHears<MadeReady>
{
    private const int FolkInDiamond = 20, DiamondStep = 70;
    private const int WeekEndsAt = 4, DaysOfAWeek = 7;

    /// <summary>Above 1, the lower dans hold more of the folk than the higher ones.</summary>
    private const double Crowding = 1.3;

    /// <summary>One victory short of gold.</summary>
    private const int VeteransPoints = 1940;

    public Param.TtPoint Diamond => tables.tt_point[^1];

    public Param.TtPoint DanOf(int points) => tables.tt_point.Last(dan => dan.point[0] <= points);

    /// <summary>The best first. With equal points the folk were there before.</summary>
    public List<Rung> Of(string realm)
    {
        var folk = directory.Folk(realm);
        var all = folk.OrderByDescending(static one => one.Power).Select((one, place) => (Who: one, Points: PointsOfTheFolk(place, folk.Count)))
            .Concat(directory.Players(realm).Select(static player => (Who: player, Points: player.Peek<Climb>()?.points ?? 0)));
        return [.. all.OrderByDescending(static row => row.Points).Select((row, i) => new Rung(row.Who, row.Points, i + 1, DanOf(row.Points)))];
    }

    public void Hear(MadeReady deed)
    {
        if (deed.Ready == Ready.Veteran) deed.Captain.Keeps<Climb>().points = VeteransPoints;
    }

    public void Hear(NewHour hour)
    {
        // Who flies eastward misses hours, and with a clock that is set back they strike twice.
        var over = calendar.WeekMark - (hour.At is { DayOfWeek: DayOfWeek.Sunday, Hour: >= WeekEndsAt } ? 0 : DaysOfAWeek);
        if (saves.Peek<Weeks>(hour.Realm)?.settled >= over) return;
        var weeks = saves.Open<Weeks>(hour.Realm);
        // In a realm that has noted no week yet, the last one may have been settled at its hour.
        var isDue = weeks.settled != 0 || hour.At is { DayOfWeek: DayOfWeek.Sunday, Hour: WeekEndsAt };
        weeks.settled = over;
        if (isDue) Settle(hour.Realm);
    }

    private void Settle(string realm)
    {
        // Lining up the folk builds all their fleets: not for a realm in which nobody climbs.
        if (!directory.Players(realm).Any(static player => player.Peek<Climb>() is not null)) return;
        var ladder = Of(realm);
        foreach (var rung in ladder)
        {
            if (rung.Who.Player is not { } captain || captain.Peek<Climb>() is null) continue;
            var climb = captain.Keeps<Climb>();
            if (climb.hasFoughtThisWeek && rung.Dan != tables.tt_point[0]) Reward(captain, rung, ladder.Take(rung.Rank).Count(other => other.Dan == rung.Dan));
            climb.points = rung.Dan.point[0];
            climb.hasFoughtThisWeek = false;
        }
    }

    private void Reward(Captain captain, Rung rung, int placeInDan)
    {
        var items = rung.Dan != Diamond ? rung.Dan.season_item : tables.tt_diamond.Last(band => band.rank[0] <= rung.Rank).season_item;
        letters.Send(captain, new Letter(LetterDoc.LadderWeek) { Param = new() { id = rung.Dan.id, num = placeInDan }, Award = Award.Things(items) });
    }

    /// <param name="place">By power, from 0.</param>
    private int PointsOfTheFolk(int place, int count) => place < FolkInDiamond
        ? Diamond.point[0] + (FolkInDiamond - place) * DiamondStep
        : (int)(Diamond.point[0] * Math.Pow((count - place) / (count - FolkInDiamond + 1.0), Crowding));

    [ProtoContract, SavedAs("weeks of the ladder")]
    private sealed class Weeks
    {
        [ProtoMember(1)] public int settled;    // the mark of the last one
    }
}
