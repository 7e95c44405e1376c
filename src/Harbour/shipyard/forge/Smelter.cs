using Harbour.data;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.shipyard.forge;

/// <summary>Fuses things into better ones.</summary>
public sealed class Smelter(GameData tables) : IRoom
{
    /// <summary>Clients name all that they have of each material. The recipe says how much of it goes in.</summary>
    public down.Fuse Fuse(Captain captain, up.Fuse ask)
    {
        var recipe = tables.fuse.Named(ask.id, Status.NoRecipe);
        if (captain.Level < recipe.require_level) throw new Refusal(Status.LevelTooLow);
        NamedStack.From(captain, ask.stocklist);

        var strength = 0;
        foreach (var material in recipe.material)
            if (ItemType.IsEquip(tables.Thing(material.itemsn)!.type)) strength = Math.Max(strength, Melt(captain, material));
            else captain.Depot.Take(material.itemsn, material.count, Status.MaterialsShort);
        captain.Pay(Price.Silver(recipe.price));

        captain.Receive(Award.Item(recipe.product));
        // Equipment doesn't stack, so the new piece lies last.
        if (strength > 0) captain.State.itemlist[^1].strength = Strengthening.At(strength, tables.Thing(recipe.product)!, tables.supgrade);
        return new() { product = recipe.product };
    }

    /// <summary>The strongest piece goes in for its strength. The others are the weakest that lie in the depot, and only then those that ships wear.</summary>
    /// <returns>The strength of the strongest, which the product keeps.</returns>
    private int Melt(Captain captain, Param.ItemCount material)
    {
        var alike = captain.State.itemlist.Where(stack => stack.itemsn == material.itemsn).OrderBy(static piece => piece.shipid != 0).ThenBy(StrengthOf).ToList();
        if (alike.Count < material.count) throw new Refusal(Status.MaterialsShort);
        var strongest = alike.MaxBy(StrengthOf)!;

        foreach (var piece in alike.Except([strongest]).Take(material.count - 1).Prepend(strongest))
        {
            var isCabin = tables.Thing(piece.itemsn)!.type == ItemType.typeEquip9;
            if (isCabin && piece.shipid != 0 && captain.Fleet.Ship(piece.shipid).cargo is { num: > 0 }) throw new Refusal(Status.CargoNeedsCabin);
            captain.Fleet.Unfit(piece);
            captain.Depot.Take(piece);
        }
        return StrengthOf(strongest);
    }

    private static int StrengthOf(down.UpdateItem piece) => piece.strength?.slevel ?? 0;
}
