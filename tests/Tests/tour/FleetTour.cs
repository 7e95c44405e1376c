using Gallery.harbour;
using Harbour.ready;
using Tests.harbour;

namespace Tests.tour;

/// <summary>Ships, and the captains who sail them.</summary>
public sealed class FleetTour
{
    [Fact]
    public void A_trader_hires_and_looks_after_the_ships()
    {
        using var tour = Tour.As(Ready.Trader, "fleet");
        tour.Taps("招募").Sees("酒馆传闻").Taps("刷新一次").Taps("closeBtn");
        tour.Taps("舰队").Taps("出战队列").Taps("iconG/1").Taps("txtListG/0/btn").Sees("所有船只都已出战").Taps("tabs/0");
        tour.Taps("变更装备").Taps("iconGroup1/0").Taps("iconGroup/0").Taps("equipchange/btn").Taps("closeBtn").Taps("船只状态").Taps("自动装备").Sees("3/3");
        tour.Taps("升级").Taps("row0/page/nextBtn").Taps("shiplvup/btn").Sees("0/9").Taps("closeBtn");
        tour.Taps("tabs/1").Taps("btnAdd").Sees("升级到20").Taps("btn0").Sees("等级:20/20");
    }

    [Fact]
    public void Two_of_a_combo_board_one_ship()
    {
        using var tour = Tour.As(Ready.Veteran, "combo");
        tour.Taps("舰队").Taps("tabs/4").Taps("全部卸下").Taps("搭载船长");
        tour.TurnsWheel("content/row0", -5).Taps("约恩·斯卡格").Taps("希尔达·莫尔").Taps("more");
        tour.Sees("鱼汤与渔网").Taps("comboBg0/button").Sees("最高加成").Taps("closeBtn").Taps("closeBtn").Sees("耐久+60");
    }

    [Fact]
    public void A_veteran_wins_and_trains_captains()
    {
        var crew = ReadyHarbour.Snapshot(Ready.Veteran).captainlist;
        var owned = TestTables.Real.commando.Where(static row => row.quality == 4).TakeWhile(row => crew.Exists(it => it.id == row.id)).Count();
        using var tour = Tour.As(Ready.Veteran, "captains");
        tour.Taps("招募").Taps("船长一览").Taps("四星船长");
        for (var page = 0; page < owned; page++) tour.Taps("sheet/page/nextBtn");
        tour.Taps("exchangeBtn").Taps("okBtn").Sees("已获得");
        tour.Taps("招募船长").Taps("btnAuto").Taps("group/1").Taps("page/nextBtn").Taps("page/nextBtn").Taps("page/nextBtn").Taps("hireAutoRefresh/btn");
        tour.Taps("heroBig/hireBtn").Taps("closeBtn");
        tour.Taps("船长").Taps("content/row3").Taps("定向升级").Taps("upBtn").Taps("全攻击激发").Taps("upBtn").Taps("reloadBtn").Sees("重练卡:19").Taps("closeBtn");
        tour.Taps("content/row0").Taps("icons/0").Taps("captainskillstudy/btn").Taps("icons/0").Taps("captainskillup/btn").Sees("3阶").Taps("废除").Taps("okBtn");
        tour.Taps("content/row3").Taps("starBtn").Taps("icons/0/btn").Taps("购买道具").Taps("icons/1/btn").Taps("购买道具").Taps("icons/2/btn").Taps("购买道具");
        tour.Taps("captainqualityup/btn").Sees("五星船长").Taps("解雇").Taps("okBtn").SeesNoMore("永久离开");
    }
}
