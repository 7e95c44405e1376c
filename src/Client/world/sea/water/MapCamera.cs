using System.Numerics;

namespace Client.world.sea.water;

/// <summary>Follows the player's ship softly, and never shows what lies beyond the map.</summary>
public sealed class MapCamera : TargetCamera
{
    public Camera cameraItem { get; private set; }

    /// <summary>The map's size in world units.</summary>
    public float sceneW { get; private set; }
    public float sceneH { get; private set; }

    protected override void OnAwake() => cameraItem = Object.GetOrAdd<Camera>();

    /// <summary>In cells.</summary>
    public void SetData(int w, int h) => (sceneW, sceneH) = (MapUtils.GetP(w), MapUtils.GetP(h));

    public void LookPos(float px, float py) => Object.Position = ProcessBound(new Vector3(px, py, 0));

    /// <summary>The nearest place from which only the map is seen. Where the view is larger, the map's left and upper edges hold.</summary>
    public override Vector3 ProcessBound(Vector3 pos)
    {
        var view = cameraItem.View;
        return new Vector3(Within(pos.X, view.Width / 2, sceneW), -Within(-pos.Y, view.Height / 2, sceneH), pos.Z);
    }

    private static float Within(float at, float half, float whole) => MathF.Max(half, MathF.Min(at, whole - half));
}
