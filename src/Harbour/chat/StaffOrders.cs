using Harbour.data;
using Protocol.data;

namespace Harbour.chat;

/// <summary>What the operator's staff may order through the chat.</summary>
public sealed class StaffOrders(GameData tables) : IRoom
{
    /// <summary>Of what doesn't stack. Each piece beyond the depot takes a place in a letter.</summary>
    private const int MostPieces = 1000;

    public down.Gm Gm(Captain captain, up.Gm ask)
    {
        if (!captain.Seen.gamemaster) throw new Refusal(Status.NotStaff);
        if (ask.func != "item" || ask.num <= 0) throw new Refusal(Status.BadRequest);
        var item = tables.Thing(ask.id) ?? throw new Refusal(Status.NoItem);
        if (!item.overlap && ask.num > MostPieces) throw new Refusal(Status.BadRequest);
        captain.Grant(Award.Item(ask.id, ask.num));
        return new();
    }
}
