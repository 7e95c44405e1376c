/*
 * Decides what the player's silver, gold and depot do for the fleet, and taps it through the
 * windows of ships, pub and captains. FitsOut ranks the ships, has Joins bring each newcomer into
 * the queue, then equips and mans them. Strengthens, LooksIntoThePub and RaisesAStar each check
 * the price in the tables before they pay. Lacking and GoldFor work out what a list of materials
 * is short of and what that costs; the choice of voyages relies on Lacking too.
 */
using Client.boot;
using Client.state;
using Client.fleet.ships;
using protobufdata;
using Protocol.codes;
using Protocol.rules;

namespace Tests.quests.career;

// Which ships sail, their captains and their equipment.
public sealed partial class Player
{
    private const int FullFleet = 5, FullCrew = 10;

    /// <summary>
    /// FollowsTheStory sets this to 0 when a step has handed out equipment, so that FitsOut goes
    /// round again on the same day.
    /// </summary>
    private int dayOfFitting;

    /// <summary>
    /// The crew must not be empty. Among equals the first in the list is taken.
    /// </summary>
    private static down.CaptainInfo BestCaptain => Me.captainlist.MaxBy(static member => member.quality)!;

    /// <summary>The largest five sail, with the best that depot and crew have. What the story's next ship takes stays in the yard.</summary>
    private void FitsOut()
    {
        List<down.ShipDetail> kept = [];
        if (NextShip is { } step) NextBuild(step.param[0], kept: kept);
        // Of two ships equal in grade and level, the one that sails already comes first, which
        // spares a needless swap.
        var best = Me.shiplist.Except(kept)
            .OrderByDescending(static ship => (ship.data!.grade, ship.level, Proxies.ship.IsMaster(ship.shipid))).Take(FullFleet).ToList();
        var joining = best.FindAll(static ship => !Proxies.ship.IsMaster(ship.shipid));
        // Cargo rules out any fitting. Without it, a round with no newcomer is made once a day at
        // most.
        if (HasCargo || joining.Count == 0 && dayOfFitting == Day) return;
        dayOfFitting = Day;
        // The one to leave is sought anew each time, since every swap changes the queue. In a full
        // queue there must be one: a newcomer holds one of the five best places, so at most four
        // are left for those who sail.
        foreach (var ship in joining)
            Joins(ship, leaving: Queue.Count < FullFleet ? null : Queue.First(other => !best.Exists(it => it.shipid == other.shipid)));

        Opens("shipBtn");
        // The highest grade gets first pick of the equipment. The place is noted before sorting,
        // because the tabs follow the queue.
        foreach (var (place, ship) in Queue.Index().OrderByDescending(static it => it.Item.data!.grade))
        {
            Taps($"tabs/{place}");
            if (Stored(static item => EquipKind.Of(item.type) is not null).Count > 0) Taps("btnEquip");
            // Passed over when no captain is free, or when the ship has both a captain and a full
            // staff.
            if (!Me.captainlist.Exists(static member => member.shipid == 0) || ship.captain != 0 && ship.staff.Count == ship.data!.staff_num) continue;
            Taps("btnCarry", "autoequipbtn", "closeBtn");
        }
    }

    /// <param name="leaving">Null: there is a free place.</param>
    private void Joins(down.ShipDetail ship, down.ShipDetail? leaving)
    {
        var place = Proxies.ship.masterList.IndexOf(leaving?.shipid ?? 0);
        // Each piece that comes off needs a row, so three worn pieces ask for three; with nobody
        // leaving it is none. This may open the depot, so it comes before the ships' window.
        MakesRoom(Me.itemlist.Count(piece => piece.shipid == leaving?.shipid));
        Opens("shipBtn");
        if (leaving is not null) Taps($"tabs/{place}", "btnUnequip", "shipsTab", $"queue/iconG/{place}");
        Taps("shipsTab");
        // Read only after the other ship has left the queue, and sorted by the client's own
        // comparison, so that the index matches the list on screen.
        var laidUp = Proxies.ship.GetYardList().Order(Comparer<down.ShipDetail>.Create(Fleet.ComparisionShip)).ToList();
        Taps($"txtListG/{TurnsTo("queue/page", laidUp.FindIndex(it => it.shipid == ship.shipid), PlacesIn("queue/txtListG"))}/btn");
    }

