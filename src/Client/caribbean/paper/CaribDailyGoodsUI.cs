using System.Numerics;

namespace Client.caribbean.paper;

/// <summary>What each port wants now, and where it is to be had.</summary>
public sealed class CaribDailyGoodsUI(SceneObject node) : UIItem(node)
{
    private const int RoomForPrint = 5;   // rows

    private readonly List<CaribDailyGoodsUIItem> items = [new([.. node.Find("citys")!.Children])];
    private readonly TimerTxt lefttimeTxt = new(node.Find("lefttimeTxt")!);

    public void Show(down.YuanyangDailyGoods answer)
    {
        while (items.Count < answer.needlist.Count) items.Add(items[0].CopyTo(items.Count));
        foreach (var (i, item) in items.Index()) item.Show(answer.needlist.ElementAtOrDefault(i));
        foreach (var (i, rule) in Find("ruleG")!.Children.Index()) rule.Active = 2 * i < answer.needlist.Count;
        Find("print")!.Active = answer.needlist.Count <= RoomForPrint;
        lefttimeTxt.ShowLefttime(answer.lefttime, C.c("{0}后城市交易信息将变动"));
    }
}

/// <summary>Five texts side by side. The names of both ports are orders to sail there.</summary>
public sealed class CaribDailyGoodsUIItem(SceneObject[] cells)
{
    public const int spY = 47;
    private const int Port = 0, Origin = 4;

    public CaribDailyGoodsUIItem CopyTo(int row) => new([.. cells.Select(cell =>
    {
        var copy = cell.Clone();
        copy.Name = cell.Name + row;
        copy.Position -= new Vector3(0, spY * row, 0);
        return copy;
    })]);

    /// <summary>Null hides the row.</summary>
    public void Show(down.YuanyangDailyGoods.NeedInfo? info)
    {
        foreach (var cell in cells) cell.Active = info is not null;
        if (info is null) return;
        var port = CityData.GetCityById(info.cityid);
        var origin = CityData.GetCityById(CityData.GetCityByGoods(info.needGoodsid));
        object?[] values =
        [
            port?.name, GoodsData.GetGoodsById(info.needGoodsid)?.name, info.needNum,
            Proxies.player.InCarib() ? Txt.Format("{0}%", info.profitAdd) : info.profitValue, origin?.name,
        ];
        foreach (var (cell, value) in cells.Zip(values)) cell.Get<Text>()!.Value = Txt.Format("{0}", value);
        Link(cells[Port], port);
        Link(cells[Origin], origin);
    }

    private static void Link(SceneObject cell, Param.City? city) => _ = new LinkText(cell, city is null ? null : () => Proxies.map.GoTargetCity(city));
}
