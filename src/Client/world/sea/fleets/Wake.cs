using System.Numerics;

namespace Client.world.sea.fleets;

/// <summary>Foam that stays where the stern has been, and spreads and fades as the ship leaves it behind.</summary>
/// <param name="foam">From the freshest to the faintest.</param>
public sealed class Wake(Picture[] foam) : Behaviour
{
    public const int Stages = 6;

    private const float Apart = .2f;   // world units from one patch to the next, which is one stage older

    // As the stages are painted: the first one's reach, what each adds, and how much is left of them.
    private const float Reach = 13, Spread = 5.6f;
    private static readonly float[] Strength = [.95f, .85f, .7f, .5f, .32f, .16f, 0];

    private readonly Vector2[] dropped = new Vector2[Stages];   // in the world, the freshest first
    private Sprite[] patches = [];
    private int count;

    protected override void OnAwake() => patches = [.. foam.Select(Patch)];

    protected override void OnEnabled()
    {
        count = 0;
        foreach (var patch in patches) patch.Tint = Color.Clear;
    }

    protected override void OnLateUpdate()
    {
        var place = Object.WorldMatrix;
        var stern = place.Translation;
        var apart = Apart * MathF.Abs(place.M22);
        if (count == 0 || Vector2.Distance(stern, dropped[0]) > apart * Stages) (dropped[0], count) = (stern, 1);
        while (Vector2.Distance(stern, dropped[0]) >= apart) Drop(dropped[0] + Vector2.Normalize(stern - dropped[0]) * apart);

        // Each patch is on its way to look like the next one.
        var aged = Vector2.Distance(stern, dropped[0]) / apart;
        Matrix3x2.Invert(place, out var toLocal);
        for (var i = 0; i < count; i++)
        {
            patches[i].Object.Position = new Vector3(Vector2.Transform(dropped[i], toLocal), 0);
            patches[i].Object.Scale = new Vector3(1 + Spread * aged / (Reach + Spread * i));
            patches[i].Tint = Color.White.Fade(float.Lerp(1, Strength[i + 1] / Strength[i], aged));
        }
    }

    private void Drop(Vector2 at)
    {
        Array.Copy(dropped, 0, dropped, 1, Stages - 1);
        dropped[0] = at;
        count = Math.Min(Stages, count + 1);
    }

    private Sprite Patch(Picture picture) => new SceneObject("foam", Object).Add(new Sprite { Picture = picture, Layer = SeaLayer.Wakes });
}
