using Client.boot;
using Client.framework;
using Client.framework.time;
using Harbour.net;
using Harbour.ready;
using Harbour.time;

namespace Gallery.harbour;

/// <summary>A page on which a ready-made captain plays against a real harbour: windows ask, and get real answers.</summary>
public abstract class HarbourPage : GalleryPage
{
    private static ReadyHarbour? last;   // of the case before

    protected ReadyHarbour Home { get; private set; }

    public override void Prepare(TimeProvider? time)
    {
        var before = last;
        Home = last = new ReadyHarbour(HarboursClock(time ?? TimeProvider.System));
        Home.StartClient(time);
        new XTimer(Core.mono, (int)Beat.Pause.TotalMilliseconds, Home.Get<GameServer>().Beat).Start();
        before?.Dispose();   // not sooner: its client says goodbye when the new one starts
    }

    /// <summary>For a page whose cases need a certain day.</summary>
    protected virtual TimeProvider HarboursClock(TimeProvider time) => time;

    /// <param name="then">Once the captain's scene stands, a few frames later: opens what the case is to show.</param>
    /// <param name="at">The name of a port. Null: the home of the camp.</param>
    protected void LogIn(Ready ready, Action? then = null, string? at = null) => LogIn(Home.NewCaptain(ready, at), then);

    /// <summary>As a captain whom the case has made and prepared itself.</summary>
    protected void LogIn(string roleid, Action? then = null)
    {
        void Stands(Client.framework.events.Event _)
        {
            Proxies.scene.RemoveEventListener(SceneProxy.SCENE_CHANGED, Stands);
            if (then is not null) Core.CallLater(then);
        }
        Home.LogIn(roleid, () => Proxies.scene.AddEventListener(SceneProxy.SCENE_CHANGED, Stands));
    }
}
