namespace Client.contests.governor;

/// <summary>A bid for a place in the contest.</summary>
public sealed class CompeteJoin : Panel
{
    private const int stepMoney = 10000;

    /// <param name="info">Null: the place is empty.</param>
    public static void Show(int pos, down.Competitor? info, CompeteModel pm)
    {
        var window = InitPanel<CompeteJoin>("carib/competeJoin", LayerDistance.Lv2);
        window.pos = pos;
        window.info = info;
        window.pm = pm;
    }

    private int pos, limitCost, bid;
    private down.Competitor? info;
    private CompeteModel pm;
    private MoneyLabel money;
    private XButton exitBtn;

    protected override void InitFace()
    {
        Write("ruleTxt", C.c(" ·如果你的出价被超过，系统会通过邮件退还报名费") + "\r\n" + C.c("·竞争城主所有战斗均不消耗物资"));
        money = new MoneyLabel(Find("money"), Find("moneyTxt"));
        exitBtn = new XButton(Find("buttons/exitBtn"), null, () => pm.CompeteExit());
        _ = new XButton(Find("buttons/okBtn"), null, () => pm.CompeteJoin(pos, bid));
        _ = new XButton(Find("page/nextBtn"), null, () => Offer((long)bid + stepMoney));
        _ = new XButton(Find("page/prevBtn"), null, ClickReduce);
    }

    protected override void OnLive()
    {
        limitCost = YuanyangData.GetCompeteCost(pos);
        Write("roleTxt", info is null ? C.c("无", "person") : Markup.Plain(info.rolename));
        money.ShowMoney(info?.price ?? 0);
        money.transform.Active = info is not null;
        if (info is null) money.txt!.Value = C.c("无");
        Offer((long)(info?.price ?? limitCost) + stepMoney);
        exitBtn.SetActive(pm.data.isJoined);
        SetVisible(true);
    }

    private void Offer(long silver)
    {
        bid = int.CreateSaturating(silver);
        Write("page/txt", bid);
    }

    private void ClickReduce()
    {
        var lower = bid - stepMoney;
        if (lower <= info?.price) Alert.ShowNotice(C.c("出价必须高于当前报名者"));
        else if (lower <= limitCost) Alert.ShowNotice(C.c("已达到最低出价"));
        else Offer(lower);
    }
}
