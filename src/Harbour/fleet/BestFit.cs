using Harbour.state;
using messages.down;
using Protocol.rules;

namespace Harbour.fleet;

/// <summary>Looks for the pieces, or the captains, that make a ship strongest. What is aboard goes only for something better.</summary>
internal abstract class BestFit<T>(ShipValues values, PlayGame owner, ShipDetail ship)
{
    /// <summary>Climbs from what is aboard and from the best of the other starts, change by change. Of equals, what began aboard wins.</summary>
    protected List<T> Best(List<T> aboard, IEnumerable<List<T>> starts) =>
        new[] { aboard, starts.MaxBy(Worth)! }.Select(Climb).MaxBy(Worth)!;

    /// <summary>All that one change can make of a choice.</summary>
    protected abstract IEnumerable<List<T>> Changes(List<T> chosen);

    /// <summary>Choices are compared by the first number, then by the next.</summary>
    protected abstract (int Hold, int Power, int Score) Worth(List<T> chosen);

    /// <param name="score">Decides between ships of the same power.</param>
    protected (int Hold, int Power, int Score) Worth(List<UpdateItem> pieces, CaptainInfo? main, List<CaptainInfo> vices, int score)
    {
        var total = values.Total(ship, owner, pieces, main, vices);
        // The hold counts only as far as it is full.
        return (Math.Min(total.Volume, ship.cargo?.num ?? 0), ShipPower.Of(total.Life, total.High, total.Defense, total.ASpd), score);
    }

    private List<T> Climb(List<T> chosen)
    {
        while (Changes(chosen).MaxBy(Worth) is { } better && Worth(better).CompareTo(Worth(chosen)) > 0) chosen = better;
        return chosen;
    }
}
