using Harbour.ready;
using Protocol.data;

namespace Harbour.fleet;

/// <summary>A veteran has a combo waiting ashore, and the gifts that win over the first captain of four stars whom he lacks.</summary>
public sealed class ReadyCrew(GameData tables) : IHears<MadeReady>
{
    public void Hear(MadeReady deed)
    {
        if (deed.Ready != Ready.Veteran) return;
        var captain = deed.Captain;
        bool Lacks(int template) => !captain.Seen.captainlist.Exists(member => member.id == template);

        foreach (var template in tables.captain_combo.First(combo => combo.captain.TrueForAll(Lacks)).captain) captain.Crew.Hire(template);
        captain.Grant(Award.Things(tables.commando.First(row => row.quality == QualityType.QUALITY4 && Lacks(row.id)).material));
    }
}
