using System.Numerics;
using System.Text.RegularExpressions;

namespace Tests.voyage.wild;

/// <summary>
/// Chooses what to touch. It likes best what it has touched least, and what has led to such things before; so it finds its way
/// back into a window three deep. The rows of a list count as one.
/// </summary>
internal sealed partial class Curiosity(Random chance)
{
    private const double Bored = .004, WayOut = .03, PerStep = .4;
    private const int Depth = 4;

    private sealed class Kind
    {
        public double Touches;

        /// <summary>What was first seen right after it was touched.</summary>
        public readonly List<Kind> LeadsTo = [];

        public double Appeal(int depth) => Math.Max(Math.Pow(1 + Touches, -3), depth == 0 ? 0 : PerStep * LeadsTo.Sum(next => next.Appeal(depth - 1)));
    }

    private readonly Dictionary<string, Kind> kinds = [];
    private Kind? last;    // null: nothing was touched yet

    /// <summary>Null: there is nothing.</summary>
    public (string Path, Vector2 At)? Pick(IEnumerable<(string Path, Vector2 At)> things)
    {
        var choice = things.GroupBy(static it => Row().Replace(it.Path, "/#")).Select(rows => (Rows: rows.ToArray(), Kind: Know(rows.Key))).ToList();
        if (choice.Count == 0) return null;
        var (rows, kind) = choice.MaxBy(it => Math.Log(chance.NextDouble()) / (Closes().IsMatch(it.Rows[0].Path) ? WayOut : Bored + Math.Min(1, it.Kind.Appeal(Depth))));
        (last = kind).Touches += 1 / Math.Sqrt(rows.Length);

        // What it led to may be gone for good, and must not lure the hand there for ever.
        foreach (var next in kind.LeadsTo) next.Touches += .03;
        return chance.GetItems(rows, 1)[0];
    }

    private Kind Know(string name)
    {
        if (kinds.TryGetValue(name, out var known)) return known;
        var kind = kinds[name] = new Kind();
        if (!Closes().IsMatch(name)) last?.LeadsTo.Add(kind);
        return kind;
    }

    [GeneratedRegex(@"/(row|role_|player_|ship)?[\d_]+")]
    private static partial Regex Row();

    [GeneratedRegex("(closeBtn|panelBlocker|exitBtn|cancelBtn)$")]
    private static partial Regex Closes();
}
