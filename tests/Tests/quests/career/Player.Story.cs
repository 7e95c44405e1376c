using Harbour.state;
using protobufdata;
using Protocol.codes;
using static Protocol.codes.TaskType;

namespace Tests.quests.career;

// The order of a day, and what each step of the story asks for.
public sealed partial class Player
{
    private const int FreeRows = 5;

    private int dayOfLastStep = 1;

    public int DaysAtThisStep => Day - dayOfLastStep;

    public bool HasEndedTheStory => Me.mainTask!.status == TaskStage.Finished;

    private Param.Task Step => tables.main_task.Find(Me.mainTask!.id)!;

    /// <summary>An ordinary day: the story as far as it goes, the day's compasses, and the permits that have gathered overnight.</summary>
    public void PlaysADay()
    {
        CollectsAwards();
        LooksIntoThePub();
        FollowsTheStory();
        while (Me.fbnum > 0 && NeedsTheFog && SailsIntoTheFog(VoyageMostNeeded())) BuildsAhead();
        if (IsAskedFor(TYPE_11)) Strengthens();
        for (var permits = Me.snum; permits > 0 && Me.snum > 0 && !HasEndedTheStory; permits--)
        {
            Trades();
            FollowsTheStory();
        }
        CollectsAwards();
        BuildsAhead();
        FollowsTheStory();
    }

    private void FollowsTheStory()
    {
        while (!HasEndedTheStory && (Me.mainTask!.status == TaskStage.Done || Attempts(Step)))
        {
            diary(ToString());
            dayOfLastStep = Day;
            Does(new up.MainTaskSubmit());
            Unpacks();
        }
    }

    /// <summary>Steps that ask for trades, silver, levels or pirates come about on the way.</summary>
    /// <returns>Whether it is done.</returns>
    private bool Attempts(Param.Task step)
    {
        switch (step.type)
        {
            case TYPE_1: SailsTo(step.param[0]); break;
            case TYPE_2: StopsAt(step.param[0], step.param[1], sea: step.param[2]); break;
            case TYPE_5: Fetches(step.param[0]); break;
            case TYPE_8: Builds(step); break;
            case TYPE_9: Does(new up.Hire { pubid = Me.pubid[0] }); break;
            case TYPE_11: Strengthens(); break;
            case TYPE_14 when Me.fbnum > 0: SailsIntoTheFog(WayTo(tables.fuben.Find(step.param[0])!)); break;
            case TYPE_17: UnlocksTheCheapest(); break;
            case TYPE_20: RaisesAStar(); break;
            case TYPE_26: Does(new up.EquipAllCaptain { shipid = Me.masterList[0] }); break;
            case TYPE_29: FightsForRank(); break;
        }
        return Me.mainTask!.status == TaskStage.Done;
    }

    private bool IsAskedFor(int type) =>
        Me.mainTask!.status == TaskStage.Running && Step.type == type
        || Me.dailyTask.Exists(task => task.status == TaskStage.Running && tables.daily_task.Find(task.id)!.type == type);

    /// <summary>The steps from the present one to the last.</summary>
    private IEnumerable<Param.Task> StepsAhead()
    {
        for (var step = Step; step is not null; step = tables.main_task.Find(step.next_id)) yield return step;
    }

    private void StopsAt(int x, int y, int sea)
    {
        SailsTo(Berth.AtHome(tables, sea).cityid);
        LiesAt(new() { type = ZoneType.ZONE_TYPE_SEA, sceneid = sea, pos = [x, y] });
        Does(new up.SceneStop { x = x, y = y });
        Enters(lastPort);
    }

    /// <summary>Is refused while the fleet rests from the last match.</summary>
    private void FightsForRank()
    {
        var board = Asks<down.DareEnter>(new up.DareEnter());
        if (Tries(new up.Dare { rank = board.ranklist.Where(row => row.rank != board.rank).MinBy(static row => row.power)!.rank })) WatchesTheBattle();
        Does(new up.DareLeave());
    }

    private void CollectsAwards()
    {
        static List<int> Done(List<down.TaskInfo> tasks) => [.. tasks.Where(static task => task.status == TaskStage.Done).Select(static task => task.id)];
        foreach (var id in Done(Me.dailyTask)) Does(new up.DailyTaskSubmit { id = id });
        foreach (var id in Done(Me.rewardTask)) Does(new up.RewardTaskSubmit { id = id });
        foreach (var id in Done(Me.achievement)) Does(new up.AchievementSubmit { id = id });
        while (Tries(new up.LevelTaskSubmit())) { }
        Unpacks();
        MakesRoom(FreeRows);
        Tries(new up.GetMailAccessoryAll());
    }

    /// <summary>Opens chests, fits what is better, and sells what neither yard nor forge takes.</summary>
    private void Unpacks()
    {
        foreach (var chest in Stored(static item => item.type is ItemType.typeBox or ItemType.typeLibao))
            while (Has(chest.itemsn) > 0 && Tries(new up.UseDepot { stockId = chest.stockId })) { }
        if (Stored(static item => item.type == ItemType.typeExpCaptainCard) is [_, ..] cards) Tries(new up.UseCaptainExp { stocklist = Whole(cards) });
        FitsOut();

        var junk = Stored(item => item.is_recycle && !ShipMaterials.Contains(item.id) && item.type != ItemType.typeSMaterial);
        if (junk.Count > 0) Does(new up.Recycle { stocklist = Whole(junk) });
    }

    private void MakesRoom(int rows)
    {
        while (Me.itemlist.Count(static stack => stack.shipid == 0) + rows > Me.stockNum && Tries(new up.StockUnlock())) { }
    }

    private static List<up.IdNum> Whole(List<down.UpdateItem> stacks) =>
        stacks.ConvertAll(static stack => new up.IdNum { id = stack.stockId, num = stack.count });
}
