using Client.world.market;

namespace Client.world.business;

/// <summary>One port of the sell guide.</summary>
public sealed class EgCityItem : UIItem
{
    /// <summary>Seconds from one row's appearing to the next one's.</summary>
    private const float Stagger = .15f;

    private readonly Text nameTxt, timeTxt;
    private readonly MoneyLabel profitTotal;
    private readonly EgArrow arrow;
    private readonly XButton btn;
    private readonly SceneObject ani;
    private readonly Delay delay;
    private Param.City city;

    /// <param name="part">This row's child of a group.</param>
    public EgCityItem(Func<string, SceneObject> part, Delay delay) : base(part("txtListG"))
    {
        nameTxt = GetChild<Text>("nameTxt")!;
        timeTxt = GetChild<Text>("timeTxt")!;
        profitTotal = new MoneyLabel(part("moneyG"));
        arrow = new EgArrow(part("arrowG"));
        ani = part("aniG");
        btn = new XButton(part("btnG"), null, () => CityGoAlert.Show(city!));
        this.delay = delay;
    }

    /// <summary>
    /// A port that the table doesn't know leaves its row empty. A row that stands already stays when prices change, for somebody may be
    /// about to tap it, even if it is another port's now: the question that follows names the port.
    /// </summary>
    public void ShowData(down.EpData epData, int idx)
    {
        if (CityData.GetCityById(epData.cityid) is not { } port)
        {
            SetActive(false);
            return;
        }
        if (ani.Active && port != city) timeTxt.Value = "";
        city = port;
        nameTxt.Value = port.name;
        arrow.ShowDiff(epData.diff);
        profitTotal.ShowIntro(GoodsLook.Profit(epData.sum));
        delay.SetTimeOut(Appear, idx * Stagger);
    }

    /// <summary>Only now is the way there measured, which takes some milliseconds: so no frame has to find them all.</summary>
    private void Appear()
    {
        timeTxt.Value = TimeFormatter.mmss(Proxies.map.GetCityDistanceTime(city, Proxies.ship.GetSpeed()));
        SetActive(true);
    }

    public override void SetActive(bool show)
    {
        delay.ClearTimeOut();
        base.SetActive(show);
        btn.SetActive(show);
        profitTotal.SetActive(show);
        arrow.SetActive(show);
        ani.Active = show;
    }
}

/// <summary>Whether a port's price rises, holds or falls.</summary>
public sealed class EgArrow(SceneObject node) : UIItem(node)
{
    public void ShowDiff(int diff)
    {
        Find("up")!.Active = diff > 0;
        Find("n")!.Active = diff == 0;
        Find("down")!.Active = diff < 0;
    }
}
