using Client.battle.ranking;

namespace Client.quests.activities.views;

/// <summary>A tier, or a place of a ranking.</summary>
public sealed class ActSalesUIItem(SceneObject row) : RankIcon(row)
{
    private const string Break = "\n";
    private const int GoldTab = 1;

    private readonly ActIcons icons = new(row.Find("iconGroup")!, 68);
    private readonly XButton btn0 = new(row.Find("btn0")!, null, ClickGuide), btn1 = new(row.Find("btn1")!);

    public void Show(down.IActEntry act, down.IActTier tier, Action clickGet)
    {
        ShowKind(isTier: true, isLit: false);
        Write("tier/numTxt", tier.num);
        icons.Show(tier);
        btn1.SetAction(clickGet);
        ShowStatus(act, tier);
    }

    public void ShowStatus(down.IActEntry act, down.IActTier tier)
    {
        // What is bought or spent before the start doesn't count.
        var isToDo = act.status == ActStatus.Open && tier.status is not (AwardStage.Due or AwardStage.Claimed);
        var lacking = Style.SetColor(Txt.Format("{0}", Math.Max(0, (long)tier.num - tier.total)), Style.extraNum);
        Write("statusTxt", tier.status switch
        {
            AwardStage.Due => C.c("可领取"),
            AwardStage.Claimed => C.c("已领取"),
            _ => isToDo ? Txt.Format(GetAlert(act.type), lacking) + Break + C.c("即可领取") : "",
        });
        Find("glow")!.Active = tier.status == AwardStage.Due;
        Find("doneSp")!.Active = tier.status == AwardStage.Claimed;
        btn1.SetActive(tier.status == AwardStage.Due);
        btn0.SetActive(isToDo);
    }

    public void ShowRank(int type, down.IActPlace place)
    {
        ShowRank(place.rank);
        ShowKind(isTier: false, isLit: place.rolename == Proxies.player.vo.name);
        icons.Show(place);
        Write("statusTxt", string.Join(Break, GetAlert2(type, place)));
    }

    private void ShowKind(bool isTier, bool isLit)
    {
        Find("tier")!.Active = isTier;
        Find("glow")!.Active = isLit;
        Find("doneSp")!.Active = false;
        if (isTier) Find("rankIcon")!.Active = Find("rankTxt")!.Active = false;
        btn0.SetActive(false);
        btn1.SetActive(false);
    }

    private static void ClickGuide() => Proxies.menu.ShowMall(GoldTab, 0);

    private static string GetAlert(int type) => type switch
    {
        ActType.TopupDay => C.c("今日再充值{0}金币"),
        ActType.CostDay => C.c("今日再消费{0}金币"),
        ActType.TopupMulti => C.c("再充值{0}金币"),
        ActType.CostMulti => C.c("再消费{0}金币"),
        _ => "",
    };

    private static IEnumerable<string> GetAlert2(int type, down.IActPlace place)
    {
        yield return Txt.Format(C.c("当前第{0}名"), place.rank);
        if (type == ActType.RankByProfit) yield return Txt.Format(C.c("当前获利:{0}银币"), place.id);
        if (type == ActType.RankByCaptain)
            yield return DisStyle.GetQualityName(place.id == 0 ? Markup.Plain(place.rolename) : CaptainData.GetCommando(place.id)?.name ?? "", place.quality);
        yield return DisStyle.GetRoleName(place.rolename, place.server);
    }
}
