using Client.boot;
using Client.world.sea;
using Harbour.ready;
using Protocol;
using Protocol.codes;
using Protocol.data;
using Tests.voyage;

namespace Tests.shipyard;

public sealed class DepotTests : VoyageTest
{
    private const int Gun = 203, Oil = 2201, Chest = 4102, Key = 4201, Parcel = 4301, Crate = 4302, Cod = 4701, Marque = 9201, Ticket = 9401;

    [Fact]
    public void A_young_captain_unpacks_sells_dismantles_and_buys_places()
    {
        var game = Voyage.As(Ready.Trader).IsGiven((Chest, 1), (Cod, 3)).Taps("仓库").Taps("道具");

        game.PicksItem(Parcel).Taps("usedBtn");
        Assert.Equal((0, 10), (game.Has(Parcel), game.Has(2101)));

        game.PicksItem(Chest).Taps("usedBtn").Sees("需要铁钥匙").IsGiven((Key, 1)).PicksItem(Chest).Taps("usedBtn");
        Assert.Equal((0, 0), (game.Has(Chest), game.Has(Key)));

        var (silver, oil) = (game.Silver, game.Has(Oil));
        game.PicksItem(Cod).Taps("recycleBtn");
        game.Element("slider").Get<Engine.ui.Slider>()!.Value = 2;
        game.Taps("okBtn");
        Assert.Equal((silver + 2000, 1), (game.Silver, game.Has(Cod)));

        game.Taps("装备").PicksItem(Gun).Taps("resolveBtn").Taps("resolve/btn").SeesNoMore("分解获得的道具");
        Assert.Equal(oil + 5, game.Has(Oil));

        Assert.False(game.CanTap("addBtn"));
        var gold = game.Gold;
        game.Taps("nextBtn").Taps("nextBtn").Taps("addBtn").Taps("确定").Sees("仓库格子增加5").AgreesWithHarbour();
        Assert.True(game.CanTap("iconGroup/8") && !game.CanTap("iconGroup/9"));
        Assert.Equal(gold - Client.data.VariableData.CostStock(), game.Gold);
    }

    [Fact]
    public void The_buttons_are_those_of_what_lies_on_the_selected_place_now()
    {
        var game = Voyage.As(Ready.Trader).IsGiven((Cod, 1)).Taps("仓库").Taps("道具").PicksItem(Cod);
        Assert.True(game.CanTap("recycleBtn") && !game.CanTap("usedBtn"));

        game.IsGiven((Chest, 1)).Plays(1);   // moves the bottle onto the cod's place
        Assert.True(game.CanTap("usedBtn") && !game.CanTap("recycleBtn"));
    }

    [Fact]
    public void Quick_clicks_use_up_a_stack_and_not_the_next_one()
    {
        var game = Voyage.As(Ready.Trader).IsGiven((Marque, 1), (Crate, 3)).Taps("仓库").Taps("道具").PicksItem(Crate).Hammers("usedBtn");
        Assert.Equal((0, 1, 3), (game.Has(Crate), game.Has(Marque), game.Asked.Count(static it => it.cmd == CMD.UseDepot)));
    }

    [Fact]
    public void An_empty_page_says_so()
    {
        var game = Voyage.As(Ready.Newcomer);
        Proxies.menu.ShowDepot();
        game.Taps("tabGroup/1").Sees("还没有这类物品");
    }

    [Fact]
    public void A_chest_stays_closed_while_the_depot_is_full()
    {
        var game = Voyage.As(Ready.Trader).IsGiven((Chest, 2), (Key, 2)).AtHarbour(static captain => captain.State.stockNum = 1).Taps("仓库").Taps("道具").PicksItem(Chest);
        game.Taps("usedBtn").Sees("空间满");
        Assert.Equal((2, 2), (game.Has(Chest), game.Has(Key)));
    }

    [Fact]
    public void Every_usable_item_does_something_and_the_client_hears_of_it()
    {
        int[] elsewhere = [ItemType.typeExpCard, ItemType.typeExpCaptainCard, ItemType.typeWuziCard, ItemType.typeNeedCard, ItemType.autoGoFuben];
        var game = Voyage.As(Ready.Veteran, prepare: static captain => captain.State.stockNum = 290).AtHarbour(static captain => captain.State.rewardTask.RemoveAt(0));

        foreach (var item in game.Get<GameData>().item.Where(item => item.is_usable && !elsewhere.Contains(item.type)))
        {
            game.IsGiven((item.id, 1));
            if (item is { type: ItemType.typeBox, value: > 0 and var key }) game.IsGiven((key, 1));
            var told = game.Told.Count;
            Proxies.item.UseDepot(game.Stack(item.id), null);
            game.AgreesWithHarbour();

            var answer = game.Told.Skip(told).Single(static it => it.cmd == CMD.UseDepot);
            Assert.True(answer.status == Status.OK, $"{item.name} was refused with {answer.status}");
            if (item.type == ItemType.typeHireCard) Assert.Equal(item.value, ((down.UseDepot)answer.param).newCaptain!.quality);
            else if (item.item.Count > 0) Assert.Contains(((down.UseDepot)answer.param).updateItem, stack => item.item.Exists(row => row.itemsn == stack.itemsn));
        }
        Assert.Equal(295, Proxies.player.vo.stockNum);
        Assert.Contains(game.Told, static it => it.param is down.TaskUpdate { updateRewardTask: [_] });
        Assert.Equal([19, 21, 87], game.Told.Select(static it => it.param).OfType<down.Fsa>().Select(static it => it.doc).Intersect([19, 21, 87]).Order());
    }

    [Fact]
    public void A_ticket_begins_its_voyage_for_nothing()
    {
        var game = Voyage.As(Ready.Trader).IsGiven((Ticket, 2));
        var compasses = Proxies.player.vo.fbnum;

        game.Taps("仓库").Taps("道具").PicksItem(Ticket).Taps("usedBtn").Sees("【沉默的商船】").Taps("确定").IsOnRoute();

        Assert.Equal((2, compasses, 1), (Proxies.player.vo.zone!.fubenid, Proxies.player.vo.fbnum, game.Has(Ticket)));
        Assert.Equal(Status.WrongPlace, game.Asks(new up.UseDepot { stockId = game.Stack(Ticket).stockId }).Status);
    }

    [Fact]
    public void A_letter_of_marque_calls_ten_pirates_for_an_hour()
    {
        static List<down.EnterInfo> Pirates() => [.. Map._instance!.roleList.Select(static fleet => fleet.info).Where(static it => it.foo == FooType.TYPE_NPC)];

        var game = Voyage.As(Ready.Trader).IsGiven((Marque, 1)).Taps("仓库").Taps("道具").PicksItem(Marque).Taps("usedBtn").Taps("closeBtn").PutsToSea();
        Assert.Equal(10, Pirates().Count);

        Proxies.menu.ShowRoleInfo(Pirates().MinBy(static it => it.power)!.id);
        game.Taps("攻击").FightsItOut().IsAfloat().AgreesWithHarbour();
        Assert.Equal(9, Pirates().Count);

        game.Waits(TimeSpan.FromHours(1));
        Assert.Empty(Pirates());
    }

    [Fact]
    public void Supplies_are_for_the_Caribbean()
    {
        var game = Voyage.As(Ready.Trader).IsGiven((1472, 1)).Taps("仓库").Taps("道具").PicksItem(1472).Taps("usedBtn").Sees("只能在加勒比使用");
        Assert.DoesNotContain(game.Asked, static packet => packet.cmd == CMD.UseDepot);
    }
}
