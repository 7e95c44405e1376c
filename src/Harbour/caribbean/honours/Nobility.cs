using Harbour.caribbean.paper;
using Harbour.folk;
using Harbour.mail;
using Harbour.mainui;
using Harbour.ready;
using Harbour.saves;
using Harbour.time;
using Harbour.world;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean.honours;

/// <summary>The noble titles. Each is bought once its tasks are done, and those of all titles count from a captain's first day.</summary>
public sealed class Nobility(GameData tables, CaptainDirectory directory, Settlers settlers, Paper paper, Notices notices, Calendar calendar) : IHears<CaptainsDeed>
{
    public down.TitleUI TitleUI(Captain captain, up.TitleUI ask)
    {
        var title = tables.title.Find(ask.id) ?? throw new Refusal(Status.BadRequest);
        var race = (from who in settlers.All(captain.Realm)
                    where who.State.titleId >= title.id - 1
                    let since = Since(who, title.id)
                    let done = TasksDone(who, title)
                    orderby since == 0, since, done descending, who.IsFolk
                    select (Who: who, Since: since, Done: done)).ToList();
        return new()
        {
            id = title.id, num = race.Count(static row => row.Since != 0), titleTask = TasksOf(captain, title),
            owner = race is [{ Since: not 0 } first, ..] ? Inspections.NameOf(first.Who, captain) : null,
            ranklist =
            [
                .. race.Select((row, i) => new down.TitleUI.RankInfo
                {
                    rank = i + 1, rolename = row.Who.Name, server = row.Who.State.server, plat = row.Who.State.plat, titleId = row.Who.State.titleId,
                    ts = row.Since, num = row.Done, max = title.param.Count,
                }),
            ],
        };
    }

    public down.UpTitle UpTitle(Captain captain, up.UpTitle ask)
    {
        var title = tables.title.Find(ask.id) ?? throw new Refusal(Status.BadRequest);
        if (captain.Seen.titleId >= title.id) throw new Refusal(Status.HasTitle);
        if (captain.Seen.titleId != title.id - 1) throw new Refusal(Status.TitlesInOrder);
        if (TasksOf(captain, title).Exists(static task => task.status != TaskStage.Done)) throw new Refusal(Status.TitleTasksOpen);
        captain.Pay(Price.Silver(title.price));
        var freeLevels = title.upgrade_freenum - (tables.title.Find(captain.Seen.titleId)?.upgrade_freenum ?? 0);
        captain.State.captainlist.Find(static member => member.capacity == CapacityType.MASTER)?.upgradeFreenum += freeLevels;
        captain.State.titleId = title.id;
        captain.Keeps<Merits>().since[title.id] = calendar.Stamp;

        var notice = Notices.About(captain, NoticeDoc.Ennobled);
        var headline = paper.About(directory.Of(captain), NoticeDoc.HeadlineTitle);
        notice.id = headline.id = title.id;
        notices.Announce(captain.Realm, notice);
        paper.Print(captain.Realm, headline);
        return new() { titleId = title.id };
    }

    /// <summary>When a captain got a title, in Unix seconds. 0: not yet.</summary>
    public long Since(Mariner who, int title)
    {
        const int DaysForEach = 12;
        if (who.State.titleId < title) return 0;
        if (who.IsFolk) return settlers.BeganAt(who) + TimeSpan.SecondsPerDay * DaysForEach * title;
        return who.Peek<Merits>()?.since.GetValueOrDefault(title) is > 0 and var kept ? kept : who.State.cTime;
    }

    public void Hear(CaptainsDeed deed)
    {
        if (deed is MadeReady { Ready: Ready.Veteran })
            foreach (var task in tables.title[0].param) deed.Captain.Keeps<Merits>().counts[task] = TitleGoal.TargetOf(tables.title_task.Find(task)!);

        foreach (var task in tables.title_task)
        {
            if (Counted(task, deed) is not (> 0 and var more)) continue;
            var counts = deed.Captain.Keeps<Merits>().counts;
            counts[task.id] = Math.Min(TitleGoal.TargetOf(task), counts.GetValueOrDefault(task.id) + more);
        }
    }

    private static int Counted(Param.Task task, CaptainsDeed deed) => (task.type, deed) switch
    {
        (TitleGoal.Arms, ArmsCardsUsed used) when used.Port == task.param[0] => used.Count,
        (TitleGoal.Loads, Sold sold) when sold.Port == task.param[0] => sold.Loads.Count,
        (TitleGoal.Badge, BadgeUnlocked badge) when badge.Badge == task.param[0] => 1,
        (TitleGoal.Victories, LadderFought { HasWon: true }) => 1,

        // A higher dan counts, too: victories lead out of a dan before there are enough of them.
        (TitleGoal.VictoriesInDan, LadderFought { HasWon: true } match) when match.Dan >= task.param[0] => 1,
        _ => 0,
    };

    private List<down.TaskInfo> TasksOf(Captain captain, Param.Title title) =>
    [
        .. from id in title.param
           let task = tables.title_task.Find(id)!
           let num = task.type == TitleGoal.Ship ? Math.Min(1, captain.Seen.shiplist.Count(ship => ship.id == task.param[0]))
               : captain.Peek<Merits>()?.counts.GetValueOrDefault(id) ?? 0
           select new down.TaskInfo { id = id, num = num, status = num >= TitleGoal.TargetOf(task) ? TaskStage.Done : TaskStage.Running },
    ];

    private int TasksDone(Mariner who, Param.Title title) =>
        who.State.titleId >= title.id ? title.param.Count
        : who.Player is { } captain ? TasksOf(captain, title).Count(static task => task.status == TaskStage.Done)
        : who.Chance("title tasks").Next(title.param.Count);

    [ProtoContract, SavedAs("merits")]
    private sealed class Merits
    {
        /// <summary>By task.</summary>
        [ProtoMember(1)] public Dictionary<int, int> counts = [];

        /// <summary>By title, in Unix seconds.</summary>
        [ProtoMember(2)] public Dictionary<int, long> since = [];
    }
}
