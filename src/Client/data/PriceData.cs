namespace Client.data;

/// <summary>What missing silver costs in gold.</summary>
public static class PriceData
{
    public static int GetTongbaoByMoney(long money)
    {
        var rate = VariableData.GetTongbaoMoney();
        if (rate == 0) return 0;
        var (whole, rest) = Math.DivRem(money, rate);
        return (int)(whole + (rest > 0 ? 1 : 0));
    }
}
