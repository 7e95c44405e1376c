using System.Text.Json;
using Client.boot.exit;
using Engine.device;

namespace Client.boot.version;

/// <summary>Asks the operator whether the game is open, whether this client is new enough, and where the game servers are.</summary>
public sealed class VersionChecker
{
    private readonly Action done;
    private readonly Loader www = new(most: WebRequest.Large);

    public VersionChecker(Action done)
    {
        this.done = done;
        Log.C($"本地版本{Config.version} code {Config.versionCode}");
        Log.C("获取版本号" + URLData.ServerListHost);
        www.AddEventListener(Event.COMPLETE, GetServerDone);
        www.AddEventListener(Event.ERROR, Unreached);
        Begin();
    }

    private void Begin() => www.Load(URLData.ServerListHost);

    private void Unreached(Event _)
    {
        // Most often it is a slip in the settings, and then another try won't help.
        EngineLog.Warning($"{URLData.ServerListHost} can't be reached: {www.www!.error}");
        Reconnect.Ask(Begin);
    }

    private void GetServerDone(Event _)
    {
        if (Read(www.www!.text) is not { } versionData)
        {
            Reconnect.Ask(Begin);
            return;
        }
        Proxies.conf.versionData = versionData;
        Log.C("最新版本" + versionData.version);
        LoginVersion(versionData);
        Proxies.point.Record(PointProxy.ServerList);
    }

    /// <summary>Null: this is no such document. A gateway in trouble answers with a page of its own.</summary>
    private static VersionData? Read(string text)
    {
        try
        {
            var document = VersionData.Read(text);
            // A notice of maintenance needs no version.
            if (document.status == 0 || document.version.Length > 0) _ = RvVersion.Parse(document.version);
            return document;
        }
        catch (Exception e) when (e is JsonException or FormatException or OverflowException)
        {
            Log.C("The list of servers can't be read: " + e.Message);
            return null;
        }
    }

    private void LoginVersion(VersionData doc)
    {
        if (doc.status != 0) AlertConfirmBig.Show(doc.text, doc.content, MustEnter);
        else if (IsNewer(doc.version) && Proxies.plat.UseAlertUpdate()) UpdateVersion(doc.version);
        else done();
    }

    private static bool IsNewer(string version) => version.Length > 0 && RvVersion.Parse(Config.version).version < RvVersion.Parse(version).version;

    private void MustEnter()
    {
        Proxies.conf.versionData.status = 0;
        LoginVersion(Proxies.conf.versionData);
    }

    private static void UpdateVersion(string version) =>
        Alert.Show(Txt.Format(C.c("发现新版本{0},必须重新下载游戏才能进入"), version), GoToUpdate, ExitGame.QuitGame, C.c("更新"), C.c("前往"));

    private static void GoToUpdate()
    {
        Proxies.plat.LinkToApp();
        ExitGame.QuitGame();
    }
}
