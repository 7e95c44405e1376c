using Harbour.saves;
using Harbour.state;
using messages.down;

namespace Harbour.folk;

/// <summary>A captain of a realm as others meet them: a player or one of the folk. It may be kept; one captain's mariners are equal.</summary>
public sealed class Mariner : IEquatable<Mariner>
{
    private readonly Saves saves;
    private readonly int seed;
    private readonly Townsman? folk;

    internal Mariner(string realm, int number, int seed, Saves saves, Captain? player, Townsman? folk)
    {
        Realm = realm;
        Number = number;
        PublicId = $"{realm}-{number}";
        Player = player;
        this.seed = seed;
        this.saves = saves;
        this.folk = folk;
    }

    public string Realm { get; }

    /// <summary>Unique in the realm and never given again: a fleet's id in scenes.</summary>
    public int Number { get; }

    /// <summary>Names the captain to others, and gives no orders.</summary>
    public string PublicId { get; }

    /// <summary>Null: one of the folk.</summary>
    public Captain? Player { get; }

    public string? RoleId => Player?.RoleId;
    public bool IsFolk => folk != null;

    public string Name => folk?.Name ?? State.name;
    public int Camp => folk?.Camp ?? State.campid;
    public int Level => folk?.Level ?? State.roleLevel;

    /// <summary>
    /// To be read only, and never to be sent whole. A player's is changed through <see cref="Player"/>; what play changes about
    /// the folk belongs in <see cref="Keeps{T}"/>.
    /// </summary>
    public PlayGame State => folk?.State ?? Player!.Seen;

    /// <summary>The ships that sail, in their order.</summary>
    public IReadOnlyList<ShipDetail> Fleet
    {
        get
        {
            var state = State;
            return [.. state.masterList.Select(id => state.shiplist.Find(ship => ship.shipid == id)).OfType<ShipDetail>()];
        }
    }

    /// <summary>What a ship of the fleet carries. Null: nothing.</summary>
    public Cargo? CargoOf(ShipDetail ship) => Lading is { } changed ? changed.cargo.GetValueOrDefault(ship.shipid) : ship.cargo;

    public IReadOnlyList<Booty> Treasure => Lading?.treasure ?? State.treasure;

    public int Power => folk?.Power ?? ShipValues.Power(Fleet);

    /// <summary>What goes into a row's "roleid". A client finds itself by its role id, which nobody else may learn.</summary>
    public string IdFor(Captain viewer) => viewer == Player ? viewer.RoleId : PublicId;

    /// <summary>A copy of one of these ships with its crew and equipment written in, for those who can't look them up.</summary>
    public ShipDetail Shown(ShipDetail ship)
    {
        var state = State;
        var shown = Records.Copy(ship);
        CaptainInfo? Aboard(int id) => state.captainlist.Find(captain => captain.captainid == id) is { } captain ? Shown(captain) : null;
        shown.cargo = CargoOf(ship);
        shown.captainDetail = Aboard(ship.captain);
        shown.staffDetail = [.. ship.staff.Select(Aboard).OfType<CaptainInfo>()];
        shown.itemlist = [.. state.itemlist.Where(stack => stack.shipid == ship.shipid).Select(Records.Copy)];
        return shown;
    }

    /// <summary>A copy of one of the crew, without the history that only the owner reads.</summary>
    public static CaptainInfo Shown(CaptainInfo captain)
    {
        var shown = Records.Copy(captain);
        shown.upgradeDetail.Clear();
        return shown;
    }

    /// <summary>What a room remembers of this captain; of a player the same as <see cref="Captain.Keeps{T}"/>.</summary>
    public T Keeps<T>() where T : class, new() => saves.Open<T>(RoleId ?? PublicId);

    /// <summary>What a room remembers of this captain, to be read only. Null: nothing yet.</summary>
    public T? Peek<T>() where T : class => saves.Peek<T>(RoleId ?? PublicId);

    /// <summary>Chance that falls the same way each time it is asked about the same thing, so that what it gave needs no save.</summary>
    /// <param name="about">A word of the room's own, as "voyage runs".</param>
    /// <param name="n">Tells apart what the word doesn't: a day, a port.</param>
    public Random Chance(string about, long n = 0) => Seeded.Chance(seed, Number, about, n);

    /// <summary>Null: a player's, or as it was from the beginning.</summary>
    private Lading? Lading => IsFolk ? saves.Peek<Ladings>(Realm)?.byNumber.GetValueOrDefault(Number) : null;

    public bool Equals(Mariner? other) => PublicId == other?.PublicId;
    public override bool Equals(object? other) => Equals(other as Mariner);
    public override int GetHashCode() => PublicId.GetHashCode();
    public override string ToString() => PublicId;
    public static bool operator ==(Mariner? one, Mariner? other) => Equals(one, other);
    public static bool operator !=(Mariner? one, Mariner? other) => !Equals(one, other);
}
