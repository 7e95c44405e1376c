using Engine.Desktop;
using Engine.device;
using Engine.frames;
using Gallery;

namespace Bench;

/// <summary>What players look at for hours: a port, with all that moves there.</summary>
public sealed class PortFrame : IMeasure
{
    public IEnumerable<Figure> Measure()
    {
        Device.Current = new DesktopDevice();
        GalleryCase.Of("city")[0].Open();
        using var easel = new Easel();
        foreach (var figure in easel.Compare("a port", Limit.BesideBareFrame)) yield return figure;
        Loop.Reset();
    }
}
