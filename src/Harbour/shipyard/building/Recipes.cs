using Harbour.data;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.shipyard.building;

/// <summary>What the table of recipes leaves to be read between its lines.</summary>
internal static class Recipes
{
    private const int AlmostDone = 99;

    extension(GameData tables)
    {
        /// <summary>It stands outside the tree, and is built of any ships of the grade below.</summary>
        public bool IsLegendary(Param.Compose recipe) => recipe.shipsn == 0 && tables.ship.Find(recipe.id)!.grade > 1;

        /// <summary>The legendary recipe that a client has named.</summary>
        public Param.Compose Legend(int id)
        {
            var recipe = tables.compose.Named(id, Status.NoRecipe);
            return tables.IsLegendary(recipe) ? recipe : throw new Refusal(Status.NoRecipe);
        }

        public int ShipsFor(Param.Compose recipe) => recipe.shipsn != 0 || tables.IsLegendary(recipe) ? BuildPrice.shipMaterialCount : 0;

        public bool GoesInto(down.ShipDetail ship, Param.Compose recipe) =>
            tables.IsLegendary(recipe) ? tables.ship.Find(ship.id)!.grade == tables.ship.Find(recipe.id)!.grade - 1 : ship.id == recipe.shipsn;

        /// <summary>Percent of the recipe's ships and materials that are at hand. It is never 100: the ship isn't built yet.</summary>
        public int Progress(down.PlayGame owner, Param.Compose recipe)
        {
            var ships = tables.ShipsFor(recipe);
            var atHand = Math.Min(ships, owner.shiplist.Count(ship => tables.GoesInto(ship, recipe)))
                + recipe.material.Sum(row => Math.Min(row.count, owner.itemlist.Find(stack => stack.itemsn == row.itemsn)?.count ?? 0));
            return Math.Min(AlmostDone, atHand * 100 / Math.Max(1, ships + recipe.material.Sum(static row => row.count)));
        }

        /// <summary>The types of these ships, and all that they were built of.</summary>
        public HashSet<int> Lineage(IEnumerable<down.ShipDetail> ships)
        {
            var types = new HashSet<int>();
            foreach (var ship in ships)
                for (var type = ship.id; type != 0 && types.Add(type);) type = tables.ship.Find(type)!.prev_id;
            return types;
        }
    }
}
