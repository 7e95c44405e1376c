using System.Text.Json;
using Client.channels.reports;
using Engine.device;

namespace Client.channels.overseas;

/// <summary>The event log of the firm's app. Events go to the current activity, not to the channel's class.</summary>
public sealed class WelkorEvents
{
    /// <summary>Whoever has one of these can play as that player, and the log leaves the device.</summary>
    private static readonly string[] Secrets = ["userId", "roleId"];

    public void LogOnRegister(string provider, string userId) => Tell("onRegister", ("provider", provider), ("userId", userId));
    public void LogOnProfileSignIn(string provider, string userId) => Tell("onProfileSignIn", ("provider", provider), ("userId", userId));
    public void LogOnProfileSignOff() => Tell("onProfileSignOff");
    public void LogOnUse(string item, int itemNumber) => Tell("onUse", ("item", item), ("itemNumber", RoleReports.Decimal(itemNumber)));
    public void LogSetCurrentServerId(string currentServerId) => Tell("setCurrentServerId", ("currentServerId", currentServerId));
    public void LogNewRole(string roleId) => Tell("newRole", ("roleId", roleId));
    public void LogLoginRole(string roleId) => Tell("loginRole", ("roleId", roleId));

    public void LogOnReward(int virtualCurrencyAmount, string reason) =>
        Tell("onReward", ("virtualCurrencyAmount", RoleReports.Decimal(virtualCurrencyAmount)), ("reason", reason));

    public void LogOnPurchase(string item, int itemNumber, int virtualCurrencyAmount) => Tell(
        "onPurchase", ("item", item), ("itemNumber", RoleReports.Decimal(itemNumber)), ("virtualCurrencyAmount", RoleReports.Decimal(virtualCurrencyAmount)));

    private static void Tell(string key, params (string Name, string Value)[] members)
    {
        EngineLog.Info($"welkor海外:SetData {key}:{Json([.. members.Select(static it => Secrets.Contains(it.Name) ? (it.Name, RoleReports.Masked) : it)])}");
        Proxies.bridge.CurrentActivity.Call("SetRoleData", key, Json(members));
    }

    private static string Json((string Name, string Value)[] members) => members.Length == 0 ? "" : JsonSerializer.Serialize(members.ToDictionary());
}
