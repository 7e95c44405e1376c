namespace Client.battle.voyages;

/// <summary>Asks about the dungeon voyages, and begins one. Each window has a model of its own.</summary>
public sealed class FubenModel : Model
{
    public Action? resultUI;
    public Action<down.FubenWatch>? resultWatch;

    /// <summary>Null: no list has come yet.</summary>
    public down.FubenUI? fubenUI { get; private set; }

    public void FubenUI() => conn.Fetch(CMD.FubenUI, ResultFubenUI, new up.FubenUI());

    public void FubenWatch(int fubenid) => conn.Fetch(CMD.FubenWatch, ResultFubenWatch, new up.FubenWatch { fubenid = fubenid });

    /// <param name="isForced">The player has agreed to buy the ticket that is missing.</param>
    public void GoFuben(int fubenid, bool isForced) => conn.Fetch(CMD.GoFuben, ResultGoFuben, new up.GoFuben { fubenid = fubenid, isForced = isForced });

    /// <summary>Null: that voyage is locked.</summary>
    public down.FubenUI.FubenInfo? GetFubenData(int id) => fubenUI?.fubenlist.Find(info => info.fubenid == id);

    private void ResultFubenUI(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        fubenUI = (down.FubenUI)recv.param;
        (Proxies.player.vo.fbnum, Proxies.player.vo.fbnumTongbao) = (fubenUI.fbnum, fubenUI.fbnumTongbao);
        resultUI?.Invoke();
    }

    private void ResultFubenWatch(RecvEvent recv)
    {
        if (Errors.CheckOk(recv)) resultWatch?.Invoke((down.FubenWatch)recv.param);
    }

    private static void ResultGoFuben(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.GoFuben)recv.param;
        Proxies.player.UpdateAssets(answer);
        if (answer.zone is { } zone) Proxies.player.ChangeZone(zone);
    }
}
