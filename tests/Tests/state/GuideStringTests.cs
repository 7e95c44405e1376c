using Client.boot;
using Client.framework;
using Client.framework.gui;
using Engine.ui;
using Tests.framework;

namespace Tests.state;

/// <summary>Tables lead to windows by strings such as "2-0-99".</summary>
public sealed class GuideStringTests : ClientTest
{
    private static string[] Floating => [.. Core.aniCanvas.gameObject.GetBelow<Text>().Select(static text => text.Value)];

    [Theory]
    [InlineData("3", "setup", "")]
    [InlineData("3-1-7", "setup", "")]
    [InlineData("16", "", "该功能暂未开放")]
    [InlineData("39 999 0 -3 17-1 18-3", "", "")]
    [InlineData(" x 3- 3-x 3.0 99999999999", "", "")]
    public void A_guide_string_opens_its_window_or_nothing(string guides, string window, string notice)
    {
        foreach (var guide in guides.Split(' ')) Proxies.menu.GuidMenu(guide);
        Play(.1);
        Assert.Equal((window, notice), (Panel.Front?.uiName ?? "", string.Concat(Floating)));
    }
}
