using System.Globalization;

namespace Client.boot.res;

/// <summary>Finds out which bundles the client has. Those that came with it are enough; an operator may offer newer ones.</summary>
public sealed class ResChecker
{
    public const string filename = "reslist.bytes";
    private const string SEP = "\r\n";

    private readonly Action done;

    /// <summary>What must be downloaded first.</summary>
    public List<AbItem> loadList { get; private set; } = [];

    public ResChecker(Action done)
    {
        this.done = done;
        Log.C("使用本地");
        Core.CallLater(UseStreamAssets);
    }

    private void UseStreamAssets()
    {
        Proxies.res.abItems = Installed();
        done();
    }

    /// <summary>Without a list nothing can be found; the step that needs the first bundle says so.</summary>
    private static List<AbItem> Installed() => Parse(XFile.LoadFile(AbItem.PATH_STREAMING, filename) ?? "", isStreaming: true);

    private static List<AbItem> Parse(string text, bool isStreaming) =>
        [.. text.Split(SEP, StringSplitOptions.RemoveEmptyEntries).Select(line => new AbItem(line, isStreaming))];

    /// <summary>Keeps what the operator's list names and is here already, whole, and puts the rest on the list of downloads.</summary>
    public void Compare(string remote)
    {
        var known = Installed();
        if (Directory.Exists(AbItem.PATH))
            known.AddRange(Directory.EnumerateFiles(AbItem.PATH).Select(static file =>
                new AbItem(Path.GetFileName(file) + AbItem.SEP + new FileInfo(file).Length.ToString(CultureInfo.InvariantCulture))));
        else Log.C("本地没有ab文件夹");

        // A list is an outsider's word: a name that leads elsewhere is no bundle's.
        var wanted = Parse(remote, isStreaming: false).FindAll(static item => item.HasPlainName);
        var result = wanted.ConvertAll(item => known.Find(item.IsSame) ?? item);
        loadList = result.FindAll(item => !known.Contains(item));
        foreach (var old in known)
            if (!old.isStreaming && !result.Contains(old)) File.Delete(old.fullName);
        Proxies.res.abItems = result;
        done();
    }
}
