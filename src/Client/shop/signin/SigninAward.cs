using Engine.input;

namespace Client.shop.signin;

/// <summary>An award for each of seven days with a log-in. The server decides which one is due.</summary>
public sealed class SigninAward : Panel
{
    public static void Show() => InitPanel<SigninAward>("signinAward", LayerDistance.Lv1);

    private readonly Listening listening = new();
    private SigninAwardItem[] awardList = [];

    protected override void InitFace()
    {
        SetTitle(C.c("七日登录奖励"));
        awardList = [.. Enumerable.Range(0, Find("days").Children.Count).Select(day => new SigninAwardItem(day, Find("days").Children[day]))];
        _ = new XButton(Find("btn"), C.c("领取"), new SigninAwardModel().SignAward);
    }

    protected override void OnLive()
    {
        listening.To(Proxies.player, _ => UpdateItems(), PlayerEvent.UPDATE_SIGNAWARD);
        UpdateItems();
        SetVisible(true);
    }

    protected override void OnDead() => listening.Stop();

    private void UpdateItems()
    {
        var days = Proxies.player.vo.signlist;
        foreach (var (slot, day) in awardList.Zip(days)) slot.Show(day);
        Find("alertPoint").Active = Proxies.player.HasSignAward();
        if (!Proxies.player.HasSignAward()) SecondClick.Spare(Find("btn"));
        if ((days.Find(static day => day.num <= AwardStage.Due) ?? days.LastOrDefault()) is { } next && ActData.GetSign(next.id) is { } row)
            GetChild<Image>("image").Picture = Proxies.res.GetRes(row.resid);
    }
}

/// <summary>One day.</summary>
public sealed class SigninAwardItem : UIItem
{
    private readonly Icon icon;
    private Param.Sign? data;   // null: it shows nothing yet

    public SigninAwardItem(int idx, SceneObject slot) : base(slot)
    {
        icon = IconShelf.IconOn(Find("icon")!);
        Write("titleTxt", Txt.Format(C.c("第{0}天"), idx + 1));
    }

    public void Show(down.IdNum day)
    {
        Find("done")!.Active = day.num == AwardStage.Claimed;
        Find("due")!.Active = day.num == AwardStage.Due;
        if (data?.id == day.id) return;
        var row = ActData.GetSign(day.id) ?? new();
        data = row;
        DisStyle.ShowAwardIcons(new AwardIconVo
        {
            fbnum = row.fb_num, feiqian = row.feiqian, honor = row.honor, money = row.money, snum = row.sell_num, shelly = row.shell, vipExp = row.vip_exp,
            items = ProtobufUtils.GetItems(row.item), iconList = [icon], txtList = [GetChild<Text>("nameTxt")!],
        });
    }
}

public sealed class SigninAwardModel : Model
{
    public void SignAward() => conn.Ask<down.SignAward>(new up.SignAward(), ResultSignAward);

    private void ResultSignAward(down.SignAward answer)
    {
        Proxies.player.UpdateSign(answer.id, answer.status);
        Proxies.player.TakeAssets(answer);
    }
}
