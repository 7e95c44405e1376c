using Harbour.battle.teams;
using Harbour.caribbean;
using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.saves;
using Harbour.time;
using protobufdata;

namespace Harbour.contests.boss;

/// <summary>The boss's window, and its two awards. They wait until the next Sunday begins, and then come by letter.</summary>
public sealed class Spoils(Bosses bosses, Heralds heralds, Notices notices, Letters letters, Texts texts, CaptainDirectory directory, Saves saves)
    : IHears<EnteringCaribbean>, IHears<NewDay>
{
    internal const string DropsBoard = "drops of the boss", DrawsBoard = "draws of the boss";
    private const string TiersBoard = "tiers of the boss";
    public down.Act4BossUI Act4BossUI(Captain captain, up.Act4BossUI ask)
    {
        var realm = captain.Realm;
        var raid = bosses.Peek(realm);
        var number = directory.Of(captain).Number;
        var stage = bosses.StageOf(raid);
        return new()
        {
            id = bosses.Activity.id, status = (int)stage.Phase, fooId = stage.Boss.id, peopleStatus = Rules.TakesPart,
            piratelist =
            [
                .. from boss in raid.bosses
                   let side = bosses.SideOf(raid, boss)
                   select new down.SiegeWatch { id = boss.id, helperlist = side.helperlist.ConvertAll(Teams.Listed), masterList2 = side.masterList2 },
            ],
            drawlist = raid.bosses.ConvertAll(boss => bosses.DrawOf(captain, raid, boss)),
            attackAward = [.. raid.ShareOf(number).drops], damage = raid.DamageOf(number), damageStatus = StatusOf(raid, number),
            attackText = notices.Pinned(realm, DropsBoard), damageText = notices.Pinned(realm, TiersBoard), drawText = notices.Pinned(realm, DrawsBoard),
        };
    }

    public down.GetAct4AttackAward GetAct4AttackAward(Captain captain, up.GetAct4AttackAward ask)
    {
        var share = bosses.Open(captain.Realm).ShareOf(directory.Of(captain).Number);
        if (share.drops.Count == 0) throw new Refusal(Status.NoAward);
        captain.Depot.MustHaveRoomFor(DropsOf(share).Items);
        captain.Grant(DropsOf(share));
        share.drops = [];
        return new() { id = bosses.Activity.id };
    }

    public down.GetAct4DamageAward GetAct4DamageAward(Captain captain, up.GetAct4DamageAward ask)
    {
        var raid = bosses.Open(captain.Realm);
        var who = directory.Of(captain);
        if (bosses.StageOf(raid).Phase != Phase.Over) throw new Refusal(Status.NotOverYet);
        var tier = bosses.TierOf(raid.DamageOf(who.Number)) ?? throw new Refusal(Status.NoAward);
        if (raid.ShareOf(who.Number).hasTierAward) throw new Refusal(Status.Claimed);

        raid.ShareOf(who.Number).hasTierAward = true;
        captain.Grant(Award.Of(tier));
        var line = heralds.About(who, NoticeDoc.TierClaimed);
        line.id = tier.id;
        notices.Pin(captain.Realm, TiersBoard, line);
        return new() { id = bosses.Activity.id, damageStatus = AwardStage.Claimed };
    }

    public void Hear(EnteringCaribbean deed)
    {
        var raid = bosses.Peek(deed.Captain.Realm);
        var number = directory.Of(deed.Captain).Number;
        deed.Snapshot.tipsAct = [bosses.UpdateFor(deed.Captain, raid, [.. raid.ShareOf(number).drops])];
        deed.Snapshot.hintAct4 = raid.ShareOf(number).drops.Count > 0 || StatusOf(raid, number) == AwardStage.Due;
    }

    public void Hear(NewDay deed)
    {
        if (saves.Find<Raid>(deed.Realm) is not { } last || last.day == bosses.Day) return;
        foreach (var (number, share) in last.shares)
        {
            var left = DropsOf(share) + (!share.hasTierAward && bosses.TierOf(last.DamageOf(number)) is { } tier ? Award.Of(tier) : new());
            if (left.IsEmpty) continue;
            letters.Send(directory.Numbered(deed.Realm, number)!.Player!, new Letter(0)
            {
                Title = texts.Of("加勒比Boss奖励"), Text = texts.Of("上次讨伐加勒比Boss的奖励，你还没有领取。请查收。"), Award = left,
            });
        }
        last.day = 0;    // it may lie ahead, on a date that was false
        bosses.Open(deed.Realm);
    }

    private int StatusOf(Raid raid, int number) => raid.ShareOf(number).hasTierAward ? AwardStage.Claimed
        : bosses.StageOf(raid).Phase == Phase.Over && bosses.TierOf(raid.DamageOf(number)) is not null ? AwardStage.Due : 0;

    private static Award DropsOf(Share share) => Award.Things(share.drops.Select(static stack => new Param.ItemCount { itemsn = stack.id, count = stack.num }));
}
