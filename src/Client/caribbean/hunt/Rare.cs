namespace Client.caribbean.hunt;

/// <summary>Who has found the realm's rare treasures: in the hunt of one port, or by fishing.</summary>
public sealed class Rare : Panel
{
    private const float spY = 128;

    public static void Show(int cityid, bool useXunbao)
    {
        var panel = InitPanel<Rare>("carib/rare", LayerDistance.Lv1);
        panel.cityid = cityid;
        panel.useXunbao = useXunbao;
    }

    private RareModel pm;
    private int cityid;
    private bool useXunbao;
    private RowList<XunbaoTreasureItem> itemList;

    protected override void InitFace()
    {
        pm = new RareModel(this, WatchDone);
        itemList = new(Find("list/view/content"), spY, static row => new XunbaoTreasureItem(row));
    }

    protected override void OnLive()
    {
        Write("tipsTxt", TextData.GetTxt(useXunbao ? TextData.XUNBAO : TextData.DIAOBAO));
        if (useXunbao) pm.XunbaoRareWatch(cityid);
        else pm.DiaobaoRareWatch();
    }

    private void WatchDone(List<Finder> finders)
    {
        itemList.Show(finders, static (row, finder) => row.Show(finder));
        itemList.ToStart();
        Find("emptyTxt").Active = finders.Count == 0;
        SetVisible(true);
    }
}

public sealed class XunbaoTreasureItem(SceneObject node) : UIItem(node)
{
    private readonly Icon icon = new(node.Find("icon")!, 96, 96);

    public void Show(Finder finder)
    {
        Write("nameTxt", DisStyle.GetRoleName(finder.Name, finder.Server, titleid: finder.Title));
        Write("itemTxt", ProtobufUtils.GetName(ItemData.Shown(finder.Item)));
        icon.ShowData(new down.UpdateItem { itemsn = finder.Item });
    }
}
