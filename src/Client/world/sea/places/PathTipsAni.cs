using System.Numerics;

namespace Client.world.sea.places;

/// <summary>Says where the fleet is bound, as long as it sails.</summary>
public sealed class PathTipsAni : UIItem
{
    private const float AboveEdge = 200;

    public PathTipsAni(SceneObject canvas) : base(MonoWapper.GetView("other/PathTips", canvas))
    {
        (rect!.Anchor, rect.AnchoredPosition) = (Align.Bottom, new Vector2(0, AboveEdge));
        transform.ToBack();   // windows cover it
        Close();
    }

    /// <summary>The row comes with its sign flipped.</summary>
    public void Show(int tx, int ty) => Show($"{CampType.GetCampName(Proxies.player.vo.zone?.sceneid ?? 0)}({tx}:{-ty})");
    public void Show(Param.City city) => Show(city.name);
    public void Close() => SetActive(false);
    public void Destory() => transform.DestroyNow();

    private void Show(string place)
    {
        Write("txt", Txt.Format(C.c("目的地:{0}"), place));
        SetActive(true);
    }
}
