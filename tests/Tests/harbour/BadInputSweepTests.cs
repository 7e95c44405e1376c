using System.Collections.Concurrent;
using Harbour;
using Harbour.battle;
using Harbour.folk;
using Harbour.net;
using Harbour.ready;
using Harbour.saves;
using Protocol;

namespace Tests.harbour;

/// <summary>
/// Sends every served command what no client of ours would, as the veteran, wherever a captain can be. It grows with the rooms by
/// itself; a failure names the request, which a test of the room can then repeat.
/// </summary>
public sealed class BadInputSweepTests
{
    private const int TriesForEachField = 6, MostTries = 24;
    private const ushort NotHere = 15;

    /// <summary>Where the captain begins, and what leads on from there: requests, and what the harbour does itself.</summary>
    private static readonly (string Name, string Port, object[] Way)[] Places =
    [
        ("in port", "不来梅", []),
        ("on the sea", "不来梅", [new up.LeavePort(), new up.SceneDone()]),
        ("in the passage", "公海东口", [new up.LeavePort(), new up.SceneDone(), new up.ArrivePort { cityid = 1 }, new up.SceneDone()]),
        ("in the Caribbean", "哈瓦那", []),
        ("on a voyage", "不来梅", [new up.GoFuben { fubenid = 1 }, new up.SceneDone()]),
        ("at the plunder of a battle", "不来梅", [new up.LeavePort(), new up.SceneDone(), (Action<TestHarbour, Captain>)BeatTheWeakest, new up.PkAniEnd()]),
    ];

    /// <summary>Of those whom no visitor has robbed yet.</summary>
    private static void BeatTheWeakest(TestHarbour harbour, Captain captain) => harbour.Get<Battles>().Begin(captain, Encounter.With(
        harbour.Get<CaptainDirectory>().Folk(captain.Realm).Where(static one => one.Fleet.Any(ship => one.CargoOf(ship) is { num: > 0 })).MinBy(static one => one.Power)!));

    [Fact]
    public void Whatever_a_request_holds_it_is_refused_or_has_a_sound_result()
    {
        var faults = new ConcurrentBag<string>();
        Parallel.ForEach(Places, place =>
        {
            var time = new ManualTime();
            using var harbour = new TestHarbour(TestPlayer.Harbour with { Clock = time, Chance = new Random(1), NewCaptains = new(Ready.Veteran) });
            Visitor? veteran = null;
            foreach (var (i, command) in harbour.Get<Handlers>().Served.Order(StringComparer.Ordinal).Index())
            {
                veteran ??= Arrive(harbour, $"v{i}", place.Port, place.Way);
                var before = harbour.With(veteran.Role, static captain => Records.Encode(captain.Seen));
                if (Try(harbour, time, veteran.Role, command) is { } fault) faults.Add($"{place.Name}: {fault}");
                harbour.Log.Clear();

                // Making a captain takes longer than all the requests, so one serves until a command has left its mark, or the plunder is over.
                var isPlunderOver = veteran.Link.Frames.Any(static frame => frame.Record is down.ChooseEnd);
                if (!isPlunderOver && harbour.With(veteran.Role, captain => before.SequenceEqual(Records.Encode(captain.Seen)))) continue;
                harbour.Server.Left(veteran.Link);
                veteran = null;
            }
        });
        Assert.True(faults.IsEmpty, string.Join("\n\n", faults.Order().Take(6)));
    }

    private sealed record Visitor(string Role, TestLink Link);

    private static Visitor Arrive(TestHarbour harbour, string name, string port, object[] way)
    {
        var role = harbour.Role(name);
        var link = harbour.Play(role);
        // After the log-in, which begins nowhere but in Europe.
        harbour.With(role, captain => harbour.Get<ReadyCaptains>().Begin(captain, new Beginning(At: port)));
        foreach (var step in way)
            if (step is Action<TestHarbour, Captain> deed) harbour.With(role, captain => deed(harbour, captain));
            else Assert.Equal(Status.OK, harbour.Server.Ask(role, step).Status);
        Assert.DoesNotContain(link.Frames, static frame => frame.Record is down.PkEnd { isSelectbooty: false });
        return new(role, link);
    }

    /// <summary>Null: the command has stood it.</summary>
    private static string? Try(TestHarbour harbour, ManualTime time, string role, string command)
    {
        var type = CMD.RequestType(command)!;
        var requests = harbour.With(role, captain => new BadRequests(captain.Seen, new Random(CMD.IdOf(command))));
        string? Logged() => harbour.Log.Find(static line => line.Contains("Exception"));

        // At least twice: what may be done once is asked for again.
        for (var i = 0; i < Math.Clamp(type.GetProperties().Length * TriesForEachField, 2, MostTries); i++)
        {
            var ask = requests.Make(type);
            var status = harbour.Server.Ask(role, ask).Status;
            var fault = Logged() ?? (status == Status.OK ? harbour.With(role, Unsound) : null);
            if (fault != null || status == Status.ServerFailed) return $"{command} {BadRequests.Describe(ask)}: {fault}";
            if (status == NotHere && i >= TriesForEachField) break;
        }
        time.Advance(Harbour.time.Beat.Pause);
        harbour.Server.Beat();
        if (harbour.Get<Saves>().Strayed() is [var save, ..]) return $"{command} or its beat has changed the {save} without opening it";
        return Logged() is { } later ? $"the beat after {command}: {later}" : null;
    }

    private static string? Unsound(Captain captain)
    {
        var state = captain.Seen;
        object[] records = [state, .. state.itemlist, .. state.shiplist, .. state.shiplist.Select(static ship => ship.cargo).OfType<object>(), .. state.captainlist, .. state.treasure];
        foreach (var record in records)
            foreach (var field in Numbers.GetOrAdd(record.GetType(), NumbersOf))
                if (Convert.ToInt64(field.GetValue(record)) < 0) return $"{record.GetType().Name}.{field.Name} is {field.GetValue(record)}";

        var fleet = state.masterList.FindAll(static id => id != 0);
        return fleet.Count == 0 || fleet.Intersect(state.shiplist.Select(static ship => ship.shipid)).Count() != fleet.Count ? $"the fleet is [{string.Join(' ', fleet)}]" : null;
    }

    private static readonly ConcurrentDictionary<Type, System.Reflection.PropertyInfo[]> Numbers = [];

    private static System.Reflection.PropertyInfo[] NumbersOf(Type record) =>
        [.. record.GetProperties().Where(static field => (field.PropertyType == typeof(int) || field.PropertyType == typeof(long)) && field.Name != nameof(down.PlayGame.serverTimezone))];
}
