using Harbour.folk;
using messages.down;

namespace Harbour.battle;

/// <summary>Whom a captain is to fight.</summary>
/// <param name="Key">The room's own number for it, told back in the deeds: an event, a rank.</param>
/// <param name="Opponent">From <see cref="Opponents"/>. Its id is not the captain's number.</param>
public sealed record Encounter(BattleKind Kind, int Key, Fighter Opponent)
{
    /// <summary>The victor's: into the treasure hold as far as it has room, on a voyage to the booty that is picked at its end.</summary>
    public List<Booty> Drops { get; init; } = [];

    /// <summary>One of the realm who is really there, and so stands, plunders and may call for help. Null: only a fleet's likeness fights.</summary>
    public Mariner? Rival { get; private init; }

    public static Encounter With(Mariner rival) => new(BattleKind.Captain, rival.Number, Opponents.Of(rival)) { Rival = rival };
}

/// <summary>A room whose fleets or opponents can be attacked with Rob.</summary>
public interface IQuarry : IRoom
{
    /// <summary>Changes nothing: cards ask, too. It may refuse. Null: the captain sees nothing of that id here.</summary>
    Encounter? Find(Captain captain, int id);
}
