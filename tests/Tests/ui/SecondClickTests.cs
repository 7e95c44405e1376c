using Harbour.ready;
using Protocol;
using Tests.voyage;

namespace Tests.ui;

/// <summary>Many people click everything twice, and others quickly again and again.</summary>
public sealed class SecondClickTests : VoyageTest
{
    [Theory]
    [InlineData("哈瓦那", "armyBtn", "refreshBtn", CMD.RefreshNpcArmy, 1)]
    [InlineData("哈瓦那", "tiantiBtn", "刷新", CMD.TiantiChange, 1)]
    [InlineData("伦敦", "船长 定向升级", "reloadBtn", CMD.CaptainDemote, 1)]
    [InlineData("伦敦", "船长 定向升级", "upBtn", CMD.CaptainUpgrade, 2)]
    [InlineData("伦敦", "交易所", "btnG/0", CMD.ExBuy, 2)]
    [InlineData("哈瓦那", "rankBtn", "page/nextBtn", CMD.RankListYY, 3)]   // the first opened the window
    public void The_second_click_counts_where_quick_hands_mean_it(string port, string way, string button, string order, int times)
    {
        var game = Voyage.As(Ready.Veteran, at: port);
        foreach (var step in way.Split(' ')) game.Taps(step);
        game.TapsTwice(button).Plays(1).AgreesWithHarbour();
        Assert.Equal(times, game.Asked.Count(it => it.cmd == order));
    }
}
