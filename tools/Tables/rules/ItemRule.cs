using protobufdata;
using Tables.texts;

namespace Tables.rules;

/// <summary>
/// Names and stories of items are written by hand; what follows from type and quality is filled in here.
/// Equipment grows with the ships that carry it: each piece adds a seventh of what a ship of the same quality has by itself.
/// </summary>
public sealed class ItemRule : Completing
{
    private const int FirstNotWorn = 11, Material = 21, Strengthening = 22, Blueprint = 23, Book = 31, Jewel = 72, Pass = 94, Red = 7;
    private const double ShareOfShip = 1 / 7.0;
    private const int SpeedOfSail = 20;

    // The ship's level that a piece of each quality asks for.
    private static readonly int[] ShipLevels = [0, 1, 5, 15, 25, 40, 55, 70];

    public override string Table => "item";

    protected override void Complete(Param tables)
    {
        foreach (var item in tables.item)
        {
            if (item.type < FirstNotWorn) Fit(item, tables.ship);
            if (item.type == Book) Teach(item, tables.kungfu_guide);
            if (item.type == Pass) item.intro = Phrase.Fill(item.intro, tables.fuben.Find(voyage => voyage.id == item.value)!.power);
            Price(item);
        }
        foreach (var casket in tables.formula_jewel) Fill(casket, tables.item);
    }

    private static void Fit(Param.Item item, List<Param.Ship> ships)
    {
        var peers = ships.Where(ship => ship.quality == item.quality).ToList();
        if (peers.Count == 0) return;
        int Share(Func<Param.Ship, int> stat) => Purse.Round(peers.Average(stat) * ShareOfShip);

        item.level = ShipLevels[item.quality];
        // Tooltips show this one. Every ship has level 1.
        if (item.level > 1) item.require_level = item.level;
        switch (item.type)
        {
            case 1: item.life_add = Share(ship => ship.lifemax); break;
            case 2: item.attack_add = [Share(ship => ship.attack) * 4 / 5, Share(ship => ship.attack) * 6 / 5]; break;
            case 5: item.defense_add = Share(ship => ship.defense); break;
            case 8:
                item.a_spd_add = Share(ship => ship.a_spd);
                item.accu_add = item.quality / 3;   // of a hundred shots, so many fewer miss
                break;
            case 9: item.volume_add = Share(ship => ship.volume); break;
            // Better ships are hardly faster than small ones. Better sails are.
            case 10: item.speed_add = SpeedOfSail * item.quality; break;
        }
    }

    private static void Teach(Param.Item book, List<Param.KungfuGuide> skills)
    {
        if (skills.Find(skill => skill.id == book.id % 100) is not { } skill) return;
        book.kungfuid = KungfuRule.Id(skill.id, grade: 1);
        book.require_level = KungfuRule.Level(skill.quality, grade: 1);
        book.require_kungfu = KungfuRule.Books(grade: 1);
        book.fee = KungfuRule.Fee(skill.quality, grade: 1);
    }

    private static void Price(Param.Item item)
    {
        item.overlap = item.type >= FirstNotWorn;
        // Pirates take what lies in a hold, not what is screwed to a ship or worth a fight with the player.
        item.is_robbed = item.type is Material or Strengthening && item.quality <= 4;
        // No recipe asks for red fittings, so no shop sells them.
        if (item.price_tongbao == 0 && item.type is Material or Strengthening or Blueprint or Book or 24 && item is not { type: Material, quality: Red }) item.price_tongbao = Purse.Gold(item.quality);
        item.price_transfer = Math.Max(1, Purse.Gold(item.quality) / 5);
        if (item.price == 0 && item.type is < FirstNotWorn or Material or Strengthening or Book or Jewel) item.price = 50 * (int)Math.Pow(4, item.quality - 1);
        item.is_recycle = item.price > 0;
    }

    /// <summary>A casket sells for as much as the jewels in it.</summary>
    private static void Fill(Param.FormulaJewel recipe, List<Param.Item> items) =>
        items.Find(item => item.id == recipe.product)!.price = recipe.material.Sum(jewel => items.Find(item => item.id == jewel.itemsn)!.price * jewel.count);
}
