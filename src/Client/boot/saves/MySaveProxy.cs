namespace Client.boot.saves;

/// <summary>
/// The player's settings, and the guide dialogs already seen. They live on the game server and follow the role to any machine.
/// </summary>
public sealed class MySaveProxy : Model
{
    private List<int> data1 = [];   // the settings
    private List<int> data2 = [];   // the dialogs

    public bool useFastFight { get => IsOn(0); set => Switch(0, value); }

    // The main screen's list of tracked tasks.
    public bool useMainWatch { get => IsOn(1); set => Switch(1, value); }
    public bool useDayWatch { get => IsOn(2); set => Switch(2, value); }
    public bool useWantedWatch { get => IsOn(3); set => Switch(3, value); }
    public int dayWatchId { get => Get(4); set => Set(4, value); }
    public int wantedWatchId { get => Get(5); set => Set(5, value); }

    /// <summary>From 0 to 100.</summary>
    public int musicVolume { get => Get(6); set => Set(6, value); }
    public int soundVolume { get => Get(7); set => Set(7, value); }

    /// <summary>Hints in ports.</summary>
    public bool useTips { get => IsOn(8); set => Switch(8, value); }

    /// <summary>The help button of the main screen, which listens.</summary>
    public bool useHelp
    {
        get => IsOn(9);
        set
        {
            Switch(9, value);
            DispatchEvent(Event.CHANGED);
        }
    }

    public int dayCaribWatchId { get => Get(10); set => Set(10, value); }
    public int wantedCaribWatchId { get => Get(11); set => Set(11, value); }

    /// <summary>How far the player sees on open water, in hundredths.</summary>
    public int horizon { get => Get(12); set => Set(12, value); }

    public void Init(List<int> data1, List<int> data2)
    {
        (this.data1, this.data2) = (data1, data2);
        if (data1.Count > 0) return;
        foreach (var slot in (int[])[1, 2, 3, 8, 9]) Switch(slot, true);
        DispatchEvent(Event.CHANGED);
        (musicVolume, soundVolume) = (50, 70);
        Save();
    }

    public int Get(int i) => i < data1.Count ? data1[i] : 0;

    public void Set(int i, int value)
    {
        if (Slots.Write(data1, i, value)) Save();
    }

    public List<int> GetUsedDialog() => data2;

    public void AddUsedDialog(int id)
    {
        if (data2.Contains(id)) return;
        data2.Add(id);
        Save();
    }

    /// <summary>All changes of a frame go out together.</summary>
    public void Save() => Core.CallLater(SendSave);

    public void SendSave() => conn.Send(CMD.MySave, new up.MySave { data1 = [.. data1], data2 = [.. data2] });

    private bool IsOn(int i) => Get(i) == 1;
    private void Switch(int i, bool on) => Set(i, on ? 1 : 0);
}
