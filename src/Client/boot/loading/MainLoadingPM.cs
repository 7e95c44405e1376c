using Client.boot.version;

namespace Client.boot.loading;

/// <summary>What the loading screen does: it loads the game's data, and downloads bundles one after the other.</summary>
public sealed class MainLoadingPM : EventDispatcher
{
    private readonly LoadingEvent progress = new(LoadingEvent.PROGRESS);
    private List<AbItem> loadList = [];
    private AbLoader? loader;   // null: nothing is under way
    private int loadedInt;
    private long loadedBytes;

    public long totalBytes { get; private set; }

    public void ProcessData()
    {
        Log.C("ProcessData();");
        Proxies.data.ProcessData();
        Proxies.localData.ProcessData();
    }

    public void InitLoading(List<AbItem> list)
    {
        loadList = list;
        loadedInt = 0;
        loadedBytes = 0;
        totalBytes = list.Sum(static item => item.size);
    }

    public void Begin()
    {
        Core.mono.AddEventListener(MonoEvent.UPDATE, OnFrame);
        LoadAb();
    }

    private void LoadAb()
    {
        loader = new AbLoader(loadList[loadedInt]);
        loader.AddEventListener(Event.COMPLETE, Loaded);
        loader.AddEventListener(Event.ERROR, Failed);
    }

    private void OnFrame(Event _)
    {
        if (loader is null || totalBytes == 0) return;
        progress.progress = (loadedBytes + loader.bytesDownloaded) / totalBytes;
        DispatchEvent(progress);
    }

    private void Failed(Event _)
    {
        loader = null;
        Reconnect.Ask(LoadAb);
    }

    private void Loaded(Event e)
    {
        var bytes = loader!.www!.bytes;
        if (!loader.item.IsWhole(bytes))
        {
            Failed(e);
            return;
        }
        ProcessAb(loader.item, bytes);
        loader = null;
        loadedBytes += loadList[loadedInt].size;
        if (++loadedInt < loadList.Count)
        {
            LoadAb();
            return;
        }
        Core.mono.RemoveEventListener(MonoEvent.UPDATE, OnFrame);
        DispatchEvent(Event.COMPLETE);
    }

    private static void ProcessAb(AbItem item, byte[] bytes)
    {
        Directory.CreateDirectory(AbItem.PATH);
        // Whole or not at all: the next start takes what lies there by its name.
        var beside = Path.Combine(Path.GetDirectoryName(AbItem.PATH)!, item.res + ".new");
        File.WriteAllBytes(beside, bytes);
        File.Move(beside, item.fullName, overwrite: true);
    }
}
