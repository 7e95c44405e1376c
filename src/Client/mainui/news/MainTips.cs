using Client.caribbean;

namespace Client.mainui.news;

/// <summary>On coming into a port, one of the crew says what could be done next.</summary>
public sealed class MainTips
{
    private readonly SceneObject parent;
    private MainTipsUI? ui;   // null: nobody speaks

    public MainTips(SceneObject parent)
    {
        this.parent = parent;
        Proxies.scene.AddEventListener(SceneProxy.SCENE_CHANGED, SceneChanged);
        Proxies.carib.AddEventListener(CaribProxy.ENTER_CARIB, _ => Show());
        Proxies.fight.AddEventListener(FightEvent.PK_LOSE, _ => Close());   // the pointer to the mercenaries stands there then
    }

    private void SceneChanged(Event _)
    {
        if (Proxies.scene.currScene == SceneName.City) Show();
        else Close();
    }

    private void Show()
    {
        if (Proxies.player.IsNewbie() || !Proxies.save.useTips) return;
        Close();
        if (GetTips() is not { } tips) return;
        ui = new MainTipsUI(Layouts.Build("Prefabs/module/maintips", parent), Close);
        ui.Show(tips);
    }

    private void Close()
    {
        ui?.Dispose();
        ui = null;
    }

    /// <summary>Null: there is nothing to say.</summary>
    private static string? GetTips()
    {
        int[] kinds = Proxies.player.InCarib()
            ? [HelpData.TIPS_RANDOM]
            : [HelpData.TIPS_BUY, HelpData.TIPS_LV, HelpData.TIPS_FACTORY, HelpData.TIPS_RANDOM, HelpData.TIPS_TIMES];
        Chance.Source.Shuffle(kinds);
        return kinds.Select(kind => GetTipsType(kind, Proxies.player.vo.zone?.sceneid ?? 0)).FirstOrDefault(static tips => tips is not null);
    }

    /// <summary>Null: nothing of this kind applies, or the table has no words for it.</summary>
    public static string? GetTipsType(int type, int sceneid)
    {
        if (HelpData.GetRandomTips(type, sceneid) is not { Length: > 0 } pattern) return null;
        var about = type switch
        {
            HelpData.TIPS_BUY => GoodsToBuy(),
            HelpData.TIPS_LV => WhoCanRise(),
            HelpData.TIPS_FACTORY => ShipToBuild(),
            HelpData.TIPS_TIMES => WhatIsLeftToday(),
            _ => [],
        };
        return about is null ? null : Txt.Format(pattern, about);
    }

    private static object?[]? GoodsToBuy()
    {
        var id = Proxies.goods.tipsBuyGoods;
        Proxies.goods.tipsBuyGoods = 0;
        if (GoodsData.GetGoodsById(id) is not { } goods || CityData.GetCityById(CityData.GetCityByGoods(id)) is not { } port) return null;
        return [port.name, GetQualityName(goods.name, goods.quality)];
    }

    private static object?[]? WhoCanRise()
    {
        var player = Proxies.player;
        var fleet = Proxies.ship.GetMasterList();
        if (fleet.FirstOrDefault(ship => ship.level < player.GetMaxShipLv(ship.data))?.data is { } type)
            return [GetQualityName(type.name, type.quality)];
        var captain = player.vo.captainlist.Find(it => it.level < player.GetMaxLv() && fleet.Any(ship => ship.shipid == it.shipid));
        return captain is null ? null : [GetQualityName(ProtobufUtils.GetName(captain, false), captain.quality)];
    }

    private static object?[]? ShipToBuild()
    {
        const int ShipsNeeded = 3;
        var grade = Proxies.ship.GetMaxGrade();
        var type = ShipData.shipList.FirstOrDefault(it => Math.Abs(it.grade - grade) <= 1
            && ShipData.GetShipCompose(it.id) is { } recipe
            && Proxies.ship.GetShipBySn(recipe.shipsn).Count >= ShipsNeeded
            && recipe.material.TrueForAll(static needed => Proxies.item.GetItemBySn(needed.itemsn)?.count >= needed.count));
        return type is null ? null : [GetQualityName(type.name, type.quality)];
    }

    private static object?[]? WhatIsLeftToday()
    {
        var vo = Proxies.player.vo;
        var left = new List<(string What, int Times)> { (C.c("进入副本", "tips"), vo.fbnum), (C.c("买卖货物"), vo.snum) }.FindAll(static it => it.Times > 0);
        if (left.Count == 0) return null;
        var (what, times) = left[Chance.Source.Next(left.Count)];
        return [what, times];
    }

    private static string GetQualityName(string name, int quality) => quality == 1 ? name : DisStyle.GetQualityName(name, quality);
}
