using System.Numerics;
using Client.battle.hud;
using Client.battle.ships;

namespace Client.battle.shots;

/// <summary>Keeps the effects and ship pictures of the battle view for their next use, as long as the view lives.</summary>
public static class FightPool
{
    private static readonly Dictionary<string, Queue<PoolObj>> dict = [];
    private static readonly List<FightShipFace> shipFaceList = [];
    private static SceneObject view = null!;
    private static FightYYShipAb? ab;
    private static FightShipTips? tips;

    public static FightYYShipAb Ab => ab ??= new FightYYShipAb();
    public static FightShipTips Tips => tips ??= new FightShipTips();
    public static Trails Trails => view.Find("trails")!.Get<Trails>()!;

    /// <summary>A new view takes nothing over from the last one.</summary>
    public static void Begin(SceneObject newView)
    {
        Clear();
        view = newView;
    }

    /// <summary>Hidden: the caller places and shows it. It comes back when it is hidden again.</summary>
    /// <param name="parent">Null: the view.</param>
    public static PoolObj GetObj(string name, SceneObject? parent = null)
    {
        if (!dict.TryGetValue(name, out var idle) || !idle.TryDequeue(out var obj))
        {
            var made = Load(name, view);
            made.Active = false;
            obj = made.Add(new PoolObj(name));
        }
        obj.Object.SetParent(parent ?? view);
        return obj.Lend();
    }

    /// <summary>Shows an effect that ends by itself.</summary>
    public static SceneObject Play(string name, SceneObject? parent, Vector3 position, float scale)
    {
        var effect = GetObj(name, parent).Object;
        effect.Position = position;
        effect.Scale = new Vector3(scale);
        effect.Active = true;
        return effect;
    }

    internal static void ReturnObj(PoolObj obj)
    {
        if (!dict.TryGetValue(obj.key, out var idle)) dict[obj.key] = idle = [];
        idle.Enqueue(obj);
    }

    /// <summary>A copy that never comes to the pool.</summary>
    public static SceneObject Load(string name, SceneObject parent) => MonoWapper.GetView("View/Fight/Prefabs/" + name, parent);

    /// <summary>Null: there is no picture of that type of ship.</summary>
    public static FightShipFace? GetFace(int type, bool isNear)
    {
        if (shipFaceList.Find(face => face.id == type && face.isNear == isNear) is not { } kept)
            return Ab.GetFaceData(type) is { } data ? new FightShipFace(Ab, data, isNear, view) : null;
        shipFaceList.Remove(kept);
        return kept;
    }

    public static void ReturnFace(FightShipFace face)
    {
        face.Reset();
        shipFaceList.Add(face);
    }

    public static void HideTips() => tips?.SetActive(false);

    public static void Clear()
    {
        tips?.Dispose();
        tips = null;
        ab = null;
        dict.Clear();
        shipFaceList.Clear();
    }
}
