using protobufdata;

namespace Tables.rules;

/// <summary>The lines that tell what a VIP level gives: one for each column that gives something. The client fills in the numbers.</summary>
public sealed class VipRule : Completing
{
    private static readonly (Func<Param.Vip, int> Gives, string Line)[] Lines =
    [
        (vip => vip.free_pubnum, "酒馆每日免费刷新{free_pubnum}次"),
        (vip => vip.arrivenum, "每日免费瞬移{arrivenum}次"),
        (vip => vip.captain_max, "最多拥有{captain_max}名船长"),
        (vip => vip.quickfight ? 1 : 0, "不到{quick_fight_level}级，战斗也能快进"),
        (vip => vip.onekey_card ? 1 : 0, "货物卡可以一键合成"),
        (vip => vip.profit, "贸易利润提高{profit}%"),
        (vip => vip.compose, "造船少花{compose}%的银币"),
        (vip => vip.strengthen, "强化少花{strengthen}%的银币"),
        (vip => vip.hang_exp, "船只的挂机经验提高{hang_exp}%"),
        (vip => vip.hang_time, "挂机时间延长到{hang_time}小时"),
        (vip => vip.free_addsnum, "贸易许可证上限增加{free_addsnum}张"),
        (vip => vip.fb_addnum, "每日多{fb_addnum}次副本"),
        (vip => vip.free_cmpfb, "每日免费扫荡{free_cmpfb}次副本"),
        (vip => vip.reward_max, "同时接受{reward_max}个悬赏任务"),
        (vip => vip.treasure, "宝物舱增加{treasure}格"),
        (vip => vip.wuzi, "加勒比每日免费恢复{wuzi}物资"),
        (vip => vip.xunbao, "寻宝每日行动力{xunbao}点"),
        (vip => vip.diaobao, "钓宝每日{diaobao}竿只花银币"),
        (vip => vip.tianti, "天梯每日免费挑战{tianti}次"),
    ];

    public override string Table => "vip";

    protected override void Complete(Param tables)
    {
        foreach (var vip in tables.vip.Where(vip => vip.intro.Count == 0))
            vip.intro = [.. from line in Lines where line.Gives(vip) > 0 select line.Line];
    }
}
