namespace Harbour.world;

public sealed record Bought(Captain Captain, int Port, int Goods, int Count) : CaptainsDeed(Captain);

/// <summary>One hold of a sale. From is the port where it was bought.</summary>
public sealed record Load(int Goods, int Count, int From);

/// <summary>One sale, of however many holds. Profit includes the bonuses.</summary>
public sealed record Sold(Captain Captain, int Port, IReadOnlyList<Load> Loads, long Profit) : CaptainsDeed(Captain);

public sealed record GoodsUnlocked(Captain Captain, int Goods) : CaptainsDeed(Captain);

/// <summary>The fleet lies in a port, whether it sailed there or came at once.</summary>
public sealed record Arrived(Captain Captain, int Port) : CaptainsDeed(Captain);

/// <summary>The captain's client shows a sea anew, with no other fleet on it yet.</summary>
public sealed record SeaShown(Captain Captain) : CaptainsDeed(Captain);

/// <summary>The fleet is about to sail a line on a sea.</summary>
public sealed record SettingSail(Captain Captain) : CaptainsDeed(Captain);

/// <summary>The fleet has come to rest on a cell of a sea.</summary>
public sealed record Stopped(Captain Captain, int Sea, int Column, int Row) : CaptainsDeed(Captain);

/// <summary>The passage between the two seas.</summary>
public sealed record Crossed(Captain Captain) : CaptainsDeed(Captain);

/// <summary>A dungeon voyage. Finished: no opponent was left waiting, and most were beaten.</summary>
public sealed record VoyageEnded(Captain Captain, int Voyage, bool IsFinished, bool IsPerfect) : CaptainsDeed(Captain)
{
    /// <summary>Opponents who were left or lost to.</summary>
    public int Unbeaten { get; init; }
}
