namespace Client.mainui.roleinfo;

/// <summary>Throws the cargo of one of the own ships overboard.</summary>
public sealed class Throw : Panel
{
    public static void Show(down.SceneWatch data) => Open(data.shiplist);
    public static void Show(down.UserBrief userBrief) => Open(userBrief.shiplist);

    private static void Open(List<down.ShipDetail> ships) => InitPanel<Throw>("throw", LayerDistance.Lv1).ships = ships;

    private readonly ThrowModel pm = new();
    private List<down.ShipDetail> ships = [];
    private ThrowItem[] itemList;

    protected override void InitFace()
    {
        SetTitle(C.c("丢弃货物"));
        itemList = [.. Enumerable.Range(0, Find("txtGroup").Children.Count).Select(i => new ThrowItem(group => Find(group).Children[i], () => ClickThrow(i)))];
    }

    protected override void OnLive()
    {
        foreach (var (i, item) in itemList.Index())
        {
            item.SetActive(i < ships.Count);
            if (i < ships.Count) item.Show(ships[i]);
        }
        SetVisible(true);
    }

    public void ClickThrow(int id)
    {
        if (ships[id] is not { cargo: { } cargo } ship || GoodsData.GetGoodsById(cargo.goodsid) is not { } goods) return;
        var question = Txt.Format(C.c("确定要丢弃{0}*{1}吗？"), DisStyle.GetQualityName(goods.name, goods.quality), cargo.num);
        Alert.Show(question, () => pm.AbandonGoods(ship.shipid, ShowProp));
    }

    private static void ShowProp()
    {
        CloseLv(LayerDistance.Lv1);
        Proxies.ani.ShowPropAni([new PropItem(PropAniType.Type4, C.c("丢弃成功"))]);
    }
}
