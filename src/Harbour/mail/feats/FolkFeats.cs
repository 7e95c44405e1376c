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

    /// <summary>Everybody's list of feats has so many places, or who has a single one would boast of it every other day.</summary>
    private const int Fewest = 12;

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

    /// <summary>Null: that captain has nothing new.</summary>
    private Fsa? Told(string realm, long turn)
    {
        var folk = directory.Folk(realm).ToArray();
        var (round, place) = Math.DivRem(turn, folk.Length);
        directory.Chance(realm, "feats", round).Shuffle(folk);
        var hero = folk[place];
        Fsa[] feats = [.. Of(hero.State, hero.Chance("feat", turn))];
        hero.Chance("order of feats").Shuffle(feats);
        return feats.ElementAtOrDefault((int)(round % Math.Max(feats.Length, Fewest)));
    }

    /// <summary>All that there is to tell, as many each time.</summary>
    private IEnumerable<Fsa> Of(PlayGame hero, Random chance)
    {
        if (tables.level_award.FirstOrDefault(row => row.level == hero.roleLevel) is { level: >= Feat.FirstAwardLevel } award) yield return Feat.LevelAward(hero, award);
        var ships = hero.shiplist.FindAll(static ship => ship.level >= Feat.FirstShipLevel);
        if (ships.Count == 0) yield break;
        foreach (var ship in ships) yield return Feat.ShipRose(hero, ship);

        foreach (var ware in activities.Wares.Where(ware => tables.Thing(ware.itemsn)?.quality >= Feat.Great)) yield return Feat.PrizeBought(hero, ware.itemsn, 1);

        foreach (var member in hero.captainlist.Where(static member => member is { id: not 0, quality: >= Feat.Great }))
        {
            if (member.quality >= Feat.Greatest) yield return Feat.CaptainFound(hero, member.id, member.quality);
            yield return Feat.CaptainGrew(hero, member, CaptainValues.Rise(Records.Copy(member), chance, only: chance.Next(1, 5)));
            foreach (var skill in member.kungfulist.Where(skill => tables.kungfu.Find(skill)?.quality >= Feat.Great)) yield return Feat.SkillLearned(hero, member, skill);
        }
    }
}
