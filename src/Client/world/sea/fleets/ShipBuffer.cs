using System.Numerics;

namespace Client.world.sea.fleets;

/// <summary>Shows over a fleet's plate what the fleet is busy with. Its owner puts it where the plate is.</summary>
public sealed class ShipBuffer
{
    // From the plate, in world units. A call for help stands beside the battle that it comes from.
    private static readonly Vector3 Above = new(0, .72f, 0), Beside = new(.75f, .72f, 0);

    private SceneObject? fightAni, diaobaoAni, watchAni, sosAni;   // null: not shown

    public SceneObject transform { get; } = new("buffer");

    public void ShowBuffer(int type, int sos)
    {
        Keep(ref fightAni, type == AOIType.TYPE_FIGHT, "战斗中动画", Above);
        Keep(ref diaobaoAni, type == AOIType.TYPE_DIAOBAO, "钓宝中动画", Above);
        Keep(ref watchAni, type == AOIType.TYPE_WATCH, "观战", Above);
        Keep(ref sosAni, sos == SosType.SOSING, "战斗中求救动画", Beside);
    }

    private void Keep(ref SceneObject? effect, bool isWanted, string name, Vector3 at)
    {
        if (isWanted == effect is not null) return;
        effect?.DestroyNow();
        effect = isWanted ? MonoWapper.GetView("View/Fight/Prefabs/" + name, transform) : null;
        if (effect is null) return;
        effect.Position = at;
        foreach (var sprite in effect.GetBelow<Sprite>()) sprite.Layer = SeaLayer.States;
    }
}
