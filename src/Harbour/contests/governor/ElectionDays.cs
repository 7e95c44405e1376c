using Harbour.caribbean;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;

namespace Harbour.contests.governor;

/// <summary>Plans each day's contests for the hours of their ports.</summary>
public sealed class ElectionDays(Seats seats, Colonies colonies, Saves saves, Calendar calendar) : IHears<NewDay>, IHears<EnteringCaribbean>
{
    public void Hear(NewDay deed) => PlanToday(deed.Realm);

    /// <summary>A realm's first day has had no midnight.</summary>
    public void Hear(EnteringCaribbean deed) => PlanToday(deed.Captain.Realm);

    private void PlanToday(string realm)
    {
        if (saves.Peek<Planned>(realm)?.day >= calendar.DayMark) return;
        saves.Open<Planned>(realm).day = calendar.DayMark;
        foreach (var port in colonies.Ports)
        {
            var hour = seats.HourOf(port.id, calendar.Today);
            if (hour > calendar.Now) calendar.Plan(realm, hour, new GovernorsRound { port = port.id, round = 1 });
        }
    }

    [ProtoContract, SavedAs("contests for governorships planned")]
    private sealed class Planned
    {
        [ProtoMember(1)] public int day;
    }
}
