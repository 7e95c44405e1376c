using Client.framework.alerts;

namespace Gallery.framework;

public sealed class AlertPage : ClientPage
{
    [Case] public void Question() => Alert.Show("贸易许可证已经用完,\n花费金币继续卖出货物?", titleLabel: "强行卖出", okLabel: "卖出");
    [Case] public void Usual_words() => Alert.Show("确定退出游戏?");
    [Case] public void Long_text() => Alert.Show("你的船队正在公海上航行,距离里斯本还有很长的路。现在返回港口会失去这次航行的全部奖励,并且船上的货物会因为停留时间过长而降价。确定要放弃这次航行,返回最近的港口吗?", okLabel: "返回港口", cancelLabel: "继续航行");
    [Case] public void One_answer() => AlertConfirm.Show("连接中断,请重新登录游戏");

    [Case]
    public void Rules_to_scroll() => AlertTxt.Show("贸易规则", string.Join("\n\n", Enumerable.Range(1, 12).Select(static i =>
        $"<color=#FFEB64>第{i}条</color>\n在本阵营的港口买进货物,运到另一个阵营的港口卖出,可以获得利润。每次卖出需要一张贸易许可证;许可证用完以后,可以花费金币继续卖出。货物的价格每天都会变化,航行时间越长,利润也越高。")));

    [Case] public void Above_everything() => AlertGlobla.Show("确定退出游戏?");
}
