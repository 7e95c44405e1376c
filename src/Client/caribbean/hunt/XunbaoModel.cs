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
        data.xunTongbao = step.xunTongbao;
        data.xunMoney = step.xunMoney;
        data.freeXunnum = step.freeXunnum;
        data.xunProgress = step.xunProgress;
        data.type = step.type;
        data.status = step.status;
        data.itemlist = step.itemlist;
        data.currency = step.currency;
        data.cost = step.cost;
        data.plat = step.plat;
        data.server = step.server;
        data.rolename = step.rolename;
        data.resid = step.resid;
        data.sex = step.sex;
        data.xunNum = step.xunNum;
        data.power = step.power;
        Proxies.player.TakeAssets(step);
        refreshUI();
    }

    private void ResultAct(down.XunbaoAct deed)
    {
        data.xunTongbao = deed.xunTongbao;
        data.xunMoney = deed.xunMoney;
        data.freeXunnum = deed.freeXunnum;
        data.xunProgress = deed.xunProgress;
        data.type = deed.type;
        data.status = deed.status;
        data.num = deed.num;
        data.total = deed.total;
        data.rareNum = deed.rareNum;
        Proxies.player.TakeAssets(deed);
        if (data.type == HuntEvent.Rare) Proxies.ani.ShowXunbaoRareAni();
        refreshUI();
    }
}
