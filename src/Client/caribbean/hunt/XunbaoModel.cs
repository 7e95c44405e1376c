namespace Client.caribbean.hunt;

/// <summary>The state of the hunt: one record, which the answers to steps and deeds keep up to date.</summary>
public sealed class XunbaoModel : Model
{
    public down.XunbaoUI data { get; private set; } = new();

    public Action uiDone = static () => { }, refreshUI = static () => { };

    public Action uiRefused = static () => { };

    public void XunbaoUI(int cityid) => conn.Fetch(CMD.XunbaoUI, ResultUI, new up.XunbaoUI { cityid = cityid });
    public void XunbaoGo() => conn.Fetch(CMD.XunbaoGo, ResultGo, new up.XunbaoGo { cityid = data.cityid });
    public void XunbaoAct() => conn.Fetch(CMD.XunbaoAct, ResultAct, new up.XunbaoAct { cityid = data.cityid });

    private void ResultUI(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv))
        {
            uiRefused();
            return;
        }
        data = (down.XunbaoUI)recv.param;
        uiDone();
    }

    private void ResultGo(RecvEvent recv)
    {
        if (Errors.CheckOk(recv))
        {
            var step = (down.XunbaoGo)recv.param;
            Update(step);
            Proxies.player.TakeAssets(step);
        }
        // After a refusal too: the view has put the event out of sight, and it is still there.
        refreshUI();
    }

    private void ResultAct(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var deed = (down.XunbaoAct)recv.param;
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
