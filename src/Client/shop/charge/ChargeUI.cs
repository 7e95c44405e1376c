namespace Client.shop.charge;

/// <summary>The gold packs or the cards, side by side.</summary>
public sealed class ChargeUI : UIItem
{
    private const float Gap = 10;
    private const string Packs = "items", Cards = "cards";

    private readonly ChargeModel pm;
    private readonly RowList<ChargeItem> packList, cardList;
    private string? wanted;   // null: the player is on another tab

    public ChargeUI(SceneObject view) : base(view)
    {
        pm = new ChargeModel(DataDone, CardDataDone);
        (packList, cardList) = (Entries(Packs), Entries(Cards));
        Close();
    }

    private RowList<ChargeItem> Entries(string list) =>
        new(Find(list + "/view/content")!, Find(list + "/view/content/row")!.Rect!.Width + Gap, static row => new ChargeItem(row)) { Sideways = true };

    public void Show()
    {
        wanted = Packs;
        pm.PurchaseUI();
    }

    public void ShowCard()
    {
        wanted = Cards;
        pm.PurchaseCardUI();
    }

    public void AskAgain()
    {
        if (wanted == Packs) Show();
        else if (wanted == Cards) ShowCard();
    }

    public void Close()
    {
        wanted = null;
        SetActive(false);
    }

    public void ClearPool() => pm.ClearPool();

    private void DataDone(List<down.PurchaseUI.ProductInfo> packs)
    {
        if (Reveal(Packs)) packList.Show(packs, static (entry, pack) => entry.Show(pack));
    }

    private void CardDataDone(List<down.PurchaseCardUI.ProductInfo> cards)
    {
        if (Reveal(Cards)) cardList.Show(cards, static (entry, card) => entry.ShowCard(card));
    }

    private bool Reveal(string list)
    {
        if (list != wanted) return false;
        SetActive(true);
        Find(Packs)!.Active = list == Packs;
        Find(Cards)!.Active = list == Cards;
        return true;
    }
}