    /// <summary>The piece that has been strengthened least, as often as a task asks for.</summary>
    private void Strengthens()
    {
        // Pieces that can't be paid for stay in this list, because the place of the icon is
        // counted among all of the ship's.
        var pieces = Me.itemlist.FindAll(static stack => Proxies.ship.IsMaster(stack.shipid) && ItemType.CanStrengthEquip(stack.data!.type));
        if (pieces.Where(MayStrengthen).MinBy(static stack => stack.strength?.slevel ?? 0) is not { } piece) return;
        Opens("strengthBtn", "equip/icon", $"chooseEquip/tab/{Proxies.ship.masterList.IndexOf(piece.shipid) + 1}");
        Taps($"iconGroup/{pieces.FindAll(it => it.shipid == piece.shipid).IndexOf(piece)}");
        while (IsAskedFor(TaskType.TYPE_11) && MayStrengthen(Proxies.item.GetItemByStock(piece.stockId)!)) Taps("terms/btn1");
    }

    /// <summary>
    /// The top level is ruled out first, as the row for the level after it is looked up last.
    /// </summary>
    private bool MayStrengthen(down.UpdateItem piece) => (piece.strength?.slevel ?? 0) is var level && !Client.data.ItemData.IsTopStrength(piece)
        && tables.strengthen.Find(level)!.cost * Comfortable < Me.money && tables.supgrade.Find(level + 1)!.require_level <= Me.roleLevel;

    /// <summary>One free refresh a day, and whoever is best among those who take silver.</summary>
    private void LooksIntoThePub()
    {
        Opens("hireBtn", "刷新一次");
        if (Window != "hire") Taps("okBtn");
        var guests = LastTold<down.RefreshPub>().pubid.ConvertAll(id => tables.commando.Find(id)!);
        var rare = guests.FindLast(static guest => guest.quality > QualityType.QUALITY3);
        // A rare guest shuts out the others: if he doesn't take silver or is too dear, nobody is
        // hired.
        var best = (rare is null ? guests : [rare]).Where(static row => row.currency == CurrencyType.TYPE_MONEY && row.cost * Comfortable < Me.money)
            .MaxBy(static row => row.quality);
        if (best is not null && Me.captainlist.Count < FullCrew) Taps(best == rare ? "heroBig/hireBtn" : $"bgGroupLite/{guests.IndexOf(best)}/hireBtn");
    }

    private void RaisesAStar()
    {
        var star = tables.upstar.Find(BestCaptain.quality)!;
        // A quarter of the price must be left over, so a star for 1000 needs 1250 silver. Gold has
        // to cover all missing materials before the first is bought.
        if (star.price * 5 / 4 > Me.money || GoldFor(star.material) > game.Gold) return;
        Opens("heroBtn");
        var name = Client.fleet.Wording.NameOf(BestCaptain);
        var rows = Client.framework.gui.Panel.Front!.Find("captain/view/content").Children;
        ScrollsTo("captain/view", "content/" + rows.First(row => row.Active && row.Find("txt")!.Get<Engine.ui.Text>()!.Value == name).Name);
        Taps("starBtn");
        foreach (var (row, material) in star.material.Index())
            if (Has(material.itemsn) < material.count) Taps($"icons/{row}/btn", "购买道具");
        Taps("captainqualityup/btn");
    }

    /// <summary>
    /// Counts what is in hand: 3 of an item, 2 times over, with 4 there, leaves 2 lacking. Items
    /// that suffice drop out.
    /// </summary>
    private static List<up.IdNum> Lacking(List<Param.ItemCount> materials, int times = 1) =>
        [.. materials.Select(it => new up.IdNum { id = it.itemsn, num = it.count * times - Has(it.itemsn) }).Where(static it => it.num > 0)];

    /// <summary>
    /// At a price of 50, those 2 come to 100 gold.
    /// </summary>
    private int GoldFor(List<Param.ItemCount> materials, int times = 1) => Lacking(materials, times).Sum(it => it.num * tables.item.Find(it.id)!.price_tongbao);
}
