namespace Client.ui;

/// <summary>Shows something to friends. It is there only where the player signs in through a network that has them.</summary>
public sealed class ShareBtn : UIItem
{
    private static readonly string[] Networks = [PlatPlugins.FACEBOOK_SIGN, PlatPlugins.QQ_SIGN, PlatPlugins.WX_SIGN];

    /// <summary>Opens the share screen of a kind.</summary>
    public static Action<int, int> Open { get; set; } = static (_, _) => Alert.ShowNotice(C.c("暂无活动，敬请期待"));

    private int type, param;

    public ShareBtn(SceneObject node) : base(node)
    {
        node.Active = CanShare;
        if (CanShare && node.Get<Button>() is { } btn) btn.Clicked = ClickHandler;
    }

    private static bool CanShare => Proxies.conf.plat.plugins.Any(Networks.Contains);

    /// <param name="type">1: a captain, 2: a ship, with its id in the tables.</param>
    public void SetData(int type, int param) => (this.type, this.param) = (type, param);

    public void ClickHandler() => Open(type, param);

    public override void SetActive(bool show)
    {
        if (CanShare) base.SetActive(show);
    }
}
