namespace Client.battle.hud;

/// <summary>The breath between the opening of the curtain and the first gun.</summary>
public sealed class FightBegin(Action doneFunc, Delay delay)
{
    private const float Pause = 1;

    public void ShowAni() => delay.SetTimeOut(doneFunc, Pause);
}
