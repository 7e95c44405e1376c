using Client.data;
using Client.ui.money;

namespace Gallery.ui;

/// <summary>Questions about money.</summary>
public sealed class QuestionsPage : ToolkitPage
{
    private const int Silver = 1, Gold = 3;

    [Case] public void A_price() => MoneyAlert.Show("贸易许可证已经用完，\n花费金币继续卖出货物？", null, null, "卖出", 30, Gold, "强行卖出");
    [Case] public void A_long_question() => MoneyAlert.Show("升级这艘船还需要很多经验。你可以花费金币让船坞的工匠们连夜赶工，明天早上它就能以全新的面貌出海，是否立即完成？", null, null, null, 1_250_000, Silver);
    [Case] public void Two_prices() => MoneyAlert2.Show("怎样刷新酒馆里的船长？", null, null, "普通刷新", "高级刷新", 25_000, 50, Silver, Gold);
    [Case] public void Free_uses() => FreeAlert.Show("立即回到最近的港口？", null, null, "返回", "今日还可免费使用 2 次");

    [Case]
    public void How_many()
    {
        var item = ItemData.itemList.First(i => i.type == 21 && i.price > 0);
        MoneySlider.Show(null).ShowRecycle(new() { itemsn = item.id, count = 37 });
    }
}
