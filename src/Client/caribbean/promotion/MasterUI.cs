namespace Client.caribbean.promotion;

/// <summary>The player's own captain rises by titles and badges.</summary>
public sealed class MasterUI : UIItem
{
    private readonly Text introTxt;
    private readonly TitleFace face;
    private readonly List<(Icon Icon, Param.FormulaBadge Badge)> iconList = [];

    public MasterUI(SceneObject node, Text introTxt) : base(node)
    {
        this.introTxt = introTxt;
        face = new TitleFace(Find("nameImg")!, Find("titleImg")!);
        foreach (var (place, badge) in Find("icons")!.Children.Zip(YuanyangData.GetCaribBadge()))
        {
            iconList.Add((new Icon(place, 80, 80), badge));
            iconList[^1].Icon.ShowData(new down.UpdateItem { itemsn = badge.product });
        }
        _ = new XButton(Find("btn")!, null, static () => Proxies.menu.ShowTitle());
    }

    public void Show()
    {
        var me = Proxies.player.vo;
        Write("nameTxt", DisStyle.GetRoleName(me.name, me.server, color: false));
        foreach (var (icon, badge) in iconList) icon.SetGray(!Proxies.carib.IsBadgeOpen(badge.id));
        face.Show(me.titleId, enabled: true);
        Find("commoner")!.Active = me.titleId == 0;
        introTxt.Value = YuanyangData.GetTitle(me.titleId + 1)?.intro2 ?? "";
    }
}
