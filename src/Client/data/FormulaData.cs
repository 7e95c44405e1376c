using Protocol.data;

namespace Client.data;

/// <summary>What becomes of cards that are put together.</summary>
public static class FormulaData
{
    /// <summary>By id.</summary>
    public static Table<Param.Formula> formula { get; private set; } = Table<Param.Formula>.Empty;
    public static Table<Param.CardCost> cardCost { get; private set; } = Table<Param.CardCost>.Empty;
    public static Table<Param.Cardbag> cardbag { get; private set; } = Table<Param.Cardbag>.Empty;
    public static Table<Param.FormulaMaterial> formulaMaterial { get; private set; } = Table<Param.FormulaMaterial>.Empty;

    public static void InitData(IReadOnlyList<Param.Formula> formula, IReadOnlyList<Param.CardCost> cardCost, IReadOnlyList<Param.Cardbag> cardbag, IReadOnlyList<Param.FormulaMaterial> formulaMaterial)
    {
        FormulaData.formula = new(formula.OrderBy(row => row.id), row => row.id);
        FormulaData.cardCost = new(cardCost, row => row.quality);
        FormulaData.cardbag = new(cardbag, row => row.id);
        FormulaData.formulaMaterial = new(formulaMaterial);
    }

    public static Param.Formula? GetFormulaById(int id) => formula.Find(id);

    public static Param.CardCost? GetCost(int quality) => cardCost.Find(quality);

    /// <param name="arr">The item ids of the chosen cards, one for each card, ascending.</param>
    public static Param.FormulaMaterial? GetFormulaMaterial(int[] arr) =>
        formulaMaterial.FirstOrDefault(row => row.material.Count == arr.Length && row.material.Select(card => card.itemsn).Order().SequenceEqual(arr));
}
