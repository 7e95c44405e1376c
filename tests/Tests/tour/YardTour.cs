using Harbour.ready;

namespace Tests.tour;

/// <summary>The depot, the yard, the forge and the cards.</summary>
public sealed class YardTour
{
    [Fact]
    public void A_captain_unpacks_sells_and_dismantles()
    {
        using var tour = Tour.As(Ready.Veteran, "depot");
        // The sixth tab begins with two chests, two keys and two parcels.
        tour.Taps("仓库").Taps("tabGroup/5").Taps("iconGroup/5").Sees("出航礼盒").Taps("usedBtn").Sees("帆布");
        tour.Taps("iconGroup/0").Sees("需要铁钥匙").Taps("usedBtn").Sees("获得");
        tour.Taps("tabGroup/0").Taps("iconGroup/1").Taps("resolveBtn").Taps("resolve/btn").Sees("淬火油");
        tour.Taps("recycleBtn").Sees("回收价格").Taps("okBtn").Sees("银币");
        for (var page = 1; page < 9; page++) tour.Taps("nextBtn");
        tour.Taps("addBtn").Taps("确定").Sees("仓库格子增加5");
    }

    [Fact]
    public void A_trader_builds_two_boats_and_a_cog_of_them()
    {
        using var tour = Tour.As(Ready.Trader, "yard");
        tour.Taps("船厂").Sees("发明者").ScrollsUp("group/view", 30).Taps("shiptreeitem0/btn").Taps("nextBtn").Taps("factoryship/btn").SeesNoMore("制造数量");
        tour.Taps("shiptreeitem1/btn").Sees("2/2").Taps("factoryship/btn").Sees("等级不足:2/2").Taps("factoryshipcost/btn").SeesNoMore("补充材料");
        tour.Taps("rankBtn").Sees("完成度").Taps("closeBtn").Taps("exitBtn").Sees("交易所");
    }

    [Fact]
    public void A_veteran_strengthens_and_fuses_guns()
    {
        using var tour = Tour.As(Ready.Veteran, "forge");
        tour.Taps("强化").Taps("equip/icon").Taps("chooseEquip/tab/1").Taps("iconGroup/4").Taps("放入材料").Sees("96%").Taps("terms/btn1").SeesNoMore("(提升56%)");
        tour.Taps("融合").Taps("fuse/tabGroup/1").Taps("nextBtn").Taps("qualityBg1/0").Sees("4/4").Taps("recipe/btn1").Sees("0/4");
    }

    [Fact]
    public void A_veteran_merges_cards_and_finds_a_formula()
    {
        using var tour = Tour.As(Ready.Veteran, "cards", at: "但泽");
        // Purple cards of the top level lie by their goods: coffee, cinnamon, tea, ham, port, brandy, glass.
        Tour Guesses(int third) => tour.Taps("自动放入").Taps($"qualityBg1/{third}").Taps("qualityBg1/6").Taps("comboBtn");

        tour.Taps("合成").Taps("货物解锁");
        Guesses(third: 2).Sees("获得");
        Guesses(third: 2).Sees("你已经尝试过").Taps("取消");
        Guesses(third: 1).Sees("成功解锁货物");

        tour.Taps("获得卡片").Taps("bagG/0/getBtn").Taps("bagG/0/getBtn").Taps("bagG/0/getBtn").Taps("bagG/0/getBtn").Taps("卡片合成");
        tour.Taps("qualityBg1/0").Taps("qualityBg1/1").Taps("qualityBg1/2").Taps("comboBtn").Taps("一键合成").Sees("自动将所有").Taps("确定").SeesNoMore("自动将所有");
        tour.Taps("closeBtn").Taps("btn1").Taps("btnG/3").Sees("这些货物只能在西欧卖出");
    }
}
