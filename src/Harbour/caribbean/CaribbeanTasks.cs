using Harbour.quests.tasks;
using Harbour.saves;
using Harbour.state;
using Harbour.time;
using messages.down;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean;

/// <summary>
/// The region's story, daily and wanted tasks and achievements, by Europe's rules. They begin with the first visit. A client hears of
/// them only during one: in Europe it would claim them there.
/// </summary>
public sealed class CaribbeanTasks(GameData tables, Visits visits, Unclaimed unclaimed, Calendar calendar, Random chance) : IHears<CaptainsDeed>
{
    public down.MainTaskSubmitYY MainTaskSubmitYY(Captain captain, up.MainTaskSubmitYY ask)
    {
        var book = BookOf(captain);
        var claimed = captain.Claim(book.main, tables.main_task);
        if (tables.main_task.Find(tables.main_task.Find(claimed.id)!.next_id) is { } next) book.main = Goals.Begin(next, captain);
        return new() { updateMainTask = claimed, nextMainTask = book.main };
    }

    public down.DailyTaskSubmitYY DailyTaskSubmitYY(Captain captain, up.DailyTaskSubmitYY ask)
    {
        var book = BookOf(captain);
        return new() { updateDailyTask = captain.Claim(ask.id, book.daily, book.claimedDaily, tables.daily_task) };
    }

    public down.RewardTaskSubmitYY RewardTaskSubmitYY(Captain captain, up.RewardTaskSubmitYY ask)
    {
        var book = BookOf(captain);
        return new() { updateRewardTask = captain.Claim(ask.id, book.wanted, book.claimedWanted, tables.reward_task) };
    }

    public down.AchievementSubmitYY AchievementSubmitYY(Captain captain, up.AchievementSubmitYY ask) =>
        new() { updateAchievement = captain.Claim(BookOf(captain).achievements.Find(task => task.id == ask.id), tables.achievement) };

    public down.RewardTaskChangeYY RewardTaskChangeYY(Captain captain, up.RewardTaskChangeYY ask)
    {
        var book = BookOf(captain);
        var index = book.wanted.FindIndex(task => task.id == ask.id);
        if (index < 0 || Draw(captain, book, 1) is not [var drawn]) throw new Refusal(Status.NoTask);
        if (book.isChanged && !ask.isForced) throw new Refusal(Status.BadRequest);
        if (book.isChanged) captain.Pay(Price.Gold(tables.Setting("reward_task_cost")));
        book.wanted[index] = drawn;
        book.isChanged = true;
        return new() { oldId = ask.id, updateRewardTask = drawn, isRewardChanged = true };
    }

    public void Hear(CaptainsDeed deed)
    {
        var captain = deed.Captain;
        if (deed is EnteringCaribbean entering) Enter(captain, entering.Snapshot);
        else if (deed is CameBack && captain.Peek<Book>() is { } book) Tell(captain, book.Lists.AsTheyStand(tables.daily_task.OfCaribbean()));
        else if (deed is Morning && captain.Peek<Book>() is not null) Tell(captain, Deal(captain));
        else if (captain.Peek<Book>()?.Lists.After(deed, tables) is { } news)
        {
            captain.Keeps<Book>().Lists.Keep(news);
            Tell(captain, news);
        }
    }

    private void Enter(Captain captain, PlayYuanyang snapshot)
    {
        var book = captain.Keeps<Book>();
        book.main ??= Goals.Begin(tables.main_task.OfCaribbean().First(), captain);
        var missing = tables.achievement.OfCaribbean().ExceptBy(book.achievements.Select(static task => task.id), static row => row.id);
        book.achievements.AddRange([.. missing.Select(row => Goals.Begin(row, captain))]);
        Deal(captain);
        (snapshot.mainTask, snapshot.dailyTask, snapshot.rewardTask, snapshot.achievement) = book.Lists;
        snapshot.isRewardChanged = book.isChanged;
    }

    /// <summary>Null: today's have been dealt.</summary>
    private TaskUpdate? Deal(Captain captain)
    {
        var book = captain.Keeps<Book>();
        if (book.day >= calendar.DayMark) return null;
        book.day = calendar.DayMark;
        book.claimedDaily = [];
        book.claimedWanted = [];
        book.isChanged = false;

        unclaimed.Send(captain, book.daily);
        List<int> old = [.. book.daily.Select(static task => task.id)];
        book.daily = [.. tables.daily_task.OfCaribbean().Where(row => row.Suits(captain)).Select(row => Goals.Begin(row, captain))];
        var wanted = Draw(captain, book, captain.Vip.reward_max - book.wanted.Count);
        book.wanted.AddRange(wanted);
        return new() { oldDailyTask = old, updateDailyTask = TaskLists.AsNew(book.daily), updateRewardTask = TaskLists.AsNew(wanted) };
    }

    private List<TaskInfo> Draw(Captain captain, Book book, int count)
    {
        Param.Task[] rows = [.. tables.reward_task.OfCaribbean().Where(row => row.Suits(captain) && !book.wanted.Exists(task => task.id == row.id))];
        chance.Shuffle(rows);
        return [.. rows.Take(count).Select(row => Goals.Begin(row, captain))];
    }

    private void Tell(Captain captain, TaskUpdate? news)
    {
        if (news != null && visits.IsVisiting(captain)) captain.TellAsItIs(new TaskUpdateYY { data = news });
    }

    private static Book BookOf(Captain captain)
    {
        Region.MustBeIn(captain);
        return captain.Keeps<Book>();
    }

    [ProtoContract, SavedAs("tasks of the Caribbean")]
    private sealed class Book
    {
        [ProtoMember(1)] public TaskInfo? main;    // null: the captain has never been there
        [ProtoMember(2)] public List<TaskInfo> daily = [];
        [ProtoMember(3)] public List<TaskInfo> wanted = [];
        [ProtoMember(4)] public List<TaskInfo> achievements = [];

        /// <summary>The mark of the day whose tasks were dealt last, and what has been claimed and changed since.</summary>
        [ProtoMember(5)] public int day;
        [ProtoMember(6)] public HashSet<int> claimedDaily = [];
        [ProtoMember(7)] public HashSet<int> claimedWanted = [];
        [ProtoMember(8)] public bool isChanged;

        public TaskLists Lists => new(main, daily, wanted, achievements);
    }
}
