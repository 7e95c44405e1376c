namespace Client.shop.charge;

/// <summary>Asks for the gold packs and the cards, and keeps both lists until they are dropped.</summary>
public sealed class ChargeModel(Action<List<down.PurchaseUI.ProductInfo>>? purchaseDone, Action<List<down.PurchaseCardUI.ProductInfo>> purchaseCardDone) : Model
{
    /// <summary>The days of a card that never ends.</summary>
    public const int Permanent = -1;

    private readonly KeptAnswers lists = new();

    public void PurchaseUI() =>
        lists.Ask<down.PurchaseUI>(new up.PurchaseUI(), answer => purchaseDone?.Invoke([.. answer.productList.OrderBy(static it => it.order)]));

    public void PurchaseCardUI() =>
        lists.Ask<down.PurchaseCardUI>(new up.PurchaseCardUI(), answer => purchaseCardDone([.. answer.productList.OrderBy(static it => it.order)]));

    public void ClearPool() => lists.Forget();
}
