using Harbour.saves;
using ProtoBuf;

namespace Harbour.net;

/// <summary>
/// Two games on one data folder each bring a harbour, and share the saves. There stands which harbour plays a captain, so that
/// whoever is taken over from the other game is told, as within one harbour.
/// </summary>
public sealed class Helms(Saves saves, Post post)
{
    private readonly string here = Guid.NewGuid().ToString("N");

    /// <summary>Captains that another harbour has taken from this one.</summary>
    private readonly HashSet<string> lost = [];

    /// <summary>Somebody has logged in here.</summary>
    public void Take(string roleid)
    {
        lost.Remove(roleid);
        saves.Open<Holder>(roleid).harbour = here;
    }

    /// <summary>Nobody plays that captain here any more.</summary>
    public void Leave(string roleid)
    {
        if (saves.Peek<Holder>(roleid)?.harbour == here) saves.Open<Holder>(roleid).harbour = "";
    }

    /// <summary>Whether that captain may be played here without a new log-in. Who has played until another game took over is told now.</summary>
    public bool Holds(string roleid)
    {
        var holder = saves.Peek<Holder>(roleid)?.harbour ?? "";
        if (holder == here) return true;
        // The other one may have been killed, and this one opened in its place: its clients come back without a new log-in.
        if (holder == "" || !post.IsHere(roleid) && !lost.Contains(roleid))
        {
            Take(roleid);
            return true;
        }
        lost.Add(roleid);
        post.Lose(roleid);
        return false;
    }

    [ProtoContract, SavedAs("helm")]
    private sealed class Holder
    {
        [ProtoMember(1)] public string harbour = "";    // "": nobody plays the captain
    }
}
