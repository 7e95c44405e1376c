using Client.boot.exit;

namespace Client.shop.help;

/// <summary>A button for each topic of the help.</summary>
public sealed class Help : Panel
{
    /// <summary>The topics that have windows of their own.</summary>
    private const int VipTopic = 11, SummaryTopic = 12;

    public static void Show() => InitPanel<Help>("help", LayerDistance.Lv1);

    protected override void InitFace()
    {
        SetTitle(C.c("帮助"));
        var buttons = Find("btnG").Children;
        for (var i = 0; i < buttons.Count; i++)
            if (HelpData.guideType.ElementAtOrDefault(i) is { } topic) _ = new XButton(buttons[i], topic.name, () => Open(topic.id));
            else buttons[i].Active = false;
        SetVisible(true);
    }

    private static void Open(int topic)
    {
        if (topic == VipTopic) Proxies.menu.ShowVip();
        else if (topic == SummaryTopic) ExitGame.Show();
        else HelpIntro.Show(topic);
    }
}
