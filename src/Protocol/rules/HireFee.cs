namespace Protocol.rules;

/// <summary>What a captain may ask as a mercenary, in gold. Client and harbour must round alike, so all of it is single precision.</summary>
/// <param name="Cap">Whatever the power.</param>
public readonly record struct HireFee(int Divisor, float Factor, int Cap)
{
    public int Lowest(int power) => (int)MathF.Ceiling((float)power / Divisor);

    /// <param name="part">From 0 to 1 of what that power allows.</param>
    public int Highest(int power, float part = 1) => (int)MathF.Floor(Factor * power * part);

    /// <summary>Only the first bound that is passed counts.</summary>
    public int Clamp(int fee, int power) => fee > Cap ? Cap : fee < Lowest(power) ? Lowest(power) : Math.Min(fee, Highest(power));

    /// <summary>Whatever the offer's window can hold.</summary>
    public bool Allows(int fee, int power) => fee > 0 && (fee == Cap || fee == Lowest(power) || fee == Clamp(fee, power));
}
