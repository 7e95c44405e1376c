using protobufdata;

namespace Harbour.assets;

/// <summary>Told for each level, also when one award brings several.</summary>
public sealed record LevelRose(Captain Captain, int Level) : CaptainsDeed(Captain);

/// <summary>More of the day's free things are due at once. No answer tells their number: the client reckons with the same rows.</summary>
/// <param name="Before">The row of the level that the captain had.</param>
public sealed record VipRose(Captain Captain, Param.Vip Before) : CaptainsDeed(Captain);

/// <summary>Award gold and bought gold alike.</summary>
public sealed record GoldSpent(Captain Captain, long Amount) : CaptainsDeed(Captain);

public sealed record GoldBought(Captain Captain, long Amount) : CaptainsDeed(Captain);

/// <summary>One of the crew has risen, by whatever means.</summary>
public sealed record CrewRose(Captain Captain, int Levels) : CaptainsDeed(Captain)
{
    /// <summary>Null: not told.</summary>
    public down.CaptainInfo? Member { get; init; }

    /// <summary>What each level has brought by chance. Of paid ones nothing is left to it.</summary>
    public IReadOnlyList<down.CaptainInfo.UpgradeDetail> Drawn { get; init; } = [];
}

/// <summary>These things were granted and found no place.</summary>
public sealed record DepotOverflowed(Captain Captain, List<Param.ItemCount> Items) : CaptainsDeed(Captain);
