namespace Client.quests.activities.views;

/// <summary>How much gold was spent or bought, and what of it comes back.</summary>
[Patchable]
public sealed class ActRebateUI(SceneObject node, ActModel pm) : ActView(node)
{
    private const int ShareSize = 70;

    private readonly MoneyLabel m0 = new(node.Find("m0")!), m1 = new(node.Find("m1")!);
    private readonly XButton btn = new(node.Find("btn")!);

    public void ShowAct(down.IActEntry act, List<down.RebateInfo> awardlist)
    {
        if (awardlist is not [var info, ..])
        {
            Refuse("a rebate without its record");
            return;
        }
        // On the wire 0.53 is a little less, and the floor would make 52 % of it.
        var share = Math.Clamp(Math.Round(decimal.CreateSaturating(info.proportion), 4), 0, int.MaxValue);
        var rebate = (long)(share * info.num);
        var isForSpending = act.type == ActType.CostRebate;
        Write("titleTxt", Txt.Format(isForSpending ? C.c("全场消费金币，次日通过邮件返还{0} {1}") : C.c("充值金币，可立即领取{0} {1}"),
            Style.SetColor(CurrencyType.GetName(info.currency), Style.prominent),
            Style.SetColor(Style.SetSize($"{(long)(share * 100)}%", ShareSize), Style.extraNum)));
        Write("t0", isForSpending ? C.c("今日花费") : C.c("已充值"));
        Write("t1", isForSpending ? C.c("明日可返") : C.c("返利"));
        m0.ShowTongbao(info.num);
        m1.SetActive(true);
        m1.ShowVaule(rebate, info.currency);
        btn.SetActive(!isForSpending && rebate > 0);
        btn.SetAction(() => ClickGetAward(act));
        SetActive(true);
    }

    private void ClickGetAward(down.IActEntry act)
    {
        if (IsNewbie(act)) pm.NewbieRebateAward(act.id, answer => AwardDone(act, answer.awardlist));
        else pm.TimedRebateAward(act.id, answer => AwardDone(act, answer.awardlist));
    }

    private void AwardDone(down.IActEntry act, List<down.RebateInfo> awardlist) => ShowAct(act, awardlist);
}
