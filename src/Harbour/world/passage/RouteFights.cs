using Harbour.battle;
using Harbour.folk;
using Harbour.mainui;
using Protocol.data;

namespace Harbour.world.passage;

/// <summary>Whom a captain can fight in the passage and on a voyage, and what a battle there does to the fleets on the route.</summary>
public sealed class RouteFights(GameData tables, CaptainDirectory directory, Routes routes, PassageLanes lanes, Opponents opponents, Battles battles)
    : IQuarry, ISighting, IHears<BattleBegan>, IHears<DistressChanged>, IHears<BattleOver>, IHears<Watches>
{
    /// <summary>In the passage from anywhere, since the fleet sails on while a card is open. On a voyage one after the other.</summary>
    public Encounter? Find(Captain captain, int id)
    {
        if (lanes.Sighted(captain, id) is { } fleet) return Encounter.With(fleet.Who);
        if (Waiting(captain, id) is not { } opponent) return null;
        var isOnVoyage = Crossing.IsOnVoyage(captain);
        if (isOnVoyage && Crossing.Of(captain)!.opponents[0].id != id) throw new Refusal(Status.WrongPlace);
        return new Encounter(isOnVoyage ? BattleKind.OnVoyage : BattleKind.Pirate, id, FighterOf(opponent, captain)) { Drops = opponent.drops };
    }

    public down.SceneWatch? CardOf(Captain captain, int id) =>
        Waiting(captain, id) is { } opponent ? Opponents.CardOf(FighterOf(opponent, captain), opponent.power) : null;

    public void Hear(BattleBegan deed)
    {
        var captain = deed.Captain;
        if (Crossing.Of(captain) is null) return;
        var crossing = captain.Keeps<Crossing>();
        var opponent = IsOurs(deed.Against) ? crossing.opponents.Find(it => it.id == deed.Key) : null;

        routes.Halt(captain, deed.Against == BattleKind.OnVoyage ? opponent?.x : null);
        Show(directory.Of(captain));
        if (deed.Rival is { IsFolk: true } rival) Show(rival);

        if (opponent is null) return;
        if (deed.Win == Verdict.Won) crossing.wonFights++;
        else crossing.lostFights++;
        if (IsGone(deed.Against, deed.Win)) crossing.opponents.Remove(opponent);
    }

    public void Hear(DistressChanged deed) => Show(directory.Of(deed.Captain));

    /// <summary>The captain's own fleet waits until its client asks to sail on.</summary>
    public void Hear(BattleOver deed)
    {
        if (IsGone(deed.Against, deed.Win)) deed.Captain.Tell(new down.EventEnd { id = deed.Key });
        if (deed.Rival is not { IsFolk: true } rival) return;
        if (deed.Win == Verdict.Won) lanes.Withdraw(rival);
        else lanes.Mark(rival, 0);
    }

    /// <summary>Its client asks to sail on as soon as it has seen enough.</summary>
    public void Hear(Watches deed)
    {
        if (!Crossing.IsInPassage(deed.Captain)) return;
        routes.Halt(deed.Captain);
        lanes.Mark(directory.Of(deed.Captain), AOIType.TYPE_WATCH);
    }

    private static bool IsOurs(BattleKind kind) => kind is BattleKind.Pirate or BattleKind.OnVoyage;

    // One who stayed on a voyage would be attacked again at once, for ever.
    private static bool IsGone(BattleKind kind, int win) => kind == BattleKind.OnVoyage || kind == BattleKind.Pirate && win == Verdict.Won;

    private static Waylayer? Waiting(Captain captain, int id) => Crossing.Of(captain)?.opponents.Find(it => it.id == id);

    private down.Fighter FighterOf(Waylayer opponent, Captain against) =>
        opponents.Of(opponent.id, tables.name.Find(opponent.name)!, opponent.ships, opponent.power, against.Level);

    private void Show(Mariner fleet)
    {
        var (type, sos) = battles.StateOf(fleet);
        lanes.Mark(fleet, type, sos);
    }
}
