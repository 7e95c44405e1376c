using Protocol.data;

namespace Client.data;

/// <summary>What guides say, when they say it, and which buttons appear after it.</summary>
public static class DialogData
{
    /// <summary>
    /// What starts a guide: 1 a main task is done, 2 a captain boards, 3 a skill learned, 4 a skill raised, 5 a star gained,
    /// 6 and 7 a dungeon voyage ends without and with a boss left, 8 the player was robbed, 9 the first day, 10 a main task is submitted,
    /// 11 a dungeon voyage ends during a main task.
    /// </summary>
    public const int EVENT_TYPE_1 = 1, EVENT_TYPE_2 = 2, EVENT_TYPE_3 = 3, EVENT_TYPE_4 = 4, EVENT_TYPE_5 = 5, EVENT_TYPE_6 = 6, EVENT_TYPE_7 = 7,
        EVENT_TYPE_8 = 8, EVENT_TYPE_9 = 9, EVENT_TYPE_10 = 10, EVENT_TYPE_11 = 11;

    public static Table<Param.Dialog> dialog { get; private set; } = Table<Param.Dialog>.Empty;
    public static Table<Param.Dialogset> dialogset { get; private set; } = Table<Param.Dialogset>.Empty;
    public static Table<Param.Btn> btn { get; private set; } = Table<Param.Btn>.Empty;

    /// <summary>The sets that an event may start.</summary>
    public static IReadOnlyDictionary<int, IReadOnlyList<Param.Dialogset>> dialogsetDict { get; private set; } = new Dictionary<int, IReadOnlyList<Param.Dialogset>>();

    private static ILookup<int, Param.Dialog> lines = Enumerable.Empty<Param.Dialog>().ToLookup(line => line.id);

    public static void InitData(IReadOnlyList<Param.Dialog> dialog, IReadOnlyList<Param.Dialogset> dialogset, IReadOnlyList<Param.Btn> btn)
    {
        DialogData.dialog = new(dialog, row => row.id);
        DialogData.dialogset = new(dialogset, row => row.id);
        DialogData.btn = new(btn, row => row.btn);
        lines = dialog.ToLookup(line => line.id);
        dialogsetDict = dialogset.GroupBy(set => set.type).ToDictionary(sets => sets.Key, IReadOnlyList<Param.Dialogset> (sets) => [.. sets]);
    }

    public static Param.Dialogset? GetDialogSet(int id) => dialogset.Find(id);

    /// <summary>All lines of these dialogs, one dialog after the other.</summary>
    public static List<Param.Dialog> GetDialog(IEnumerable<int> data) => [.. data.SelectMany(id => lines[id])];

    public static Param.Btn? GetBtn(int btnId) => btn.Find(btnId);
}
