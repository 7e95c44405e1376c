using Client.world.sea;
using Engine.Desktop;
using Engine.device;
using Engine.frames;
using Engine.view;
using Gallery;

namespace Bench;

/// <summary>A fleet under sail, with every button, card and dot of the main screen over the sea.</summary>
public sealed class MainScreenFrame : IMeasure
{
    public IEnumerable<Figure> Measure()
    {
        Device.Current = new DesktopDevice();
        GalleryCase.Of("mainScreen").Single(static it => it.Name == "Under sail").Open();
        using var easel = new Easel();
        easel.Follow(static () => Map._instance?.player is not { leader.isMove: true } || Screen.IsCovered);
        // The bare program copies one frame: by then the pictures must be there, and the column unfolded.
        var underWay = Clock.RealTime + 6;
        easel.Follow(() => Clock.RealTime < underWay);
        foreach (var figure in easel.Compare("the sea under the main screen", Limit.BesideBareFrame)) yield return figure;
        Loop.Reset();
    }
}
