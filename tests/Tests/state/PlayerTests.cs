using Client.boot;
using Client.net;
using Client.state;
using Client.state.events;
using Client.data;
using protobufdata;
using Tests.framework;

namespace Tests.state;

/// <summary>What the server changes in the player's state, and who hears of it.</summary>
public sealed class PlayerTests : ClientTest
{
    private readonly PlayerProxy player = Proxies.player;
    private readonly List<string> told = [];

    public PlayerTests()
    {
        CityData.InitData([new Param.City { id = 13, campid = 2 }], [], [], [], []);
        VipData.InitData([new Param.Vip { level = 3, tongbao = 30, treasure = 6 }, new Param.Vip { level = 4, tongbao = 40, treasure = 8 }]);
        player.Init(new down.PlayGame { zone = new down.Zone { type = 2, sceneid = 1 }, money = 100, tongbao = 5, feiqian = 7, vipLevel = 2, vtb = 10 });
        foreach (var type in (string[])[PlayerEvent.MONEY_CHANGE, PlayerEvent.TONGBAO_CHANGE, PlayerEvent.VIP_CHANGE, PlayerEvent.VIPTB_CHANGE, PlayerEvent.ZONE_CHANGE, PlayerEvent.HINT_UPDATE])
            player.AddEventListener(type, e => told.Add(e.type));
    }

    [Fact]
    public void A_new_balance_is_told_once_and_answers_what_was_won()
    {
        Assert.Equal((50, 0, -3), (player.UpdateMoney(150), player.UpdateMoney(150), player.UpdateFeiqian(4)));
        Assert.Equal(9, player.Tongbao);
        Assert.Equal([PlayerEvent.MONEY_CHANGE, PlayerEvent.TONGBAO_CHANGE], told);
    }

    [Fact]
    public void Two_levels_at_once_count_the_points_of_both()
    {
        Assert.Equal(2 + 30 + 40 - 10, player.UpdateVip(4, 2));
        Assert.Equal(8 + 3, player.vo.treasureNum);
        Assert.Equal([PlayerEvent.VIP_CHANGE, PlayerEvent.VIPTB_CHANGE], told);
        Assert.Equal(0, player.UpdateVip(int.MaxValue, 2));    // at once, whatever a server says

        LvData.InitData([new Param.Level { level = 7, honor = 30 }, new Param.Level { level = 8, honor = 40 }], []);
        (player.vo.roleLevel, player.vo.honor) = (6, 10);
        Assert.Equal(2 + 30 + 40 - 10, player.UpdateAssets(new down.ExSell { roleLevel = 8, honor = 2 }).honor);
    }

    [Theory]
    [InlineData(4, 1, 2, 1, 1, true, false)]     // out of a dungeon
    [InlineData(1, 1, 2, 3, 3, false, true)]     // over to the Caribbean
    [InlineData(2, 3, 2, 3, 3, false, false)]
    [InlineData(2, 1, 1, 9, 2, false, false)]    // a port lies on its camp's sea, whatever the server says
    [InlineData(2, 1, 3, 2, 1, false, false)]    // a passage keeps the sea that it leads from
    [InlineData(2, 1, 5, 2, 1, false, false)]
    public void A_move_takes_over_what_its_kind_of_place_has(int from, int fromSea, int to, int toSea, int sea, bool leavesDungeon, bool crosses)
    {
        player.vo.zone = new down.Zone { type = from, sceneid = fromSea, pos = [7, 7] };
        bool? crossed = null;
        player.AddEventListener(PlayerEvent.ZONE_CHANGE, e => crossed = ((PlayerEvent)e).isEnterLeaveCarib);
        player.ChangeZone(new down.Zone { type = to, sceneid = toSea, cityid = 13 });
        Assert.Equal((to, sea, leavesDungeon, crosses), (player.vo.zone.type, player.vo.zone.sceneid, player.isFubenLeave, crossed!.Value));
    }

    [Fact]
    public void Red_dots_are_lit_by_the_server_and_put_out_by_their_windows()
    {
        player.hint.pearlShop = player.hint.invite = true;
        Push(new down.HintUpdate { topupDay = true });
        Assert.Equal((true, true, false), (player.hint.pearlShop, player.hint.topupDay, player.hint.invite));
        Assert.Equal([PlayerEvent.HINT_UPDATE], told);
    }

    private static void Push(object record) => Model.conn.DispatchEvent(new RecvEvent(record.GetType().Name, record, 0, 0));
}
