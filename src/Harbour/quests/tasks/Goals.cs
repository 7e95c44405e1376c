using Harbour.battle;
using Harbour.boot;
using Harbour.caribbean;
using Harbour.fleet;
using Harbour.shipyard;
using Harbour.state;
using Harbour.world;
using messages.down;
using protobufdata;
using Protocol.rules;
using static Protocol.codes.TaskType;

namespace Harbour.quests.tasks;

/// <summary>What each type of goal counts. The tables' README says it in words.</summary>
public static class Goals
{
    /// <summary>A fleet stops where the water lets it, which needn't be the very cell.</summary>
    private const int CellsOff = 2;

    public static TaskInfo Begin(Param.Task row, Captain captain)
    {
        var task = new TaskInfo { id = row.id, status = TaskStage.Running };
        return After(task, row, captain, null) ?? task;
    }

    /// <summary>The task as it stands after a deed; without one, as the captain's state alone has it. Null: nothing has moved it.</summary>
    public static TaskInfo? After(TaskInfo task, Param.Task row, Captain captain, CaptainsDeed? deed)
    {
        if (task.status != TaskStage.Running) return null;
        var needed = Needed(row);
        var num = (int)Math.Min(needed, Standing(row, captain) ?? task.num + Counted(row, deed));
        if (num == task.num && num < needed) return null;
        return new TaskInfo { id = task.id, num = num, status = num >= needed ? TaskStage.Done : TaskStage.Running };
    }

    private static int Needed(Param.Task row) => row.type switch
    {
        TYPE_1 or TYPE_2 or TYPE_5 => 1,
        TYPE_8 or TYPE_14 or TYPE_15 or TYPE_22 => row.param[1],
        _ => row.param is [var count, ..] ? count : 1,
    };

    /// <summary>Of goals that ask for what a captain can have already, however it was come by. Null: this one counts deeds.</summary>
    private static long? Standing(Param.Task row, Captain captain)
    {
        var state = captain.Seen;
        return row.type switch
        {
            TYPE_1 => state.zone is { type: ZoneType.ZONE_TYPE_CITY } port && port.cityid == row.param[0] ? 1 : 0,
            TYPE_5 => state.shiplist.Exists(ship => ship.cargo is { num: > 0 } cargo && cargo.goodsid == row.param[0]) ? 1 : 0,
            TYPE_7 => state.roleLevel,
            TYPE_8 => captain.Peek<TaskBook>()?.built.GetValueOrDefault(row.param[0]) ?? 0,
            TYPE_17 => state.openGoods.Count,
            TYPE_20 => state.captainlist.Max(static member => (int?)member.quality) ?? 0,
            TYPE_22 => state.itemlist.Max(static stack => stack.strength?.slevel) ?? 0,
            TYPE_23 => captain.Peek<TaskBook>()?.built.Count ?? 0,
            TYPE_24 => state.captainlist.Count,
            TYPE_25 => ShipPower.Of(state.shiplist.FindAll(ship => state.masterList.Contains(ship.shipid))),
            // The player's own captain is aboard from the start.
            TYPE_26 => state.captainlist.Count(static member => member is { capacity: not CapacityType.MASTER, shipid: not 0 }),
            CaribGoal.Title => state.titleId,
            _ => null,
        };
    }

    private static long Counted(Param.Task row, CaptainsDeed? deed) => (row.type, deed) switch
    {
        (TYPE_2, Stopped at) when at.Sea == row.param[2] && Math.Max(Math.Abs(at.Column - row.param[0]), Math.Abs(at.Row - row.param[1])) <= CellsOff => 1,
        (TYPE_3, Sold) => 1,
        (TYPE_6 or TYPE_18, Sold sold) => Math.Max(0, sold.Profit),
        (TYPE_9, Hired) => 1,
        (TYPE_10 or TYPE_21, VoyageEnded { IsFinished: true }) => 1,
        (TYPE_11, Strengthened) => 1,
        (TYPE_12, Fought { Against: BattleKind.Pirate or BattleKind.Boss, HasWon: true }) => 1,
        (TYPE_13, CrewRose rose) => rose.Levels,
        (TYPE_14 or TYPE_15, VoyageEnded { IsFinished: true } ended) when ended.Voyage == row.param[0] => 1,
        (TYPE_19, Crossed) => 1,
        (TYPE_28, PubRefreshed) => 1,
        (TYPE_29, Fought { Against: BattleKind.RankingMatch }) => 1,
        (TYPE_30, Shared) => 1,
        (TYPE_31, AccountBound) => 1,

        (CaribGoal.Profit, Sold sold) when Berth.IsInCaribbean(sold.Captain.Seen.zone) => Math.Max(0, sold.Profit),
        (CaribGoal.Catches, Fished) or (CaribGoal.RareCatches, Fished { IsRare: true }) => 1,
        (CaribGoal.Chests, ChestOpened) or (CaribGoal.Steps, HuntStepped) or (CaribGoal.Pirates, HuntPiratesBeaten) or (CaribGoal.Deals, DealtWithMerchant) => 1,
        (CaribGoal.LoadsSold or CaribGoal.LoadsBrought, Sold { Port: PortId.Bridgetown } sold) => sold.Loads.Count,
        (CaribGoal.Matches, LadderFought) or (CaribGoal.Victories, LadderFought { HasWon: true }) => 1,
        (CaribGoal.Promotions, Promoted) or (CaribGoal.Mercenaries, MercenaryHired) => 1,
        (CaribGoal.Arms, ArmsCardsUsed used) => used.Count,
        _ => 0,
    };
}

/// <summary>The player has shown the game to friends.</summary>
public sealed record Shared(Captain Captain) : CaptainsDeed(Captain);
