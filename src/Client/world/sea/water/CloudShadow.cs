using System.Numerics;

namespace Client.world.sea.water;

/// <summary>Drifts with the wind over sea and land. What leaves the surroundings of the camera on one side comes back on the other.</summary>
public sealed class CloudShadow : Behaviour
{
    private static readonly Vector2 Wind = new(.22f, .05f), Sky = new(44, 26);   // world units: in a second, and in all

    private Vector2 start;

    protected override void OnAwake() => start = new Vector2(Object.Position.X, Object.Position.Y);

    protected override void OnLateUpdate()
    {
        if (Camera.World is not { } camera) return;
        var middle = camera.View.Center;
        var away = start + Wind * (float)(Clock.Time % 86400) - middle;
        Object.Position = new Vector3(middle + away - Sky * Vector2.Round(away / Sky), 0);
    }
}
