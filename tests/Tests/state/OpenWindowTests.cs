using Client.boot;
using Client.framework.gui;
using Harbour.ready;
using Tests.voyage;

namespace Tests.state;

/// <summary>What happens while a window is open shows in it. Those that tell of the day are in <see cref="NewDayTests"/>.</summary>
public sealed class OpenWindowTests : VoyageTest
{
    [Fact]
    public void The_open_trade_guide_shows_new_prices_as_a_new_opening_would()
    {
        var game = Voyage.As(Ready.Trader);
        string Opened()
        {
            Proxies.menu.ShowBusiness();
            return game.Plays(1).InFront;
        }

        var former = Opened();
        var renewed = game.StaysUntil(0, 10.1).Plays(2).InFront;
        Panel.CloseLv(LayerDistance.Lv1);
        Assert.Equal(Opened(), renewed);
        Assert.NotEqual(former, renewed);
    }
}
