using Engine.Desktop;
using Engine.device;
using Engine.frames;
using Gallery;

namespace Bench;

/// <summary>Five ships against five, with a volley in the air.</summary>
public sealed class BattleFrame : IMeasure
{
    private static readonly TimeSpan Frame = TimeSpan.FromSeconds(1 / 30.0), UntilMidVolley = TimeSpan.FromSeconds(2.5);

    public IEnumerable<Figure> Measure()
    {
        Device.Current = new DesktopDevice();
        // The clock stands still then, so that both programs draw the same moment.
        var time = new ManualTime();
        GalleryCase.Of("battle")[0].Open(time);
        for (var played = TimeSpan.Zero; played < UntilMidVolley; played += Frame)
        {
            time.Advance(Frame);
            Loop.Step();
        }
        using var easel = new Easel();
        foreach (var figure in easel.Compare("a battle")) yield return figure;
        Loop.Reset();
    }
}
