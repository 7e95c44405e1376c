using Harbour.net;
using messages.down;
using protobufdata;

namespace Harbour;

/// <summary>
/// One player's captain. This is only a handle: it may be kept, but what it leads to is good for one turn.
/// Two handles of one captain are equal.
/// </summary>
public sealed class Captain : IEquatable<Captain>
{
    private readonly Players players;

    internal Captain(string roleid, Players players) => (RoleId, this.players) = (roleid, players);

    /// <summary>
    /// Whoever has it plays this captain, so it goes to nobody else: records about other captains (chat, ranks, fleets in sight)
    /// must name them by something that gives no orders.
    /// </summary>
    public string RoleId { get; }

    /// <summary>What the player owns and has reached, in the form in which the client gets it at log-in.</summary>
    public PlayGame State => players.Turns.Touch(this);

    /// <summary>The player's state, to be read only. That is much cheaper than <see cref="State"/>, which counts in beats and rankings.</summary>
    public PlayGame Seen => players.Saves.Peek<PlayGame>(RoleId) ?? State;

    public string Realm => Seen.zoneId;
    public int Camp => Seen.campid;
    public int Level => Seen.roleLevel;
    public Param.Vip Vip => players.Tables.vip.Find(Seen.vipLevel)!;

    /// <summary>Somebody plays this captain now.</summary>
    public bool IsHere => players.Post.SessionOf(RoleId).IsHere;

    /// <summary>Somebody does, and their client has its snapshot, without which it would understand no push.</summary>
    public bool IsPlaying => IsHere && !players.Turns.IsBehind(RoleId);

    public Depot Depot => new(this, players.Tables);
    public Fleet Fleet => new(this, players.Tables, players.Values);
    public Crew Crew => new(this, players.Tables, players.Chance);

    /// <summary>What a room remembers of this captain beside the state.</summary>
    public T Keeps<T>() where T : class, new() => players.Saves.Open<T>(RoleId);

    /// <summary>What a room remembers of this captain, to be read only. Null: nothing yet.</summary>
    public T? Peek<T>() where T : class => players.Saves.Peek<T>(RoleId);

    public bool CanPay(Price price) => Purse.Holds(price);

    /// <summary>Refuses if the captain is too poor.</summary>
    public void Pay(Price price) => Purse.Pay(price);

    /// <summary>Things that the depot has no room for are told as <see cref="DepotOverflowed"/>, and so come by letter.</summary>
    public void Grant(Award award) => Purse.Grant(award);

    public void Did(CaptainsDeed deed) => players.Deeds.Tell(deed);

    /// <summary>Told after the answer to the command, and only if it isn't refused. Completed as an answer is.</summary>
    public void Tell(object record, ushort status = Status.OK) => Send(new Push(RoleId, record, IsOwn: true, Status: status));

    /// <summary>The same also for a client whose link is down, or breaks off with it: it hears of it when it is back.</summary>
    public void TellForSure(object record)
    {
        players.Turns.Keep(this, record);
        Tell(record);
    }

    /// <summary>For a record that speaks of somebody else, whose name or level would be taken for totals.</summary>
    public void TellAsItIs(object record) => players.Post.Add(new Push(RoleId, record));

    /// <summary>For the few pushes that a client must have before the answer.</summary>
    public void TellFirst(object record) => Send(new Push(RoleId, record, IsOwn: true, IsEarly: true));

    /// <summary>From now on no record tells the client of changed stacks, ships or captains, unless a room fills it so.</summary>
    public void HoldChanges() => players.Turns.Hold(this, true);

    /// <summary>All that was held goes out with this turn. A log-in releases, too.</summary>
    public void ReleaseChanges() => players.Turns.Hold(this, false);

    /// <summary>What the client doesn't know yet.</summary>
    public Changes Untold => players.Turns.Untold(this);

    private Purse Purse => new(this, players.Tables);

    private void Send(Push push)
    {
        players.Turns.Touch(this);
        players.Post.Add(push);
    }

    public bool Equals(Captain? other) => RoleId == other?.RoleId;
    public override bool Equals(object? other) => Equals(other as Captain);
    public override int GetHashCode() => RoleId.GetHashCode();
    public static bool operator ==(Captain? one, Captain? other) => Equals(one, other);
    public static bool operator !=(Captain? one, Captain? other) => !Equals(one, other);
}
