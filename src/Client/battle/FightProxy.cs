namespace Client.battle;

/// <summary>The fights that the server announces. The battle view comes in a later round.</summary>
public sealed class FightProxy : Model
{
    public void Init() { }
}
