using System.Collections;

namespace Client.framework.gui;

/// <summary>Night lies over a new scene until all its pictures have arrived; nobody is to see it half drawn.</summary>
public sealed class SceneCover : Behaviour
{
    private const float Lifting = .35f, Patience = 1;   // seconds

    private static Func<bool>? isReady;   // null: the scene needs nothing but its pictures

    /// <summary>For a new scene that has nothing to show until the server has answered: the cover stays for a moment more.</summary>
    public static void WaitFor(Func<bool> ready) => isReady = ready;

    public static void Lower()
    {
        var cover = new SceneObject("scene cover", Core.aniCanvas.gameObject);
        cover.MakeRect().Fill();
        cover.Add(new Image { Picture = Pictures.White, Tint = Color.Parse("#0B1424"), HitTarget = false });
        cover.ToBack();   // notices and the wait for an answer lie above it
        cover.Add<SceneCover>();
    }

    protected override void OnStart() => Run(Lift());

    /// <summary>For whoever covers a new scene: until it can be seen whole.</summary>
    public static IEnumerator UntilWhole()
    {
        Screen.IsCovered = true;
        var ready = isReady;
        var until = Clock.RealTime + Patience;
        isReady = null;
        while (ready?.Invoke() == false && Clock.RealTime < until) yield return null;
        // The scene must have been drawn before it can lack anything.
        yield return null;
        yield return (Func<bool>)(static () => !Screen.AwaitsPictures);
        // The last scene, and the pixels that the window has taken, are garbage. Clearing it away takes some frames' time, which
        // nobody notices while the scene is covered; the frame after it is a long one. Only the start can't spare the time.
        if (Core.isInitLogic) Engine.device.Device.Current.ClearGarbage();
        yield return null;
        Screen.IsCovered = false;
    }

    private IEnumerator Lift()
    {
        Painting.Cover = Object;
        yield return UntilWhole();
        Painting.Cover = null;
        var fade = Object.Add(new FadeGroup());
        for (var left = Lifting; left > 0; left -= Clock.RealDelta)
        {
            fade.Opacity = left / Lifting;
            yield return null;
        }
        Object.Destroy();
    }
}
