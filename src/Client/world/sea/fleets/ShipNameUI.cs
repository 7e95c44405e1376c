using System.Numerics;

namespace Client.world.sea.fleets;

/// <summary>A fleet's name and power, with its honours above them. Its owner puts it over the leading ship.</summary>
public sealed class ShipNameUI : UIItem
{
    private const int LookAgainAfter = 1000;   // milliseconds

    private static readonly Color Hostile = Color.Parse("#FF6A5C");

    private Image? title;   // null: none is held
    private int titleId;

    /// <param name="camera">Null: the scene doesn't zoom.</param>
    /// <param name="isOwn">The player's plate has a golden edge, lies over all others, and follows the fleet's power and title.</param>
    public ShipNameUI(down.EnterInfo info, Action? down, MainCamera? camera, bool isOwn = false) : base(MonoWapper.GetView("other/shipIntro"))
    {
        if (info.foo == FooType.TYPE_NPC) info.name = FubenData.GetNpcName(info.fooId)?.name ?? info.name;
        var txt = GetChild<Text>("face/plate/txt")!;
        txt.HasMarkup = false;
        txt.Value = info.name;
        if (info.campid != Proxies.player.vo.campid || Proxies.player.InCarib() && !isOwn) txt.Tint = Hostile;
        var layer = isOwn ? SeaLayer.OwnPlate : SeaLayer.Plates;
        if (isOwn) GetChild<Image>("face/plate/ground")!.Picture = Pictures.Get("map/name_plate_own");
        GetChild<Canvas>("face")!.Order = layer;

        var honours = Find("face/bg")!;
        if (WendrakeType.IsWendrake(info.isWendrake)) MonoWapper.GetView("other/wendrake", honours);
        ShowTitle(info.titleId);

        ShowPower(info.power);
        SeaTap.Give(transform, Find("face/plate")!.Rect!.Size / Screen.UnitsPerWorldUnit, layer, down);
        if (camera is not null) transform.Add(new ZoomProof(camera));
        // Battles, levels, equipment and the region's teams all change it, and no one event tells of them.
        if (isOwn) new XTimer(transform.Add<MonoFrameObject>(), LookAgainAfter, LookAgain).Start();
    }

    /// <summary>What title and badge take above the plate, in world units.</summary>
    public float HonoursHeight => Find("face/bg") is { Children.Count: > 0 } honours ? honours.Rect!.Height / Screen.UnitsPerWorldUnit : 0;

    /// <summary>The view itself goes with its ship.</summary>
    public void Destory()
    {
        if (transform.Get<ZoomProof>() is { } zoom) transform.Remove(zoom);
    }

    private void ShowPower(int power)
    {
        Write("face/plate/powerTxt", power);
        GetChild<Stack>("face/plate")!.Arrange();
    }

    private void LookAgain()
    {
        ShowPower(Proxies.player.GetPower());
        ShowTitle(Proxies.player.vo.titleId);
    }

    private void ShowTitle(int id)
    {
        if (id == titleId) return;
        titleId = id;
        title ??= MonoWapper.GetView("other/shipTitle", Find("face/bg")!).Get<Image>()!;
        title.Picture = Proxies.lang.GetSprite("名牌", "title_" + titleId);
        if (title.Picture is { } words) title.Object.Rect!.Size = new Vector2(words.Size.X / words.Size.Y, 1) * title.Object.Rect.Height;
        GetChild<Stack>("face/bg")!.Arrange();
    }
}
