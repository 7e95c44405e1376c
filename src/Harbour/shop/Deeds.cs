using protobufdata;

namespace Harbour.shop;

/// <param name="Tab">One of <see cref="ShopTabId"/>.</param>
/// <param name="IsFirst">The captain had bought none of it since the shelf was filled.</param>
public sealed record BoughtInShop(Captain Captain, int Tab, int Itemsn, int Count, bool IsFirst) : CaptainsDeed(Captain);

/// <param name="MoreWait">The present for a higher level can be claimed, too.</param>
public sealed record LevelAwardClaimed(Captain Captain, Param.LevelAward Row, bool MoreWait) : CaptainsDeed(Captain);
