namespace Client.caribbean.supplies;

/// <summary>The supplies that team battles take, and the two ways to more: the day's ration, and cards.</summary>
public sealed class CaribWuzi : Panel
{
    public static void Show() => RegionOnly.Open(static () => InitPanel<CaribWuzi>("caribwuzi", LayerDistance.Lv1));

    private const float spNum = 150, Unseen = 5, Shortest = 30;

    private static readonly int[] wuziItems = [1472, 1471, 1470, 1469, 1468, 1467, 1466, 1465, 1464];

    private readonly CaribWuziModel pm = new();
    private readonly Listening listening = new();
    private CaribWuziItem[] items = [];
    private float barW;

    protected override void InitFace()
    {
        barW = Find("bar").Rect!.Width;
        items = [.. Find("body/view/content/rows").Children.Select((row, i) => new CaribWuziItem(row, i == 0 ? null : ItemData.Shown(wuziItems[i - 1]), pm))];
        GetChild<ScrollView>("body").Content.Height = spNum * items.Length;
        SetVisible(true);
    }

    protected override void OnLive()
    {
        listening.To(Proxies.item, ItemChanged, ItemEvent.ITEM_CHANGE);
        listening.To(Proxies.carib, WuziUpdate, CaribProxy.WUZI_UPDATE);
        Refresh();
        ShowBar();
    }

    protected override void OnDead() => listening.Stop();

    private void ItemChanged(Event _) => Core.CallLater(Refresh);

    private void WuziUpdate(Event _)
    {
        ShowBar();
        items[0].Refresh();
    }

    private void Refresh() => Array.ForEach(items, static item => item.Refresh());

    private void ShowBar()
    {
        var wuzi = Proxies.carib.data?.wuzi ?? 0;
        var most = VariableData.WuziMax();
        Write("barTxt", Txt.Format("{0}/{1}", wuzi, most));
        var width = barW * Math.Min(wuzi, most) / Math.Max(1, most);
        var bar = Find("bar");
        bar.Active = width > Unseen;
        bar.Rect!.Width = MathF.Max(width, Shortest);
    }
}
