namespace Client.caribbean.hunt;

/// <summary>The state of the hunt: one record, which the answers to steps and deeds keep up to date.</summary>
public sealed class XunbaoModel : Model
{
    public down.XunbaoUI data { get; private set; } = new();

    public Action uiDone = static () => { }, refreshUI = static () => { };

    public Action uiRefused = static () => { };

    public void XunbaoUI(int cityid) => conn.Ask<down.XunbaoUI>(new up.XunbaoUI { cityid = cityid }, ResultUI, () => uiRefused());

    /// <summary>The view redraws after a refusal too: it has put the event out of sight, which is still there.</summary>
    public void XunbaoGo() => conn.Ask<down.XunbaoGo>(new up.XunbaoGo { cityid = data.cityid }, ResultGo, () => refreshUI());

    public void XunbaoAct() => conn.Ask<down.XunbaoAct>(new up.XunbaoAct { cityid = data.cityid }, ResultAct);

    private void ResultUI(down.XunbaoUI answer)
    {
        data = answer;
        uiDone();
    }

    private void ResultGo(down.XunbaoGo step)
    {
        Update(step);
        Proxies.player.TakeAssets(step);
        refreshUI();
    }

    private void ResultAct(down.XunbaoAct deed)
    {
        Update(deed);
        Proxies.player.TakeAssets(deed);
        if (data.type == HuntEvent.Rare) Proxies.ani.ShowXunbaoRareAni();
        refreshUI();
    }

    /// <summary>The city stays as it is, since the next step names it.</summary>
    private void Update(Record answer)
    {
        var city = data.cityid;
        Records.Fill(data, answer).cityid = city;
    }
}
