using Client.world.sea.places;

namespace Client.battle.voyages;

/// <summary>The settlement after a voyage. The server decides every move, and answers with the stacks that changed.</summary>
public sealed class FubenBootyModel : Model
{
    /// <summary>The changed stacks of the booty, and of the hold.</summary>
    public Action<List<down.Booty>, List<down.Booty>>? UpdateTreasure;

    public void TreasureChoose(params List<int> idList) =>
        conn.Ask<down.TreasureChoose>(new up.TreasureChoose { idlist = idList }, ResultTreasureChoose);

    public void TreasureUndo(int id) => conn.Ask<down.TreasureUndo>(new up.TreasureUndo { id = id }, ResultTreasureUndo);

    public void TreasureTransfer(List<int> idList) =>
        conn.Ask<down.TreasureTransfer>(new up.TreasureTransfer { idlist = idList }, ResultTreasureTransfer);

    public void TreasureEnd() => conn.Ask<down.TreasureEnd>(new up.TreasureEnd(), ResultTreasureEnd);

    private void ResultTreasureChoose(down.TreasureChoose answer) => Take(answer.updateRawTreasure, answer.updateTreasure);

    private void ResultTreasureUndo(down.TreasureUndo answer) => Take(answer.updateRawTreasure, answer.updateTreasure);

    private void ResultTreasureTransfer(down.TreasureTransfer answer)
    {
        Take(answer.updateRawTreasure, []);
        Proxies.player.TakeAssets(answer);
    }

    // The player's own lists follow each move, since the end of the settlement may be lost on its way.
    private void Take(List<down.Booty> raw, List<down.Booty> held)
    {
        Apply(raw, Proxies.player.vo.rawTreasure);
        Apply(held, Proxies.player.vo.treasure);
        UpdateTreasure?.Invoke(raw, held);
    }

    private static void Apply(List<down.Booty> changes, List<down.Booty> stacks)
    {
        foreach (var change in changes)
        {
            var place = stacks.FindIndex(stack => stack.id == change.id);
            if (place < 0) stacks.Add(change);
            else stacks[place] = change;
        }
        stacks.RemoveAll(static stack => stack.count == 0);
    }

    private static void ResultTreasureEnd(down.TreasureEnd end)
    {
        Proxies.player.vo.treasure = end.treasure;
        Proxies.player.vo.rawTreasure = end.rawTreasure;
        Proxies.map.Announce();   // an order given on the voyage has waited for this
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
