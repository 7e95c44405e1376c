namespace Client.caribbean.fishing;

/// <summary>One of the two cards that help a cast: a tap turns it on and off, or offers one for sale.</summary>
public sealed class FishingCard
{
    private readonly int type;
    private readonly SceneObject glow;
    private readonly Text countTxt;
    private readonly Action changed;

    /// <param name="name">What its parts are called before "Btn", "Txt" and "Ani".</param>
    public FishingCard(MonoWapper view, string name, int type, Action changed)
    {
        (this.type, this.changed) = (type, changed);
        item = ItemData.itemList.FirstOrDefault(row => row.type == type);
        glow = view.Find(name + "Ani");
        countTxt = view.GetChild<Text>(name + "Txt");
        _ = new XButton(view.Find(name + "Btn"), null, Click);
    }

    /// <summary>Null: the tables have no such card.</summary>
    public Param.Item? item { get; }

    public bool IsOn
    {
        get;
        set => field = glow.Active = value;
    }

    public int Count => Proxies.item.GetItemCountByType(type);

    public void ShowCount() => countTxt.Value = Txt.Format("{0}", Count);

    private void Click()
    {
        if (IsOn || Count > 0)
        {
            IsOn = !IsOn;
            changed();
        }
        else if (item is { } card)
            MoneyAlert.Show(Txt.Format(C.c("{0}数量不足，是否使用{1}金币购买1个？"), ProtobufUtils.GetName(card), card.price_tongbao),
                () => Proxies.item.BuyDirect(card.id, 1), null, null, card.price_tongbao, CurrencyType.TYPE_TONGBAO);
    }
}
