using messages.down;

namespace Protocol.shop;

/// <summary>Prices as client and harbour both work them out.</summary>
public static class Pricing
{
    /// <summary>Gold for a thing of a quality, where the tables name no price.</summary>
    public static int Gold(int quality) => quality switch { <= 1 => 1, 2 => 2, 3 => 5, 4 => 15, 5 => 50, 6 => 150, _ => 500 };

    public static bool IsDiscounted(ShopGoods goods) => goods.proportion < 1 && goods.lefttime != 0;

    /// <summary>Of one purchase.</summary>
    public static int Each(ShopGoods goods) => IsDiscounted(goods) ? Share(goods.proportion, goods.price) : goods.price;

    /// <summary>Rounded up. As a float, 0.3 is a little more than that, and would make 31 of 100.</summary>
    public static int Share(float proportion, int whole) =>
        proportion is >= 0 and < 1000 ? int.CreateSaturating(Math.Ceiling((decimal)proportion * whole)) : whole;

    /// <summary>A fee, which counts hundredths, in the words of its currency.</summary>
    /// <param name="currency">Has "{0}" where the amount goes; one that doesn't is put behind the amount.</param>
    public static string Fee(string currency, long fee)
    {
        var amount = (fee / 100m).ToString("0.##", System.Globalization.CultureInfo.InvariantCulture);
        return currency.Contains("{0}") ? currency.Replace("{0}", amount) : amount + currency;
    }
}
