using Client.world.market;

namespace Client.caribbean.market;

/// <summary>Asks a Caribbean market, and books what it pays.</summary>
public sealed class CaribExchangeModel(Panel window) : WindowModel(window)
{
    public Action<List<down.SellInfo>> UpdateShip = static _ => { };

    /// <summary>What the market said last; sales keep its needNum current.</summary>
    public down.ExEnterYY data { get; private set; } = new();

    public void ExEnterYY(Action done) => Ask<down.ExEnterYY>(new up.ExEnterYY { cityid = Proxies.player.vo.zone?.cityid ?? 0 }, answer =>
    {
        data = answer;
        done();
    });

    public void ExSellYY() => Sell(isForced: false);

    public void ExSellYYForced() => Sell(isForced: true);

    private void Sell(bool isForced) => conn.AskQuietly<down.ExSellYY>(new up.ExSellYY { isForced = isForced }, ResultExSellYY, ExchangeModel.SellRefused);

    private void ResultExSellYY(down.ExSellYY answer)
    {
        var award = Proxies.player.UpdateAssets(answer);
        Proxies.ani.ShowAward(award);
        Proxies.ani.ShowMoneyAni(award.money);
        data.needNum = answer.needNum;
        Proxies.ship.UpdateCargo(answer.updateShip);
        ExchangeModel.ShowBonuses(
            (C.c("船长技能额外获利{0}银币"), answer.kungfuProfit), (C.c("VIP额外获利{0}银币"), answer.vipProfit), (C.c("加勒比额外获利{0}银币"), answer.yyProfit),
            (C.c("城主额外获利{0}银币"), answer.governorProfit), (C.c("纹章额外获利{0}银币"), answer.badgeProfit));
        UpdateShip(answer.updateShip);
    }
}
