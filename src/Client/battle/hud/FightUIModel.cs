namespace Client.battle.hud;

/// <summary>Hears who comes to somebody's rescue.</summary>
public sealed class FightUIModel : Model
{
    private readonly Action<down.PkJoin> pkJoin;

    public FightUIModel(Action<down.PkJoin> pkJoin)
    {
        this.pkJoin = pkJoin;
        conn.AddEventListener(CMD.PkJoin, ResultPkJoin);
    }

    public void Dispose() => conn.RemoveEventListener(CMD.PkJoin, ResultPkJoin);

    private void ResultPkJoin(Event e)
    {
        if (e is RecvEvent recv && Errors.CheckOk(recv)) pkJoin((down.PkJoin)recv.param);
    }
}
