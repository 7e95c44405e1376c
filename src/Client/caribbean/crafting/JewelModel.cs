namespace Client.caribbean.crafting;

public sealed class JewelModel : Model
{
    public void JewelCombo(int id, List<up.IdNum> stocklist) => conn.Fetch(CMD.JewelCombo, ResultJewelCombo, new up.JewelCombo { id = id, stocklist = stocklist });
    public void BadgeCombo(int id, List<up.IdNum> stocklist) => conn.Fetch(CMD.BadgeCombo, ResultBadgeCombo, new up.BadgeCombo { id = id, stocklist = stocklist });

    private static void ResultJewelCombo(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.JewelCombo)recv.param;
        Proxies.player.TakeAssets(answer);
        Proxies.ani.ShowJewellery(answer.product);
    }

    private static void ResultBadgeCombo(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.BadgeCombo)recv.param;
        // First, because the window redraws when the depot changes.
        Proxies.carib.data?.openBadge = answer.openBadge;
        Proxies.player.TakeAssets(answer);
        Proxies.ani.ShowBadge(answer.product);
    }
}
