using Engine.Desktop;
using Engine.device;
using Engine.frames;
using Gallery;

namespace Bench;

/// <summary>Five ships against five, with a volley in the air.</summary>
public sealed class BattleFrame : IMeasure
{
    public IEnumerable<Figure> Measure() => MidVolley.Of("battle", "a battle", TimeSpan.FromSeconds(2.5), Limit.BesideBareFrame);
}

/// <summary>Fifty ships: the last guns still smoke, and a hundred and fifty shells fly.</summary>
public sealed class TeamBattleFrame : IMeasure
{
    public IEnumerable<Figure> Measure() => MidVolley.Of("teambattle", "a team battle", TimeSpan.FromSeconds(3), Limit.FrameOf60);
}

internal static class MidVolley
{
    private static readonly TimeSpan Frame = TimeSpan.FromSeconds(1 / 30.0);

    public static IEnumerable<Figure> Of(string page, string scene, TimeSpan after, Limit limit)
    {
        Device.Current = new DesktopDevice();
        // The clock stands still then, so that both programs draw the same moment.
        var time = new ManualTime();
        GalleryCase.Of(page)[0].Open(time);
        for (var played = TimeSpan.Zero; played < after; played += Frame)
        {
            time.Advance(Frame);
            Loop.Step();
        }
        using var easel = new Easel();
        foreach (var figure in easel.Compare(scene, limit)) yield return figure;
        Loop.Reset();
    }
}
