using Client.boot;
using Client.world.passage;
using Engine.scene;
using Engine.view;
using Harbour.world.passage;
using Protocol.data;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>The own fleet in the passage or on a voyage. Null: it is on no route, or the scene doesn't stand yet.</summary>
    public RoadRoleItem? OnRoute => Scenes.ActiveName == SceneName.Road ? Scenes.Find("Road")?.Get<Road>()?.player : null;

    /// <summary>Null: none sails in this scene.</summary>
    public static SceneObject? BossOnRoute => Scenes.Find("ship")?.Find("role_" + Harbour.quests.activities.week.BossAhead.SceneId);

    /// <summary>Without the way to it: from the north, or from the west.</summary>
    public Voyage EntersPassage(bool westward = true) => IsSentTo(captain =>
    {
        var tables = Get<GameData>();
        return Get<Passage>().Enter(captain, tables.city.Find(westward ? tables.road[0].startid : tables.road[0].endid)!);
    });

    /// <summary>Without its door and its price.</summary>
    public Voyage BeginsVoyage(int id = 1) => IsSentTo(captain => Get<Voyages>().Begin(captain, Get<GameData>().fuben.Find(id)!));

    public Voyage IsOnRoute() => Until("the fleet is on the route", () => OnRoute is not null && !Screen.IsCovered);

    /// <summary>Waits until that fleet or opponent of the route is well within the window, and taps it.</summary>
    public Voyage TapsOnRoute(SceneObject thing)
    {
        Until($"{thing.Name} is in view", () => MathF.Abs(thing.Position.X - Camera.World!.View.Center.X) < 4, within: 120);
        return TapsAt(Camera.World!.WorldToScreen(thing.GetBelow<Sprite>().First(static it => it.Object.Name == "face").Object.WorldMatrix.Translation));
    }

    private Voyage IsSentTo(Func<Harbour.Captain, down.Zone> begin)
    {
        Proxies.player.ChangeZone(Harbours(begin));
        return Plays(Moment).IsOnRoute();
    }
}
