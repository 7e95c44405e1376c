using System.Numerics;

namespace Client.world.passage;

/// <summary>Keeps copies of one strip of sea side by side under the camera.</summary>
public sealed class RoadBg : Behaviour
{
    /// <summary>Neighbours overlap by a hair, or the night would shine through between them.</summary>
    private const float Overlap = .02f;

    private readonly List<SceneObject> bgList = [];
    private RoadCamera? mapCamera;   // null: nobody has set it up
    private Area laidOutFor;

    public void Init(RoadCamera camera, SceneObject bg)
    {
        mapCamera = camera;
        bg.SetParent(Object);
        bgList.Add(bg);
        UpdateMap();
    }

    protected override void OnLateUpdate()
    {
        if (mapCamera is not null && mapCamera.cameraItem.View != laidOutFor) UpdateMap();
    }

    public void UpdateMap()
    {
        var view = laidOutFor = mapCamera!.cameraItem.View;
        var tile = bgList[0].Get<Sprite>()!.Bounds;
        var scale = MathF.Max(1, view.Height / tile.Height);   // a tall window sees no edge of the sky
        var bgW = tile.Width * scale - Overlap;

        // The camera may still move in this frame, so the tiles reach a little past both edges.
        var margin = view.Width / 8;
        var first = MathF.Floor((view.X - margin) / bgW);
        while (bgList.Count < MathF.Ceiling((view.Width + 2 * margin) / bgW) + 1) bgList.Add(bgList[0].Clone());
        for (var i = 0; i < bgList.Count; i++)
        {
            bgList[i].Position = new Vector3(bgW * (first + i + .5f), 0, 0);
            bgList[i].Scale = new Vector3(scale, scale, 1);
        }
    }
}
