using Engine.layouts;
using Tests.engine;

namespace Tests.assets;

public class EffectTests : EngineTest
{
    /// <summary>Those that end on their own, with the children that the game fills.</summary>
    public static TheoryData<string, string> Ending => new()
    {
        { "贸易升级", "Text_Before Text_Now Name Name_Lighting" }, { "贸易战", "img" }, { "合成仓库改变", "ani/0 ani/5" }, { "开拓城市", "cityTxt" },
        { "配方解锁", "icon" }, { "珠宝合成", "icon" }, { "解锁纹章", "body" }, { "段位升级1", "Text_Before Text_Now" }, { "段位升级5", "Text_Before Text_Now" },
        { "升阶成功", "body" }, { "爵位升阶", "name body" }, { "全服秘宝寻宝", "" }, { "战斗胜利", "" }, { "战斗失败", "" }, { "强化成功", "" }, { "强化失败", "" },
        { "星级提升", "Name Name_Lighting xx" }, { "换位成功", "" }, { "排名上升", "" },
    };

    [Theory, MemberData(nameof(Ending))]
    public void An_effect_has_what_the_game_fills_and_is_gone_in_time(string name, string children)
    {
        var it = Layouts.Build("Prefabs/ani/" + name);
        foreach (var path in children.Split(' ', StringSplitOptions.RemoveEmptyEntries)) Assert.NotNull(it.Find(path));

        Play(1);
        Assert.False(it.IsDestroyed);
        Play(3);
        Assert.True(it.IsDestroyed);
    }

    [Fact]
    public void The_new_ship_says_once_that_it_is_over_and_waits_to_be_removed()
    {
        var (it, ends) = (Layouts.Build("Prefabs/ani/makeship/makeshipani"), 0);
        it.Find("ship")!.Get<Client.framework.components.AniEventBehaviour>()!.AddEventListener("END", _ => ends++);
        Play(5);
        Assert.Equal(1, ends);
        Assert.False(it.IsDestroyed);
    }

    [Fact]
    public void A_later_step_leaves_the_first_one_alone_until_it_begins()
    {
        var it = Layouts.BuildText("""<panel color="#FFFFFF" size="10"><Move from="100 0" for=".5" ease="linear"/><Move to="0 50" at="1" for=".5" ease="linear"/></panel>""");
        Frame();
        Assert.True(it.Position.X > 80);
        Play(.8);
        Assert.Equal(0, it.Position.X, .01);
        Play(1);
        Assert.Equal(-50, it.Position.Y, .01);
    }
}
