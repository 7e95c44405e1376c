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
            (data.xunTongbao, data.xunMoney, data.freeXunnum, data.xunProgress) = (step.xunTongbao, step.xunMoney, step.freeXunnum, step.xunProgress);
            (data.type, data.status, data.itemlist, data.currency, data.cost) = (step.type, step.status, step.itemlist, step.currency, step.cost);
            (data.plat, data.server, data.rolename, data.resid, data.sex) = (step.plat, step.server, step.rolename, step.resid, step.sex);
            (data.xunNum, data.power) = (step.xunNum, step.power);
            Proxies.player.TakeAssets(step);
        }
        // After a refusal too: the view has put the event out of sight, and it is still there.
        refreshUI();
    }

    private void ResultAct(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var deed = (down.XunbaoAct)recv.param;
        (data.xunTongbao, data.xunMoney, data.freeXunnum, data.xunProgress) = (deed.xunTongbao, deed.xunMoney, deed.freeXunnum, deed.xunProgress);
        (data.type, data.status, data.num, data.total, data.rareNum) = (deed.type, deed.status, deed.num, deed.total, deed.rareNum);
        Proxies.player.TakeAssets(deed);
        if (data.type == HuntEvent.Rare) Proxies.ani.ShowXunbaoRareAni();
        refreshUI();
    }
}
