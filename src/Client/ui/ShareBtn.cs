namespace Client.ui;

/// <summary>Shows something to friends. It is there only where the player's network has them.</summary>
public sealed class ShareBtn : UIItem
{
    private int type, param;

    public ShareBtn(SceneObject node) : base(node)
    {
        node.Active = Proxies.plat.CanShare();
        if (node is { Active: true } && node.Get<Button>() is { } btn) btn.Clicked = ClickHandler;
    }

    /// <param name="type">1: a captain, 2: a ship, with its id in the tables.</param>
    public void SetData(int type, int param) => (this.type, this.param) = (type, param);

    public void ClickHandler() => Proxies.menu.ShowShare(type, param);

    public override void SetActive(bool show)
    {
        if (Proxies.plat.CanShare()) base.SetActive(show);
    }
}
