using System.Numerics;

namespace Client.world.sea.fleets;

/// <summary>Where a step has led, and whether that is its target.</summary>
public readonly record struct MovePos(Vector2 pos, bool isDone)
{
    public static MovePos MoveTowards(Vector2 current, Vector2 target, float maxDistanceDelta)
    {
        var distance = Vector2.Distance(current, target);
        return distance <= maxDistanceDelta || distance == 0 ? new(target, true) : new(current + (target - current) / distance * maxDistanceDelta, false);
    }
}
