using Client.boot;
using Client.framework;
using Client.framework.gui;
using Engine.ui;
using Gallery.harbour;
using Harbour;
using Harbour.ready;

namespace Gallery.shipyard;

/// <summary>A page of the yard or the depot, whose cases reach their state by tapping.</summary>
public abstract class YardPage : HarbourPage
{
    private const int FramesForAnAnswer = 4;

    /// <param name="prepare">What the harbour does to the captain first. Null: nothing.</param>
    /// <param name="taps">Paths in the window that is in front at the time, or in the view if there is none.</param>
    protected void Open(Ready ready, Action<Captain>? prepare, Action open, params string[] taps)
    {
        var roleid = Home.NewCaptain(ready);
        if (prepare is not null) Home.With(roleid, prepare);
        LogIn(roleid, () =>
        {
            open();
            foreach (var (i, path) in taps.Index()) Core.delay.SetTimeOut(() => Tap(path), FramesForAnAnswer * (i + 1), useFrame: true);
        });
    }

    private static void Tap(string path)
    {
        var it = Panel.Front?.Find(path) ?? Core.uiCanvas.gameObject.GetBelow<FullScreenView>().First().Find(path);
        (it.Get<Button>()?.Clicked ?? it.Get<UIInteractiveObject>()!.onClick)!();
    }

    protected static Client.state.MenuProxy Menu => Proxies.menu;
}
