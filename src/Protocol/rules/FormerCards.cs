using protobufdata;

namespace Protocol.rules;

/// <summary>Three formulas used to tell another card. Whoever has collected it may still put it in, and what was tried with it counts.</summary>
public static class FormerCards
{
    private static readonly Dictionary<(int Formula, int Card), int> Successors = new() { [(22, 70621)] = 70619, [(23, 70640)] = 70645, [(36, 70647)] = 70648 };

    /// <summary>The card that the formula now asks for in its place. Any other card stands for itself, as all do where an operator's formulas differ.</summary>
    public static int Today(Param.Formula? formula, int card) =>
        formula is not null && Successors.TryGetValue((formula.id, card), out var successor) && formula.material.Exists(row => row.itemsn == successor) ? successor : card;
}
