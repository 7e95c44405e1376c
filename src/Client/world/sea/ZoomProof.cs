using System.Numerics;

namespace Client.world.sea;

/// <summary>Keeps a thing in the world as large on the screen as it is, however near the camera comes.</summary>
public sealed class ZoomProof(MainCamera camera) : Behaviour
{
    protected override void OnEnabled()
    {
        camera.AddEventListener(Event.CHANGED, Fit);
        Fit(null);
    }

    protected override void OnDisabled() => camera.RemoveEventListener(Event.CHANGED, Fit);

    private void Fit(Event? _) => Object.Scale = new Vector3(new Vector2(camera.GetSacle()), Object.Scale.Z);
}
