using Client.framework.alerts;

namespace Gallery.framework;

public sealed class AlertPage : ClientPage
{
    [Case] public void Question() => Alert.Show("貿易許可證已經用完,\n花費金幣繼續賣出貨物?", titleLabel: "強行賣出", okLabel: "賣出");
    [Case] public void Usual_words() => Alert.Show("確定退出遊戲?");
    [Case] public void Long_text() => Alert.Show("你的船隊正在公海上航行,距離里斯本還有很長的路。現在返回港口會失去這次航行的全部獎勵,並且船上的貨物會因為停留時間過長而降價。確定要放棄這次航行,返回最近的港口嗎?", okLabel: "返回港口", cancelLabel: "繼續航行");
    [Case] public void One_answer() => AlertConfirm.Show("連接中斷,請重新登入遊戲");

    [Case]
    public void Rules_to_scroll() => AlertTxt.Show("貿易規則", string.Join("\n\n", Enumerable.Range(1, 12).Select(static i =>
        $"<color=#FFEB64>第{i}條</color>\n在本陣營的港口買進貨物,運到另一個陣營的港口賣出,可以獲得利潤。每次賣出需要一張貿易許可證;許可證用完以後,可以花費金幣繼續賣出。貨物的價格每天都會變化,航行時間越長,利潤也越高。")));

    [Case] public void Above_everything() => AlertGlobla.Show("確定退出遊戲?");
}
