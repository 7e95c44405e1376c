using Engine.input;

namespace Client.shipyard.formula;

/// <summary>Three bags of cards, bought with one tap.</summary>
public sealed class FormulaBuyCardUI : UIItem
{
    private readonly FormulaModel pm;

    /// <param name="node">The layout "cardBags".</param>
    public FormulaBuyCardUI(SceneObject node, FormulaModel pm, IEnumerable<Param.Cardbag> bags) : base(node)
    {
        this.pm = pm;
        foreach (var (row, bag) in Find("bagG")!.Children.Zip(bags)) _ = new FormulaBuyCardItemUI(row, bag, BuyCard);
    }

    public void Show() => SetActive(true);
    public void Close() => SetActive(false);

    public void BuyCard(int id)
    {
        pm.OpenCardBag(id);
        SecondClick.Spare(transform);   // the next bag costs gold again, up to 400
    }
}

public sealed class FormulaBuyCardItemUI : UIItem
{
    public FormulaBuyCardItemUI(SceneObject node, Param.Cardbag bag, Action<int> buyFunc) : base(node)
    {
        Write("nameTxt", bag.name);
        Write("numTxt", Txt.Format(C.c("{0}张卡片"), bag.num));
        new MoneyLabel(Find("money")!).ShowTongbao(bag.tongbao);
        _ = new XButton(Find("getBtn")!, null, () => buyFunc(bag.id));

        // In the colour of the best that may be inside.
        var back = Proxies.res.LoadSprite("card", $"k{ItemData.Shown(bag.itemsn).quality}_back");
        foreach (var card in Find("fan")!.Children) card.Get<Image>()!.Picture = back;
    }
}
