using Client.boot;
using Client.boot.plat;
using Client.boot.saves;
using Harbour.ready;
using Protocol;
using Tests.voyage;

namespace Tests.ui;

/// <summary>Many people click everything twice.</summary>
public sealed class SecondClickTests : VoyageTest
{
    [Fact]
    public void Two_clicks_buy_two_though_the_server_answers_in_between()
    {
        var game = Voyage.As(Ready.Veteran).Taps("交易所").TapsTwice("btnG/0").Plays(1).AgreesWithHarbour();
        Assert.Equal(2, game.Asked.Count(static it => it.cmd == CMD.ExBuy));
    }

    [Fact]
    public void The_next_question_waits_for_a_click_of_its_own()
    {
        var game = Voyage.As(Ready.Newcomer);
        AccountsFile.Write(new() { dReg = new() { accountPlat = PlatPlugins.GUEST_SIGN } });
        game.Taps("sysBtn").Taps("重新登录").TapsTwice("okBtn").Plays(1).Taps("仍然退出").Plays(2);
        Assert.Equal(SceneName.Signin, Proxies.scene.currScene);
    }

    [Fact]
    public void Silver_for_one_buys_one_and_the_second_click_hears_why() =>
        Voyage.As(Ready.Newcomer, prepare: static captain => captain.State.money = 130).Taps("交易所").TapsTwice("btnG/0").Sees("银币不够");
}
