using System.Globalization;
using Engine.device;

namespace Client.boot;

/// <summary>Tells the operator how far players come, so that it can be seen where they give up. Sent and forgotten.</summary>
public sealed class PointProxy
{
    /// <summary>The steps of a start, in their order.</summary>
    public const int Start = 1, ServerList = 2, SignIn = 3, Account = 4, Register = 5, RoleSent = 6, RoleOpened = 7, NoRoleData = 8;

    public void Record(int recordid) => Send(URLData.PointUrl2, recordid.ToString(CultureInfo.InvariantCulture),
        ("uid", Device.Current.Id), ("imei", Proxies.plugin.IMEI()), ("platform", Config.plat), ("channel", Proxies.plugin.GetChannel()),
        ("recordid", recordid.ToString(CultureInfo.InvariantCulture)));

    /// <summary>A step of a guide dialog.</summary>
    public void Record(int dgid, int diaid) => Send(URLData.PointUrl, $"{dgid}--{diaid}",
        ("roleid", Proxies.conf.roleid), ("channel", Proxies.plugin.GetChannel()), ("platform", Proxies.player.vo.plat), ("server", Proxies.conf.serverid),
        ("dgid", dgid.ToString(CultureInfo.InvariantCulture)), ("diaid", diaid.ToString(CultureInfo.InvariantCulture)));

    private static void Send(string url, string what, params (string Key, string Value)[] form)
    {
        new Loader(url, form.Select(static field => KeyValuePair.Create(field.Key, field.Value)).ToArray()).AddEventListener(Event.COMPLETE, Loaded);
        Log.C("打点--------------------------" + what);
    }

    private static void Loaded(Event e) => Log.C("打点:" + e.type);
}
