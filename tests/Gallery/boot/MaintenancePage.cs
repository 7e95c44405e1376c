using Client.boot.version;
using Gallery.framework;

namespace Gallery.boot;

public sealed class MaintenancePage : ClientPage
{
    private const string News = "親愛的船長：今天早上六點到八點，港口的所有碼頭都在更換纜繩。\n\n這段時間裡船隻不能出海，倉庫裡的貨物不會變質，也不會有人動您的酒桶。\n\n作為補償，每位船長都會收到兩張貿易許可證。謝謝您的耐心。";

    [Case] public void Servers_are_closed() => AlertConfirmBig.Show("港口維護公告", News, static () => { });
    [Case] public void Long_notice() => AlertConfirmBig.Show("港口維護公告", string.Join("\n\n", Enumerable.Repeat(News, 4)), static () => { });
}
