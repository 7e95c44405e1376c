using Client.boot;
using Harbour;
using Harbour.assets;
using Harbour.ready;
using Tests.voyage;
using static Protocol.Status;

namespace Tests.shipyard;

/// <summary>What no window would ask, and what a window asks in vain.</summary>
public sealed class RefusalTests : VoyageTest
{
    private const int Foreign = 987_654;

    private Voyage game = null!;

    private up.IdNum Of(int item, int num = 1) => new() { id = game.Stack(item).stockId, num = num };
    private static int[] Ships(int type) => [.. Proxies.ship.GetShipBySn(type).Select(static ship => ship.shipid)];

    private void Refuses(params (int Status, object Request)[] cases)
    {
        foreach (var (i, (status, request)) in cases.Index())
            Assert.True(game.Asks(request).Status is var got && got == status, $"Case {i}, {request.GetType().Name}: {got} in place of {status}");
        game.AgreesWithHarbour();
    }

    private static void FillsTheDepot(Captain captain) => captain.State.stockNum -= captain.Depot.FreePlaces;

    [Fact]
    public void The_yard()
    {
        game = Voyage.As(Ready.Trader, prepare: static captain =>
        {
            foreach (var type in (int[])[1, 1, 1, 26, 26]) captain.Fleet.Launch(type);
            captain.State.shiplist[^3].cargo = new() { goodsid = 15, num = 1 };
            (captain.State.tongbao, captain.State.feiqian) = (0, 0);
        });
        var (boats, junks) = (Ships(1), Ships(26));
        up.Compose Cog(params int[] ships) => new() { id = 2, count = 1, shiplist = [.. ships] };

        Refuses(
            (NoRecipe, new up.Compose { id = 30, count = 1 }), (NoRecipe, new up.Compose { id = 21, count = 1, shiplist = [.. junks] }),
            (NoRecipe, new up.ComposeYY { id = 2 }), (NoRecipe, new up.BoatyardYY { id = 2 }), (NoRecipe, new up.ComposeProgressYY { id = 30 }),
            (BadRequest, new up.Compose { id = 1 }), (BadRequest, new up.Compose { id = 1, count = int.MaxValue }),
            (LevelTooLow, new up.Compose { id = 17, count = 1 }), (TooManyOfAKind, new up.Compose { id = 8, count = 64 }),
            (MaterialShipsShort, Cog(boats[0])), (MaterialShipsShort, Cog(boats[0], boats[0])),
            (MaterialShipsShort, Cog(boats[0], junks[0])), (MaterialShipsShort, Cog(boats[0], Foreign)),
            (MaterialHasCargo, Cog(boats[0], boats[2])), (GoldShort, Cog(boats[0], boats[1])),
            (NoItem, new up.Compose { id = 1, count = 1, stocklist = [Of(2201)] }),
            (NoShip, new up.Boatyard { id = 99 }));

        game.AtHarbour(static captain => captain.State.roleLevel = 68).LogsInAgain();
        var legend = new up.ComposeYY { id = 21, shiplist = [.. junks] };
        Refuses((MaterialTooLow, legend), (MaterialShipsShort, new up.ComposeYY { id = 21, shiplist = [.. boats[..2]] }));
        game.AtHarbour(static captain => captain.State.shiplist.FindAll(static ship => ship.id == 26).ForEach(static ship => ship.level = 70));
        Refuses((MaterialsShort, legend));
    }

    [Fact]
    public void A_build_needs_room_for_what_was_fitted()
    {
        game = Voyage.As(Ready.Trader, prepare: static captain =>
        {
            captain.State.shiplist[0].id = captain.State.shiplist[1].id = 1;
            FillsTheDepot(captain);
        });
        Refuses((DepotFull, new up.Compose { id = 2, count = 1, shiplist = [.. Ships(1)] }));
    }

    [Fact]
    public void The_depot()
    {
        game = Voyage.As(Ready.Trader, prepare: static captain =>
        {
            captain.Grant(Award.Item(4102) + Award.Item(4301) + Award.Item(4601) + Award.Item(6701) + Award.Item(4701, 2));
            captain.State.captainMax = captain.State.captainlist.Count;
            FillsTheDepot(captain);
        });
        up.IdNum fitted = new() { id = Proxies.item.itemList.First(static stack => stack.shipid != 0).stockId, num = 1 };
        up.UseDepot Use(int item) => new() { stockId = game.Stack(item).stockId };

        Refuses(
            (NotBoughtBack, new up.Recycle { stocklist = [fitted] }), (NotBoughtBack, new up.Resolve { stocklist = [fitted] }),
            (NotBoughtBack, new up.Recycle { stocklist = [Of(4102)] }), (NotBoughtBack, new up.Resolve { stocklist = [Of(4701)] }),
            (NoItem, new up.Recycle { stocklist = [Of(4701, 3)] }), (BadRequest, new up.Recycle { stocklist = [Of(4701, -1)] }),
            (BadRequest, new up.Recycle { stocklist = [Of(4701), Of(4701)] }), (NoItem, new up.UseDepot { stockId = Foreign }),
            (NotHere, Use(4701)), (NotHere, Use(6501)), (ThingsMissing, Use(4102)), (NoRoom, Use(4301)), (CrewFull, Use(4601)), (TasksFull, Use(6701)));
    }

