using Client.quests.tasks;
using Engine.effects;
using Engine.scene;
using Engine.ui;
using Tests.framework;

namespace Tests.channels;

public sealed class BenchTests : ClientTest
{
    [Fact]
    public void Each_button_of_the_bench_plays_its_effect()
    {
        GalleryCase.Of("Benches")[0].Open(Time);
        var buttons = Scenes.Find("Canvas")!.GetBelow<Button>().ToList();
        var idle = buttons.FindAll(button =>
        {
            var before = Playing();
            button.Clicked!();
            Play(.2);
            return Playing().IsSubsetOf(before);
        });
        Assert.Equal(["釣寶成功"], idle.Select(static button => button.Object.GetBelow<Text>().First().Value));
    }

    private static HashSet<Behaviour> Playing() => [.. Scenes.Roots.SelectMany(static root => root.GetBelow<Behaviour>()).Where(static it => it is Effect or TaskNew)];
}
