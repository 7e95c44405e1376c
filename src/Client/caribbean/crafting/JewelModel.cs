namespace Client.caribbean.crafting;

public sealed class JewelModel : Model
{
    public void JewelCombo(int id, List<up.IdNum> stocklist) =>
        conn.Claim<down.JewelCombo>(new up.JewelCombo { id = id, stocklist = stocklist }, static answer => Proxies.ani.ShowJewellery(answer.product));

    public void BadgeCombo(int id, List<up.IdNum> stocklist) =>
        conn.Ask<down.BadgeCombo>(new up.BadgeCombo { id = id, stocklist = stocklist }, static answer =>
        {
            // First, because the window redraws when the depot changes.
            Proxies.carib.data?.openBadge = answer.openBadge;
            Proxies.player.TakeAssets(answer);
            Proxies.ani.ShowBadge(answer.product);
        });
}
