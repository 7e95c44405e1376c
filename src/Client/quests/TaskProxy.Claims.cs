using Client.quests.tasks;

namespace Client.quests;

// Claiming awards, and changing a wanted task. The Caribbean's manager asks with commands of its own.
public partial class TaskProxy
{
    /// <summary>Of whoever asked for the change that is on its way. Null: nobody waits.</summary>
    protected Action? rewardTaskChangeDone;

    public virtual void MainTaskSubmit() => conn.Ask<down.MainTaskSubmit>(new up.MainTaskSubmit(), ResultMainTaskSubmit);

    private void ResultMainTaskSubmit(down.MainTaskSubmit answer)
    {
        StoryGoesOn(answer.updateMainTask, answer.nextMainTask);
        Proxies.player.vo.openCities.AddRange(answer.openCities);
        Receive(answer, TaskEvent.TASK_UPDATE);
    }

    public virtual void DailyTaskSubmit(int id) => conn.Ask<down.DailyTaskSubmit>(new up.DailyTaskSubmit { id = id }, ResultDailyTaskSubmit);

    private void ResultDailyTaskSubmit(down.DailyTaskSubmit answer) => Claimed(dailyTask, answer.updateDailyTask, answer);

    public virtual void RewardTaskSubmit(int id) => conn.Ask<down.RewardTaskSubmit>(new up.RewardTaskSubmit { id = id }, ResultRewardTaskSubmit);

    private void ResultRewardTaskSubmit(down.RewardTaskSubmit answer) => Claimed(rewardTask, answer.updateRewardTask, answer);

    public virtual void AchievementSubmit(int id) => conn.Ask<down.AchievementSubmit>(new up.AchievementSubmit { id = id }, ResultAchievementSubmit);

    private void ResultAchievementSubmit(down.AchievementSubmit answer)
    {
        UpdateTask(answer.updateAchievement, achievement);
        Receive(answer, TaskEvent.TASK_UPDATE);
    }

    public void TimeTaskSubmit() => conn.Ask<down.TimeTaskSubmit>(new up.TimeTaskSubmit(), ResultTimeTaskSubmit);

    private void ResultTimeTaskSubmit(down.TimeTaskSubmit answer)
    {
        Proxies.player.UpdateTimeTask(answer.nextTimeTask);
        Receive(answer, TaskEvent.TIMETASK_CHANGED);
    }

    /// <param name="isForced">The player has agreed to pay for it.</param>
    public virtual void RewardTaskChange(int id, Action? done, bool isForced)
    {
        rewardTaskChangeDone = done;
        conn.Ask<down.RewardTaskChange>(new up.RewardTaskChange { id = id, isForced = isForced }, ResultRewardTaskChange);
    }

    private void ResultRewardTaskChange(down.RewardTaskChange answer) =>
        Changed(answer.oldId, answer.updateRewardTask, answer.isRewardChanged, answer);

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
        Receive(answer, TaskEvent.TASK_UPDATE);   // the old one may have been done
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
            conn.Ask<down.CompleteShare>(new up.CompleteShare { isForced = isForced }, isReport: true);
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
