using System.Diagnostics;
using Client.boot;
using Client.data;
using Client.world.sea;
using Client.world.sea.routes;
using Client.world.sea.water;
using Engine.Desktop;
using Engine.device;
using Engine.frames;
using Engine.scene;
using Engine.view;
using Gallery;
using Protocol.codes;
using Protocol.sea;

namespace Bench;

/// <summary>The sea map: a crowded frame, a voyage from one end to the other, and the search for its routes.</summary>
public sealed class SeaFigures : IMeasure
{
    /// <summary>Several times a real fleet's, so that tiles change all the time.</summary>
    private const int Racing = 600;

    private const int FramesAtRest = 400;

    public IEnumerable<Figure> Measure()
    {
        Device.Current = new DesktopDevice();
        GalleryCase.Of("sea").Single(static it => it.Name == "Twelve fleets of five").Open();
        using var easel = new Easel();
        // One of the harbour's own may have joined them.
        easel.Follow(static () => Map._instance is not { roleList.Count: >= 12 } || Screen.IsCovered);
        var unfolded = Clock.RealTime + 6;
        easel.Follow(() => Clock.RealTime < unfolded);
        List<Figure> figures = [.. easel.Compare("the sea", Limit.BesideBareFrame), .. Voyage(easel), Routes()];
        Loop.Reset();
        return figures;
    }

    private static IEnumerable<Figure> Voyage(Easel easel)
    {
        var (sea, water, most) = (Map._instance!, Scenes.Find("mapBg")!.Get<MapBgCreater>()!, 0);
        sea.RemoveAllPlayer();
        foreach (var ship in sea.player!.muscles.Append(sea.player.leader)) ship.speed = Racing;
        var home = Proxies.player.vo.zone!.pos.ToArray();

        static double Slow(IEnumerable<double> frames) => frames.OrderDescending().ElementAt(frames.Count() / 100);
        double SailTo(int x, int y)
        {
            Proxies.map.GoTargetPoint(x, y, CampType.CAMP_W);
            return Slow(easel.Follow(() => (most = Math.Max(most, water.TilesAtHand)) > 0 && sea.player.leader.isMove));
        }

        // Where the processor fills the pixels, not even a sea at rest fits a frame of 60. So the limit lies on all the rest of a frame.
        var frame = 0;
        var atRest = Slow(easel.Follow(() => frame++ <= FramesAtRest).Skip(1));   // the first one waits for all that the card had left to do
        easel.FillsPixels = false;
        var outwards = SailTo(231, 179);
        easel.FillsPixels = true;
        var homewards = SailTo(home[0], home[1]);
        yield return new Figure("99 of 100 frames at rest on the sea", atRest, "ms");
        yield return new Figure("99 of 100 frames while tiles change, beside those", homewards, "ms", homewards / atRest);
        yield return new Figure("the same without the filling of pixels", outwards, "ms") { Limit = Limit.FrameOf60 };
        yield return new Figure("most tiles in memory on a voyage", most, "tiles") { Limit = new(60) };
    }

    /// <summary>Between all places of a sea, and from each to the map's corners, where no way leads.</summary>
    private static Figure Routes()
    {
        var master = new PathfindMaster(new Grid(new MapAb().LoadMapPath()));
        NodeO[] places = [.. CityData.cityList.Where(static city => city.campid != CampType.CAMP_CARIB).Select(city => master.GetNode(city.pos[0], city.pos[1]))];
        NodeO[] corners = [.. from x in (int[])[0, Grid.Columns] from y in (int[])[0, Grid.Rows] select master.GetNode(x, y)];

        double Search(NodeO start, NodeO target)
        {
            var began = Stopwatch.GetTimestamp();
            if (master.Pathfind(start, target, must: true, useThread: false) is { Count: > PathSimpleLine.Short } path) master.GetSimple(path);
            return Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        }
        var slowest = places.Max(start => places.Concat(corners).Max(target => Enumerable.Range(0, 5).Min(_ => Search(start, target))));
        return new Figure("slowest route, simplified", slowest, "ms") { Limit = new(5) };
    }
}
