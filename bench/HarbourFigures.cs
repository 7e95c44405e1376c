/*
 * Runs the harbour's server inside this process and times its folk, its log-ins and its beats.
 * Every harbour opened here shares one data folder and one hand-moved clock, so each finds the
 * captains that the first one saved, and time passes only where the code advances it. Requests go
 * in through Send as packed bytes, and the answers end in Nowhere. Each harbour is disposed before
 * the next opens, and the folder goes last.
 */
using Gallery;
using Gallery.harbour;
using Harbour;
using Harbour.folk;
using Harbour.net;
using Harbour.ready;
using Protocol;
using up = messages.up;

namespace Bench;

/// <summary>What the harbour costs inside the game's process, with its saves in a file, the folk in place and 300 captains saved.</summary>
public sealed class HarbourFigures : IMeasure
{
    private const int Saved = 300, LogIns = 9, Beats = 500;

    private static readonly Limit OfABeat = new(1);

    private readonly ManualTime time = new();

    public IEnumerable<Figure> Measure()
    {
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        ReadyHarbour Open() => new(time, settings => settings with { DataFolder = folder });

        string role;
        using (var first = Open())
        {
            role = first.NewCaptain(Ready.Veteran);
            for (var i = 0; i < Saved; i++) first.NewCaptain(Ready.Newcomer, name: $"sailor{i}");
            // The sum asks every fleet for its power, so none can stay unmade if they are made on
            // demand.
            var folk = Timing.Milliseconds(() => first.Get<Turns>().Take(() => first.Get<CaptainDirectory>().Folk(first.Realm.Id).Sum(static one => one.Power)));
            yield return new Figure("all fleets of a realm's folk, made from its seed", folk, "ms");
        }

        // Each in a harbour that has just opened and has had the time that a player takes to sign in.
        (double Settling, double LogIn) ComeBack(TimeSpan away)
        {
            // Advanced while no harbour is open, so the next one finds the whole absence behind
            // it.
            time.Advance(away);
            using var harbour = Open();
            // The order counts: the first beat runs before the log-in, and its work is timed as
            // settling.
            return (Timing.Milliseconds(() => harbour.Get<GameServer>().Beat()), Timing.Milliseconds(() => Send(harbour, new Nowhere(), role, new up.PlayGame())));
        }
        // Month and minute take turns, nine of each, so a slow spell of the machine is less likely
        // to hit only one kind.
        var returns = Enumerable.Range(0, LogIns).Select(_ => (Month: ComeBack(TimeSpan.FromDays(30)), Minute: ComeBack(TimeSpan.FromMinutes(1)))).ToArray();
        var (month, minute) = (returns.Min(static it => it.Month.LogIn), returns.Min(static it => it.Minute.LogIn));
        yield return new Figure("settling a month, while the player signs in", returns.Select(static it => it.Month.Settling).Order().ElementAt(LogIns / 2), "ms");
        // The ratio is what is limited: 3 ms against 2 ms is 1.5 and passes, 5 ms against 2 ms is
        // 2.5 and misses.
        yield return new Figure("log-in after a month away, beside one after a minute", month, "ms", month / minute) { Limit = Limit.Times(2) };

        using (var harbour = Open())
        {
            var link = new Nowhere();
            Send(harbour, link, role, new up.PlayGame());
            var (beat, written) = Beat(harbour, folder);
            yield return new Figure("a beat of a realm, its player in port", beat, "ms") { Limit = OfABeat };
            yield return new Figure($"written in {Beats} such beats", written, "bytes") { Limit = Limit.Nothing };

            // The same captain and link go on from port to sea, so these two have to follow the
            // beats in port.
            Send(harbour, link, role, new up.LeavePort());
            Send(harbour, link, role, new up.SceneDone());
            yield return new Figure("a beat of a realm, its player at sea", Beat(harbour, folder).Time, "ms") { Limit = OfABeat };
        }
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>The middle one of many, and how much SQLite's journal has grown in all of them.</summary>
    private (double Time, long Written) Beat(ReadyHarbour harbour, string folder)
    {
        // A new FileInfo each time, because one that has been read keeps its old length.
        long Journal() => new FileInfo(Path.Combine(folder, "harbour.db-wal")).Length;
        double One()
        {
            time.Advance(Harbour.time.Beat.Pause);
            return Timing.Milliseconds(harbour.Get<GameServer>().Beat);
        }

        // An uncounted beat first: what the log-in or the departure left to do is then not taken
        // for the cost of a steady beat.
        One();
        var before = Journal();
        // The tuple is filled from left to right, so the journal is read again only after all 500
        // beats. The middle one is number 250 of the sorted times, counted from 0.
        return (Enumerable.Range(0, Beats).Select(_ => One()).Order().ElementAt(Beats / 2), Journal() - before);
    }

    /// <summary>
    /// The type's name serves as the command, "PlayGame" for instance. Packing is part of the time
    /// where a Send is timed.
    /// </summary>
    private static void Send(ReadyHarbour harbour, ILink link, string role, object ask) =>
        harbour.Get<GameServer>().Receive(link, BinaryCodec.PackMsg(new Packet { cmd = ask.GetType().Name, msg = ask, roleid = role }));

    private sealed class Nowhere : ILink
    {
        public void Send(byte[] frame) { }
        public void Close() { }
    }
}
