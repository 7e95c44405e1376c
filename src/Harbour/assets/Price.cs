namespace Harbour.assets;

/// <summary>An amount of one currency of <see cref="CurrencyType"/>. The two kinds of gold are one when it comes to paying.</summary>
public readonly record struct Price(int Currency, long Amount)
{
    public static Price Silver(long amount) => new(CurrencyType.TYPE_MONEY, amount);
    public static Price Gold(long amount) => new(CurrencyType.TYPE_TONGBAO, amount);
    public static Price Pearls(long amount) => new(CurrencyType.TYPE_PEARL, amount);
    public static Price Starfish(long amount) => new(CurrencyType.TYPE_STARFISH, amount);

    public bool IsGold => Currency is CurrencyType.TYPE_FEIQIAN or CurrencyType.TYPE_TONGBAO;

    /// <summary>A count from a client may be anything, and a price that wraps around would be a gift.</summary>
    public static Price operator *(Price each, long count) =>
        count < 0 ? throw new Refusal(Status.BadRequest) : each with { Amount = (long)Int128.Min((Int128)each.Amount * count, long.MaxValue) };
}
