namespace Client.fleet.pub;

/// <summary>The catalogue of combos, with their bonuses at the start or at their highest.</summary>
public sealed class CaptainCombo : UIItem
{
    private const int spNum = 125;

    private readonly RowList<CaptainsLookItem> itemList;
    private bool isHighestEf;

    public CaptainCombo(SceneObject node) : base(node)
    {
        itemList = new(node.At("items/view/content"), spNum, static row => new CaptainsLookItem(row));
        node.OnTap("btn0", ClickInitBtn);
        node.OnTap("btn1", ClickHighestBtn);
    }

    /// <summary>Anew each time: somebody may have been hired since.</summary>
    public void Show()
    {
        SetActive(true);
        Fill(isHighestEf);
    }

    public void ClickInitBtn() => Fill(highest: false);
    public void ClickHighestBtn() => Fill(highest: true);

    private void Fill(bool highest)
    {
        isHighestEf = highest;
        transform.At("btn0/mark").Active = !highest;
        transform.At("btn1/mark").Active = highest;
        itemList.Show(CaptainData.comboList, (row, combo) => row.Show(combo, highest));
    }
}
