using Client.boot.version;
using Gallery.framework;

namespace Gallery.boot;

public sealed class MaintenancePage : ClientPage
{
    private const string News = "亲爱的船长：今天早上六点到八点，港口的所有码头都在更换缆绳。\n\n这段时间里船只不能出海，仓库里的货物不会变质，也不会有人动您的酒桶。\n\n作为补偿，每位船长都会收到两张贸易许可证。谢谢您的耐心。";

    [Case] public void Servers_are_closed() => AlertConfirmBig.Show("港口维护公告", News, static () => { });
    [Case] public void Long_notice() => AlertConfirmBig.Show("港口维护公告", string.Join("\n\n", Enumerable.Repeat(News, 4)), static () => { });
}
