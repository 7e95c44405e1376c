using Harbour.battle;
using Harbour.battle.teams;
using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.mainui;
using Protocol.data;

namespace Harbour.contests.boss;

/// <summary>Anybody on the Caribbean's open water may look at the boss and attack what is left of it.</summary>
public sealed class Attacks(Bosses bosses, Sinkings sinkings, Battles battles, Heralds heralds, Notices notices, CaptainDirectory directory, GameData tables, Random chance)
    : IQuarry, ISighting, IHears<BattleBegan>
{
    private const int AttacksForADrop = 2;

    public Encounter? Find(Captain captain, int id)
    {
        if (Sighted(captain, id) is not var (raid, boss)) return null;
        var side = bosses.SideOf(raid, boss);
        side.helperlist.RemoveAll(static team => team.life == 0);
        side.masterList2 = side.helperlist.ConvertAll(static team => team.id);
        return side.helperlist.Count > 0 ? new Encounter(BattleKind.WorldBoss, boss.id, side) : null;
    }

    public down.SceneWatch? CardOf(Captain captain, int id)
    {
        if (Sighted(captain, id) is not var (raid, boss)) return null;
        var side = bosses.SideOf(raid, boss);
        var card = Opponents.CardOf(side, side.power);
        card.isWendrake = WendrakeType.WORLD_BOSS;
        return card;
    }

    public down.Act4BossSceneWatch Act4BossSceneWatch(Captain captain, up.Act4BossSceneWatch ask)
    {
        var (raid, boss) = Sighted(captain, ask.id) ?? throw new Refusal(Status.NoTarget);
        var side = bosses.SideOf(raid, boss);
        return new()
        {
            id = ask.id, helperlist = side.helperlist.ConvertAll(Teams.Listed), masterList2 = side.masterList2,
            damageInfo = bosses.DrawOf(captain, raid, boss), lefttime = bosses.EndOf(raid) - bosses.Now,
        };
    }

    public void Hear(BattleBegan deed)
    {
        if (deed.Against != BattleKind.WorldBoss) return;
        var captain = deed.Captain;
        var who = directory.Of(captain);
        var raid = bosses.Open(captain.Realm);
        var boss = raid.bosses.Find(boss => boss.id == deed.Key)!;
        var tier = bosses.TierOf(raid.DamageOf(who.Number));

        var battle = battles.Open(captain)!.Value.Battle;
        var damage = Wound(boss, who, battle);
        var drops = Drop(raid, who);
        battle.drops = drops.ConvertAll(static drop => new down.Booty { itemsn = drop.id, count = drop.num });
        heralds.Cry(who.Realm, heralds.About(who, NoticeDoc.BossAttack), notice =>
        {
            notice.type = NoticeType.Chat;
            boss.IsNamedIn(notice);
            notice.foo = (int)damage;
            (notice.num, notice.capacity) = (Bosses.ChancesFor(boss.damage[who.Number], boss), 100);
            notice.itemlist = drops;
        });
        if (bosses.TierOf(raid.DamageOf(who.Number)) is { } reached && reached != tier)
            heralds.Cry(who.Realm, heralds.About(who, NoticeDoc.BossTier), notice => (notice.id, notice.time) = (reached.id, raid.DamageOf(who.Number)));

        sinkings.After(who.Realm, raid, boss);
    }

    /// <returns>The damage of this battle.</returns>
    private long Wound(Boss boss, Mariner who, Battle battle)
    {
        var damage = 0L;
        foreach (var team in battle.account.fighter2!.helperlist)
        {
            var left = battle.duels.FindLast(duel => duel.fighter2!.helperid == team.id)?.fighter2!.life ?? team.life;
            var wound = Math.Max(0, team.life - left);
            boss.wounds[team.id] = boss.wounds.GetValueOrDefault(team.id) + wound;
            damage += wound;
            if (left > 0) continue;
            heralds.Cry(who.Realm, heralds.About(who, NoticeDoc.BossShipSunk), notice =>
            {
                notice.type = NoticeType.Chat;
                notice.id = team.fooId;
            });
        }
        boss.damage[who.Number] = boss.damage.GetValueOrDefault(who.Number) + damage;
        return damage;
    }

    /// <summary>The n-th row of the table falls n times as often as the first.</summary>
    private List<down.IdNum> Drop(Raid raid, Mariner who)
    {
        var share = raid.shares[who.Number] = raid.ShareOf(who.Number);
        if (chance.Next(AttacksForADrop) != 0) return [];
        var lots = tables.act4_attack_award.SelectMany(static (row, i) => Enumerable.Repeat(row, i + 1)).ToList();
        var row = chance.OneOf(lots);
        if (share.drops.Find(stack => stack.id == row.itemsn) is { } known) known.num += row.num;
        else share.drops.Add(new() { id = row.itemsn, num = row.num });

        var line = heralds.About(who, NoticeDoc.BossDropped);
        line.itemlist = [new() { id = row.itemsn, num = row.num }];
        notices.Pin(who.Realm, Spoils.DropsBoard, line);
        return line.itemlist;
    }

    /// <summary>Null: that is no boss which the captain could see.</summary>
    private (Raid Raid, Boss Boss)? Sighted(Captain captain, int id)
    {
        if (!BossAtSea.IsOnItsSea(captain)) return null;
        var raid = bosses.Peek(captain.Realm);
        return bosses.StageOf(raid) is (Phase.Running, var boss, _) && Bosses.SceneIdOf(boss) == id ? (raid, boss) : null;
    }
}
