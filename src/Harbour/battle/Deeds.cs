namespace Harbour.battle;

public enum Opponent { Captain, Pirate, OnVoyage, Boss, RankingMatch, Tournament, Siege, Ladder, Hunt }

/// <summary>A battle has been decided. Told for each player who fought in it.</summary>
public sealed record Fought(Captain Captain, Opponent Against, bool HasWon) : CaptainsDeed(Captain);
