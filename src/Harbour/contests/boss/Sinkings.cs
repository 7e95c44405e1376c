using Harbour.battle;
using Harbour.caribbean;
using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using Protocol.data;

namespace Harbour.contests.boss;

/// <summary>A boss goes down, a prize is drawn among its attackers, and the next one rises.</summary>
public sealed class Sinkings(
    Bosses bosses, Battles battles, Heralds heralds, Notices notices, Letters letters, Visits visits, CaptainDirectory directory, GameData tables, Calendar calendar)
    : IHears<Due<BossEvent>>, IHears<BattleOver>
{
    /// <summary>As long as the roll runs on the players' screens, nothing gives the winner away.</summary>
    private const int SecondsOfTheShow = 27;

    /// <summary>After a player's attack, which may have sunk it or left so little that the folk will.</summary>
    internal void After(string realm, Raid raid, Boss boss)
    {
        if (bosses.LifeLeft(raid, boss) <= 0)
        {
            boss.sank = bosses.Now;
            if (!calendar.IsCatchingUp) TellOfTheDraw(visits.Here(realm).Where(captain => !battles.IsFighting(captain)), boss);
            Plan(realm, raid, boss, BossEvent.Kind.Draw, bosses.Now + Bosses.SecondsToTheDraw);
        }
        else if (bosses.FinishedByTheFolk(boss) is { } time && time > bosses.Now && time < bosses.EndOf(raid))
            Plan(realm, raid, boss, BossEvent.Kind.FolksLastShot, time);
    }

    public void Hear(Due<BossEvent> due)
    {
        var realm = due.Realm;
        var raid = bosses.Open(realm);
        if (raid.day != due.Job.day) return;
        var boss = raid.bosses.Find(boss => boss.id == due.Job.boss)!;
        switch (due.Job.kind)
        {
            case BossEvent.Kind.FolksLastShot when boss.sank == 0: After(realm, raid, boss); break;
            case BossEvent.Kind.Draw: Draw(realm, raid, boss); break;
            case BossEvent.Kind.Prize: HandOver(realm, raid, boss); break;
        }
    }

    /// <summary>Who has sunk it usually still watches that battle when the draw is due.</summary>
    public void Hear(BattleOver deed)
    {
        var captain = deed.Captain;
        var number = directory.Of(captain).Number;
        if (visits.IsVisiting(captain) && bosses.StageOf(bosses.Peek(captain.Realm)) is (Phase.Drawing, var sunk, _)) TellOfTheDraw([captain], sunk);
        if (bosses.Peek(captain.Realm).ShareOf(number).missedDraw is not (> 0 and var missed)) return;
        var raid = bosses.Open(captain.Realm);
        raid.ShareOf(number).missedDraw = 0;
        if (visits.IsVisiting(captain)) captain.TellAsItIs(bosses.DrawOf(captain, raid, raid.bosses.Find(boss => boss.id == missed)!));
    }

    private void TellOfTheDraw(IEnumerable<Captain> whom, Boss boss)
    {
        var notice = heralds.About(null, NoticeDoc.BossFleetSunk);
        boss.IsNamedIn(notice);
        notice.num = (int)(boss.sank + Bosses.SecondsToTheDraw - bosses.Now);
        whom.Tell(notice);
    }

    private void Draw(string realm, Raid raid, Boss boss)
    {
        var dice = directory.Chance(realm, $"draw for boss {boss.id}", raid.day);
        var lots = bosses.Attackers(realm, raid, boss).SelectMany(static row => Enumerable.Repeat(row.Who, row.Chances)).ToList();
        boss.winner = dice.OneOf(lots).Number;
        boss.prize = dice.OneOf(tables.act4_draw_pool).id;
        if (bosses.Now < bosses.EndOf(raid)) raid.bosses.Find(static next => next.rose == 0)?.rose = bosses.Now;
        Plan(realm, raid, boss, BossEvent.Kind.Prize, bosses.Now + SecondsOfTheShow);

        if (calendar.IsCatchingUp) return;
        foreach (var captain in visits.Here(realm))
            if (battles.IsFighting(captain)) raid.ShareOf(directory.Of(captain).Number).missedDraw = boss.id;
            else captain.TellAsItIs(bosses.DrawOf(captain, raid, boss));
    }

    private void HandOver(string realm, Raid raid, Boss boss)
    {
        var (winner, _, chances) = bosses.Attackers(realm, raid, boss).Find(row => row.Who.Number == boss.winner);
        var prize = tables.act4_draw_pool.Find(boss.prize)!.item[0];
        List<down.IdNum> named = [new() { id = prize.itemsn, num = prize.count }];
        down.Fsa Told(int doc)
        {
            var notice = heralds.About(winner, doc);
            (notice.num, notice.capacity) = (chances, 100);
            notice.itemlist = named;
            return notice;
        }
        notices.Pin(realm, Spoils.DrawsBoard, Told(NoticeDoc.BossDrawRecord));
        heralds.Cry(realm, Told(NoticeDoc.BossDrawWon));

        if (winner.Player is not { } player) return;
        var words = heralds.Naming(winner, boss.id);
        (words.num, words.num2) = (chances, 100);
        words.itemlist = named;
        letters.Send(player, new Letter(LetterDoc.BossDraw) { Param = words, Award = Award.Things([prize]) });
    }

    private void Plan(string realm, Raid raid, Boss boss, BossEvent.Kind kind, long time) =>
        calendar.Plan(realm, DateTimeOffset.FromUnixTimeSeconds(time), new BossEvent { day = raid.day, boss = boss.id, kind = kind });
}

[ProtoContract, SavedAs("event of the world boss")]
public sealed class BossEvent
{
    public enum Kind { FolksLastShot, Draw, Prize }

    [ProtoMember(1)] public int day;
    [ProtoMember(2)] public int boss;
    [ProtoMember(3)] public Kind kind;
}
