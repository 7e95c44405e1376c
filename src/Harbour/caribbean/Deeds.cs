namespace Harbour.caribbean;

/// <summary>
/// The region's snapshot is about to go out, and each room adds its share. What is told now follows the snapshot. A client may ask
/// for it several times in a row.
/// </summary>
public sealed record EnteringCaribbean(Captain Captain, down.PlayYuanyang Snapshot) : CaptainsDeed(Captain);

// What the region's tasks and titles count.

/// <summary>A cast has brought something up.</summary>
public sealed record Fished(Captain Captain, bool IsRare) : CaptainsDeed(Captain);

public sealed record HuntStepped(Captain Captain) : CaptainsDeed(Captain);

public sealed record ChestOpened(Captain Captain) : CaptainsDeed(Captain);

public sealed record HuntPiratesBeaten(Captain Captain) : CaptainsDeed(Captain);

public sealed record DealtWithMerchant(Captain Captain) : CaptainsDeed(Captain);

public sealed record BadgeUnlocked(Captain Captain, int Badge) : CaptainsDeed(Captain);

/// <summary>One of the crew has become a legend, or more.</summary>
public sealed record Promoted(Captain Captain) : CaptainsDeed(Captain);

/// <param name="Dan">The row of tt_point in which the captain stood before the match.</param>
public sealed record LadderFought(Captain Captain, int Dan, bool HasWon) : CaptainsDeed(Captain);

public sealed record MercenaryHired(Captain Captain) : CaptainsDeed(Captain);

/// <summary>For the port, not against it.</summary>
public sealed record ArmsCardsUsed(Captain Captain, int Port, int Count) : CaptainsDeed(Captain);
