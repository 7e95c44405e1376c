using Client.world.sea.places;

namespace Client.battle.voyages;

/// <summary>The settlement after a voyage. The server decides every move, and answers with the stacks that changed.</summary>
public sealed class FubenBootyModel : Model
{
    /// <summary>The changed stacks of the booty, and of the hold.</summary>
    public Action<List<down.Booty>, List<down.Booty>>? UpdateTreasure;

    public void TreasureChoose(params List<int> idList) => conn.Fetch(CMD.TreasureChoose, ResultTreasureChoose, new up.TreasureChoose { idlist = idList });

    public void TreasureUndo(int id) => conn.Fetch(CMD.TreasureUndo, ResultTreasureUndo, new up.TreasureUndo { id = id });

    public void TreasureTransfer(List<int> idList) => conn.Fetch(CMD.TreasureTransfer, ResultTreasureTransfer, new up.TreasureTransfer { idlist = idList });

    public void TreasureEnd() => conn.Fetch(CMD.TreasureEnd, ResultTreasureEnd, new up.TreasureEnd());

    private void ResultTreasureChoose(RecvEvent recv)
    {
        if (Errors.CheckOk(recv) && recv.param is down.TreasureChoose answer) UpdateTreasure?.Invoke(answer.updateRawTreasure, answer.updateTreasure);
    }

    private void ResultTreasureUndo(RecvEvent recv)
    {
        if (Errors.CheckOk(recv) && recv.param is down.TreasureUndo answer) UpdateTreasure?.Invoke(answer.updateRawTreasure, answer.updateTreasure);
    }

    private void ResultTreasureTransfer(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.TreasureTransfer)recv.param;
        UpdateTreasure?.Invoke(answer.updateRawTreasure, []);
        Proxies.player.TakeAssets(answer);
    }

    private static void ResultTreasureEnd(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var (end, vo) = ((down.TreasureEnd)recv.param, Proxies.player.vo);
        (vo.treasure, vo.rawTreasure) = (end.treasure, end.rawTreasure);
        _ = new TreasureTips();
        if (!Proxies.player.IsNewbie())
        {
            FubenEnd.Show(end.fubenid, end.leftBoss, end.oldPassNum, end.passNum);
            return;
        }
        Panel.CloseLv(LayerDistance.Lv1);
        FubenEnd.FubenEndDialog(end.leftBoss);
    }
}
