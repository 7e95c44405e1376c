/*
 * Opens the gallery's case with ten fleets and has Easel time its frame, which may take at most
 * one and a half times as long as the bare program's.
 */
using Engine.Desktop;
using Engine.device;
using Engine.frames;
using Gallery;

namespace Bench;

/// <summary>The passage at its busiest.</summary>
public sealed class PassageFrame : IMeasure
{
    public IEnumerable<Figure> Measure()
    {
        Device.Current = new DesktopDevice();
        GalleryCase.Of("road").Single(static it => it.Name == "Ten fleets").Open();
        using var easel = new Easel();
        foreach (var figure in easel.Compare("the passage with ten fleets", Limit.BesideBareFrame)) yield return figure;
        Loop.Reset();
    }
}
