using System.Numerics;

namespace Client.battle.settlement;

/// <summary>An end panel stands below the middle, and leaves the top to the banner of victory or defeat.</summary>
public sealed class Lowered : Behaviour
{
    private const float By = 112;

    protected override void OnStart() => Object.Rect!.AnchoredPosition = new Vector2(0, -By);
}
