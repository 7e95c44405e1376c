namespace Client.mainui.mail;

/// <summary>The list of the mail window, as long as its rows.</summary>
public sealed class MailRows : UIItem
{
    public sealed record Row(string Label, bool IsHighlighted = false, bool IsRead = false, bool HasDot = false);

    private const float spNum = 70;   // from row to row
    private const float ReadOpacity = .5f;

    private readonly TabGroup tab;
    private readonly ScrollView scroll;

    public MailRows(SceneObject view, Action<int> select) : base(view)
    {
        scroll = view.Get<ScrollView>()!;
        tab = new TabGroup(Find("view/content/tabG")!, select, Find("view/content/tabTxt"), Find("view/content/alert"));
    }

    public void Clear()
    {
        tab.ClearSelected();
        Show([]);
        scroll.ToStart();
    }

    public void Show(Row[] rows)
    {
        tab.SetData([.. rows.Select(static row => row.Label)], stepY: spNum);
        scroll.Content.Height = rows.Length * spNum;
        foreach (var (row, btn) in rows.Zip(tab.btns))
        {
            btn.normal = row.IsHighlighted ? Proxies.res.LoadSprite("UI/lang/按钮", "按钮_40") : tab.tabNormalSprite;
            btn.transform.Get<SpritePicker>()!.sprite = row.IsHighlighted ? Proxies.res.LoadSprite("UI/lang/按钮", "按钮_41") : tab.tabSprite;
            Dim(btn, row.IsRead);
            btn.ShowAlert(row.HasDot);
        }
    }

    /// <summary>Tells the window, even if that row is chosen already or isn't there.</summary>
    public void Select(int idx)
    {
        var moves = idx != tab.selectIdx;
        tab.Select(idx, must: true);
        if (moves && tab.GetSelectedTab() is { transform: { Active: true } row }) scroll.Reveal(row);
    }

    public void MarkRead(int idx) => Dim(tab.btns[idx], isRead: true);

    private void Dim(TabBtn btn, bool isRead)
    {
        btn.normalColor = tab.tabNormalColor.Fade(isRead ? ReadOpacity : 1);
        btn.Select(btn.isSelected);
    }
}
