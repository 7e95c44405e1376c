namespace Client.shop.help;

/// <summary>The entries of one topic, each with the way to the window that it speaks of.</summary>
public sealed class HelpIntro : Panel
{
    private const float RowStep = 124;

    public static void Show(int type) => InitPanel<HelpIntro>("helpIntro", LayerDistance.Lv3).type = HelpData.GetTypeById(type);

    private Param.GuideType? type;   // null: there is no such topic
    private RowList<HelpIntroItem> itemList = null!;

    protected override void InitFace() => itemList = new(Find("items/view/content"), RowStep, static row => new HelpIntroItem(row));

    protected override void OnLive()
    {
        SetTitle(type?.name ?? C.c("帮助"));
        itemList.Show(type is null ? [] : HelpData.GetTables(type.id), static (row, entry) => row.ShowData(entry));
        itemList.ToStart();
        SetVisible(true);
    }
}

public sealed class HelpIntroItem(SceneObject row) : UIItem(row)
{
    public void ShowData(Param.GuideTable entry)
    {
        Write("introTxt", entry.content);
        if (Proxies.res.LoadSprite(Txt.Format("btn/btn_{0}", entry.btn)) is { } sign) GetChild<Image>("go/face")!.Picture = sign;
        _ = new XButton(Find("go")!, null, () => Proxies.menu.GuidMenu(entry.jump));
    }
}
