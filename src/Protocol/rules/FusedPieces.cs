using messages.down;

namespace Protocol.rules;

/// <summary>Which pieces of equipment a recipe takes. The harbour takes them, and the window asks before one comes off a ship.</summary>
public static class FusedPieces
{
    /// <summary>The strongest goes in for its strength. The others are the weakest that lie in the depot, and only then those that ships wear.</summary>
    /// <param name="alike">All that the player has of the item, fitted or not.</param>
    public static List<UpdateItem> Choose(IEnumerable<UpdateItem> alike, int count)
    {
        var pieces = alike.OrderBy(static piece => piece.shipid != 0).ThenBy(StrengthOf).ToList();
        if (pieces.MaxBy(StrengthOf) is not { } strongest) return [];
        return [strongest, .. pieces.Where(piece => piece != strongest).Take(count - 1)];
    }

    public static int StrengthOf(UpdateItem piece) => piece.strength?.slevel ?? 0;
}
