using Client.boot;
using Client.ui.tips;
using Harbour.ready;
using Harbour.state;
using Protocol.codes;
using Tests.voyage;

namespace Tests.harbour;

public sealed class ValuesTests
{
    private const int Boat = 1;    // life 400, attack 25 to 38, defence 15, firing speed 14, hold 30

    private readonly ShipValues ships = new(TestTables.Real);
    private readonly CaptainValues captains = new(TestTables.Real);

    [Fact]
    public void Levels_pieces_captains_and_their_combo_add_up()
    {
        var ship = ships.Launch(Boat, 1);
        (ship.level, ship.captain, ship.staff) = (11, 1, [2, 3]);
        var owner = new down.PlayGame
        {
            titleId = 1,    // vice captains bring 25 %
            itemlist = [new() { itemsn = 101, shipid = 1, strength = new() { sadd = 7 } }, new() { itemsn = 101, shipid = 2 }],
            captainlist = [captains.Hire(101, 1), captains.Hire(104, 2), captains.Hire(111, 3)],    // 码头三兄弟: 60 life, 1.2 times for three
        };
        ships.Refresh(ship, owner);

        var life = owner.captainlist.ConvertAll(static captain => captain.lifeAdd);
        Assert.Equal(440, ship.lifemax);
        Assert.Equal(440 + TestTables.Real.item.Find(101)!.life_add + 7 + life[0] + life[1] / 4 + life[2] / 4 + 72, ship.lifemax2);
    }

    [Fact]
    public void A_level_draws_once_for_each_star_and_a_promotion_raises_the_sum_where_a_title_does_not()
    {
        var captain = captains.Hire(132, 1);    // five stars: 200 life, 40 attack
        CaptainValues.Rise(captain, new Random(1), only: 1);
        captain.capacity = CapacityType.LEGEND;
        captains.Refresh(captain, new down.PlayGame { titleId = 5 });
        Assert.Equal((2, 275 * 120 / 100, 40 * 120 / 100), (captain.level, captain.lifeAdd, captain.attackAdd));
    }
}

/// <summary>The harbour gives what the client's tooltips promise.</summary>
public sealed class SetValuesTests : VoyageTest
{
    private static readonly int[] Kinds = [1, 2, 5, 8, 9, 10];

    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(5)]
    [InlineData(6)]
    [InlineData(7)]
    public void A_whole_set(int quality)
    {
        Voyage.As(Ready.Veteran, prepare: captain =>
        {
            var flagship = captain.State.shiplist[0];
            flagship.staff = [];
            captain.State.itemlist = [.. Kinds.Select(kind => new down.UpdateItem { stockId = kind, itemsn = kind * 100 + quality, count = 1, shipid = flagship.shipid })];
        });
        var ship = Proxies.ship.shiplist[0];
        var (sets, main) = (Proxies.ship.GetShipLv3(ship), Proxies.captain.GetCaptain(ship.captain)!);
        var pieces = Proxies.player.vo.itemlist.ConvertAll(Client.ui.format.ProtobufUtils.Get4Prop);
        var life = sets.life + pieces.Sum(static piece => piece[0]) + main.lifeAdd;
        var attack = sets.attack[1] + pieces.Sum(static piece => piece[2]) + main.attackAdd;

        var tips = new SetEffects(Proxies.ship);
        (int, int) Raised(int percent, int more = 0) => (life + life * percent / 100, attack + more + (attack + more) * percent / 100);
        Assert.Equal(quality switch
        {
            4 => (life, attack + attack / 10),
            5 => Raised(tips.GetNumber4(2, ship)),
            6 => Raised(tips.GetNumber4(3, ship)),
            7 => Raised(tips.GetNumber4(3.5f, ship), SetEffects.GetNumber2("attack", .2f, sets) + SetEffects.GetNumber("life", 3, sets)),
            _ => (life, attack),
        }, (ship.lifemax2, ship.attack2[1]));
    }
}
