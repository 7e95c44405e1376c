using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.quests.activities.runs;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.quests.activities.week;

/// <summary>Life, generation and bounty of the bosses: the day's, and the wanted one of a timed run. Where they sail is <see cref="BossAhead"/>'s matter.</summary>
public sealed class Bounties(
    GameData tables, ActivityTables numbers, Weekdays week, Schedule schedule, CaptainDirectory directory, Saves saves,
    Letters letters, Notices notices, Texts texts, Calendar calendar, Random chance)
    : IHears<NewDay>, IHears<Due<Bounties.Return>>
{
    private const int Gold = CurrencyType.TYPE_FEIQIAN;

    /// <summary>So many of the folk take turns, so that they can be overtaken and still make a ranking.</summary>
    private const int Hunters = 8;
    private const int LongestRun = 7;

    /// <summary>As much as a battle can take at the most.</summary>
    internal const int LifeOfAFleet = 1000;

    /// <summary>Null: there is none at this hour.</summary>
    public PassageBoss? OfTheDay => week.Open(ActType.Boss) is { } row ? BossOf(row) : null;

    /// <summary>Null: there is none in this week.</summary>
    public PassageBoss? Wanted => schedule.Now(ActType.WantedBoss) is { } run ? BossOf(run) : null;

    private int FullLife => numbers.Whole("boss_life");

    /// <summary>To be read only.</summary>
    public BossHunt HuntFor(string realm, PassageBoss boss) => saves.Peek<BossHunts>(realm)?.all.Find(hunt => hunt.IsFor(boss)) ?? new();

    public int LifeLeft(string realm, PassageBoss boss) => FullLife - HuntFor(realm, boss).wounds;

    public bool IsAway(string realm, PassageBoss boss) => HuntFor(realm, boss).SecondsAway(calendar.Now) > 0;

    /// <summary>All but where it sails.</summary>
    public down.ActBossUpdate News(string realm, PassageBoss boss)
    {
        var hunt = HuntFor(realm, boss);
        var now = calendar.Now;
        return new()
        {
            id = boss.Id, name = boss.Title, status = ActStatus.Open, actLefttime = (int)(boss.Until - now).TotalSeconds,
            fooId = boss.Name, num = hunt.Generation(now), life = hunt.SecondsAway(now) > 0 ? 0 : FullLife - hunt.wounds, lifemax = FullLife,
            money = boss.IsWanted ? numbers.Whole("wanted_bounty") : BountyOf(hunt), currency = Gold, lefttime = hunt.SecondsAway(now),
        };
    }

    public down.ActBossWatch ActBossWatch(Captain captain, up.ActBossWatch ask)
    {
        if (tables.activity.Find(ask.id) is not { type: ActType.Boss } row) throw new Refusal(Status.NotYet);
        var boss = BossOf(row);
        var news = News(captain.Realm, boss);
        var ranking = HuntFor(captain.Realm, boss).Ranking;
        var isOpen = week.StatusOf(row) == ActStatus.Open;
        return new()
        {
            id = row.id, fooId = news.fooId, num = news.num, money = news.money, currency = Gold,
            life = isOpen ? news.life : 0, lifemax = isOpen ? news.lifemax : 0, damageSum = ranking.Sum(static it => it.Damage),
            ranklist =
            [
                .. ranking.Select((it, i) => new down.ActBossWatch.RankInfo { rank = i + 1, rolename = NameOf(captain.Realm, it.Number), damage = it.Damage }),
            ],
        };
    }

    public down.TimedBossWatch TimedBossWatch(Captain captain, up.TimedBossWatch ask)
    {
        var boss = BossOf(schedule.Named(captain, isNewbie: false, ask.id, ActType.WantedBoss));
        return new() { id = boss.Id, shipresid = boss.Ship, fooId = boss.Name, currency = Gold, money = numbers.Whole("wanted_bounty") };
    }

    /// <summary>A captain's attack, and after it that of one of the folk, who leaves the last blow to the players.</summary>
    /// <param name="damage">What its ships lost in the battle.</param>
    /// <param name="hull">What they have when they are whole.</param>
    public void Strike(Captain captain, PassageBoss boss, int damage, int hull)
    {
        var hunts = saves.Open<BossHunts>(captain.Realm).all;
        if (hunts.Find(hunt => hunt.IsFor(boss)) is not { } hunt)
        {
            hunt = new() { activity = boss.Id, day = boss.From.DayNumber };
            hunts.Add(hunt);
        }

        Wound(directory.Of(captain), Math.Min((int)Math.Ceiling((double)damage * LifeOfAFleet / hull), FullLife - hunt.wounds), damage);
        if (hunt.wounds >= FullLife)
        {
            Sink(captain, boss, hunt);
            return;
        }
        var blow = Math.Min(numbers.Whole("boss_folk_damage"), FullLife - hunt.wounds - 1);
        Wound(OneOfTheFolk(), blow, (int)((long)blow * hull / LifeOfAFleet));

        Mariner OneOfTheFolk() => directory.FolkNear(captain.Realm, captain.Level, Hunters)[chance.Next(Hunters)];

        void Wound(Mariner by, int dealt, int seen)
        {
            if (dealt <= 0) return;
            hunt.wounds += dealt;
            hunt.damage[by.Number] = hunt.damage.GetValueOrDefault(by.Number) + dealt;
            hunt.hits[by.Number] = hunt.hits.GetValueOrDefault(by.Number) + seen;
            notices.Announce(by.Realm, new()
            {
                type = NoticeType.Chat, isFightend = true, doc = NoticeDoc.BossHit, rolename = by.Name, campid = by.Camp, id = boss.Name, num = hunt.sinkings + 1,
                capacity = seen, itemlist = [new() { id = FullLife - hunt.wounds, num = FullLife }],
            });
        }
    }

    public void Hear(Due<Return> due)
    {
        foreach (var boss in new[] { OfTheDay, Wanted })
            if (boss?.Id == due.Job.activity) Herald(due.Realm, boss);
    }

    public void Hear(NewDay deed)
    {
        if (saves.Find<BossHunts>(deed.Realm)?.all is { } hunts)
            foreach (var hunt in hunts.FindAll(hunt => hunt.day != deed.Day.DayNumber))    // one that lies ahead was hunted on a false date
            {
                var isDaily = tables.activity.Find(hunt.activity) is not null;
                if (!isDaily && Math.Abs(deed.Day.DayNumber - hunt.day) < LongestRun) continue;
                if (isDaily) ShareOut(deed.Realm, hunt);
                else ReportOn(deed.Realm, hunt);
                hunts.Remove(hunt);
            }
        if (OfTheDay is { } boss) Herald(deed.Realm, boss);
        else if (tables.activity.FirstOrDefault(row => row.type == ActType.Boss && week.IsToday(row)) is { starttime: [var hour, var minute, var second] } later)
            calendar.Plan(deed.Realm, calendar.At(deed.Day, new(hour, minute, second)), new Return { activity = later.id });
    }

    private void Sink(Captain captain, PassageBoss boss, BossHunt hunt)
    {
        var back = boss.IsWanted ? calendar.At(calendar.Today.AddDays(1)) : calendar.Now.AddSeconds(numbers["boss_away"]);
        hunt.sinkings++;
        hunt.wounds = 0;
        hunt.backAt = back.ToUnixTimeSeconds();
        hunt.sunkBy.Add(directory.Of(captain).Number);
        calendar.Plan(captain.Realm, back, new Return { activity = boss.Id });

        var notice = Notices.About(captain, boss.IsWanted ? NoticeDoc.WantedBeaten : NoticeDoc.BossSunk);
        notice.isFightend = true;
        notice.id = boss.Name;
        notice.num = hunt.sinkings;
        notice.capacity = BountyOf(hunt);
        notice.currency = Gold;
        notice.time = hunt.SecondsAway(calendar.Now);
        notices.Announce(captain.Realm, notice);
        if (!boss.IsWanted) return;
        var bounty = numbers.Whole("wanted_bounty");
        letters.Send(captain, new Letter(LetterDoc.LastBlow)
        {
            Param = new() { id = boss.Id, num = boss.Name, num2 = hunt.sinkings }, Award = new() { Gold = bounty },
        });
        captain.TellAsItIs(new down.Fsa { type = NoticeType.Marquee, isChat = true, isFightend = true, content = texts.Of("悬赏的{0}金币已寄到你的邮箱。", bounty) });
    }

    private void ShareOut(string realm, BossHunt hunt)
    {
        if (hunt.Ranking is not [var best, ..] ranking) return;
        var bounty = BountyOf(hunt);
        var sum = ranking.Sum(static it => it.Damage);
        foreach (var (number, damage) in ranking)
        {
            if (directory.Numbered(realm, number)?.Player is not { } captain) continue;
            var share = (int)Math.Max(1, (long)bounty * damage / sum);
            // The letter works out the share of the damage from two numbers; it is that of the boss's life.
            var seen = hunt.hits.GetValueOrDefault(number);
            var all = (int)Math.Min(int.MaxValue, (long)hunt.hits.GetValueOrDefault(number) * sum / damage);
            letters.Send(captain, new Letter(LetterDoc.BountyShare)
            {
                Param = new() { id = hunt.activity, num = hunt.sinkings, num2 = bounty, currency = Gold, num3 = seen, num4 = all, num5 = share },
                Award = new() { Gold = share },
            });
        }
        notices.Announce(realm, new()
        {
            type = NoticeType.Marquee, isChat = true, doc = NoticeDoc.HuntIsOver, id = hunt.activity, rolename = NameOf(realm, best.Number), num = hunt.hits.GetValueOrDefault(best.Number),
        });
    }

    /// <summary>Tells all who hunted the wanted boss how it went. The bounties were paid with each last blow.</summary>
    private void ReportOn(string realm, BossHunt hunt)
    {
        if (schedule.Timed(DateOnly.FromDayNumber(hunt.day)).FirstOrDefault(run => run.Id == hunt.activity) is not { } run) return;
        var damage = new down.ReadMail.Param
        {
            currency = Gold,
            // By the damage that it names.
            ranklist = [.. hunt.Ranking.OrderByDescending(it => hunt.hits.GetValueOrDefault(it.Number)).Select((it, i) => new down.ReadMail.RankInfo
            {
                rank = i + 1, rolename = NameOf(realm, it.Number), id = hunt.hits.GetValueOrDefault(it.Number),
                capacity = hunt.sunkBy.Count(number => number == it.Number) * numbers.Whole("wanted_bounty"),
            })],
        };
        var sinkings = new down.ReadMail.Param
        {
            id = BossOf(run).Name, ranklist = [.. hunt.sunkBy.Select((number, i) => new down.ReadMail.RankInfo { rank = i + 1, rolename = NameOf(realm, number) })],
        };
        foreach (var player in hunt.Ranking.Select(it => directory.Numbered(realm, it.Number)?.Player).OfType<Captain>())
        {
            letters.Send(player, new Letter(LetterDoc.DamageReport) { Param = damage });
            if (hunt.sunkBy.Count > 0) letters.Send(player, new Letter(LetterDoc.SinkingsReport) { Param = sinkings });
        }
    }

    private void Herald(string realm, PassageBoss boss) =>
        notices.Announce(realm, new() { type = NoticeType.Marquee, isChat = true, doc = NoticeDoc.BossAppears, id = boss.Name, num = HuntFor(realm, boss).sinkings + 1 });

    private int BountyOf(BossHunt hunt) => Math.Min(numbers.Whole("boss_bounty") * (hunt.sinkings + 1), numbers.Whole("boss_bounty_max"));

    private string NameOf(string realm, int number) => directory.Numbered(realm, number)?.Name ?? "";

    private PassageBoss BossOf(Param.Activity row) =>
        new(row.id, row.name, row.num, ShipOf(row.num), calendar.Today, calendar.At(calendar.Today, new(row.endtime[0], row.endtime[1], row.endtime[2])));

    private PassageBoss BossOf(Run run) => new(run.Id, run.Plan.name, run.Plan.value, ShipOf(run.Plan.value), run.From, calendar.At(run.Until), IsWanted: true);

    private int ShipOf(int boss) => tables.ship.First(ship => ship.resid == tables.name.Find(boss)!.resid).id;

    [ProtoContract, SavedAs("a boss returns")]
    public sealed class Return
    {
        [ProtoMember(1)] public int activity;
    }
}
