namespace Client.world.sea;

/// <summary>Brings what the server tells of the fleets in view to a scene. The sea map uses the first two, the passage the others too.</summary>
public sealed class AoiEvent(string type) : Event(type)
{
    public const string SCENE_AOI = "SCENE_AOI", LINE_UPDATE = "LINE_UPDATE";
    public const string MOVE_START = "MOVE_START", EVENT_END = "EVENT_END", ROAD_EVENT = "ROAD_EVENT", BOSS_ACT_UPDATE = "BOSS_ACT_UPDATE";

    // Each is null but with the type that it belongs to.
    public down.SceneAoi? aoiData;
    public down.SceneLineUp? lineData;
    public down.RoadEvent? roadEvent;
    public down.ActBossUpdate? actBoss;

    public int eventId;
}
