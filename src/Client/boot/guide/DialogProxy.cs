namespace Client.boot.guide;

/// <summary>
/// Decides which conversation is due. Modules tell it their moments (the kinds are DialogData.EVENT_TYPE_…); a set that matches
/// is shown at once, or kept until a scene stands or a battle is over.
/// </summary>
public sealed class DialogProxy : Model
{
    /// <summary>Null: nobody has anything to say.</summary>
    public Param.Dialogset? currDialogSet;

    /// <summary>The line that was shown last. Null: none yet.</summary>
    public Param.Dialog? currDialog { get; private set; }

    public void Init()
    {
        if (Proxies.save.GetUsedDialog().Count == 0) GetEvent(DialogData.EVENT_TYPE_9);
    }

    /// <summary>Chooses the set for this moment in place of any that was kept, and shows nothing.</summary>
    /// <returns>A set matches, even if it stays silent because the player lacks one of its captains.</returns>
    public bool GetEvent(int type, params int[] args)
    {
        currDialogSet = null;
        var set = DialogData.dialogsetDict.GetValueOrDefault(type)?.FirstOrDefault(it => CompareElement(it.param, args));
        if (set is null) return false;
        if (HasElement(set.captain, Proxies.player.vo.captainlist)) currDialogSet = set;
        return true;
    }

    public bool SaveEvent(int type, params int[] args) => GetEvent(type, args);

    public bool TouchEvent(int type, params int[] args)
    {
        var matches = GetEvent(type, args);
        TouchSave();
        return matches;
    }

    /// <summary>Shows the one that waits for a quiet moment.</summary>
    public void TouchSave()
    {
        if (currDialogSet is not null) DispatchEvent(DialogEvent.SHOW_DIALOG_SET);
    }

    /// <summary>The player reads this line now. The main screen's buttons wait for theirs.</summary>
    public void ShowDialog(Param.Dialog dialog)
    {
        Proxies.save.AddUsedDialog(dialog.id);
        currDialog = dialog;
        DispatchEvent(DialogEvent.SHOW_DIALOG);
    }

    private static bool CompareElement(List<int> list, int[] args) => list.SequenceEqual(args);

    private static bool HasElement(List<int> ids, List<down.CaptainInfo> owned) => ids.TrueForAll(id => owned.Exists(captain => captain.id == id));
}
