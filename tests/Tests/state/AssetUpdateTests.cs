using Client.boot;
using Client.state;
using Client.state.events;
using Client.state.vo;
using Tests.ui;

namespace Tests.state;

public sealed class AssetUpdateTests : StateTest
{
    private static AwardVo Apply(object answer) => Proxies.player.UpdateAssets(answer);

    [Fact]
    public void A_declared_balance_is_the_new_total_even_when_it_is_nothing_and_the_others_stay()
    {
        var award = Apply(new down.Recycle());
        Assert.Equal((-100L, 0L), (award.money, Player.money));
        Assert.Equal((0L, 50L), (award.feiqian, Player.feiqian));
    }

    [Fact]
    public void A_known_name_with_another_meaning_is_passed_over()
    {
        Apply(new down.ReadMail { money = 7 });
        Assert.Equal(100, Player.money);
        Assert.Null(Apply(new down.ExBuy { updateShip = [new() { shipid = 11 }] }).updateShip);
    }

    [Fact]
    public void Balances_are_told_before_items_and_ships_before_captains()
    {
        Listen(Proxies.player, PlayerEvent.MONEY_CHANGE, PlayerEvent.LEVEL_CHANGE);
        Listen(Proxies.item, ItemEvent.ITEM_CHANGE);
        Listen(Proxies.ship, ShipEvent.SHIP_PROP_UPDATE);
        Listen(Proxies.captain, CaptainProxy.CAPTAIN_UPDATE);

        var award = Apply(new
        {
            updateCaptain = new List<down.CaptainInfo> { Captain(22, level: 2) }, newCaptain = Captain(24, level: 1),
            updateShip = new down.UpdateShip { shipid = 11 }, updateItem = new List<down.UpdateItem> { Stack(1, Samples.Book, 6) }, money = 130L, roleLevel = 5,
        });

        Assert.Equal([PlayerEvent.LEVEL_CHANGE, PlayerEvent.MONEY_CHANGE, ItemEvent.ITEM_CHANGE, ShipEvent.SHIP_PROP_UPDATE, CaptainProxy.CAPTAIN_UPDATE], Told);
        Assert.Equal((30L, 1, 24), (award.money, award.level, award.captain!.info.captainid));
    }

    [Fact]
    public void What_the_player_does_not_own_or_know_is_logged_and_the_rest_applied()
    {
        var award = Apply(new
        {
            updateItem = new List<down.UpdateItem> { Stack(8, itemsn: 999, 1), Stack(9, Samples.Sail, 1) },
            updateShip = new List<down.ShipDetail> { Ship(99), Ship(11) }, updateCaptain = Captain(99, level: 2), captainMax = 9,
        });

        Assert.Equal([9], award.updateItems!.Select(it => it.item.stockId));
        Assert.Equal([12, 13, 11], Player.shiplist.Select(it => it.shipid));
        Assert.Null(award.captain);
        Assert.Equal((3, 9), (Player.captainlist.Count, Player.captainMax));
        Assert.Equal(3, Warnings.Count(it => it.Contains("skipped")));
    }

    [Fact]
    public void Pushes_of_permits_and_of_the_new_day_are_applied_as_answers_are()
    {
        Player.fuliIapGift = new();
        Server.Push(new down.ExAddSnum { feiqian = 30, tongbao = 10, snum = 2, snumTongbao = 40 });
        Server.Push(new down.DailyUpdate { freeArrivenum = 3 });
        Frame();

        Assert.Equal((2, 40, 3, null), (Player.snum, Player.snumTongbao, Player.freeArrivenum, Player.fuliIapGift));
        Assert.Equal(["失去20金币", "获得贸易许可证×2"], Chat);
    }
}
