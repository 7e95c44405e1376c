using Client.framework.components;
using Engine.scene;
using Engine.ui;

namespace Tests.framework;

public sealed class LinkTextTests : ClientTest
{
    [Theory]
    [InlineData("用户协议与隐私政策", 18)]   // a Chinese letter is as wide as two lines
    [InlineData("a", 1)]
    [InlineData("", 1)]
    public void A_link_is_underlined_as_far_as_it_reaches(string text, int lines)
    {
        var it = new SceneObject("link");
        it.MakeRect();
        it.Add(new Text { Value = text, Size = 15 });
        for (var i = 0; i < 2; i++) _ = new LinkText(it);   // made again, it keeps its one line
        Assert.Equal(new string('_', lines), Assert.Single(it.Children).Get<Text>()!.Value);
    }
}
