using Client.boot;
using Client.framework;
using Client.net;
using Client.state;
using Protocol;

namespace Tests.world;

/// <summary>What a player can touch already and what isn't built yet. It answers kindly; each later round takes its own away.</summary>
public sealed class DebtTests : PortTest
{
    private static readonly string[] Owed = ["ShowCaribExchange", "ShowExchange", "ShowFactory21", "ShowGovernor", "ShowShare", "ShowXunbao"];

    [Fact]
    public void The_list_of_debts_only_gets_shorter() => Assert.Equal(Owed, MenuProxy.Debts.Order(StringComparer.Ordinal));

    [Theory]
    [InlineData(2, "btn1")]
    [InlineData(43, "btn1 btn3 btn4 btn5")]
    public void A_place_that_is_not_open_yet_says_so(int port, string places)
    {
        Enter(port);
        foreach (var place in places.Split(' '))
        {
            Tap(Bar.Find(place)!);
            Assert.Contains(Core.aniCanvas.gameObject.GetBelow<Engine.ui.Text>(), static text => text.Value.Contains(Errors.ReadError(Status.NotYet)));
            Play(6);
            Assert.DoesNotContain(Core.aniCanvas.gameObject.GetBelow<Engine.ui.Text>(), static text => text.Value.Contains(Errors.ReadError(Status.NotYet)));
        }
    }
}
