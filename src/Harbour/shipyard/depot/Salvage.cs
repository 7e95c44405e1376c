using Harbour.data;
using Protocol.data;

namespace Harbour.shipyard.depot;

/// <summary>Buys back what lies in the depot, or takes it apart.</summary>
public sealed class Salvage(GameData tables) : IRoom
{
    public down.Recycle Recycle(Captain captain, up.Recycle ask)
    {
        foreach (var (stack, count) in Taken(captain, ask.stocklist))
        {
            if (tables.Thing(stack.itemsn) is not { is_recycle: true } item) throw new Refusal(Status.NotBoughtBack);
            captain.Grant(new Award { Silver = ((long)item.price + (stack.strength?.sprice ?? 0)) * count });
        }
        return new();
    }

    public down.Resolve Resolve(Captain captain, up.Resolve ask)
    {
        foreach (var (stack, count) in Taken(captain, ask.stocklist))
        {
            var yield = tables.resolve.Named(stack.itemsn, Status.NotBoughtBack);
            captain.Receive(Award.Item(yield.product, (int)MathF.Floor(yield.x * count)));
        }
        return new();
    }

    private static List<NamedStack> Taken(Captain captain, List<up.IdNum> named)
    {
        if (named.Count == 0) throw new Refusal(Status.BadRequest);
        var stacks = NamedStack.From(captain, named);
        if (stacks.Exists(static it => it.Stack.shipid != 0)) throw new Refusal(Status.NotBoughtBack);
        foreach (var (stack, count) in stacks) captain.Depot.Take(stack, count);
        return stacks;
    }
}
