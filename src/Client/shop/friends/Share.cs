using Client.channels;

namespace Client.shop.friends;

/// <summary>Every share begins here. Where a social app signs players in, this window hands it the invitation card.</summary>
public sealed class Share : Panel
{
    private const string QQ = "QQ", WeiXin = "WeiXin";

    private static readonly string[] reslist = ["shippic_29", "captain_lead14", "shippic_21"];

    /// <param name="type">What is shared, and <paramref name="param"/> which one: a captain, a ship.</param>
    public static void Show(int type, int param)
    {
        if (Proxies.plat.HasSign(PlatPlugins.QQ_SIGN) || Proxies.plat.HasSign(PlatPlugins.WX_SIGN)) InitPanel<Share>("share", LayerDistance.Lv2);
        else if (PlatData.GetShare(type, param) is { } row)
        {
            Proxies.plat.Share(row.url, row.quote);
            Proxies.task.CompleteShare(false);
            // No app takes it from here: the player hands the card on.
            if (ShareCapture.GetSharePic(Proxies.player.vo.inviteCode) is { } card)
                Alert.Show(C.c("分享图片已经保存到:") + "\n" + Markup.Plain(card), titleLabel: C.c("分享"));
        }
        else Log.C($"未找到类型{type} 参数{param}的分享");
    }

    private string? imgPath;   // null: there is no card

    protected override void InitFace()
    {
        Target("qqBtn0", QQ, ImageShare.Friend);
        Target("qqBtn1", QQ, ImageShare.Zone);
        Target("wxBtn0", WeiXin, ImageShare.Friend);
        Target("wxBtn1", WeiXin, ImageShare.Zone);
        SetVisible(true);
    }

    private void Target(string button, string app, int scene) => _ = new XButton(Find(button), null, () =>
    {
        Proxies.task.CompleteShare(false);
        if (Proxies.plat.Adapter(app) is { } adapter) new ImageShare(adapter).Share(imgPath!, scene);
    });

    protected override void OnLive()
    {
        var code = Proxies.player.vo.inviteCode;
        Write("t1", Markup.Plain(code));
        imgPath = ShareCapture.GetSharePic(code);

        var isQQ = Proxies.conf.accountPlat == PlatPlugins.QQ_SIGN;
        var canShare = imgPath is not null && Proxies.plat.Adapter(isQQ ? QQ : WeiXin) is not null;
        Find("qqBtn0").Active = Find("qqBtn1").Active = canShare && isQQ;
        Find("wxBtn0").Active = Find("wxBtn1").Active = canShare && !isQQ;
        Find("txt0").Active = Find("txt1").Active = canShare;
        Write("txt1", isQQ ? C.c("空间") : C.c("朋友圈"));

        var img = GetChild<Image>("img");
        img.Picture = Proxies.res.GetRes(ObjectUtils.GetRandom(reslist)!);
        img.KeepsShape = true;
    }
}
