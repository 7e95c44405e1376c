using Harbour.data;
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
public sealed class FolkFeats(GameData tables, ActivityTables activities, CaptainDirectory directory, Notices notices, Calendar calendar) : IHears<Beat>
{
    /// <summary>On average, in minutes. Some of the folk have nothing to boast of yet, so a few are left out.</summary>
    private const int Pause = 12;

    /// <summary>The others stand in the chat alone: a player sees one run over the screen in about an hour.</summary>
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

    private IEnumerable<Fsa> Of(PlayGame hero, Random chance)
    {
        if (hero.shiplist.MaxBy(static ship => ship.level) is { level: >= Feat.FirstShipLevel } ship) yield return Feat.ShipRose(hero, ship);

        var great = hero.captainlist.FindAll(static member => member.quality >= Feat.Great);
        if (great.Find(static member => member is { id: not 0, quality: >= Feat.Greatest }) is { } found) yield return Feat.CaptainFound(hero, found.id, found.quality);
        if (great.Count > 0)
        {
            var member = chance.OneOf(great);
            yield return Feat.CaptainGrew(hero, member, CaptainValues.Rise(Records.Copy(member), chance, only: chance.Next(1, 5)));
        }
        foreach (var member in great)
            if (member.kungfulist.Find(id => tables.kungfu.Find(id)?.quality >= Feat.Great) is > 0 and var skill) yield return Feat.SkillLearned(hero, member, skill);

        if (tables.level_award.FirstOrDefault(row => row.level == hero.roleLevel) is { } award) yield return Feat.LevelAward(hero, award);
        if (activities.Wares.FindAll(ware => tables.Thing(ware.itemsn)?.quality >= Feat.Great) is { Count: > 0 } prizes)
            yield return Feat.PrizeBought(hero, chance.OneOf(prizes).itemsn, 1);
    }
}
