using Engine.device;

namespace Client.boot.saves;

/// <summary>Numbered settings of this machine, in a small file.</summary>
public sealed class LocalDataProxy
{
    private string? path;   // null: not read yet, so nothing is written over it

    public LocalData vo { get; private set; } = new();

    /// <summary>The player has agreed to the terms.</summary>
    public bool allowProtocol { get => Get(0) == 1; set => Set(0, value ? 1 : 0); }

    public void ProcessData()
    {
        path = Path.Combine(Device.Current.DataFolder, URLData.local);
        vo = XFile.GetProtubfFile<LocalData>(path) ?? new LocalData();
    }

    public int Get(int i) => i < vo.data1.Count ? vo.data1[i] : 0;

    public void Set(int i, int value)
    {
        if (!Slots.Write(vo.data1, i, value)) return;
        SaveData();
    }

    public void SaveData() => XFile.SaveProtubfFile(path, vo);
}
