using Protocol.rules;

namespace Client.data;

/// <summary>What missing silver costs in gold.</summary>
public static class PriceData
{
    public static int GetTongbaoByMoney(long money) => BuildPrice.GoldFor(money, VariableData.GetTongbaoMoney());
}
