using Harbour.folk;
using Harbour.saves;
using Harbour.state;
using ProtoBuf;
using Protocol.data;

namespace Harbour.caribbean;

/// <summary>A visit lasts from the region's snapshot to the gate or the next log-in. Only meanwhile does a client understand the region's pushes.</summary>
public sealed class Visits(GameData tables, Players players, CaptainDirectory directory, Colonies colonies) : IRoom
{
    public bool IsVisiting(Captain captain) => captain.Peek<Visit>()?.isOn == true && Berth.IsInCaribbean(captain.Seen.zone);

    public static bool HasBeenThere(Mariner player) => player.Peek<Visit>() != null;
    public static bool HasBeenThere(Captain captain) => captain.Peek<Visit>() != null;

    /// <summary>The audience for what happens in the region.</summary>
    public IEnumerable<Captain> Here(string realm) => players.Here(realm).Where(IsVisiting);

    public down.PlayYuanyang PlayYuanyang(Captain captain, up.PlayYuanyang ask)
    {
        Region.MustBeIn(captain);
        var visit = captain.Keeps<Visit>();
        // A client asks again in the middle of its visit, when it has become stronger or the day has changed.
        if (!visit.isOn) visit.beginsThere = false;
        visit.isOn = true;
        var snapshot = new down.PlayYuanyang
        {
            updateCity = colonies.Shown(captain), treasure = [.. captain.Seen.treasure], power = directory.Of(captain).Power,
        };
        captain.Did(new EnteringCaribbean(captain, snapshot));
        return snapshot;
    }

    /// <summary>For ready-made captains: the first log-in finds the fleet where it has been moored.</summary>
    public static void BeginThere(Captain captain) => captain.Keeps<Visit>().beginsThere = true;

    /// <summary>Who has quit in the region logs in at sea before Europe's gate, with all that was aboard.</summary>
    internal void BringBack(Captain captain)
    {
        if (!Berth.IsInCaribbean(captain.Seen.zone)) return;
        End(captain);
        if (captain.Peek<Visit>()?.beginsThere != true) captain.State.zone = Berth.Off(tables.city.Find(PortId.EuropeToCaribbean)!);
    }

    internal static void End(Captain captain) => captain.Keeps<Visit>().isOn = false;

    [ProtoContract, SavedAs("visit to the Caribbean")]
    private sealed class Visit
    {
        [ProtoMember(1)] public bool isOn;
        [ProtoMember(2)] public bool beginsThere;
    }
}
