using Harbour.folk;

namespace Harbour.battle;

public enum BattleKind { Captain, Pirate, OnVoyage, Boss, RankingMatch, Tournament, Siege, Ladder, Hunt, WorldBoss }

/// <summary>A battle has been decided. Told for each player who fought in it.</summary>
public sealed record Fought(Captain Captain, BattleKind Against, bool HasWon) : CaptainsDeed(Captain);

/// <summary>The battle is decided and its account goes out: the fleet stands, and what the outcome changes is saved with it.</summary>
/// <param name="Key">The <see cref="Encounter"/>'s.</param>
/// <param name="Rival">Null: nobody of the realm is in the battle on the other side.</param>
/// <param name="Win">A <see cref="Protocol.codes.Verdict"/>, for this captain.</param>
public sealed record BattleBegan(Captain Captain, BattleKind Against, int Key, Mariner? Rival, int Win) : CaptainsDeed(Captain)
{
    /// <summary>The share of the other side's life that was taken, from 0 to 1.</summary>
    public double Damage { get; init; }
}

/// <summary>The player has left the battle, or logs in after it. What is pushed now follows ShowExpEnd.</summary>
public sealed record BattleOver(Captain Captain, BattleKind Against, int Key, Mariner? Rival, int Win) : CaptainsDeed(Captain)
{
    public bool HasAttacked { get; init; }
    public bool WasOfTeams { get; init; }

    /// <summary>The treasure that has changed hands.</summary>
    public List<down.Booty> Plundered { get; init; } = [];

    /// <summary>What the attacker got beside that.</summary>
    public List<down.Booty> Drops { get; init; } = [];
}

/// <summary>The captain has called for help, or help has come: others see the fleet's new <see cref="Battles.StateOf"/>.</summary>
public sealed record DistressChanged(Captain Captain) : CaptainsDeed(Captain);

/// <summary>The captain has answered another one's call. HasWon: the one who called wins the battle.</summary>
public sealed record CameToHelp(Captain Captain, Mariner Caller, bool HasWon) : CaptainsDeed(Captain);

/// <summary>The captain looks on at a battle of others, which takes about so long.</summary>
public sealed record Watches(Captain Captain, TimeSpan Time) : CaptainsDeed(Captain);
