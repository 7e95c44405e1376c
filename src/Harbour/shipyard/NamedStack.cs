namespace Harbour.shipyard;

/// <summary>So many pieces of a stack, as a client has named them.</summary>
internal readonly record struct NamedStack(down.UpdateItem Stack, int Count)
{
    /// <summary>Refuses a stack that is foreign or named twice, and a count below 1.</summary>
    public static List<NamedStack> From(Captain captain, List<up.IdNum> named)
    {
        if (named.Exists(static it => it.num <= 0) || named.DistinctBy(static it => it.id).Count() < named.Count) throw new Refusal(Status.BadRequest);
        return named.ConvertAll(it => new NamedStack(captain.Depot.Stack(it.id), it.num));
    }
}

internal static class Handover
{
    /// <summary>What the player has asked for needs its place in the depot: it doesn't come by letter.</summary>
    public static void Receive(this Captain captain, Award award)
    {
        captain.Depot.MustHaveRoomFor(award.Items);
        captain.Grant(award);
    }

    /// <summary>Where chance chooses, whatever it chooses. Else a full depot would let through only what it has a stack of, and asking again would bring just that.</summary>
    public static void MustHaveRoomToDraw(this Captain captain, int things = 1)
    {
        if (captain.Depot.FreePlaces < things) throw new Refusal(Status.NoRoom);
    }
}
