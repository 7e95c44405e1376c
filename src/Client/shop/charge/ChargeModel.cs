namespace Client.shop.charge;

/// <summary>Asks for the gold packs and the cards, and keeps both lists until they are dropped.</summary>
public sealed class ChargeModel(Action<List<down.PurchaseUI.ProductInfo>>? purchaseDone, Action<List<down.PurchaseCardUI.ProductInfo>> purchaseCardDone) : Model
{
    /// <summary>The days of a card that never ends.</summary>
    public const int Permanent = -1;

    // Null: not asked for yet.
    private List<down.PurchaseUI.ProductInfo>? packs;
    private List<down.PurchaseCardUI.ProductInfo>? cards;

    public void PurchaseUI()
    {
        if (packs is not null) purchaseDone?.Invoke(packs);
        else conn.Ask<down.PurchaseUI>(new up.PurchaseUI(), answer => purchaseDone?.Invoke(packs = [.. answer.productList.OrderBy(static it => it.order)]));
    }

    public void PurchaseCardUI()
    {
        if (cards is not null) purchaseCardDone(cards);
        else conn.Ask<down.PurchaseCardUI>(new up.PurchaseCardUI(), answer => purchaseCardDone(cards = [.. answer.productList.OrderBy(static it => it.order)]));
    }

    public void ClearPool() => (packs, cards) = (null, null);
}
