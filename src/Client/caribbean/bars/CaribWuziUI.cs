namespace Client.caribbean.bars;

/// <summary>How many supplies are left. A tap leads to more.</summary>
public sealed class CaribWuziUI : UIItem, IDisposable
{
    /// <summary>The bar's round ends need the one; less than the other is nothing.</summary>
    private const float Shortest = 30, Nothing = 5;

    private readonly float barW;
    private readonly SceneObject bar;

    public CaribWuziUI(SceneObject parent) : base(MonoWapper.GetView("module/carib/wuziui", parent))
    {
        barW = Find("barBg")!.Rect!.Width;
        bar = Find("bar")!;
        _ = new XButton(Find("bg")!, null, Proxies.menu.ShowWuzi);
    }

    public void OnActive()
    {
        Proxies.carib.AddEventListener(CaribProxy.WUZI_UPDATE, WuziUpdate);
        WuziUpdate(null);
    }

    public void Disabled() => Proxies.carib.RemoveEventListener(CaribProxy.WUZI_UPDATE, WuziUpdate);

    public void Dispose()
    {
        Disabled();
        transform.Destroy();
    }

    private void WuziUpdate(Event? _)
    {
        var width = barW * Math.Min(1, (Proxies.carib.data?.wuzi ?? 0) / (float)Math.Max(1, VariableData.WuziMax()));
        bar.Active = width > Nothing;
        bar.Rect!.Size = bar.Rect.Size with { X = Math.Max(width, Shortest) };
    }
}
