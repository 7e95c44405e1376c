using static Protocol.codes.CaribGoal;

namespace Client.quests;

/// <summary>The Caribbean's tasks. The rules are Europe's; commands, goals and the player's choices are its own.</summary>
public sealed class CaribTaskProxy : TaskProxy
{
    private const int DemandBoard = 1;   // a tab of the paper

    public override int WantedWatchId { get => Proxies.save.wantedCaribWatchId; set => Proxies.save.wantedCaribWatchId = value; }
    public override int DayWatchId { get => Proxies.save.dayCaribWatchId; set => Proxies.save.dayCaribWatchId = value; }

    public override bool IsRewardChanged
    {
        get => Proxies.carib.data?.isRewardChanged == true;
        protected set => Proxies.carib.data?.isRewardChanged = value;
    }

    protected override void AddTaskUpdateEvent() => conn.AddEventListener(CMD.TaskUpdateYY, ResultTaskUpdateYY);

    private void ResultTaskUpdateYY(Event e)
    {
        if (((RecvEvent)e).param is down.TaskUpdateYY { data: { } push }) ResultTaskUpdateData(push);
    }

    public override void MainTaskSubmit() => conn.Ask<down.MainTaskSubmitYY>(new up.MainTaskSubmitYY(), ResultMainTaskSubmit);

    private void ResultMainTaskSubmit(down.MainTaskSubmitYY answer)
    {
        StoryGoesOn(answer.updateMainTask, answer.nextMainTask);
        Receive(answer, TaskEvent.TASK_UPDATE);
    }

    public override void DailyTaskSubmit(int id) => conn.Ask<down.DailyTaskSubmitYY>(new up.DailyTaskSubmitYY { id = id }, ResultDailyTaskSubmit);

    private void ResultDailyTaskSubmit(down.DailyTaskSubmitYY answer) => Claimed(dailyTask, answer.updateDailyTask, answer);

    public override void RewardTaskSubmit(int id) => conn.Ask<down.RewardTaskSubmitYY>(new up.RewardTaskSubmitYY { id = id }, ResultRewardTaskSubmit);

    private void ResultRewardTaskSubmit(down.RewardTaskSubmitYY answer) => Claimed(rewardTask, answer.updateRewardTask, answer);

    public override void AchievementSubmit(int id) => conn.Ask<down.AchievementSubmitYY>(new up.AchievementSubmitYY { id = id }, ResultAchievementSubmit);

    private void ResultAchievementSubmit(down.AchievementSubmitYY answer)
    {
        UpdateTask(answer.updateAchievement, achievement);
        Receive(answer, TaskEvent.TASK_UPDATE);
    }

    public override void RewardTaskChange(int id, Action? done, bool isForced)
    {
        rewardTaskChangeDone = done;
        conn.Ask<down.RewardTaskChangeYY>(new up.RewardTaskChangeYY { id = id, isForced = isForced }, ResultRewardTaskChange);
    }

    private void ResultRewardTaskChange(down.RewardTaskChangeYY answer) =>
        Changed(answer.oldId, answer.updateRewardTask, answer.isRewardChanged, answer);

    public override string GetIntro(down.TaskInfo info, Param.Task data, string baseStr)
    {
        var p0 = data.param.ElementAtOrDefault(0);
        return data.type switch
        {
            Title => Txt.Format(baseStr, Phrases.Within(YuanyangData.GetTitle(p0)?.name)),
            Profit => Txt.Format(baseStr, p0, GetP(info.num, p0)),
            _ => Txt.Format(baseStr, p0, Math.Max(0, p0 - info.num)),
        };
    }

    public override bool CanGuide(int type) => type is >= Title and <= Promotions;

    public override void Guide(Param.Task data)
    {
        var menu = Proxies.menu;
        switch (data.type)
        {
            case Title: menu.ShowTitle(); break;
            case Profit: menu.ShowCaribDaily(DemandBoard); break;
            case Catches or RareCatches: menu.ShowDiaobao(); break;
            case Chests or Steps or Pirates or Deals: InAnyPort(menu.ShowXunbao); break;
            case LoadsSold or LoadsBrought: SailTo(CityData.CARIB_ENTER_CITY); break;
            case Matches or Victories: menu.ShowTianti(); break;
            case Promotions: menu.ShowUpCapacity(); break;
            case Arms: InAnyPort(menu.ShowGovernor); break;
            case Mercenaries: menu.ShowArmy(); break;
        }
    }

    private static void InAnyPort(Action<int> open)
    {
        if (Proxies.player.vo.zone is { type: ZoneType.ZONE_TYPE_CITY } port) open(port.cityid);
        else SailTo(CityData.CARIB_FIRST_CITY);
    }
}
