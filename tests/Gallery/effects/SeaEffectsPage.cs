using Engine.layouts;

namespace Gallery.effects;

public sealed class SeaEffectsPage : GalleryPage
{
    /// <summary>Over and beside ships, in the world.</summary>
    [Case]
    public void In_battle_and_at_sea()
    {
        string[] names = ["开火", "被打普通", "被打暴击", "被打闪避", "被打死亡", "炮弹", "暴击", "闪避", "治疗", "光罩", "嘲讽", "复仇之种", "不死圣盾", "联合守卫", "致命狙击", "王牌克星", "战斗中动画", "钓宝中动画", "观战", "战斗中求救动画"];
        new SceneObject("eye").Add(new Camera { ClearColor = Color.Parse("#4389A8") });
        foreach (var (i, name) in names.Index()) Layouts.Build("View/Fight/Prefabs/" + name).Position = new(i % 5 * 3.4f - 6.8f, 3.6f - i / 5 * 2.5f, 0);
    }
}
