using Client.boot;
using Client.caribbean.ladder;
using Client.framework.gui;
using Client.state;
using Gallery.contests;
using Harbour.caribbean;
using Harbour.folk;
using Harbour.ready;
using Harbour.shop.rewards;
using Protocol.codes;
using Tests.voyage;

namespace Tests.state;

/// <summary>What happens while a window is open shows in it. Those that tell of the day are in <see cref="NewDayTests"/>.</summary>
public sealed class OpenWindowTests : VoyageTest
{
    private const int ArmsCard = 7703;

    private sealed record Scene(Func<Voyage> Before, Action<Voyage> Opens, Action<Voyage> Happens);

    private static readonly Dictionary<string, Scene> Scenes = new()
    {
        ["Prices change."] = new(static () => Voyage.As(Ready.Trader), static _ => Proxies.menu.ShowBusiness(), static game => game.StaysUntil(0, 10.1)),
        ["A friend comes."] = new(static () => Voyage.As(Ready.Trader), static _ => Proxies.menu.ShowInvite(), static game =>
            game.Home.With(game.Home.NewCaptain(Ready.Trader), other => game.Get<Invitations>().FillInviteCode(other, new() { code = Proxies.player.vo.inviteCode }))),
        ["The week's activities end."] = new(static () => Voyage.As(Ready.Trader).StaysUntil(0, 13.9), static _ => Proxies.menu.ShowActMenu(MenuProxy.None, MenuProxy.None),
            static game => game.StaysUntil(0, 14.1)),
        ["The ladder is settled."] = new(static () => Voyage.InHavana().StaysUntil(6, 3.9), static _ => TiantiAwardNew.Show(), static game => game.StaysUntil(6, 4.1)),
        ["A contest halves the port's armament."] = new(
            static () => GovernsAFortress(Voyage.InHavana().IsGiven((ArmsCard, 6))).StaysUntil(0, 19.99),
            static game => { Proxies.menu.ShowGovernor(Exploits.Havana); game.Taps("btnAdd"); }, static game => game.Waits(TimeSpan.FromMinutes(9))),
    };

    private static Voyage GovernsAFortress(Voyage game)
    {
        game.AtHarbour(captain => game.Get<Colonies>().Appoint(game.Get<CaptainDirectory>().Of(captain), Exploits.Havana));
        for (var i = 0; i < 5; i++) game.Asks(new up.UseArmValCard { cityid = Exploits.Havana, stockId = Proxies.item.GetItemsBySn(ArmsCard)[0].stockId });
        return game;
    }

    public static TheoryData<string> Names => [.. Scenes.Keys];

    [Theory, MemberData(nameof(Names))]
    public void An_open_window_shows_what_a_new_opening_would(string name)
    {
        var (before, opens, happens) = Scenes[name];
        var game = before();
        string Opened()
        {
            opens(game);
            return game.Plays(1).InFront;
        }

        var former = Opened();
        happens(game);
        var renewed = game.Plays(2).InFront;
        Panel.CloseLv(LayerDistance.Lv1);
        Assert.Equal(Opened(), renewed);
        Assert.NotEqual(former, renewed);
    }
}
