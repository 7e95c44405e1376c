namespace Client.world.business;

/// <summary>The sell guide: the ports that pay for the cargo, the time until prices change, and the market's news.</summary>
public sealed class EgUI : UIItem
{
    private readonly BusinessModel pm;
    private readonly EgCityItem[] cityItems;
    private readonly PriceCountdown countdown;
    private readonly ScrollText scrollText;
    private bool isWanted;   // an answer that comes after the player has left shows nothing

    public EgUI(SceneObject node, BusinessModel pm) : base(node)
    {
        this.pm = pm;
        cityItems = [.. Find("txtListG")!.Children.Select((_, i) => new EgCityItem(group => Find($"{group}/{i}")!, new Delay(mono)))];
        var timeTxt = GetChild<Text>("timeTxt")!;
        countdown = new PriceCountdown(mono, time => timeTxt.Value = time, AskAgain);
        scrollText = new ScrollText(Find("group")!);
    }

    public void Init()
    {
        isWanted = true;
        pm.EgEnter(DataDone);
    }

    public void AskAgain()
    {
        if (isWanted) pm.EgUpdate(Proxies.ship.masterList.FirstOrDefault(), UpdateEg);
    }

    public void Close()
    {
        isWanted = false;
        countdown.Stop();
        foreach (var row in cityItems) row.SetActive(false);
        SetActive(false);
    }

    private void DataDone(down.EgEnter data)
    {
        if (!isWanted) return;
        SetActive(true);
        Refresh(data.datalist, data.lefttime);
        ShowMsg(data.text);
    }

    private void ShowMsg(List<down.Fsa> texts) => scrollText.SetText(string.Concat(texts.Select(static news => Proxies.notice.GetFsa(news) + "\r\n\r\n")));

    private void UpdateEg(down.EgUpdate data)
    {
        if (isWanted) Refresh(data.datalist, data.lefttime);
    }

    private void Refresh(List<down.EpData> ports, int lefttime)
    {
        for (var i = 0; i < cityItems.Length; i++)
        {
            if (i < ports.Count) cityItems[i].ShowData(ports[i], i);
            else cityItems[i].SetActive(false);
        }
        Find("emptyTxt")!.Active = ports.Count == 0;
        countdown.Start(lefttime);
    }
}
