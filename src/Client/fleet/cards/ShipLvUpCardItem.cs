namespace Client.fleet.cards;

/// <summary>One stack of cards, and how many of them the player has chosen.</summary>
public sealed class ShipLvUpCardItem(SceneObject node, Action selectCard) : UIItem(node)
{
    private readonly Icon icon = node.IconAt("icon");
    private readonly PageUI page = new(node.At("page"), fastFunc: selectCard);

    public down.UpdateItem card { get; private set; } = new();

    public int Num => page.pagenum;
    /// <summary>What one card brings. It is of one kind or the other.</summary>
    public long Each => (card.data?.ship_exp ?? 0) + (card.data?.captain_exp ?? 0);

    public long Exp => (long)Num * (card.data?.ship_exp ?? 0);
    public long ExpCaptain => (long)Num * (card.data?.captain_exp ?? 0);

    public void Refresh(down.UpdateItem newItem)
    {
        card = newItem;
        icon.Fill(card);
        Write("nameTxt", ProtobufUtils.GetName(card, useColor: true));
        Write("expTxt", Txt.Format(C.c("经验+{0}"), Each));
        Choose(0);
    }

    public void Choose(int num) => page.UpdatePage(num, card.count, min: 0);
}
