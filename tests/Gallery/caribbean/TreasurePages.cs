using Client.boot;
using Client.caribbean.crafting;
using Client.caribbean.fishing;
using Client.caribbean.hunt;
using Client.caribbean.promotion;
using Client.data;
using Client.framework;
using Client.framework.gui;
using Engine.ui;
using Gallery.harbour;
using Harbour;
using Harbour.assets;
using Harbour.caribbean.finds;
using Harbour.ready;
using Protocol.codes;

namespace Gallery.caribbean;

/// <summary>The veteran on the quay of Havana.</summary>
public abstract class HavanaStage : HarbourPage
{
    protected const int Havana = 43;

    protected void Open(Action then, Action<Captain>? prepare = null)
    {
        var roleid = Home.NewCaptain(Ready.Veteran, "哈瓦那");
        Home.Get<Turns>().Take(() => prepare?.Invoke(Home.Get<Players>().Find(roleid)!));
        LogIn(roleid, then);
    }

    /// <summary>Once the view that was just opened stands.</summary>
    protected static void Then(Action act) => Core.delay.SetTimeOut(act, 4, useFrame: true);

    protected static void Taps(MonoWapper view, string button) => view.Find(button).Get<Button>()!.Clicked!();
}

/// <summary>Fishing for treasure.</summary>
public sealed class FishingPage : HavanaStage
{
    private static readonly down.Booty[] Hold = [new() { itemsn = 7201, count = 2 }, new() { itemsn = 4705, count = 1 }, new() { itemsn = 7409, count = 3 }];

    [Case] public void Swinging() => Fish(static () => { });

    [Case]
    public void Both_cards_for_gold() => Fish(casts: 0, then: static () =>
    {
        Taps(Diaobao.instance!, "slowBtn");
        Taps(Diaobao.instance!, "doubleBtn");
    });

    [Case] public void A_catch() => Fish(static () => Result(7233, isRare: false));
    [Case] public void A_rare_catch() => Fish(static () => Result(4901, isRare: true));
    [Case] public void A_miss() => Fish(static () => CaribTreasure.Show([.. Hold], [], false, FishingThrow.Missed, static () => { }));
    [Case] public void Finders() => Fish(static () => Rare.Show(0, false));
    [Case] public void Getting_ready() => Open(static () => Diaobaoload.Show(static () => { }));

    private void Fish(Action then, int casts = 5) => Open(() =>
    {
        Proxies.carib.data!.freeDiaonum = casts;
        Diaobao.ResultStart(0, new down.DiaobaoStart { rareNum = 13 });
        Then(then);
    });

    private static void Result(int item, bool isRare) =>
        CaribTreasure.Show([.. Hold], [new() { itemsn = item, count = 2, volume = 2 }], isRare, FishingThrow.Hit, static () => { });
}

/// <summary>The treasure hunt.</summary>
public sealed class HuntPage : HavanaStage
{
    [Case] public void A_chest() => Meet(HuntEvent.Chest);
    [Case] public void Opened() => Meet(HuntEvent.Chest, acts: true);
    [Case] public void Pirates() => Meet(HuntEvent.Pirates);
    [Case] public void Merchant() => Meet(HuntEvent.Merchant);
    [Case] public void Rival() => Meet(HuntEvent.Rival);
    [Case] public void Rare_treasure() => Meet(HuntEvent.Rare, acts: true);
    [Case] public void Before_the_first_step() => Open(static () => Xunbao.Show(Havana));
    [Case] public void Finders() => Open(static () => Rare.Show(Havana, true));

    private void Meet(int type, bool acts = false) => Open(() =>
    {
        Xunbao.Show(Havana);
        if (acts) Then(static () => Taps(Xunbao.instance!, "actBtn"));
    }, captain => Home.Get<HuntEvents>().Lay(captain, captain.Keeps<Hunter>().In(Havana), type));
}

/// <summary>The Caribbean's crafts.</summary>
public sealed class CraftsPage : HavanaStage
{
    [Case] public void Menu() => Open(ComboMenu.Show);
    [Case] public void Ship_materials() => Open(static () => CaribCompose.Show(0));
    [Case] public void Promotion_cards() => Open(static () => CaribCompose.Show(1));
    [Case] public void No_promotion_cards() => Open(static () => CaribCompose.Show(1), static captain => captain.State.itemlist.Clear());
    [Case] public void All_jewels() => Open(static () => Jewellery.Show(null));
    [Case] public void Jewels_missing() => Open(static () => Jewellery.Show(null), static captain => captain.Depot.Take(7231));
    [Case] public void A_badge() => Open(static () => Jewellery.Show(0));

    [Case]
    public void Unlocked() => Open(static () =>
    {
        Proxies.carib.data!.openBadge = [1, 2, 3];
        Jewellery.Show(2);
    });
}

/// <summary>Captains become legends.</summary>
public sealed class PromotionPage : HavanaStage
{
    [Case] public void The_player() => Open(Caribcapacity.Show, static captain => captain.State.titleId = 2);
    [Case] public void Not_orange() => Raised(QualityType.QUALITY4, CapacityType.NORMAL);
    [Case] public void Ready_to_rise() => Raised(QualityType.QUALITY5, CapacityType.NORMAL, cards: 30);
    [Case] public void Cards_missing() => Raised(QualityType.QUALITY5, CapacityType.NORMAL, cards: 4);
    [Case] public void A_legend() => Raised(QualityType.QUALITY6, CapacityType.LEGEND);
    [Case] public void A_true_legend() => Raised(QualityType.QUALITY7, CapacityType.LEGEND_TRUE);
    [Case] public void The_longest_name() => Raised(QualityType.QUALITY6, CapacityType.LEGEND, who: LongestName);
    [Case] public void The_race() => Open(static () => CaribcapacityRank.Show(CaptainData.upcapacity[0].id));

    /// <summary>Who sold fish soup and began with one star.</summary>
    private static int Hilda() => 102;

    private static int LongestName() => CaptainData.GetCapacityList(CapacityType.LEGEND_TRUE).MaxBy(static row => row.up_name.Length)!.captainsn;

    private void Raised(int quality, int capacity, int cards = 0, Func<int>? who = null)
    {
        var template = 0;
        Open(() =>
        {
            Caribcapacity.Show();
            Then(() => Panel.Front!.Find($"captain/view/content/row{Proxies.captain.captainlist.FindIndex(member => member.id == template)}")
                .Get<UIInteractiveObject>()!.onClick!());
        }, captain =>
        {
            template = (who ?? Hilda)();
            var member = captain.State.captainlist.Find(member => member.id == template) ?? captain.Crew.Hire(template);
            (member.quality, member.capacity) = (quality, capacity);
            if (cards > 0) captain.Grant(Award.Item(CaptainData.GetCapacity(template, CapacityType.LEGEND)!.material[0].itemsn, cards));
        });
    }
}
