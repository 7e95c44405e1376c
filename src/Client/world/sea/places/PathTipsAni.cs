using System.Numerics;

namespace Client.world.sea.places;

/// <summary>Says where the fleet is bound, as long as it sails.</summary>
public sealed class PathTipsAni : UIItem
{
    private const float AboveEdge = 330;   // above what one of the crew has to say

    public PathTipsAni(SceneObject canvas) : base(MonoWapper.GetView("other/PathTips", canvas))
    {
        rect!.Anchor = Align.Bottom;
        rect.AnchoredPosition = new Vector2(0, AboveEdge);
        transform.ToBack();   // windows cover it
        Close();
    }

    /// <summary>The row comes with its sign flipped.</summary>
    public void Show(int tx, int ty) => Say(Txt.Format(C.c("目的地:{0}({1}:{2})"), CampType.GetCampName(Proxies.player.vo.zone?.sceneid ?? 0), tx, -ty));
    public void Show(Param.City city) => Say(Txt.Format(C.c("目的地:{0}"), city.name));

    public void Close() => SetActive(false);
    public void Destory() => transform.DestroyNow();

    private void Say(string text)
    {
        Write("txt", text);
        SetActive(true);
    }
}
