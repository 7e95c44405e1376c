using Client.data;
using Client.ui.money;

namespace Gallery.ui;

/// <summary>Questions about money.</summary>
public sealed class QuestionsPage : ToolkitPage
{
    private const int Silver = 1, Gold = 3;

    [Case] public void A_price() => MoneyAlert.Show("貿易許可證已經用完，\n花費金幣繼續賣出貨物？", null, null, "賣出", 30, Gold, "強行賣出");
    [Case] public void A_long_question() => MoneyAlert.Show("升級這艘船還需要很多經驗。你可以花費金幣讓船塢的工匠們連夜趕工，明天早上它就能以全新的面貌出海，是否立即完成？", null, null, null, 1_250_000, Silver);
    [Case] public void Two_prices() => MoneyAlert2.Show("怎樣刷新酒館裡的船長？", null, null, "普通刷新", "高級刷新", 25_000, 50, Silver, Gold);
    [Case] public void Free_uses() => FreeAlert.Show("立即回到最近的港口？", null, null, "返回", "今日還可免費使用 2 次");

    [Case]
    public void How_many()
    {
        var item = ItemData.itemList.First(i => i.type == 21 && i.price > 0);
        MoneySlider.Show(null).ShowRecycle(new() { itemsn = item.id, count = 37 });
    }
}
