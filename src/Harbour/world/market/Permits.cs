using Harbour.state;
using Harbour.time;
using Protocol.data;

namespace Harbour.world.market;

/// <summary>Each full hour brings trade permits, up to a maximum. Gold buys them beyond it.</summary>
public sealed class Permits(GameData tables) : IHears<HoursPassed>, IHears<CameBack>
{
    public down.ExAddSnum ExAddSnum(Captain captain, up.ExAddSnum ask)
    {
        captain.Pay(Price.Gold(captain.Seen.snumTongbao));
        captain.Grant(new Award { Permits = 1 });
        return new();
    }

    public void Hear(HoursPassed deed)
    {
        var captain = deed.Captain;
        var room = tables.Setting("snum_max") + captain.Vip.free_addsnum - captain.Seen.snum;
        if (room <= 0) return;
        captain.Grant(new Award { Permits = Math.Min(room, deed.Hours * tables.Setting("snum_points")) });
        captain.Tell(new down.ExAddSnum());
    }

    /// <summary>The last word of them, and of gold that came unasked, may have gone down with the link.</summary>
    public void Hear(CameBack deed) => deed.Captain.Tell(new down.ExAddSnum());
}
