namespace Client.state;

// The effects of assets/effects, filled with what happened. Each ends by itself, and several may play at once.
public sealed partial class AniProxy
{
    private const int SpriteOrder = 6, NoLevel = -1, FewestStarsShown = 3, Held = 1;
    private const string TitleArms = "ui/爵位图标";

    /// <param name="parent">Null: it stands in the world.</param>
    public SceneObject GetAni(string path, SceneObject? parent = null)
    {
        var effect = Layouts.Build(path, parent);
        foreach (var child in effect.Children)
            if (child.Get<Sprite>() is { } sprite) sprite.Order = SpriteOrder;
        effect.Position = default;
        effect.Scale = System.Numerics.Vector3.One;
        return effect;
    }

    public void ShowLvUp(int lastLv, int currLv) => ShowUp(lastLv, currLv, "贸易升级");
    public void ShowVipUp(int lastLv, int currLv) => ShowUp(lastLv, currLv, "VIP升级");
    public void ShowSkillUp(int lastLv, int currLv) => ShowUp(lastLv, currLv, "技能升级");

    /// <param name="lastLv">-1: only the new rank is shown.</param>
    public void ShowDareUp(int lastLv, int currLv) => ShowUp(lastLv, currLv, "排名提升");

    /// <summary>Cards become one.</summary>
    public void ShowCombo1(List<Param.Item> list, Param.Item result) => new ComboAni().ShowCombo1(OverAll("合成动画1"), list, result);

    /// <summary>The parts of a formula do.</summary>
    public void ShowCombo2(List<Param.Item> list, Param.Item result) => new ComboAni().ShowCombo1(OverAll("合成动画2"), list, result);

    public void ShowOpenCity(int cityid)
    {
        if (CityData.GetCityById(cityid) is not { } city) return;
        Put(OverAll("开拓城市"), "cityTxt", Proxies.lang.GetSprite("1", city.name)).NaturalSize();
    }

    public void ShowUnlockGoods(int newGoods)
    {
        if (newGoods != 0 && GoodsData.GetGoodsById(newGoods) is { } goods) Put(OverWindows("配方解锁"), "icon", Proxies.res.GetRes(goods.resid));
    }

    public void ShowJewellery(int itemsn) => Put(OverWindows("珠宝合成"), "icon", Proxies.res.GetRes(ItemData.Shown(itemsn).resid));

    public void ShowBadge(int itemsn)
    {
        Log.C("解锁纹章" + itemsn);
        Put(OverWindows("解锁纹章"), "body", Arms(YuanyangData.formulaBadge.FirstOrDefault(row => row.product == itemsn)?.id ?? 0));
    }

    /// <param name="rid">The ladder's dan that was reached.</param>
    /// <param name="rank">0: that dan has no ranks.</param>
    public void ShowRankUP(int rid, int oldRank, int rank)
    {
        if (!Layouts.Exists("段位升级" + rid)) return;
        var effect = OverWindows("段位升级" + rid);
        if (effect.Find("Text_Before") is not null) FromTo(effect, rank == 0 ? null : oldRank, rank == 0 ? null : rank);
    }

    public void ShowUpCapacity(string bodyResid) => Put(OverWindows("升阶成功"), "body", Proxies.res.GetRes(bodyResid));

    public void ShowTitle(int titleid)
    {
        var effect = OverWindows("爵位升阶");
        Put(effect, "name", Proxies.lang.GetSprite("0", "title" + titleid));
        Put(effect, "body", Arms(titleid));
    }

    public void ShowXunbaoRareAni() => OverAll("全服秘宝寻宝");

    /// <param name="num">How many cards are dealt.</param>
    public void ShowComboDepotChange(int num)
    {
        var cards = OverAll("合成仓库改变").Find("ani")!;
        while (cards.Children.Count > Math.Max(0, num)) cards.Children[cards.Children.Count - 1].DestroyNow();
    }

    public void ShowWin() => OverAll("战斗胜利");
    public void ShowLose() => OverAll("战斗失败");
    public void ShowStrengthen(int ending) => OverAll(ending == Held ? "强化成功" : "强化失败");

    /// <param name="q">The captain's stars; one or two are no cause for a feast.</param>
    public void ShowCaptainQualityAni(int q, int capacity)
    {
        if (q < FewestStarsShown) return;
        var effect = OverAll("星级提升");
        Headline(effect, Proxies.lang.GetSprite("0", capacity == CapacityType.LEGEND ? "传奇船长" : q + "星船长"));
        effect.Write("xx", new string('*', q));
    }

    private void LevelChanged(Event e) => ShowLvUp(((PlayerEvent)e).lastLv, ((PlayerEvent)e).currLv);
    private void VipChanged(Event e) => ShowVipUp(((PlayerEvent)e).lastLv, ((PlayerEvent)e).currLv);

    private void CampProfitEnd(Event e)
    {
        var winner = ((down.CampProfitEnd)((RecvEvent)e).param).campid;
        Put(OverAll("贸易战"), "img", Proxies.lang.GetSprite("0", winner == CampType.CAMP_W ? "西" : "北"));
    }

    private void ShowUp(int lastLv, int currLv, string name)
    {
        var effect = OverAll("贸易升级");
        FromTo(effect, lastLv == NoLevel ? null : lastLv, currLv);
        Headline(effect, Proxies.lang.GetSprite("2", name));
    }

    private SceneObject OverAll(string name) => GetAni("Prefabs/ani/" + name, Core.aniCanvas.gameObject);
    private SceneObject OverWindows(string name) => GetAni("Prefabs/ani/" + name, Core.uiCanvas.gameObject);

    private static Picture? Arms(int titleid) => Proxies.res.LoadSprite(TitleArms, "爵位图标_" + titleid);

    private static void Headline(SceneObject effect, Picture? words)
    {
        Put(effect, "Name", words);
        Put(effect, "Name_Lighting", words);
    }

    /// <summary>Two numbers with an arrow between them. Without the first, the second stands alone in the middle.</summary>
    private static void FromTo(SceneObject effect, int? before, int? now)
    {
        effect.Write("Text_Before", before);
        effect.Write("Text_Now", now);
        if (before is not null || effect.Find("arrow") is not { } arrow) return;
        arrow.Active = false;
        var alone = effect.Find("Text_Now")!;
        alone.Position = alone.Position with { X = arrow.Position.X };
        alone.Get<Text>()!.Align = Align.Center;
    }

    /// <param name="picture">Null: its place stays empty.</param>
    private static Image Put(SceneObject effect, string child, Picture? picture)
    {
        var image = effect.Find(child)!.Get<Image>()!;
        image.Picture = picture;
        image.IsEnabled = picture is not null;
        return image;
    }
}
