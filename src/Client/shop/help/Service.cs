using Client.boot.feedback;
using Client.shop.codes;
using Engine.device;

namespace Client.shop.help;

/// <summary>The ways to the operator: its social pages, its gift codes, a report, and the players' group.</summary>
public sealed class Service : Panel
{
    public static void Show() => InitPanel<Service>("service", LayerDistance.Lv1);

    private static string qqNum => Settings.Current.GroupNumber;

    protected override void InitFace()
    {
        SetTitle(C.c("联系客服"));
        (string Button, Action Click)[] ways =
        [
            ("weibo", static () => Jump("weibo")), ("weixin", static () => Jump("wechat")), ("facebook", static () => Jump("facebook")),
            ("gift", Gift.Show), ("btnRepot", Bao.Show), ("group/btnCopy", ClickCopyQQ),
        ];
        foreach (var (button, click) in ways) _ = new XButton(Find(button), null, click);
        Write("t2", C.c("点击上方图标，关注我们即可获得：") + "\n"
            + C.c("【<color=#FFFFFFFF>独家礼包</color>】【<color=#FFFFFFFF>最新资讯</color>】【<color=#FFFFFFFF>实用攻略</color>】【<color=#FFFFFFFF>优质客服</color>】"));
        Write("group/qqNumTxt", qqNum);
        Find("group").Active = qqNum.Length > 0;
        SetVisible(true);
    }

    protected override void OnLive()
    {
        Proxies.player.AddEventListener(PlayerEvent.GIFT_UPDATE, GiftUpdate);
        GiftUpdate(null);
    }

    protected override void OnDead() => Proxies.player.RemoveEventListener(PlayerEvent.GIFT_UPDATE, GiftUpdate);

    private void GiftUpdate(Event? _) => Find("giftPointer").Active = Proxies.player.vo.hintAwardCode;

    private static void Jump(string page)
    {
        if (!Device.Current.OpenAddress($"{Settings.Current.WebHost}/vorn/jump/{page}/{Proxies.conf.plat.appid}")) Alert.ShowNotice(C.c("没有浏览器能打开这一页"));
    }

    private static void ClickCopyQQ()
    {
        Device.Current.Clipboard = qqNum;
        Alert.ShowNotice(C.c("复制成功"));
    }
}
