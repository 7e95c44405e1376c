namespace Client.state.events;

/// <summary>The battle view comes and goes.</summary>
public static class FightEvent
{
    public const string FIGHT_SHOW = "FightShow";
    public const string FIGHT_CLOSE = "FightClose";
    public const string PK_LOSE = "PK_LOSE";
}
