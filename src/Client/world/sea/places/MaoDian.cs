using System.Numerics;

namespace Client.world.sea.places;

/// <summary>The anchor at the end of the player's route.</summary>
public sealed class MaoDian : UIItem
{
    public MaoDian(MainCamera camera, SceneObject parent) : base(MonoWapper.GetView("other/maodian", parent))
    {
        Close();
        transform.Add(new ZoomProof(camera));
    }

    /// <summary>The row comes with its sign flipped.</summary>
    public void Show(int sx, int sy)
    {
        Close();   // so that it drops anew
        transform.Position = new Vector3(MapUtils.GetP(sx), MapUtils.GetP(sy), 0);
        SetActive(true);
    }

    public void Close() => SetActive(false);
}
