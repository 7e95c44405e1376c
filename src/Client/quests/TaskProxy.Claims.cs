using Client.quests.tasks;

namespace Client.quests;

// Claiming awards, and changing a wanted task. The Caribbean's manager asks with commands of its own.
public partial class TaskProxy
{
    /// <summary>Of whoever asked for the change that is on its way. Null: nobody waits.</summary>
    protected Action? rewardTaskChangeDone;

    public virtual void MainTaskSubmit() => conn.Fetch(CMD.MainTaskSubmit, ResultMainTaskSubmit, new up.MainTaskSubmit());

    protected virtual void ResultMainTaskSubmit(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.MainTaskSubmit)recv.param;
        StoryGoesOn(answer.updateMainTask, answer.nextMainTask);
        Proxies.player.vo.openCities.AddRange(answer.openCities);
        Receive(answer, TaskEvent.TASK_UPDATE);
    }

    public virtual void DailyTaskSubmit(int id) => conn.Fetch(CMD.DailyTaskSubmit, ResultDailyTaskSubmit, new up.DailyTaskSubmit { id = id });

    protected virtual void ResultDailyTaskSubmit(RecvEvent recv)
    {
        if (Errors.CheckOk(recv)) Claimed(dailyTask, ((down.DailyTaskSubmit)recv.param).updateDailyTask, recv.param);
    }

    public virtual void RewardTaskSubmit(int id) => conn.Fetch(CMD.RewardTaskSubmit, ResultRewardTaskSubmit, new up.RewardTaskSubmit { id = id });

    protected virtual void ResultRewardTaskSubmit(RecvEvent recv)
    {
        if (Errors.CheckOk(recv)) Claimed(rewardTask, ((down.RewardTaskSubmit)recv.param).updateRewardTask, recv.param);
    }

    public virtual void AchievementSubmit(int id) => conn.Fetch(CMD.AchievementSubmit, ResultAchievementSubmit, new up.AchievementSubmit { id = id });

    protected virtual void ResultAchievementSubmit(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        UpdateTask(((down.AchievementSubmit)recv.param).updateAchievement, achievement);
        Receive(recv.param, TaskEvent.TASK_UPDATE);
    }

    public void TimeTaskSubmit() => conn.Fetch(CMD.TimeTaskSubmit, ResultTimeTaskSubmit, new up.TimeTaskSubmit());

    private void ResultTimeTaskSubmit(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        Proxies.player.vo.timeTask = ((down.TimeTaskSubmit)recv.param).nextTimeTask;
        Receive(recv.param, TaskEvent.TIMETASK_CHANGED);
    }

    /// <param name="isForced">The player has agreed to pay for it.</param>
    public virtual void RewardTaskChange(int id, Action? done, bool isForced)
    {
        rewardTaskChangeDone = done;
        conn.Fetch(CMD.RewardTaskChange, ResultRewardTaskChange, new up.RewardTaskChange { id = id, isForced = isForced });
    }

    protected virtual void ResultRewardTaskChange(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.RewardTaskChange)recv.param;
        Changed(answer.oldId, answer.updateRewardTask, answer.isRewardChanged, answer);
    }

    protected void StoryGoesOn(down.TaskInfo? claimed, down.TaskInfo? next)
    {
        Proxies.sound.ShowSound(SoundType.m10);
        mainTask = Unfinished(next);
        if (claimed is not null) Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_10, claimed.id);
    }

    protected void Changed(int oldId, down.TaskInfo? drawn, bool isRewardChanged, object answer)
    {
        IsRewardChanged = isRewardChanged;
        if (drawn is not null) WantedChanged(oldId, drawn);
        Proxies.player.TakeAssets(answer);
        var done = rewardTaskChangeDone;
        rewardTaskChangeDone = null;
        done?.Invoke();
    }

    private void WantedChanged(int oldId, down.TaskInfo drawn)
    {
        Replace(rewardTask, oldId, drawn);
        // The card may show the old one without the player's choice, and must not go on showing a task that is gone.
        if (WantedWatchId == oldId || watchWantedTask?.id == oldId) ChangeWantedWatcher(drawn);
        drawn.isNew = true;
        TaskNew.Show(rewardTask, null);
    }

    /// <summary>After each share. The server hears of it only while a daily task asks for it.</summary>
    public void CompleteShare(bool isForced)
    {
        if (dailyTask.Exists(static task => task.status == TaskStage.Running && TaskData.GetDayTask(task.id)?.type == TaskType.TYPE_30))
            conn.Fetch(CMD.CompleteShare, static recv => Errors.CheckOk(recv), new up.CompleteShare { isForced = isForced });
    }

    /// <summary>A daily or wanted task leaves its list.</summary>
    protected void Claimed(List<down.TaskInfo> list, down.TaskInfo? task, object answer)
    {
        Proxies.sound.ShowSound(SoundType.m10);
        Remove(list, task?.id);
        RefreshWatcher();
        Receive(answer, TaskEvent.TASK_UPDATE);
    }

    protected void Receive(object answer, string thenTell)
    {
        Proxies.player.TakeAssets(answer);
        DispatchEvent(thenTell);
    }
}
