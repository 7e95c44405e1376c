namespace Client.caribbean.bars;

/// <summary>What the main screen shows in the Caribbean in place of Europe's bars. It lasts for one visit.</summary>
public sealed class CaribBars(SceneObject screen) : IDisposable
{
    private readonly CaribTopUI top = new(screen);
    public CaribBottomUI bottom { get; } = new(screen);
    private readonly CaribWuziUI wuzi = new(screen);
    private readonly CaribActAlert actAlert = new(screen);
    private readonly CaribMainAwardShow awardShow = new(screen);

    public void OnActive()
    {
        wuzi.OnActive();
        actAlert.OnActive();
        awardShow.OnActive();
        bottom.OnActive();
    }

    public void Disabled()
    {
        wuzi.Disabled();
        actAlert.Disabled();
        awardShow.Disabled();
        bottom.Disabled();
    }

    public void Dispose()
    {
        foreach (var widget in (IDisposable[])[top, bottom, wuzi, actAlert, awardShow]) widget.Dispose();
    }
}
