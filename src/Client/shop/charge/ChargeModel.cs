namespace Client.shop.charge;

/// <summary>Asks for the gold packs and the cards, and keeps both lists until they are dropped.</summary>
public sealed class ChargeModel(Action<List<down.PurchaseUI.ProductInfo>>? purchaseDone, Action<List<down.PurchaseCardUI.ProductInfo>> purchaseCardDone) : Model
{
    /// <summary>The days of a card that never ends.</summary>
    public const int Permanent = -1;

    // Null: not asked for yet.
    private List<down.PurchaseUI.ProductInfo>? purchaseUI;
    private List<down.PurchaseCardUI.ProductInfo>? purchaseCardUI;

    public void PurchaseUI()
    {
        if (purchaseUI is not null) purchaseDone?.Invoke(purchaseUI);
        else conn.Ask<down.PurchaseUI>(new up.PurchaseUI(), answer =>
        {
            purchaseUI = [.. answer.productList.OrderBy(static it => it.order)];
            purchaseDone?.Invoke(purchaseUI);
        });
    }

    public void PurchaseCardUI()
    {
        if (purchaseCardUI is not null) purchaseCardDone(purchaseCardUI);
        else conn.Ask<down.PurchaseCardUI>(new up.PurchaseCardUI(), answer =>
        {
            purchaseCardUI = [.. answer.productList.OrderBy(static it => it.order)];
            purchaseCardDone(purchaseCardUI);
        });
    }

    public void ClearPool() => (purchaseUI, purchaseCardUI) = (null, null);
}
