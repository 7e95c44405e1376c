using Client.boot.exit;

namespace Client.shop.help;

/// <summary>A button for each topic of the help.</summary>
public sealed class Help : Panel
{
    public static void Show() => InitPanel<Help>("help", LayerDistance.Lv1);

    protected override void InitFace()
    {
        SetTitle(C.c("帮助"));
        var buttons = Find("btnG").Children;
        for (var i = 0; i < buttons.Count; i++)
            if (HelpData.guideType.ElementAtOrDefault(i) is { } topic) _ = new HelpBtnItem(buttons[i], topic);
            else buttons[i].Active = false;
        SetVisible(true);
    }
}

/// <summary>The way to one topic.</summary>
public sealed class HelpBtnItem : UIItem
{
    /// <summary>The topics that have windows of their own.</summary>
    private const int VipTopic = 11, SummaryTopic = 12;

    private readonly Param.GuideType guideType;

    public HelpBtnItem(SceneObject btnT, Param.GuideType guideType) : base(btnT)
    {
        this.guideType = guideType;
        Log.C(guideType.name);
        _ = new XButton(btnT, guideType.name, ClickHandler);
    }

    private void ClickHandler()
    {
        if (guideType.id == VipTopic) Proxies.menu.ShowVip();
        else if (guideType.id == SummaryTopic) ExitGame.Show();
        else HelpIntro.Show(guideType.id);
    }
}
