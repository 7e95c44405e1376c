using Engine.layouts;

namespace Gallery.framework;

/// <summary>The frame that all windows share, from the smallest to the largest.</summary>
public sealed class WindowPage : ClientPage
{
    [Case] public void Smallest() => Show("提示", "700 400");
    [Case] public void Usual() => Show("船长信息", "1480 880");
    [Case] public void Largest() => Show("加勒比海域爭霸賽", "1800 980");
    [Case] public void High_and_narrow() => Show("船长", "700 980");

    private static void Show(string title, string size) => Layouts.BuildText($"""
        <window title="{title}" size="{size}">
          <row gap="24"><panel style="sunk"/><panel style="raised"/></row>
        </window>
        """, Client.framework.Core.uiCanvas.gameObject);
}
