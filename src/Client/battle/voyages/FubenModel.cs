namespace Client.battle.voyages;

/// <summary>Asks about the dungeon voyages, and begins one. Each window has a model of its own.</summary>
public sealed class FubenModel : Model
{
    public Action? resultUI;
    public Action<down.FubenWatch>? resultWatch;

    /// <summary>Null: no list has come yet.</summary>
    public down.FubenUI? fubenUI { get; private set; }

    public void FubenUI() => conn.Ask<down.FubenUI>(new up.FubenUI(), ResultFubenUI);

    public void FubenWatch(int fubenid) => conn.Ask<down.FubenWatch>(new up.FubenWatch { fubenid = fubenid }, ResultFubenWatch);

    /// <param name="isForced">The player has agreed to buy the ticket that is missing.</param>
    public void GoFuben(int fubenid, bool isForced) =>
        conn.AskQuietly<down.GoFuben>(new up.GoFuben { fubenid = fubenid, isForced = isForced }, ResultGoFuben, static refusal =>
        {
            // The last voyage's settlement may have been lost on its way, and no other voyage begins before it is made.
            var vo = Proxies.player.vo;
            if (refusal.status == Status.Busy && vo.rawTreasure.Count > 0) Proxies.menu.ShowFubenBooty(vo.treasure, vo.rawTreasure);
            else Errors.ShowGameError(refusal.status);
        });

    /// <summary>Null: that voyage is locked.</summary>
    public down.FubenUI.FubenInfo? GetFubenData(int id) => fubenUI?.fubenlist.Find(info => info.fubenid == id);

    private void ResultFubenUI(down.FubenUI answer)
    {
        fubenUI = answer;
        Proxies.player.vo.fbnum = answer.fbnum;
        Proxies.player.vo.fbnumTongbao = answer.fbnumTongbao;
        resultUI?.Invoke();
    }

    private void ResultFubenWatch(down.FubenWatch answer) => resultWatch?.Invoke(answer);

    private static void ResultGoFuben(down.GoFuben answer)
    {
        Proxies.player.UpdateAssets(answer);
        if (answer.zone is { } zone) Proxies.player.ChangeZone(zone);
    }
}