    /// <summary>It would let through only what it has a stack of, and whoever asks again and again would get just that.</summary>
    [Fact]
    public void A_full_depot_has_no_say_in_what_chance_brings()
    {
        const int chest = 4101, ale1 = 70015, ale5 = 70215;
        int[] formula = [70638, 70639, 70620, 70650], sometimes = [7404, 7407, 7408];
        game = Voyage.As(Ready.Veteran, prepare: captain =>
        {
            captain.State.itemlist.RemoveAll(static stack => stack.shipid == 0);
            foreach (var item in (int[])[chest, 2201, 2401, .. sometimes, 7409, ale1, ale5]) captain.Grant(Award.Item(item, 99));
            foreach (var card in formula) captain.Grant(Award.Item(card));
            FillsTheDepot(captain);
        });
        List<up.IdNum> Each(params int[] cards) => [.. cards.Select(card => Of(card))];

        object[] draws = [new up.UseDepot { stockId = game.Stack(chest).stockId }, new up.MaterialCombo { stocklist = Each(sometimes) }];
        Refuses([.. Enumerable.Repeat(draws, 15).SelectMany(static it => it).Append(new up.FormulaCombo { id = 1, stocklist = Each(formula) }).Select(static ask => ((int)NoRoom, ask))]);
        Assert.Equal(OK, game.Asks(new up.FreeCombo { stocklist = Each(ale1, ale1, ale1) }).Status);    // which is certain
    }

    [Fact]
    public void The_forge()
    {
        game = Voyage.As(Ready.Trader, prepare: static captain =>
        {
            foreach (var (gun, level) in ((int, int)[])[(201, 5), (206, 15), (207, 4)]) captain.Depot.Add(gun).strength = new() { slevel = level };
            captain.Grant(Award.Item(2152, 2));
            foreach (var ship in captain.State.shiplist) ship.cargo = new() { goodsid = 15, num = 1 };
        });
        up.Strengthen Piece(int item, params up.IdNum[] oils) =>
            new() { stockId = Proxies.item.GetItemsBySn(item).Last(static stack => stack.shipid == 0).stockId, stocklist = [.. oils] };

        Refuses(
            (NotForBattle, Piece(901)), (StrengthAtItsTop, Piece(201)), (LevelTooLow, Piece(206)),
            (VipTooLow, new up.Strengthen { stockId = game.Stack(207).stockId, tongbaoOpt = true }),
            (NoItem, Piece(207, Of(6501))), (NoItem, Piece(207, Of(2201, 11))), (BadRequest, Piece(207, Of(2201, 6), Of(2201, 6))),
            (NoRecipe, new up.Fuse { id = Foreign }), (LevelTooLow, new up.Fuse { id = 3 }), (MaterialsShort, new up.Fuse { id = 2, stocklist = [Of(2201, 99)] }),
            (CargoNeedsCabin, new up.Fuse { id = 1903 }));
    }

    [Fact]
    public void The_cards()
    {
        game = Voyage.As(Ready.Trader).IsGiven((70015, 2), (70615, 1), (70661, 3), (70638, 4));
        up.FreeCombo Merge(params up.IdNum[] slots) => new() { stocklist = [.. slots] };
        List<up.IdNum> four = [Of(70638), Of(70638), Of(70638), Of(70638)];

        Refuses(
            (NoCardBag, new up.OpenCardBag { id = 7 }), (VipTooLow, new up.OneKeyCombo()),
            (CardsShort, Merge(Of(70015), Of(70015))), (CardsShort, Merge(Of(70015), Of(70015), Of(70015))), (CardsShort, Merge(Of(70015), Of(70015), Of(2201))),
            (CardsShort, Merge(Of(70638, 5), Of(70638, -1), Of(70638, -1))),
            (NoBetterCard, Merge(Of(70615), Of(70015), Of(70015))), (NoBetterCard, Merge(Of(70661), Of(70661), Of(70661))),
            (GoodsShort, new up.FormulaCombo { id = 1, stocklist = four }));
    }
}
