using Harbour.state;
using protobufdata;
using Protocol.codes;
using Protocol.rules;
using Tests.harbour;

namespace Tests.fleet;

/// <summary>Equipment of a better quality makes a better ship, whatever the sets add.</summary>
public sealed class SetTests
{
    /// <summary>As a share of the ship's power, on the way from one quality to the next.</summary>
    private const double MostLost = .08;

    private static readonly int[] Kinds = [.. EquipKind.All.Select(static kind => kind.Type)];

    /// <summary>The first ship of each grade from the third on, as high as it gets, and some halfway.</summary>
    [Theory]
    [InlineData(4, 20)]
    [InlineData(8, 30)]
    [InlineData(17, 40)]
    [InlineData(24, 50)]
    [InlineData(25, 60)]
    [InlineData(28, 55)]
    [InlineData(28, 70)]
    [InlineData(21, 80)]
    [InlineData(29, 40)]
    [InlineData(29, 100)]
    public void Each_quality_beats_the_one_before_and_the_way_there_costs_little(int type, int level)
    {
        var places = EquipKind.All.SelectMany(kind => Enumerable.Repeat(kind.Type, kind.Places(TestTables.Real.ship.Find(type)))).ToList();
        // Kind by kind, and one of each kind after the other.
        var byKind = Enumerable.Range(0, places.Count).ToList();
        var inTurns = byKind.OrderBy(place => place - places.IndexOf(places[place])).ToList();

        foreach (var strength in (int[])[0, 5, 20])
            for (var quality = 2; quality <= QualityType.QUALITY7 && Piece(Kinds[0], quality).level <= level; quality++)
                foreach (var order in (List<int>[])[byKind, inTurns])
                {
                    var pieces = places.ConvertAll(kind => Piece(kind, quality - 1));
                    List<int> powers = [PowerOf(type, level, pieces, strength)];
                    foreach (var place in order)
                    {
                        pieces[place] = Piece(places[place], quality);
                        powers.Add(PowerOf(type, level, pieces, strength));
                    }
                    Assert.True(powers[^1] > powers[0], $"All of quality {quality}, +{strength}: {powers[0]} became {powers[^1]}");
                    Assert.All(powers.Index(), it => Assert.InRange(it.Item, powers[..(it.Index + 1)].Max() * (1 - MostLost), int.MaxValue));
                }
    }

    private static Param.Item Piece(int kind, int quality) => TestTables.Real.item.First(it => it.type == kind && it.quality == quality);

    /// <summary>Under a captain of five stars, with each piece as strong as its quality allows up to that strength.</summary>
    private static int PowerOf(int type, int level, List<Param.Item> pieces, int strength)
    {
        var tables = TestTables.Real;
        var ship = new down.ShipDetail { id = type, level = level };
        var captain = new down.CaptainInfo { quality = 5, lifeAdd = 12 * level, attackAdd = 4 * level, defenseAdd = 2 * level, aSpdAdd = 2 * level };
        var fitted = pieces.Select(piece => new down.UpdateItem { itemsn = piece.id, strength = Strengthening.At(strength, piece, tables.supgrade) });
        var total = new ShipValues(tables).Total(ship, new down.PlayGame(), fitted, captain, []);
        return ShipPower.Of(total.Life, total.High, total.Defense, total.ASpd);
    }
}
