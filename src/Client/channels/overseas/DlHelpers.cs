using Engine.device;

namespace Client.channels.overseas;

/// <summary>For trying out the phone's own downloads: what it answers is written into a label.</summary>
public sealed class DlHelpers(Text MessageText) : Behaviour
{
    public const string className = Channel.Package + "DlHelpers";

    private BridgeClass activityClass;

    protected override void OnAwake()
    {
        EngineLog.Info("DlHelpers Awake");
        Proxies.bridge.Listen(Object.Name, new Dictionary<string, Action<string>> { [nameof(OnDlDownload)] = OnDlDownload, [nameof(OnDlMessage)] = OnDlMessage });
        activityClass = Proxies.bridge.Class(className);
        activityClass.SetStatic(Adapter.ListenerField, Object.Name);
        activityClass.CallStatic("Start");
    }

    public void Download(string url)
    {
        if (ImageShare.IsWebAddress(url)) activityClass.Instance.Call("Download", url);
        else OnDlMessage("Only http and https can be downloaded");
    }

    private void OnDlDownload(string message)
    {
        OnDlMessage(message);
        if (SharedInfo.CreateFromJSON(message).status == 0) EngineLog.Info("Download Success");
    }

    private void OnDlMessage(string message) => MessageText.Value += "\n" + message;
}
