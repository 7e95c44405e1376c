using System.Numerics;
using Client.boot;
using Client.data;
using Client.framework;
using Client.framework.touch;
using Client.state.awards;
using Client.state.effects;
using Client.state.vo;
using Engine.layouts;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Tests.ui;

namespace Tests.state;

/// <summary>What is shown of an award, and the effects that code drives.</summary>
public sealed class AwardTests : StateTest
{
    private static List<SceneObject> Playing(string name) => Core.aniCanvas.gameObject.AllCalled(name);
    private static string TextOf(SceneObject effect, string child) => effect.Find(child)!.Get<Text>()!.Value;

    [Fact]
    public void Gains_float_and_the_chat_hears_of_losses_too()
    {
        var lines = new AwardLines(new AwardVo
        {
            money = 100, tongbao = -30, wuzi = -4, honor = 6, fbnum = 1, updateShip = new() { addExp = 9, addLife = -5, addAck = 2 },
            updateItems = [new(Samples.Stack(Samples.Cannon, strength: 3), 1, isLost: false), new(Samples.Stack(Samples.Book), 2, isLost: true)],
            captain = new(Captain(21, level: 1), AwardCaptainVO.AwardCaptainState.Demote),
        });

        Assert.Equal(["失去30金币", "获得100银币", "获得6贸易经验", "获得赤铜炮+3×1", "失去齐射教本×2", "获得9船只经验", "攻击+2"], lines.Chat.Select(Bare));
        Assert.Equal(["0 获得100银币", "3 获得副本罗盘×1", "3 获得赤铜炮+3×1", "2 攻击+2"], lines.Floating.Select(it => $"{(int)it.type} {Bare(it.intro)}"));
        Assert.Equal([Samples.Cannon], lines.Gained.Select(it => it.id));
    }

    [Fact]
    public void Lines_float_a_second_apart_and_later_awards_wait_their_turn()
    {
        IEnumerable<string> Floating() => Playing("PropAni").Select(it => Bare(TextOf(it, "txt")));
        Proxies.ani.ShowAward(new AwardVo { shell = 1, money = 2 });
        Proxies.ani.ShowAward(new AwardVo { glory = 3 });
        Assert.Equal(["获得1贝壳"], Floating());
        Play(1.2);
        Assert.Equal(["获得1贝壳", "获得2银币"], Floating());
        Play(2);
        Assert.Equal(["获得2银币", "获得3荣耀"], Floating());
        Play(3);
        Proxies.ani.ShowAward(new AwardVo { pearl = 4 });
        Assert.Equal(["获得4珍珠"], Floating());
    }

    [Fact]
    public void Without_a_main_screen_things_fly_one_by_one_to_the_lower_right_corner()
    {
        Proxies.ani.ShowFeiItem([ItemData.Shown(Samples.Cannon), ItemData.Shown(Samples.Sail)]);
        var first = Assert.Single(Playing("FeiAni"));
        Play(.6);
        Assert.Equal(2, Playing("FeiAni").Count);
        Assert.True(first.Position is { X: > 800, Y: < -400 });
        Play(.8);
        Assert.Empty(Playing("FeiAni"));
    }

    [Theory]
    [InlineData(3500, 3)]
    [InlineData(3501, 5)]
    [InlineData(10000, 5)]
    [InlineData(10001, 7)]
    public void More_silver_is_more_coins_and_all_of_them_arrive(long profit, int count)
    {
        Proxies.ani.ShowMoneyAni(profit);
        Play(.5);
        var coins = Playing("bi");
        Assert.Equal(count, coins.Count(it => it.Active));
        Play(1);
        Assert.All(coins, coin => Assert.True(coin.Position is { X: > 800, Y: > 400 }));
        Assert.Empty(Playing("获得银币"));
    }

    [Fact]
    public void A_rise_plays_once_however_often_the_player_has_logged_in()
    {
        Proxies.ani.Init();
        Proxies.ani.Init();
        Proxies.player.UpdateLevel(5);
        Proxies.ani.ShowDareUp(-1, 12);
        Proxies.player.UpdateVip(1, 0);
        IEnumerable<string> Rises() => Playing("贸易升级").Select(it => $"{TextOf(it, "Text_Before")}>{TextOf(it, "Text_Now")}");
        Assert.Equal(["4>5", ">12", "0>1"], Rises());
    }

    [Fact]
    public void Small_or_unknown_things_have_no_effect()
    {
        int Count() => Core.aniCanvas.gameObject.Children.Count + Core.uiCanvas.gameObject.Children.Count;
        var before = Count();
        Proxies.ani.ShowCaptainQualityAni(2, 0);
        Proxies.ani.ShowUnlockGoods(0);
        Proxies.ani.ShowRankUP(9, 0, 0);
        Proxies.ani.ShowAward(new AwardVo());
        Assert.Equal(before, Count());
    }

    [Theory]
    [InlineData(Samples.Wine, 3)]
    [InlineData(Samples.Book, 0)]
    public void A_synthesis_of_cards_frames_its_parts_and_its_result(int part, int frames)
    {
        Proxies.ani.ShowCombo1([ItemData.Shown(part), ItemData.Shown(part)], ItemData.Shown(Samples.Cannon));
        Assert.Equal(frames, Playing("card").Count);
        Play(2.2);
        Assert.Empty(Playing("合成动画1"));
    }

    [Fact]
    public void The_parts_of_a_synthesis_appear_one_after_the_other()
    {
        Proxies.ani.ShowCombo1([ItemData.Shown(Samples.Cannon), ItemData.Shown(Samples.Cannon), ItemData.Shown(Samples.Cannon)], ItemData.Shown(Samples.Cannon));
        Play(.07);
        Assert.Equal((true, 0), (Playing("icon0").Single().Get<FadeGroup>()!.Opacity > 0, Playing("icon2").Single().Get<FadeGroup>()!.Opacity));
    }

    [Fact]
    public void As_many_cards_are_dealt_as_the_page_has_one_after_the_other()
    {
        Proxies.ani.ShowComboDepotChange(2);
        var cards = Playing("ani").Single(it => it.Parent!.Name == "合成仓库改变").Children;
        Play(5 / 30.0);
        Assert.Equal((2, true, false), (cards.Count, cards[0].Active, cards[1].Active));
        Play(.2);
        Assert.True(cards[1].Active);
    }

    [Fact]
    public void Nothing_can_be_touched_until_the_last_new_ship_floats()
    {
        ShipAni.Show(1);
        Play(2);
        ShipAni.Show(2);
        Play(2);
        Assert.False(TouchUtils.isInteractive);
        Play(2);
        Assert.True(TouchUtils.isInteractive);
        Assert.Empty(Playing("makeshipani"));
    }

    [Fact]
    public void The_arrow_hops_round_its_places()
    {
        var it = Layouts.BuildText("""<object><CityArrowAniScript/><object name="arrow"/><object name="a" position="1 0"/><object name="b" position="2 0"/></object>""");
        Play(1.2);
        Assert.Equal(new Vector3(2, 0, 0), it.Find("arrow")!.Position);
        Play(1);
        Assert.Equal(new Vector3(1, 0, 0), it.Find("arrow")!.Position);
    }
}
