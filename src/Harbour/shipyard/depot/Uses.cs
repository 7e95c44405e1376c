using Harbour.battle.voyages;
using Harbour.caribbean.market;
using Harbour.data;
using Harbour.fleet;
using Harbour.mail;
using Harbour.quests.tasks;
using Harbour.world.passage;
using protobufdata;
using Protocol.data;

namespace Harbour.shipyard.depot;

/// <summary>What the things in the depot do when they are used, one piece at a time.</summary>
public sealed class Uses(
    GameData tables, Random chance, Notices notices, DepotRows rows, TasksOfTheDay tasks, VoyageDoor voyages, Privateers privateers,
    Demands demands) : IRoom
{
    public down.UseDepot UseDepot(Captain captain, up.UseDepot ask)
    {
        var stack = captain.Depot.Stack(ask.stockId);
        if (tables.Thing(stack.itemsn) is not { is_usable: true } item) throw new Refusal(Status.NotHere);
        if (captain.Level < item.require_level) throw new Refusal(Status.LevelTooLow);
        captain.Depot.Take(stack);

        switch (item.type)
        {
            case ItemType.typeBox or ItemType.typeCardBag or ItemType.typeZhazha or ItemType.typeServerBox: Open(captain, item); break;
            case ItemType.typeLibao: captain.Receive(Award.Of(item)); break;
            case ItemType.typeHireCard: Recruit(captain, item); break;
            case ItemType.typeTaskWanted: tasks.Want(captain); break;
            case ItemType.typeDepotCard: rows.Widen(captain, item.value); break;
            case ItemType.typePrivateCard: privateers.Summon(captain, item); break;
            case ItemType.autoGoFuben: SetOut(captain, item); break;
            case ItemType.typeNeedCard: demands.Raise(captain, item); break;
            default: throw new Refusal(Status.NotHere);
        }
        return new();
    }

    private void Open(Captain captain, Param.Item chest)
    {
        if (chest.value != 0) captain.Depot.Take(chest.value, refusal: Status.ThingsMissing);    // its key
        captain.MustHaveRoomToDraw();
        var found = chance.OneOf(chest.item);
        captain.Receive(Award.Things([found]));
        if (chest.type != ItemType.typeServerBox) return;
        notices.Announce(captain, NoticeDoc.ChestOpened, notice =>
        {
            notice.id = chest.id;
            notice.itemlist = [new() { id = found.itemsn, num = found.count }];
        });
    }

    private void Recruit(Captain captain, Param.Item card)
    {
        var crew = captain.State.captainlist;
        var strangers = tables.commando.Where(row => row.capacity == CapacityType.NORMAL && row.quality == card.value && !crew.Exists(own => own.id == row.id)).ToList();
        if (strangers.Count == 0) throw new Refusal(Status.HasAllCaptains);

        var member = captain.Crew.Hire(chance.OneOf(strangers).id);
        notices.Announce(captain, NoticeDoc.CaptainFromCard, notice =>
        {
            notice.id = card.id;
            notice.quality = member.quality;
            notice.num = member.id;
        });
        captain.Did(new Hired(captain));
    }

    private void SetOut(Captain captain, Param.Item ticket)
    {
        var zone = voyages.Enter(captain, tables.fuben.Find(ticket.value)!);

        // Only the open depot listens for this, and the answer may close it.
        captain.TellFirst(new down.AutoGoFuben { zone = zone, speed = Routes.SpeedOf(captain.Fleet.Queue) });
    }
}
