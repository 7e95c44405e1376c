using Harbour.data;
using Harbour.state;
using messages.down;
using Protocol.data;

namespace Harbour.assets;

/// <summary>The captains in a player's service, the player's own among them.</summary>
public readonly struct Crew(Captain captain, GameData tables, Random chance)
{
    /// <summary>Those aboard the ships of the queue.</summary>
    public List<CaptainInfo> Sailing
    {
        get
        {
            var state = captain.State;
            return state.captainlist.FindAll(member => state.masterList.Contains(member.shipid));
        }
    }

    public int LevelCap => Caps.OfCrew(captain.Seen, tables);

    /// <summary>The captain that a client has named.</summary>
    public CaptainInfo Member(int captainid, ushort refusal = Status.NoCaptain) =>
        captain.State.captainlist.Find(member => member.captainid == captainid) ?? throw new Refusal(refusal);

    /// <summary>Takes a captain of the table into service, ashore. Refuses when all berths are taken.</summary>
    public CaptainInfo Hire(int template)
    {
        var state = captain.State;
        if (state.captainlist.Count >= state.captainMax) throw new Refusal(Status.CrewFull);

        var member = new CaptainValues(tables).Hire(tables.commando.Named(template, Status.NoCaptain).id, ++Serials.Of(captain).member);
        state.captainlist.Add(member);
        return member;
    }

    /// <summary>The captain is gone, and the place aboard is free.</summary>
    public void Dismiss(CaptainInfo member)
    {
        Serials.Of(captain);
        captain.State.captainlist.Remove(member);
        foreach (var ship in captain.State.shiplist)
        {
            if (ship.captain == member.captainid) ship.captain = 0;
            ship.staff.Remove(member.captainid);
        }
    }

    /// <summary>Nothing is kept beyond the cap.</summary>
    public void Train(CaptainInfo member, long exp)
    {
        if (exp <= 0) return;
        var levels = tables.level;
        (var level, member.exp) = Levels.Climb(member.level, member.exp + exp, LevelCap, level => levels.Find(level)!.captain_exp);
        Raise(member, level - member.level);
    }

    /// <param name="only">The value (1 to 4) that an excitation puts all draws into; 0: by chance.</param>
    public void Raise(CaptainInfo member, int levels = 1, int only = 0)
    {
        if (levels <= 0) return;
        var gained = new List<CaptainInfo.UpgradeDetail>(levels);
        for (var i = 0; i < levels; i++) gained.Add(CaptainValues.Rise(member, chance, only));
        new CaptainValues(tables).Refresh(member, captain.State);
        captain.Did(new CrewRose(captain, levels) { Member = member, Drawn = only == 0 ? gained : [] });
    }
}
