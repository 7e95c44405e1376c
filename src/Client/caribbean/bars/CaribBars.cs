namespace Client.caribbean.bars;

/// <summary>What the main screen shows in the Caribbean in place of Europe's bars. It lasts for one visit.</summary>
public sealed class CaribBars(SceneObject screen) : IDisposable
{
    private readonly CaribTopUI top = new(screen);
    public CaribBottomUI bottom { get; } = new(screen);
    private readonly CaribWuziUI caribWuzi = new(screen);
    private readonly CaribActAlert caribActAlert = new(screen);
    private readonly CaribMainAwardShow caribAwardShow = new(screen);

    public void OnActive()
    {
        caribWuzi.OnActive();
        caribActAlert.OnActive();
        caribAwardShow.OnActive();
        bottom.OnActive();
    }

    public void Disabled()
    {
        caribWuzi.Disabled();
        caribActAlert.Disabled();
        caribAwardShow.Disabled();
        bottom.Disabled();
    }

    public void Dispose()
    {
        foreach (var widget in (IDisposable[])[top, bottom, caribWuzi, caribActAlert, caribAwardShow]) widget.Dispose();
    }
}
