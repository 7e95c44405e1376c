namespace Client.world.market;

/// <summary>Asks the market, and books what it answers. Its rows about holds are no ships, so the asset update passes them over.</summary>
public sealed class ExchangeModel : Model
{
    public Action<List<down.SellInfo>> UpdateShip = static _ => { };
    public Action<List<down.BuyInfo>> UpdateBuy = static _ => { };

    /// <summary>Where the goods of a camp can be sold.</summary>
    public static string SellsOnlyAbroad(int camp) =>
        Txt.Format(Errors.ReadError(Errors.ERROR_EX_SELL_ZONE), CampType.GetCampName(camp == CampType.CAMP_N ? CampType.CAMP_W : CampType.CAMP_N));

    public void ExEnter(Action<down.ExEnter> exEnterDone, Action refused) =>
        conn.Ask(new up.ExEnter { cityid = Proxies.player.vo.zone?.cityid ?? 0 }, exEnterDone, refused);

    public void ExBuy(int goodsid)
    {
        Log.C($"buy goods {goodsid}");
        conn.Ask<down.ExBuy>(new up.ExBuy { goodsid = goodsid }, ResultExBuy);
    }

    public void ExUnlock(int goodsid, int currency) => conn.Claim<down.ExUnlock>(new up.ExUnlock { goodsid = goodsid, currency = currency }, answer =>
    {
        Proxies.goods.UpdateOpen(answer.openGoods);
        UpdateBuy(answer.updateBuy);
    });

    public void ExSell() => conn.AskQuietly<down.ExSell>(new up.ExSell(), ResultExSell, SellRefused);

    internal static void SellRefused(RecvEvent refusal)
    {
        if (refusal.status == Errors.ERROR_EX_SELL_ZONE) Alert.ShowNotice(SellsOnlyAbroad(Proxies.player.vo.zone?.sceneid ?? 0));
        else Errors.ShowGameError(refusal.status);
    }

    private void ResultExBuy(down.ExBuy answer)
    {
        ShowBonuses((C.c("船长技能节省{0}银币"), answer.saving));
        Proxies.ship.UpdateCargo(answer.updateShip);
        Proxies.player.TakeAssets(answer);
        UpdateShip(answer.updateShip);
        UpdateBuy(answer.updateBuy);
        Proxies.sound.ShowSound(SoundType.m16);
    }

    private void ResultExSell(down.ExSell answer)
    {
        var award = Proxies.player.UpdateAssets(answer);
        Proxies.ani.ShowAward(award);
        Proxies.ani.ShowMoneyAni(award.money);
        ShowBonuses((C.c("船长技能额外获利{0}银币"), answer.kungfuProfit), (C.c("VIP额外获利{0}银币"), answer.vipProfit),
            (C.c("加勒比额外获利{0}银币"), answer.yyProfit), (C.c("纹章额外获利{0}银币"), answer.badgeProfit));
        Proxies.ship.UpdateCargo(answer.updateShip);
        UpdateShip(answer.updateShip);
        if (Proxies.player.IsNewbie()) Proxies.notice.NoticeToChat(C.c("新手教学阶段不能获得贸易经验，请先完成主线任务"));
    }

    /// <summary>Those above 0 float up and go into the chat.</summary>
    public static void ShowBonuses(params (string Text, int Silver)[] bonuses)
    {
        List<string> lines = [.. bonuses.Where(static bonus => bonus.Silver > 0).Select(static bonus => Txt.Format(bonus.Text, bonus.Silver))];
        if (lines.Count == 0) return;
        Proxies.ani.ShowPropAni(lines.ConvertAll(line => new PropItem(PropAniType.Type4, line)));
        Proxies.notice.NoticeToChat(lines);
    }
}
