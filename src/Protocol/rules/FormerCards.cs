namespace Protocol.rules;

/// <summary>Three formulas used to tell another card. Whoever has collected it may still put it in, and what was tried with it counts.</summary>
public static class FormerCards
{
    private static readonly Dictionary<(int Formula, int Card), int> Successors = new() { [(22, 70621)] = 70619, [(23, 70640)] = 70645, [(36, 70647)] = 70648 };

    /// <summary>The card that the formula now tells in its place. Any other card stands for itself.</summary>
    public static int Today(int formula, int card) => Successors.GetValueOrDefault((formula, card), card);
}
