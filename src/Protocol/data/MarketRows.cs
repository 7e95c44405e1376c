using protobufdata;

namespace Protocol.data;

public static class MarketRows
{
    extension(Param.Gcity market)
    {
        /// <summary>In the order in which captains unlock them.</summary>
        public int[] Goods => [market.goods1, market.goods2, market.goods3, market.goods4, market.goods5];
    }
}
