namespace Client.shipyard.depot;

/// <summary>Asks how many pieces to take apart, and shows what comes of them.</summary>
public sealed class ResolveUI : UIItem
{
    private readonly Slider slider;
    private readonly Icon icon0, icon1;
    private down.UpdateItem seletedItem;
    private Param.Resolve yield;
    private int selectedValue;

    public ResolveUI(SceneObject node) : base(node)
    {
        icon0 = new Icon(Find("icon0")!, 122, 122);
        icon1 = new Icon(Find("icon1")!, 122, 122);
        slider = GetChild<Slider>("slider")!;
        slider.Changed = SliderChanged;
        _ = new XButton(Find("btn")!, null, () => Proxies.item.Resolve(seletedItem!, selectedValue, Hide));
        _ = new XButton(Find("bg/closeBtn")!, null, Hide);
    }

    public void Show(down.UpdateItem stack, Param.Resolve row)
    {
        seletedItem = stack;
        yield = row;
        SetActive(true);
        icon0.ShowData(stack);
        icon1.ShowData(new down.UpdateItem { itemsn = row.product });
        Write("itemName1", ProtobufUtils.GetName(stack, true));
        Write("itemName2", ProtobufUtils.GetName(ItemData.Shown(row.product)));
        slider.Min = 1;
        slider.Max = stack.count;
        slider.Value = 1;
        SliderChanged(1);
    }

    private void SliderChanged(float value)
    {
        selectedValue = (int)value;
        Write("countTxt", selectedValue);
        icon0.ShowIntro(selectedValue);
        icon1.ShowIntro((int)MathF.Floor(yield.x * selectedValue));
    }

    private void Hide() => SetActive(false);
}
