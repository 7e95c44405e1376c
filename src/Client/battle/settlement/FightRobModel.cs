namespace Client.battle.settlement;

/// <summary>Asks for pieces of booty. What lies where then is told to both sides alike.</summary>
public sealed class FightRobModel(Action<down.ChooseInfo, down.ChooseInfo> chooseUpdate) : Model
{
    public void Init() => conn.AddEventListener(CMD.ChooseUpdate, ResultChooseUpdate);
    public void Dispose() => conn.RemoveEventListener(CMD.ChooseUpdate, ResultChooseUpdate);

    public void GoodsChoose(int id) => conn.Ask<down.GoodsChoose>(new up.GoodsChoose { id = id });
    public void GoodsUndo(int id) => conn.Ask<down.GoodsUndo>(new up.GoodsUndo { id = id });

    private void ResultChooseUpdate(Event e)
    {
        if (e is RecvEvent { param: down.ChooseUpdate holds } recv && Errors.CheckOk(recv)) chooseUpdate(holds.fighter1 ?? new(), holds.fighter2 ?? new());
    }
}
