using Client.boot.exit;
using Engine.device;

namespace Client.boot.res;

/// <summary>
/// The start-up step that finds the bundles. They all come with the game; an operator who keeps newer ones is asked by
/// UseServer, and loadList then says what is to be fetched.
/// </summary>
public sealed class ResChecker
{
    private const string SEP = "\r\n", filename = "reslist.bytes";

    private readonly Action done;
    private Loader? loader;   // null: no operator has been asked

    /// <summary>What is missing here.</summary>
    public List<AbItem> loadList { get; private set; } = [];

    /// <param name="done">Called when the resource service knows its bundles.</param>
    public ResChecker(Action done)
    {
        this.done = done;
        Log.C(URLData.ResHost);
        Log.C("检查资源:" + URLData.ResHost + filename);
        Log.C("使用本地");
        Core.CallLater(UseStreamAssets);
    }

    /// <summary>Goes on with what came with the game.</summary>
    public void UseStreamAssets()
    {
        loadList = [];
        if (Installed() is not { } items)
        {
            // Nothing that follows could be loaded.
            AlertConfirm.Show(C.c("游戏资源不完整，请重新安装游戏"), ExitGame.QuitGame);
            return;
        }
        Publish(items);
    }

    /// <summary>Goes on with what the operator lists.</summary>
    public void UseServer()
    {
        loader = new Loader(URLData.ResHost + filename, most: WebRequest.Large);
        loader.AddEventListener(Event.COMPLETE, Compare);
        loader.AddEventListener(Event.ERROR, AskAgain);
    }

    private void AskAgain(Event _) =>
        Alert.Show(Outage.Text, () => loader!.Load(), ExitGame.QuitGame, okLabel: C.c("重连"), layer: LayerDistance.Lv10);

    private void Compare(Event _) => Compare(loader!.www!.text);

    internal void Compare(string serverRes)
    {
        var downloaded = Downloaded();
        List<AbItem> known = [.. Installed() ?? [], .. downloaded];
        loadList = [];
        var items = new List<AbItem>();
        foreach (var wanted in Read(serverRes, isStreaming: false))
        {
            var here = known.Find(wanted.IsSame);
            items.Add(here ?? wanted);
            if (here is null) loadList.Add(wanted);
        }
        foreach (var old in downloaded)
            if (!items.Contains(old)) File.Delete(old.fullName);
        Publish(items);
    }

    private void Publish(List<AbItem> items)
    {
        Proxies.res.abItems = items;
        done();
    }

    /// <summary>Null: the list is missing.</summary>
    private static List<AbItem>? Installed()
    {
        if (XFile.LoadFile(AbItem.PATH_STREAMING, filename) is not { } text) return null;
        Log.C(text);
        return Read(text, isStreaming: true);
    }

    private static List<AbItem> Downloaded()
    {
        if (!Directory.Exists(AbItem.PATH))
        {
            Log.C("本地没有ab文件夹");
            Directory.CreateDirectory(AbItem.PATH);
        }
        return [.. new DirectoryInfo(AbItem.PATH).GetFiles().Select(static file => new AbItem(file.Name) { size = file.Length })];
    }

    private static List<AbItem> Read(string list, bool isStreaming)
    {
        var items = new List<AbItem>();
        foreach (var line in list.Split(SEP, StringSplitOptions.RemoveEmptyEntries))
        {
            var item = new AbItem(line, isStreaming);
            if (item.IsPlain) items.Add(item);
            else EngineLog.Warning($"The resource list names \"{item.res}\", which is no file name. It is left out.");
        }
        return items;
    }
}
