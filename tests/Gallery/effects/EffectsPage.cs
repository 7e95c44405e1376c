using Engine.layouts;
using Engine.ui;

namespace Gallery.effects;

/// <summary>Plays each effect with what the game would put into it. F5 plays it again.</summary>
public sealed class EffectsPage : GalleryPage
{
    [Case] public void Level_reached() => Play("贸易升级", ("Text_Before", "36"), ("Text_Now", "37"), ("Name", "2/贸易升级"), ("Name_Lighting", "2/贸易升级"));
    [Case] public void Trade_war() => Play("贸易战", ("img", "0/西"));
    [Case] public void Silver() => Play("获得银币");
    [Case] public void Line_of_an_award() => Play("PropAni", ("", "<color=#FFEB64FF>获得120金币</color>"));
    [Case] public void Cards_become_one() => Play("合成动画1", ("icon0", "goods_amber"), ("icon1", "goods_silk"), ("icon2", "goods_wine"), ("step2/icon", "goods_amber"));
    [Case] public void Formula() => Play("合成动画2", ("icon0", "goods_amber"), ("icon1", "goods_silk"), ("icon2", "goods_wine"), ("step2/icon", "item_compass"));
    [Case] public void Cards_in_store() => Play("合成仓库改变");
    [Case] public void City_founded() => Play("开拓城市", ("cityTxt", "1/哈瓦那"));
    [Case] public void Goods_unlocked() => Play("配方解锁", ("icon", "goods_amber"));
    [Case] public void Jewel() => Play("珠宝合成", ("icon", "item_jewel_tiara_5"));
    [Case] public void Arms() => Play("解锁纹章", ("body", "爵位图标/爵位图标_6"));
    [Case] public void Title() => Play("爵位升阶", ("body", "爵位图标/爵位图标_7"), ("name", "0/title7"));
    [Case] public void Captain_rises() => Play("升阶成功", ("body", "captain_lead13"));
    [Case] public void Captain_gains_stars() => Play("星级提升", ("Name", "0/5星船长"), ("Name_Lighting", "0/5星船长"), ("xx", "*****"));
    [Case] public void Bronze() => Play("段位升级1", ("Text_Before", "12"), ("Text_Now", "9"));
    [Case] public void Silver_rank() => Play("段位升级2", ("Text_Before", ""), ("Text_Now", ""));
    [Case] public void Gold() => Play("段位升级3", ("Text_Before", ""), ("Text_Now", ""));
    [Case] public void Platinum() => Play("段位升级4", ("Text_Before", ""), ("Text_Now", ""));
    [Case] public void Diamond() => Play("段位升级5", ("Text_Before", "102"), ("Text_Now", "88"));
    [Case] public void Treasure_found() => Play("全服秘宝寻宝");
    [Case] public void Victory() => Play("战斗胜利");
    [Case] public void Defeat() => Play("战斗失败");
    [Case] public void Iron_holds() => Play("强化成功");
    [Case] public void Iron_cracks() => Play("强化失败");
    [Case] public void New_ship() => Play("makeshipani", ("ship", "18"), ("shipname/name", "海神号"));
    [Case] public void Other_group() => Play("换位成功");
    [Case] public void Better_place() => Play("排名上升");

    /// <summary>Over and beside ships, in the world.</summary>
    [Case]
    public void In_battle_and_at_sea()
    {
        string[] names = ["开火", "被打普通", "被打暴击", "被打闪避", "被打死亡", "炮弹", "暴击", "闪避", "治疗", "光罩", "嘲讽", "复仇之种", "不死圣盾", "联合守卫", "致命狙击", "王牌克星", "战斗中动画", "钓宝中动画", "观战", "战斗中求救动画"];
        new SceneObject("eye").Add(new Camera { ClearColor = Color.Parse("#4389A8") });
        foreach (var (i, name) in names.Index()) Layouts.Build("View/Fight/Prefabs/" + name).Position = new(i % 5 * 3.4f - 6.8f, 3.6f - i / 5 * 2.5f, 0);
    }

    private void Play(string effect, params (string Child, string Content)[] contents)
    {
        var it = Layouts.Build("ani/" + effect, Stage);
        foreach (var (path, content) in contents)
        {
            var child = it.Find(path)!;
            if (child.Get<Text>() is { } text) text.Value = content;
            else
            {
                var image = child.Get<Image>()!;
                image.Picture = GameArt.Find(content) ?? Pictures.Get(content);
                if (image.Area.Width == 0) image.NaturalSize();
            }
        }
    }
}
