namespace Protocol.codes;

/// <summary>Of a team in the mercenaries' shop, and of the player's own offer.</summary>
public static class MercenaryStatus
{
    public const int None = 0, OnOffer = 1, Hired = 2;
}
