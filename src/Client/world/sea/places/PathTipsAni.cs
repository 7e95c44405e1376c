using System.Numerics;

namespace Client.world.sea.places;

/// <summary>Says where the fleet is bound, as long as it sails. After a battle it offers to sail on.</summary>
public sealed class PathTipsAni : UIItem
{
    private const float AboveEdge = 330;   // above what one of the crew has to say

    private readonly XButton ground;

    public PathTipsAni(SceneObject canvas) : base(MonoWapper.GetView("other/PathTips", canvas))
    {
        rect!.Anchor = Align.Bottom;
        rect.AnchoredPosition = new Vector2(0, AboveEdge);
        transform.ToBack();   // windows cover it
        ground = new XButton(Find("ground")!);
        Close();
    }

    /// <summary>The port that a tap sails on to. Null: the fleet is under way, or the captain hadn't chosen one.</summary>
    public Param.City? offered { get; private set; }

    /// <summary>The row comes with its sign flipped.</summary>
    public void Show(int tx, int ty) => Say(Txt.Format(C.c("目的地:{0}({1}:{2})"), CampType.GetCampName(Proxies.player.vo.zone?.sceneid ?? 0), tx, -ty));
    public void Show(Param.City city) => Say(Txt.Format(C.c("目的地:{0}"), city.name));

    public void Offer(Param.City city)
    {
        Say(Txt.Format(C.c("继续前往{0}"), city.name));
        offered = city;
        ground.SetAction(() => Proxies.map.GoTargetCity(city));
    }

    public void Close()
    {
        SetActive(false);
        Forget();
    }

    public void Destory() => transform.DestroyNow();

    private void Say(string text)
    {
        Forget();
        Write("txt", text);
        SetActive(true);
    }

    private void Forget()
    {
        offered = null;
        ground.SetAction(null);
    }
}
