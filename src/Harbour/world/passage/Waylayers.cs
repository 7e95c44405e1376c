using Harbour.battle;
using Harbour.data;
using Harbour.folk;
using protobufdata;
using Protocol.data;

namespace Harbour.world.passage;

/// <summary>Who waits along a route, how strong they are and what they carry. Places count from the fleet's start.</summary>
public sealed class Waylayers(GameData tables, UsualPower usual, Random chance)
{
    private const int FirstPirate = 21, Pirates = 7;    // rows of the table "name"
    private const int MaterialsAtOnce = 3, LevelsPerQuality = 15;

    // Percent: of the usual power, and of a voyage's.
    private static readonly int[] PirateShares = [50, 70, 90], NewcomersPirateShares = [40, 45, 50], CrewShares = [50, 60, 70], RareShares = [80, 90, 100];

    /// <summary>None is stronger than the captain. The story sends newcomers against them, and no luck may lose them that.</summary>
    public IEnumerable<Waylayer> PiratesFor(Mariner captain, int length)
    {
        var names = Enumerable.Range(FirstPirate, Pirates).ToArray();
        chance.Shuffle(names);
        var materials = tables.item.Where(item => item.type == ItemType.typeMaterial && item.quality <= 1 + captain.Level / LevelsPerQuality).ToList();
        var power = usual.Against(captain);
        var isNew = captain.Level < tables.Setting("newbie_level");
        var shares = isNew ? NewcomersPirateShares : PirateShares;
        // One kind, on every crossing, takes one place of the hold, and leaves the others to the first voyage, which follows before any port.
        if (isNew) materials = [captain.Chance("pirates' booty").OneOf(materials)];
        return shares.Select((share, i) => new Waylayer
        {
            name = names[i], x = length * (i + 1) / (shares.Length + 1), ships = captain.Fleet.Count, power = power * share / 100,
            drops = [new() { itemsn = chance.OneOf(materials).id, count = 1 }],
        });
    }

    /// <param name="rareBosses">How many of them join the usual crews.</param>
    public IEnumerable<Waylayer> Along(Param.Fuben voyage, int rareBosses)
    {
        var common = voyage.lost.FindAll(static row => row.num == 0);
        foreach (var (i, boss) in voyage.boss.Index())
            yield return Of(boss, boss.num, CrewShares, i, common.Count > 0 ? [chance.OneOf(common)] : []);
        foreach (var (i, boss) in voyage.pass_boss.Where(boss => boss.num <= rareBosses).Index())
            yield return Of(boss, voyage.boss[^1].num, RareShares, i, voyage.lost.FindAll(row => row.num == boss.num));

        Waylayer Of(Param.Fuben.Boss boss, int ships, int[] shares, int nth, List<Param.IdNum> drops) => new()
        {
            name = boss.id, x = boss.x, ships = ships, power = (int)((long)voyage.power * shares[Math.Min(nth, shares.Length - 1)] / 100),
            drops = drops.ConvertAll(row => new down.Booty { itemsn = row.id, count = tables.Thing(row.id)?.type == ItemType.typeMaterial ? MaterialsAtOnce : 1 }),
        };
    }

    public down.EventInfo InfoOf(Waylayer opponent)
    {
        var row = tables.name.Find(opponent.name)!;
        return new()
        {
            id = opponent.id, x = opponent.x, power = opponent.power, foo = FooType.TYPE_NPC, fooId = row.id, name = row.name, guildname = row.guildname,
            shipresid = int.Parse(row.resid.Split('_')[^1]),
        };
    }
}
