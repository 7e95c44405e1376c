using Harbour.battle;
using Harbour.saves;
using Harbour.state;
using Harbour.time;
using ProtoBuf;
using Protocol.data;
using Protocol.rules;

namespace Harbour.fleet;

/// <summary>All ships learn while time passes, those that are laid up, too: at each interval of play, and for some hours after it.</summary>
public sealed class IdleTraining(GameData tables, Battles battles, Calendar calendar) : IRoom, IHears<Beat>, IHears<LoggingIn>
{
    private const int Hour = 3600;

    private int Interval => tables.Setting("hang_interval");

    public void Hear(Beat beat)
    {
        // A client takes over a battle's result when its windows close, and would forget what ships have learned meanwhile.
        foreach (var captain in beat.Here)
            if (!battles.IsFighting(captain)) Train(captain);
    }

    public void Hear(LoggingIn deed) => Train(deed.Captain);

    private void Train(Captain captain)
    {
        var now = calendar.Mark;
        var taughtUntil = captain.Peek<Lessons>()?.taughtUntil ?? 0;
        if (taughtUntil != 0 && now - taughtUntil < Interval) return;

        // Nothing is owed for the time before ships learned so.
        var passed = taughtUntil == 0 ? 0 : now - taughtUntil;
        var most = captain.Vip.hang_time * Hour;
        var count = Math.Min(passed, most) / Interval;
        captain.Keeps<Lessons>().taughtUntil = passed is 0 || passed > most ? now : taughtUntil + count * Interval;

        var exp = count * IdleExp.Of(tables.level.Find(captain.Level), captain.Vip);
        foreach (var ship in captain.State.shiplist) captain.Fleet.Train(ship, exp);
    }

    [ProtoContract, SavedAs("idle training")]
    private sealed class Lessons
    {
        /// <summary>A mark of the calendar.</summary>
        [ProtoMember(1)] public long taughtUntil;
    }
}
