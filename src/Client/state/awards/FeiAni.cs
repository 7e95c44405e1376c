using System.Numerics;

namespace Client.state.awards;

/// <summary>New things fly from the middle of the screen to the depot's button, one after the other.</summary>
[Patchable]
public class FeiAni
{
    public const float SPACE_TIME = .2f;

    public FeiAni(List<Param.Item> items) : this(items, FlightGoals.Depot) { }

    protected FeiAni(List<Param.Item> items, Vector3 endPos)
    {
        foreach (var (i, item) in items.Index()) Core.delay.SetTimeOut(() => _ = new FeiAniItem(item, endPos), i * SPACE_TIME);
    }
}

/// <summary>What the world boss left flies to the button of the activities.</summary>
[Patchable]
public sealed class FeiBossAwardAni(List<Param.Item> items) : FeiAni(items, FlightGoals.Activities);

/// <summary>One thing's flight. At its goal it shrinks and fades.</summary>
[Patchable]
public sealed class FeiAniItem
{
    private const float Flight = .5f, Fading = .5f, Shrunk = .8f;

    public FeiAniItem(Param.Item item, Vector3 endPos)
    {
        var gameObject = Layouts.Build("Prefabs/ani/FeiAni", Core.aniCanvas.gameObject);
        gameObject.Find("face")!.Get<Image>()!.Picture = Proxies.res.GetRes(item.resid);
        // Slow at first, so that the player sees what it is.
        gameObject.FlyTo(endPos, Flight).Ease(Easing.In).Then(() =>
        {
            var whole = gameObject.Add<FadeGroup>();
            Tween.Start(gameObject, Fading, t => whole.Opacity = 1 - t).Ease(Easing.In);
            gameObject.ScaleTo(Shrunk, Fading).Then(gameObject.Destroy);
        });
    }
}
