namespace Client.shipyard.formula;

/// <summary>One place in a grid of cards.</summary>
public sealed class FormulaCardItem
{
    private readonly Image img, bg0, bg1;
    private readonly Text nameTxt;
    private readonly Text? numTxt;    // null: the grid doesn't count
    private readonly Image? level;    // null: nor does it tell levels
    private readonly Action<FormulaItem> clickFunc;
    private int min;

    /// <summary>Null: the place is empty.</summary>
    public FormulaItem? item { get; private set; }

    public FormulaCardItem(SceneObject img, SceneObject bg0, SceneObject bg1, SceneObject name, SceneObject? num, Action<FormulaItem> clickFunc)
    {
        this.img = img.Get<Image>()!;
        this.bg0 = bg0.Get<Image>()!;
        this.bg1 = bg1.Get<Image>()!;
        this.clickFunc = clickFunc;
        nameTxt = name.Get<Text>()!;
        numTxt = num?.Get<Text>();
        level = img.Find("level")?.Get<Image>();
        bg1.Get<Button>()!.Clicked = ClickHandler;
    }

    /// <param name="grid">It holds rows of the layout "cardFace".</param>
    public static FormulaCardItem[] Grid(SceneObject grid, Action<FormulaItem> clickFunc) =>
    [
        .. grid.Find("img")!.Children.Select((img, i) => new FormulaCardItem(
            img, grid.Find($"qualityBg0/{i}")!, grid.Find($"qualityBg1/{i}")!, grid.Find($"nameTxt/{i}")!, grid.Find($"numTxt/{i}"), clickFunc)),
    ];

    /// <summary>Places beyond the last card are emptied.</summary>
    public static void Deal(FormulaCardItem[] grid, List<FormulaItem> cards)
    {
        foreach (var (i, place) in grid.Index())
            if (i < cards.Count) place.Show(cards[i]);
            else place.Close();
    }

    public void Show(FormulaItem card)
    {
        Hold(card);
        var data = card.data;
        nameTxt.ShowName(NameOf(data));
        img.Picture = Proxies.res.GetRes(data.resid);
        bg0.Tint = Color.Parse(Style.GetQualityColor(data.quality)).Fade(.5f);
        bg1.Picture = Proxies.res.LoadSprite(ResidData.cardFaceBg, "k" + data.quality);
        ShowNum();

        // The cards of one goods have one name.
        if (level is null) return;
        level.Object.Active = data.type == ItemType.typeGoodsCard;
        if (level.Object.Active) level.Picture = Proxies.res.LoadSprite(ResidData.cardFaceBg, ResidData.GetCardLevel(data.level));
    }

    /// <summary>On a card of goods, English needn't say that it is a card.</summary>
    private static string NameOf(Param.Item data) =>
        data.type == ItemType.typeGoodsCard && GoodsData.GetGoodsById(data.value) is { } goods ? Txt.Format(C.c("{0}卡", "face"), goods.name) : data.name;

    public void Close() => Hold(null);

    /// <summary>Fewer than so many are shown in red.</summary>
    public void SetMinNum(int min)
    {
        this.min = min;
        ShowNum();
    }

    public void ShowNum()
    {
        if (item is null || numTxt is null) return;
        var count = Txt.Format("{0}", item.count);
        numTxt.Value = item.count < min ? Style.SetColor(count, Style.less) : count;
    }

    public void ClickHandler()
    {
        if (item is { count: > 0 }) clickFunc(item);
    }

    private void Hold(FormulaItem? card)
    {
        item?.RemoveEventListener(FormulaItem.COUNT_CHANGED, CountChanged);
        item = card;
        card?.AddEventListener(FormulaItem.COUNT_CHANGED, CountChanged);
        foreach (var part in (Behaviour?[])[img, bg0, bg1, nameTxt, numTxt]) part?.Object.Active = card is not null;
    }

    private void CountChanged(Event _) => ShowNum();
}
