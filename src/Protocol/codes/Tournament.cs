namespace Protocol.codes;

/// <summary>How far the week's tournament is.</summary>
public static class TournamentStage
{
    public const int None = 0, Groups = 1, Knockout = 2, Finished = 3;
}

/// <summary>How far a match of the knockout is.</summary>
public static class MatchStage
{
    public const int NotBegun = 0, Running = 1, Decided = 2;
}
