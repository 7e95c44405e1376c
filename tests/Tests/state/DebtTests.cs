using System.Reflection;
using Client.boot;
using Client.framework;
using Client.framework.gui;
using Client.net;
using Client.state;
using Engine.ui;
using Protocol;
using Tests.framework;

namespace Tests.state;

/// <summary>The router, and what a player can touch already though it isn't built yet.</summary>
public sealed class DebtTests : ClientTest
{
    private static string[] Floating => [.. Core.aniCanvas.gameObject.GetBelow<Text>().Select(static text => text.Value)];

    [Fact]
    public void Every_way_on_the_list_of_debts_says_so()
    {
        foreach (var name in MenuProxy.Debts)
        {
            var way = typeof(MenuProxy).GetMethods(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
                .Single(it => it.Name == name && it.IsDefined(typeof(MenuProxy.NotYetAttribute)));
            way.Invoke(Proxies.menu, new object?[way.GetParameters().Length]);
            Play(.1);
            Assert.True(Floating.Any(static text => text.Contains(Errors.ReadError(Status.NotYet))), $"{name} leads somewhere: take its mark away.");
            Play(6);
        }
    }

    [Theory]
    [InlineData("3", "setup", "")]
    [InlineData("3-1-7", "setup", "")]
    [InlineData("16", "", "该功能暂未开放")]
    [InlineData("39 43 0 -3 17-1 18-3", "", "")]
    [InlineData(" x 3- 3-x 3.0 99999999999", "", "")]
    public void A_guide_string_opens_its_window_or_nothing(string guides, string window, string notice)
    {
        foreach (var guide in guides.Split(' ')) Proxies.menu.GuidMenu(guide);
        Play(.1);
        Assert.Equal((window, notice), (Panel.Front?.uiName ?? "", string.Concat(Floating)));
    }
}
