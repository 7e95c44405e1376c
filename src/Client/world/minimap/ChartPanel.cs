using System.Numerics;
using Client.world.business;

namespace Client.world.minimap;

/// <summary>What the charts of Europe and the Caribbean share: the fleet's marker, which follows it, and the goods of the day.</summary>
public abstract class ChartPanel : Panel
{
    protected readonly Listening listening = new();
    private readonly List<MapActItem> actItemList = [];

    private UIRect ship => field ??= Find("ship/ship").Rect!;

    protected override void OnLive()
    {
        listening.To(Proxies.map, PosChanged, MapEvent.POS_CHANGE);
        listening.To(Proxies.player, ZoneChanged, PlayerEvent.ZONE_CHANGE);
        ZoneChanged();
        ShowAct();
    }

    protected override void OnDead() => listening.Stop();

    protected override void OnNewDay() => ShowAct();

    /// <summary>Puts button, name and the mark for goods of a port on the chart.</summary>
    /// <param name="n">What the layout's elements are numbered by.</param>
    protected (SceneObject Button, SceneObject Name) PlacePort(Param.City port, int n)
    {
        actItemList.Add(new MapActItem(port.id, Place("act/mark", $"mark{n}", port)));
        return (Place("items/city", $"city{n}", port), Place("txts/cityTxt", $"city{n}Txt", port));
    }

    /// <summary>Names that would lie over each other draw apart, and none leaves the chart.</summary>
    protected void PartNames()
    {
        const float LineHeight = 24, Gap = 8, Frame = 26, Passes = 4;
        var chart = Find("txts").Rect!.Width;
        var names = Find("txts").Children.Where(static it => it.Active).Select(static it => it.Find("txt")?.Get<Text>()).OfType<Text>()
            .Select(static text => new PlacedName(text)).OrderBy(static name => name.Home.X).ToArray();
        for (var pass = 0; pass < Passes; pass++)
        {
            foreach (var (i, left) in names.Index())
                foreach (var right in names[(i + 1)..])
                {
                    if (MathF.Abs(left.Home.Y - right.Home.Y) > LineHeight || left.Right + Gap <= right.Left) continue;
                    var half = (left.Right + Gap - right.Left) / 2;
                    left.X -= half;
                    right.X += half;
                }
            foreach (var name in names) name.X = Math.Clamp(name.X, Frame + name.Width / 2, chart - Frame - name.Width / 2);
        }
        foreach (var name in names) name.Settle();
    }

    private sealed class PlacedName(Text text)
    {
        private readonly UIRect rect = text.Object.Rect!;

        public Vector2 Home { get; } = text.Object.Parent!.Rect!.AnchoredPosition;
        public float Width { get; } = text.PreferredWidth;
        public float X { get; set; } = text.Object.Parent!.Rect!.AnchoredPosition.X;
        public float Left => X - Width / 2;
        public float Right => X + Width / 2;

        public void Settle() => rect.AnchoredPosition = new Vector2(X - Home.X, rect.AnchoredPosition.Y);
    }

    protected virtual void ZoneChanged(Event? _ = null)
    {
        var zone = Proxies.player.vo.zone;
        if (zone?.type == ZoneType.ZONE_TYPE_CITY && CityData.GetCityById(zone.cityid) is { pos: [var x, var y] }) SetShipPos(x, y);
        else PosChanged();
    }

    /// <summary>A copy of a hidden pattern, on a port's cell.</summary>
    private SceneObject Place(string pattern, string name, Param.City port)
    {
        var copy = Find(pattern).Clone();
        copy.Name = name;
        copy.Active = true;
        copy.Rect!.AnchoredPosition = MiniMapBg.PointOf(port);
        return copy;
    }

    private void PosChanged(Event? _ = null) => SetShipPos(Proxies.map.lx, Proxies.map.ly);

    /// <summary>Cell 0, 0 is where a fleet is that isn't at sea.</summary>
    private void SetShipPos(int lx, int ly)
    {
        if (lx != 0 || ly != 0) ship.AnchoredPosition = MiniMapBg.PointOf(lx, ly);
    }

    private void ShowAct()
    {
        int[] wanted = TradeOfTheDay.Open().FirstOrDefault() is { } act ? [act.goodsid1, act.goodsid2] : [];
        foreach (var item in actItemList) item.Show(GoodsData.GetGoodsById(Array.Find(wanted, goods => CityData.GetCityByGoods(goods) == item.id)));
    }
}
