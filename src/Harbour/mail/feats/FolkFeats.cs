using Harbour.data;
using Harbour.fleet;
using Harbour.folk;
using Harbour.quests.activities;
using Harbour.state;
using Harbour.time;
using messages.down;
using Protocol.data;

namespace Harbour.mail.feats;

/// <summary>
/// Now and then one of the folk has done something worth telling. Who, what and when follows from the realm's seed and the time, and it is
/// true: whoever looks at that captain finds the ship at that level. All have had their turn before anybody has a second one.
/// </summary>
public sealed class FolkFeats(GameData tables, ActivityTables activities, CaptainDirectory directory, Notices notices, Gossip gossip, Calendar calendar) : IHears<Beat>
{
    /// <summary>In minutes. Who has just begun has nothing to boast of yet, so about three are heard of in an hour.</summary>
    private const int Pause = 12;

    /// <summary>Every fourth runs over the screen, which is one in more than an hour. The others stand in the chat alone.</summary>
    private const int OnScreen = 4;

    /// <summary>An older one happened while nobody was there.</summary>
    private static readonly TimeSpan Fresh = TimeSpan.FromMinutes(2);

    /// <summary>By realm, the number of the next one and its time.</summary>
    private readonly Dictionary<string, (long Turn, DateTimeOffset At)> next = [];

    public void Hear(Beat beat)
    {
        var now = calendar.Now;
        var isPlanned = next.TryGetValue(beat.Realm, out var due);
        if (isPlanned && now < due.At && due.At - now < TimeSpan.FromMinutes(2 * Pause)) return;
        next[beat.Realm] = After(beat.Realm, now);
        if (!isPlanned || now < due.At || now - due.At > Fresh) return;

        if (Told(beat.Realm, due.Turn) is not { } feat) return;
        if (due.Turn % OnScreen != 0) feat.type = NoticeType.Chat;
        if (feat.doc == NoticeDoc.CaptainFound) gossip.Add(beat.Realm, feat);
        notices.Announce(beat.Realm, feat);
    }

    private (long, DateTimeOffset) After(string realm, DateTimeOffset now)
    {
        const int seconds = Pause * 60;
        var turn = now.ToUnixTimeSeconds() / seconds + 1;
        return (turn, DateTimeOffset.FromUnixTimeSeconds(turn * seconds + directory.Chance(realm, "hour of a feat", turn).Next(seconds)));
    }

    /// <summary>Null: that captain has just begun.</summary>
    private Fsa? Told(string realm, long turn)
    {
        var folk = directory.Folk(realm).ToArray();
        directory.Chance(realm, "feats", turn / folk.Length).Shuffle(folk);
        var hero = folk[turn % folk.Length];
        var chance = hero.Chance("feat", turn);
        var feats = Of(hero.State, chance).ToList();
        return feats.Count == 0 ? null : chance.OneOf(feats);
    }

    /// <summary>One of each kind.</summary>
    private IEnumerable<Fsa> Of(PlayGame hero, Random chance)
    {
        if (tables.level_award.FirstOrDefault(row => row.level == hero.roleLevel) is { level: >= Feat.FirstAwardLevel } award) yield return Feat.LevelAward(hero, award);
        if (hero.shiplist.MaxBy(static ship => ship.level) is not { level: >= Feat.FirstShipLevel } ship) yield break;
        yield return Feat.ShipRose(hero, ship);

        var prizes = activities.Wares.FindAll(ware => tables.Thing(ware.itemsn)?.quality >= Feat.Great);
        if (prizes.Count > 0) yield return Feat.PrizeBought(hero, chance.OneOf(prizes).itemsn, 1);

        var great = hero.captainlist.FindAll(static member => member is { id: not 0, quality: >= Feat.Great });
        if (great.Find(static member => member.quality >= Feat.Greatest) is { } found) yield return Feat.CaptainFound(hero, found.id, found.quality);
        if (great.Count == 0) yield break;
        var lucky = chance.OneOf(great);
        yield return Feat.CaptainGrew(hero, lucky, CaptainValues.Rise(Records.Copy(lucky), chance, only: chance.Next(1, 5)));

        var learnt = great.SelectMany(static member => member.kungfulist, static (member, skill) => (Member: member, Skill: skill))
            .Where(it => tables.kungfu.Find(it.Skill)?.quality >= Feat.Great).ToList();
        if (learnt.Count > 0 && chance.OneOf(learnt) is var lesson) yield return Feat.SkillLearned(hero, lesson.Member, lesson.Skill);
    }
}
