using System.Text.Json;
using Client.boot;
using Client.quests;
using Protocol;

namespace Tests.voyage;

// Every field of the snapshot is compared, so one that the client can't keep up with must be named here, with the reason.
public sealed partial class Voyage
{
    private static readonly string[] NotKept =
    [
        "itemlist", "shiplist", "captainlist",                 // compared as facts
        "timeTask", "fuliIapGift", "fuliIapNewbie",            // clocks that each side runs by itself
        "pubid", "pubnum", "pubnumMax", "actlist",             // their windows ask
        "accessory", "fuliPurchaseCard",                       // read at the log-in only
        "data1", "data2", "data3", "data4", "data5",           // the client's own; it isn't told when they were refused
    ];

    /// <summary>What a client whose link was down may hear with the next log-in only.</summary>
    private static readonly string[] Pushed =
    [
        // Asked for at midnight, and the question may be lost.
        "fbnum", "cmpfbNum", "starfish", "dareAwardStatus", "signlist", "timedLoginStatus", "newbieLoginStatus", "showNewbieAct", "fuliVip", "isRewardChanged",
        "freeDiaonum", "dayWuziStatus",
        // Asked for after a battle. The next battle, catch or port tells them, too.
        "treasure", "rawTreasure",
    ];

    /// <summary>The client goes on as if the first two had been granted, and learns what the others tell only from them.</summary>
    private static readonly Dictionary<string, string[]> Anticipated = new()
    {
        [CMD.ReadMail] = ["sysUnread"], [CMD.ReadWhisper] = ["roleUnread"],
        [CMD.DareEnter] = ["dareAwardStatus"], [CMD.FubenUI] = ["fbnum", "fbnumTongbao"],
    };

    private static readonly string[] OfTheRegion = ["wuzi", "dayWuziStatus", "masterList2", "isRewardChanged", "openBadge", "mainTask", "dailyTask", "rewardTask", "achievement"];

    /// <summary>More than <see cref="AgreesWithHarbour"/>: the client has all that a new log-in, or a new entry to the Caribbean, would bring.</summary>
    /// <param name="linksWereCut">Since the log-in; but nothing was lost that the harbour had sent.</param>
    public Voyage AgreesInEverything(bool linksWereCut = false)
    {
        Plays(Moment);
        var own = Proxies.player.vo;
        var refused = Told.AsEnumerable().Reverse().TakeWhile(static it => it.cmd != CMD.PlayGame).Where(static it => it.status != Status.OK);
        string[] excused = [.. NotKept, .. refused.SelectMany(static it => Anticipated.GetValueOrDefault(it.cmd, [])), .. linksWereCut ? Pushed : []];
        bool Counts(string fact) => !excused.Contains(fact.Split(' ')[0]) && !(linksWereCut && IsLesson(fact));

        var names = typeof(down.PlayGame).GetProperties().Select(static it => it.Name).ToArray();
        List<string> client = [.. Facts(own, own.masterList), .. Fields(own, names, Proxies.task)];
        var harbour = Harbours(captain => Facts(captain.State, captain.State.masterList).Concat(Fields(captain.State, names, null)).ToList());
        if (Proxies.carib.data is { } region)
        {
            client.AddRange(Fields(region, OfTheRegion, Proxies.caribTask).Select(static fact => fact + " in the Caribbean"));
            harbour.AddRange(Fields(Gets<down.PlayYuanyang>(new up.PlayYuanyang()), OfTheRegion, null).Select(static fact => fact + " in the Caribbean"));
        }
        return AreTheSame(client.FindAll(Counts), harbour.FindAll(Counts));
    }

    /// <summary>Only the end of a battle tells what the captains have learnt in it. Whoever missed that hears it with the next one.</summary>
    private static bool IsLesson(string fact) => fact.StartsWith("captain ", StringComparison.Ordinal) && fact.Contains(": level ");

    /// <param name="tasks">Where a client keeps them. Null: the snapshot has them.</param>
    private static IEnumerable<string> Fields(object snapshot, string[] names, TaskProxy? tasks) =>
        from name in names
        let holder = tasks is not null && typeof(TaskProxy).GetProperty(name) is not null ? tasks : snapshot
        let held = holder.GetType().GetProperty(name)!.GetValue(holder)
        // A client forgets a story that has ended.
        from value in Written(held is down.TaskInfo { status: Protocol.codes.TaskStage.Finished } && name == nameof(TaskProxy.mainTask) ? null : held)
        select $"{name} {value}";

    private static IEnumerable<string> Written(object? value) => value switch
    {
        down.Zone zone => [zone.type == Protocol.codes.ZoneType.ZONE_TYPE_CITY ? $"port {zone.cityid}" : $"kind {zone.type}"],
        down.TaskInfo task => [$"{task.id}: stage {task.status}, count {task.num}"],
        down.Booty booty => [$"{booty.count} of {booty.itemsn}"],
        IEnumerable<object> many => many.SelectMany(Written),
        List<int> ids => [Ids([.. ids.Order()])],
        _ => [JsonSerializer.Serialize(value)],
    };
}
