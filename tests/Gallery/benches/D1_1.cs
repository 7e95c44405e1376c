using Client.boot;
using Client.data;
using Client.quests.tasks;
using Client.state;
using Engine.ui;

namespace Gallery.benches;

/// <summary>The bench of the effects: each method plays the one that it is named after, with sample values.</summary>
public sealed class D1_1 : Behaviour
{
    private const int SampleGoods = 12, SampleItem = 152;   // places in their tables

    private SceneObject canvas;

    private static AniProxy Ani => Proxies.ani;

    protected override void OnAwake()
    {
        canvas = Scenes.Find("Canvas")!;
        canvas.IsKept = Object.IsKept = true;
    }

    /// <param name="parent">Null: it stands in the world.</param>
    public SceneObject GetAni(string path, SceneObject? parent = null) => Ani.GetAni(path, parent);

    public void 贸易战胜利() => GetAni("Prefabs/ani/贸易战", canvas).Find("img")!.Get<Image>()!.Picture = Proxies.lang.GetSprite("0", "西");

    public void 开拓城市()
    {
        foreach (var city in CityData.cityList.Where(static city => city.is_entry == 1)) Ani.ShowOpenCity(city.id);
    }

    public void 爵位升阶()
    {
        foreach (var title in YuanyangData.title) Ani.ShowTitle(title.id);
    }

    public void 贸易升级() => Ani.ShowLvUp(1, 4);
    public void 技能升级() => Ani.ShowSkillUp(1, 4);
    public void VIP升级() => Ani.ShowVipUp(1, 4);
    public void 排名提升() => Ani.ShowDareUp(1, 4);
    public void 星级船长() => Ani.ShowCaptainQualityAni(3, 0);
    public void 货物解锁() => Ani.ShowUnlockGoods(GoodsData.goodsList[SampleGoods].id);
    public void 珠宝合成() => Ani.ShowJewellery(ItemData.itemList[SampleItem].id);

    public void 悬赏任务()
    {
        // Only new ones are announced, and only once.
        Proxies.task.rewardTask.ForEach(static task => task.isNew = true);
        TaskNew.Show(Proxies.task.rewardTask, null);
    }

    /// <summary>Has no effect of its own.</summary>
    public void 钓宝成功() { }

    public void 战斗胜利() => Ani.ShowWin();
    public void 战斗失败() => Ani.ShowLose();
    public void 全服秘宝() => Ani.ShowXunbaoRareAni();
    public void 强化成功() => Ani.ShowStrengthen(1);
    public void 强化失败() => Ani.ShowStrengthen(-1);
    public void 段位升级() => Ani.ShowRankUP(5, 10, 2);
}
