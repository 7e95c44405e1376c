using Client.boot;
using protobufdata;
using Protocol.codes;
using Protocol.rules;
using static Protocol.codes.TaskType;

namespace Tests.quests.career;

// The order of a day, and what each step of the story asks for.
public sealed partial class Player
{
    private const string StoryCard = "task/main";
    private const int TradesAtATime = 2;

    private int dayOfLastStep = 1;
    private DateTimeOffset restedAt;   // from the last ranking match

    public int DaysAtThisStep => Day - dayOfLastStep;

    public static bool HasEndedTheStory => Proxies.task.mainTask is null;

    /// <summary>Null: the story is over.</summary>
    private Param.Task? Step => tables.main_task.Find(Proxies.task.mainTask?.id ?? 0);

    private static bool IsStepDone => Proxies.task.mainTask?.status == TaskStage.Done;

    /// <summary>
    /// An ordinary day: what the story asks for comes first, then the permits that have gathered overnight, with a voyage into the fog now and then,
    /// and at last the rest of the compasses.
    /// </summary>
    public void PlaysADay()
    {
        CollectsAwards();
        LooksIntoThePub();
        FollowsTheStory();
        BuildsAhead();
        if (IsAskedFor(TYPE_11)) Strengthens();
        var tradesSinceTheFog = 0;
        for (var permits = Me.snum; !HasEndedTheStory;)
        {
            // What the story had him load is sold before he looks for adventure.
            var mayTrade = Me.snum > 0 && (permits > 0 || HasCargo);
            var isTiredOfTrade = !mayTrade || tradesSinceTheFog >= TradesAtATime && !HasCargo;
            if (HasACompass && (isTiredOfTrade || AwaitsTheFog) && NeedsTheFog && SailsIntoTheFog(VoyageMostNeeded()))
            {
                tradesSinceTheFog = 0;
                BuildsAhead();
            }
            else if (mayTrade)
            {
                permits--;
                tradesSinceTheFog++;
                Trades();
            }
            else break;
            FollowsTheStory();
            if (HasSavedEnough) VisitsTheCaribbean();
        }
        CollectsAwards();
        BuildsAhead();
        FollowsTheStory();
        Settles();
    }

    /// <summary>The story goes on in the fog, or with what is found there. But the yard wants its price first, and takes no loaded ship.</summary>
    private bool AwaitsTheFog =>
        !HasCargo && (Step?.type is TYPE_10 or TYPE_20 || Step is { type: TYPE_8, param: [var ship, ..] } && CanPayFor(NextBuild(ship).Recipe));

    private void FollowsTheStory()
    {
        while (Step is { } step && (IsStepDone || Attempts(step)))
        {
            diary(ToString());
            ledger.Closes(step.id, Day, (playedBefore + PlayedToday - abroad).TotalMinutes);
            dayOfLastStep = Day;
            Opens(StoryCard);
            Assert.NotEqual(step, Step);
            TakesPresents();
            Unpacks();
            ReadsTheMail();
            if (step.item.Exists(thing => EquipKind.Of(tables.item.Find(thing.itemsn)!.type) is not null)) dayOfFitting = 0;
            FitsOut();
        }
    }

    /// <summary>Steps that ask for trades, silver, levels or pirates come about on the way.</summary>
    /// <returns>Whether it is done.</returns>
    private bool Attempts(Param.Task step)
    {
        switch (step.type)
        {
            case TYPE_1 or TYPE_2: Opens(StoryCard); Settles(); break;
            case TYPE_5: Fetches(step.param[0]); break;
            case TYPE_8: Builds(step); break;
            case TYPE_9: LooksIntoThePub(); break;
            case TYPE_11: Strengthens(); break;
            case TYPE_14: Masters(step.param[0]); break;
            case TYPE_17: UnlocksTheCheapest(); break;
            case TYPE_20: RaisesAStar(); break;
            case TYPE_29: FightsForRank(); break;
        }
        return IsStepDone;
    }

    private bool IsAskedFor(int type) =>
        Step?.type == type && !IsStepDone
        || Proxies.task.dailyTask.Exists(task => task.status == TaskStage.Running && tables.daily_task.Find(task.id)!.type == type);

    /// <summary>The steps from the present one to the last.</summary>
    private IEnumerable<Param.Task> StepsAhead()
    {
        for (var step = Step; step is not null; step = tables.main_task.Find(step.next_id)) yield return step;
    }

    private void FightsForRank()
    {
        if (game.Time.GetUtcNow() < restedAt) return;
        Opens(StoryCard);
        var board = LastTold<down.DareEnter>();
        // The first of all stands above the rows.
        Taps($"rankG/{board.ranklist.Skip(1).Index().Where(row => row.Item.rank != board.rank).MinBy(static row => row.Item.power).Index}/btn");
        Settles();
        restedAt = game.Time.GetUtcNow().AddSeconds(tables.Setting("dare_cd"));
    }
}
