using Harbour.folk;
using Harbour.state;
using Microsoft.Extensions.DependencyInjection;

namespace Harbour.battle;

/// <summary>A captain attacks what they see. The rooms that have fleets and opponents say who that is.</summary>
public sealed class Robbery(Battles battles, CaptainDirectory directory, IServiceProvider harbour) : IRoom
{
    /// <summary>From this level on players may fight each other.</summary>
    private const int Seasoned = 30;

    // Asked late: they are rooms, too, and some need this one.
    private IQuarry[] Quarries => field ??= [.. harbour.GetServices<IRoom>().OfType<IQuarry>()];

    public down.Rob Rob(Captain captain, up.Rob ask)
    {
        var encounter = Target(captain, ask.id);
        if (Berth.IsInCaribbean(captain.Seen.zone)) throw new Refusal(Status.WrongPlace);   // teams fight there
        battles.Begin(captain, encounter);
        return new() { id = ask.id };
    }

    /// <summary>An attack at sea, from a client that waits for no answer.</summary>
    public void RobQuick(Captain captain, up.RobQuick ask) => Rob(captain, new up.Rob { id = ask.id });

    public bool CanRob(Captain captain, int id)
    {
        try { return Target(captain, id) is not null; }
        catch (Refusal) { return false; }
    }

    internal Encounter Target(Captain captain, int id)
    {
        battles.RefuseIfFighting(captain);
        if (id == directory.Of(captain).Number) throw new Refusal(Status.Oneself);
        var encounter = Quarries.Select(quarry => quarry.Find(captain, id)).FirstOrDefault(static found => found is not null) ?? throw new Refusal(Status.NoTarget);
        if (encounter.Rival is not { } rival) return encounter;

        if (rival.Camp == captain.Camp && !Berth.IsInCaribbean(captain.Seen.zone)) throw new Refusal(Status.SameCamp);
        // A battle would close the window in which they pick the booty of a voyage.
        if (battles.IsFighting(rival) || rival.State.rawTreasure.Count > 0) throw new Refusal(Status.TheyAreBusy);
        if (!rival.IsFolk && Math.Min(captain.Level, rival.Level) < Seasoned) throw new Refusal(Status.BothMustBeSeasoned);
        return encounter;
    }
}
