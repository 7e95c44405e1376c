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
        // The player may have quit in the middle of a lesson. One that is kept already goes first, and so does a voyage's booty.
        else if (currDialogSet is null && Proxies.player.vo.rawTreasure.Count == 0) Resume();
    }

    /// <summary>For who has left a lesson, in whatever way, and stands about.</summary>
    public void Remind()
    {
        if (currDialogSet is null && (Proxies.task.mainTask is not { status: TaskStage.Done } done || !GetEvent(DialogData.EVENT_TYPE_1, done.id))) Resume();
        TouchSave();
    }

    /// <summary>The story's card has led to a window. Whoever left its lesson before the end finds the arrow there again.</summary>
    public void ShowAround()
    {
        if (currDialogSet is not null || Proxies.task.mainTask is not { } task || Panel.Front is null && !FullScreenView.Shown.Any()) return;
        GetEvent(DialogData.EVENT_TYPE_12, task.id, task.status);
        if (currDialogSet?.data.Exists(HasNewSteps) == true) TouchSave();
        else currDialogSet = null;
    }

    private static bool HasNewSteps(int id) => DialogData.GetDialog([id]).Exists(static line => line.mode == DialogBlocker.Reminds && !Practice.Knows(line.btn));

    private void Resume()
    {
        if (Proxies.task.mainTask is not { } task) return;
        ChooseLastWord(task);
        if (currDialogSet is null || !currDialogSet.data.Exists(IsUnread)) GetEvent(DialogData.EVENT_TYPE_12, task.id, task.status);
    }

    /// <summary>What the story has said last: at the end of a voyage, of the step before, or on the first day.</summary>
    private void ChooseLastWord(down.TaskInfo task)
    {
        if (task.status == TaskStage.Done) GetEvent(DialogData.EVENT_TYPE_11, task.id);
        else if (TaskData.GetStepBefore(task.id, Proxies.player.vo.campid) is { } before) GetEvent(DialogData.EVENT_TYPE_10, before.id);
        else GetEvent(DialogData.EVENT_TYPE_9);
    }

    /// <summary>A talk that the player has quit before. Lessons come back as long as they are needed.</summary>
    private static bool IsUnread(int id) => !Proxies.save.GetUsedDialog().Contains(id)
        && DialogData.GetDialog([id]) is { Count: > 0 } lines && lines.TrueForAll(static line => line.btn == 0);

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

    /// <summary>One of the player's captains has risen. A set without a param speaks of whoever is the first, and only then.</summary>
    public void TouchRise(int type, int captain)
    {
        if (!TouchEvent(type, captain)) TouchOnce(type);
    }

    /// <summary>For what is worth hearing, but not again and again.</summary>
    public void TouchOnce(int type, params int[] args)
    {
        GetEvent(type, args);
        if (currDialogSet?.data.TrueForAll(Proxies.save.GetUsedDialog().Contains) == true) currDialogSet = null;
        TouchSave();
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
