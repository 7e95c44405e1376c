using Client.channels.reports;
using Engine.device;

namespace Client.channels;

/// <summary>
/// Connects the client to one channel: it logs, calls over the bridge, and turns answers into callbacks. It holds no game state,
/// and lives for the whole run on a scene object that bears the channel's name.
/// </summary>
public sealed partial class Adapter : Behaviour
{
    /// <summary>The static field that tells the channel's class whom to answer.</summary>
    public const string ListenerField = "objectName";

    private BridgeClass activityClass;

    // Null: nobody is told. Of those that a call brings along, the latest counts.
    private Action<SignInVo>? onSignIn;
    private Action? onSignOut, exitCall;
    private Action<string, string, string>? onPayDone;
    private Action<string>? onConsumeDone;

    /// <summary>Gets the answers to payments, of a channel that passes them on. The game sets none: it waits for the server's word.</summary>
    public Action<SharedInfo>? onPayHandler { get; set; }

    public Channel channel { get; private init; } = null!;

    public static Adapter Init(Channel channel, Action<SignInVo>? signInFunc, Action? siginOutFunc)
    {
        var adapter = new Adapter { channel = channel, onSignIn = signInFunc, onSignOut = siginOutFunc };
        new SceneObject(channel.Name) { IsKept = true }.Add(adapter);
        adapter.Bind();
        return adapter;
    }

    private void Bind()
    {
        if (channel.TellsAwake) EngineLog.Info(channel.Word + "Helpers Awake");
        Proxies.bridge.Listen(channel.Name, Answers());
        if (channel.IsShell) return;

        activityClass = Proxies.bridge.Class(channel.className);
        activityClass.SetStatic(ListenerField, channel.Name);
        activityClass.CallStatic("Start", channel.StartsWithChannel ? [Proxies.plugin.GetChannel()] : []);
        if (channel.ChannelId != Logged.Never) Say(channel.ChannelId, "channelId: " + Ask("GetChannelId"));
        if (channel.App is { } app) Say(IsAppInstalled() ? app + " is installed" : "no " + app);
    }

    public void SignIn()
    {
        if (channel.SignInLine is { } line) Say(line);
        Call("SignIn");
    }

    public bool IsAppInstalled() => Call("IsAppInstalled") is true;
    public void SignOut() => Call("SignOut");

    /// <param name="callBack">Runs if the player tells the channel that they do want to leave.</param>
    public void Exit(Action? callBack = null)
    {
        exitCall = callBack;
        Call("Exit");
    }

    /// <param name="msg">The game server's order, as it came.</param>
    /// <param name="onPayDone">Of a store: gets purchase data, signature and the answer's message.</param>
    public void Pay(string msg, Action<string, string, string>? onPayDone = null)
    {
        this.onPayDone = onPayDone;
        Say("Pay");
        Call("Pay", msg);
        channel.Ordered?.Invoke(this);
    }

    public void Consume(string msg, Action<string> onConsumeDone)
    {
        this.onConsumeDone = onConsumeDone;
        Call("Consume", msg);
    }

    /// <summary>A purchase that the store still holds. "": none.</summary>
    public string GetCachedPurchaseData() => Ask("GetCachedPurchaseData");

    public void SetRoleData(string roleId, string roleName, int roleLevel, string zoneId, string serverName) =>
        Call("SetRoleData", roleId, roleName, RoleReports.Decimal(roleLevel), zoneId, serverName);

    /// <summary>Any method of the channel's object.</summary>
    public object? Call(string method, params object?[] values) => channel.IsShell ? null : activityClass.Instance.Call(method, values);

    /// <summary>One that gives a text.</summary>
    public string Ask(string method) => Call(method) as string ?? "";

    /// <summary>A log line behind the channel's prefix.</summary>
    public void Say(string line) => EngineLog.Info(channel.Prefix + line);

    private void Say(Logged how, string line)
    {
        if (how.HasFlag(Logged.Plain)) EngineLog.Info(line);
        if (how.HasFlag(Logged.Prefixed)) Say(line);
    }
}
