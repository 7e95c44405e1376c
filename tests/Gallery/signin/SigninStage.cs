using Client.boot;
using Client.boot.saves;
using Client.boot.version;
using Client.framework;
using Engine.device;
using Engine.ui;
using Gallery.ui;
using protobufdata;

namespace Gallery.signin;

/// <summary>Ground for the screens before the game: a list of servers, an account of the last time if there was one, and nobody who answers.</summary>
public abstract class SigninStage : ToolkitPage
{
    private static readonly string[] Names = ["琥珀海岸", "白帆港", "七海黎明", "北風燈塔", "珊瑚灣", "銀錨鎮", "晨霧海峽", "紅礁群島", "遠洋之星"];

    private static readonly string Folder = Directory.CreateTempSubdirectory("gallery").FullName;

    static SigninStage() => AppDomain.CurrentDomain.ProcessExit += static (_, _) => Directory.Delete(Folder, true);

    public override void Prepare(TimeProvider? time)
    {
        // Not the player's own accounts.
        Device.Current.DataFolder = Folder;
        foreach (var file in Directory.GetFiles(Folder)) File.Delete(file);
        base.Prepare(time);
        Servers(3);
    }

    protected static void Servers(int count) => Proxies.conf.versionData.datas = [.. Enumerable.Range(0, count).Select(i => new ServerItem
    {
        http = "127.0.0.1", port = 1, serverid = (count - i).ToString(), idx = count - i - 1, flag = i == 0 ? 1 : 0,
        servername = Names[(count - i - 1) % Names.Length] + (count > Names.Length ? $" {count - i}區" : ""),
    })];

    /// <summary>Who played here the last time, with captains on every third server.</summary>
    protected static void Account(string name, string kind = Config.plat)
    {
        var account = new RegVo { account = name, username = name, accountPlat = kind };
        var known = new ServerCheckerList { user = name };
        foreach (var (i, server) in Proxies.conf.versionData.datas.Index())
            known.serverList.Add(new ServerCheckerVo { serverid = server.serverid, plat = Proxies.conf.plat.name, status = i % 3 == 0 ? 0 : 14, ts = i % 3 == 0 ? 100 - i : 0 });
        AccountsFile.Write(new RegList { roleList = { account }, dReg = account });
        XFile.SaveProtubfFile(Path.Combine(Device.Current.DataFolder, URLData.server), new ServerCheckerDataVo { userList = { known } });
    }

    protected static void Open() => Scenes.Load(SceneName.Signin);

    protected static T At<T>(string path) where T : Behaviour => Scenes.Find("Canvas/Signin/" + path)!.Get<T>()!;
    protected static void Click(string path) => At<Button>(path).Clicked!();
}
