using Client.channels.reports;
using Engine.device;

namespace Client.channels.overseas;

/// <summary>The overseas edition's record of events: it hands each to those of its channels that want it and are there.</summary>
public sealed class WelkorHaiwaiRecord
{
    private const string OwnAccount = "self";

    private readonly WelkorEvents? events;

    public Adapter? google { get; }
    public Adapter? facebook { get; }
    public Adapter? apple { get; }

    public WelkorHaiwaiRecord(Adapter? google, Adapter? facebook, Adapter? apple, Adapter? welkorKey)
    {
        OnMessage("INIT");
        this.google = google;
        this.facebook = facebook;
        this.apple = apple;
        events = welkorKey is null ? null : new WelkorEvents();
    }

    public void RegSelfAccount(string username) => Noted("newAccount")?.LogOnRegister(OwnAccount, username);
    public void OnSignin(string username) => Noted("logint")?.LogOnProfileSignIn(OwnAccount, username);
    public void SignOut() => Noted("logout")?.LogOnProfileSignOff();
    public void RecordFeiqian(long feiqian, string tips) => Noted(tips)?.LogOnReward(int.CreateSaturating(feiqian), tips);
    public void UseTongbao(long tongbao, string tips) => Noted(tips)?.LogOnPurchase(tips, 0, int.CreateSaturating(tongbao));
    public void UseItem(string itemName, int count) => Noted(itemName)?.LogOnUse(itemName, count);

    public void CreateRole()
    {
        Noted("newRole")?.LogNewRole(Proxies.conf.roleid);
        SetData("register", static to => to.channel.Name);
    }

    public void PlayGame()
    {
        events?.LogSetCurrentServerId(Proxies.conf.serverid);
        events?.LogLoginRole(Proxies.conf.roleid);
    }

    public void LevelChanged() => SetData("levelup", static _ => RoleReports.Decimal(Proxies.player.vo.roleLevel));
    public void NewbieDone() => SetData("tutorialcompletes", static _ => "");

    public static bool HasSign(string plugin) => Proxies.conf.plat.plugins.Contains(plugin);
    public static void OnMessage(string v) => EngineLog.Info("WelkorRecord:" + v);

    private WelkorEvents? Noted(string line)
    {
        OnMessage(line);
        return events;
    }

    private void SetData(string key, Func<Adapter, string> value)
    {
        if (facebook is not null) RoleReports.Facebook(facebook, key, value(facebook));
        apple?.Call("SetData", key, value(apple));
    }
}
