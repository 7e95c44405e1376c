using Client.battle.voyages;

namespace Client.quests.activities.views;

/// <summary>A voyage that an activity opens: how far the player has come, what drops, and the way in.</summary>
public sealed class ActFubenUI : ActView
{
    private const int ShellTab = 1;

    private readonly FubenModel pm = new();
    private readonly ActIcons drops;
    private readonly MoneyLabel money;
    private readonly XButton enterBtn, shellGetBtn;
    private readonly Text shellTxt;
    private down.FubenWatch fbdata = new();
    private Param.Fuben fuben = new();

    public ActFubenUI(SceneObject node) : base(node)
    {
        drops = new(Find("iconGroup")!, 96);
        money = new(Find("money")!);
        enterBtn = new(Find("enterBtn")!, null, ClickEnter);
        shellTxt = GetChild<Text>("shellTxt")!;
        shellGetBtn = new(Find("shellBtn")!, null, ClickGetShell);
    }

    private static down.PlayGame Player => Proxies.player.vo;
    private bool TakesTicket => fbdata.currency == 0;
    private bool LacksVip => Player.vipLevel < fuben.require_vip;
    private string VipNeeded => Txt.Format(C.c("需要VIP等级达到{0}能进入"), Style.Green(fuben.require_vip));
    private Param.Item Ticket => ItemData.Shown(fbdata.fbitemsn);

    /// <param name="status">The activity's.</param>
    public void ShowAct(int fubenid, int status, down.FubenWatch data)
    {
        if (FubenData.GetFuben(fubenid) is not { } row)
        {
            Refuse($"the unknown voyage {fubenid}");
            return;
        }
        fuben = row;
        fbdata = data;
        if (TakesTicket && !Knows([data.fbitemsn])) return;

        var bosses = FubenData.GetFubenBossNum(fuben, data.passNum);
        GetChild<Image>("view/scene")!.Picture = Proxies.res.GetRes(fuben.resid);
        Write("powerTxt", fuben.power);
        Write("txt0", data.passNum);
        Write("txt1", bosses);
        Write("timesTxt", Player.fbnum);
        ShowDrops(bosses);
        // The voyages of activities aren't paid in shells.
        shellTxt.Value = DisStyle.GetSimpleNum(Player.shell);
        shellTxt.Object.Active = false;
        shellGetBtn.SetActive(false);

        var isOpen = status == ActStatus.Open;
        var condition = isOpen ? Condition() : "";
        Write("tipsTxt", condition);
        Write("statusTxt", isOpen ? "" : status == ActStatus.Coming ? C.c("活动即将开始") : C.c("活动已结束"));
        enterBtn.SetActive(isOpen);
        money.SetActive(condition is null);
        if (condition is null) money.ShowVaule(data.cost, data.currency);
        SetActive(true);
    }

    private void ShowDrops(int bosses)
    {
        drops.Show(fuben.lost.Select(static drop => drop.id));
        foreach (var (i, icon) in drops.iconList.Index())
        {
            var needed = fuben.lost.ElementAtOrDefault(i)?.num ?? 0;
            var picture = Find("bossIcon")!.Children[i];
            var count = Find("bossTxt")!.Children[i];
            picture.Active = count.Active = needed > 0;
            count.Get<Text>()!.Value = Txt.Format("{0}", needed);
            icon.SetGray(bosses < needed);
            Style.SetGray(picture.Get<Image>()!, bosses < needed);
        }
    }

    /// <summary>Null: the price says it.</summary>
    private string? Condition() =>
        fbdata.isFirst ? C.c("首次进入免费")
        : LacksVip ? VipNeeded
        : fbdata.freenum > 0 ? Txt.Format(C.c("VIP{0}可免费进入{1}次"), Style.Green(Player.vipLevel), Style.Green(fbdata.freenum))
        : TakesTicket ? Txt.Format(C.c("需要{0}(1/{1})"), ProtobufUtils.GetName(Ticket), fbdata.fbitemNum)
        : null;

    private void ClickEnter()
    {
        if (fbdata.isFirst) OkEnter();
        else if (TakesTicket)
        {
            if (fbdata.freenum > 0 || fbdata.fbitemNum != 0) OkEnter();
            else AskForGold(Txt.Format(C.c("{0}不足，是否立即购买并进入？"), ProtobufUtils.GetName(Ticket)), Ticket.price_tongbao, BuyEnter);
        }
        else if (LacksVip) Alert.Show(VipNeeded);
        else if (Player.fbnum != 0) OkEnter();
        else AskForGold(C.c("今日进入次数已用尽"), Player.fbnumTongbao, OkEnter);
    }

    private static void AskForGold(string question, int price, Action enter) =>
        MoneyAlert.Show(question, enter, null, C.c("仍然进入"), price, CurrencyType.TYPE_TONGBAO);

    private void OkEnter() => pm.GoFuben(fuben.id, isForced: false);

    private void BuyEnter() => pm.GoFuben(fuben.id, isForced: true);

    private static void ClickGetShell() => Proxies.menu.ShowMall(0, ShellTab);
}
