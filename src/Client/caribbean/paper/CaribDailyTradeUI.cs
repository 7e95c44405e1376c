using Client.world.market;

namespace Client.caribbean.paper;

/// <summary>A part of the paper with one page for each port.</summary>
public abstract class PortPages<T> : UIItem where T : class
{
    private readonly PageUI page;
    private List<T> ports = [];

    protected PortPages(SceneObject node) : base(node) => page = new PageUI(Find("page")!, () => Turn(page!.pagenum - 1), () => Turn(page!.pagenum + 1));

    protected abstract int CityOf(T port);

    /// <summary>Null: the answer names no port.</summary>
    protected abstract void ShowData(T? port);

    protected void Show(List<T> citylist)
    {
        ports = citylist;
        Turn(1);
    }

    private void Turn(int pagenum)
    {
        page.UpdatePage(pagenum, ports.Count);
        var port = ports.ElementAtOrDefault(pagenum - 1);
        var city = port is null ? null : CityData.GetCityById(CityOf(port));
        Write("cityTxt", city?.name ?? "");
        Find("town")!.Active = city is not null;
        if (city is not null) GetChild<Image>("town")!.Picture = TownPicture.Of(city);
        ShowData(port);
    }
}

/// <summary>Who has earned most in each port today.</summary>
[Patchable]
public sealed class CaribDailyTradeUI(SceneObject node) : PortPages<down.ExWatchYY>(node)
{
    public void Show(down.YuanyangDailyTrade answer) => Show(answer.citylist);

    protected override int CityOf(down.ExWatchYY port) => port.cityid;

    protected override void ShowData(down.ExWatchYY? port)
    {
        foreach (var (i, row) in Find("items")!.Children.Index()) new CaribDailyTradeUIItem(row).Show(port?.ranklist.ElementAtOrDefault(i));
        Find("none")!.Active = port is { ranklist: [] };
    }
}

public sealed class CaribDailyTradeUIItem(SceneObject transform)
{
    /// <summary>Null hides the row.</summary>
    public void Show(down.ExWatchYY.RankInfo? info)
    {
        transform.Active = info is not null;
        if (info is null) return;
        RankMark.In(transform).Show(info.rank);
        PlayerFace.ShowFlag(transform, info.rolename);
        transform.Write("nameTxt", DisStyle.GetRoleName(info.rolename, info.server, color: false));
        transform.Write("numTxt", info.profit);
    }
}

/// <summary>How the last contest for each port went.</summary>
public sealed class CaribDailyCompeteUI(SceneObject node) : PortPages<down.YuanyangDailyCompete.CompeteInfo>(node)
{
    public void Show(down.YuanyangDailyCompete answer) => Show(answer.citylist);

    protected override int CityOf(down.YuanyangDailyCompete.CompeteInfo port) => port.cityid;

    protected override void ShowData(down.YuanyangDailyCompete.CompeteInfo? port)
    {
        Write("introTxt", string.Concat((port?.text ?? []).Select(static doc => new Article(doc).GetFsa() + "\n")));
        Find("none")!.Active = port is { text: [] };
    }
}
