using Client.boot;
using Client.framework;
using Client.framework.gui;
using Gallery.harbour;
using Harbour;
using Harbour.assets;
using Harbour.ready;
using Protocol.data;

namespace Gallery.fleet;

/// <summary>A captain at a real harbour, who opens a window and taps a way through it.</summary>
public abstract class FleetStage : HarbourPage
{
    private const float Pause = .15f;   // seconds in which a window has opened and is answered

    protected GameData Tables => Home.Get<GameData>();

    /// <param name="taps">Paths in whichever window is in front.</param>
    protected void Open(Ready ready, Action window, Action<Captain>? prepare = null, params string[] taps)
    {
        var roleid = Home.NewCaptain(ready);
        if (prepare is not null) Home.With(roleid, prepare);
        LogIn(roleid, () =>
        {
            window();
            Tap(new Queue<string>(taps));
        });
    }

    /// <summary>The flagship's crew becomes a combo of three, in which the main captain is.</summary>
    protected void BoardCombo(Captain captain) => BoardCombo(captain, Tables);

    internal static void BoardCombo(Captain captain, GameData tables)
    {
        var (state, flagship) = (captain.State, captain.Fleet.Queue[0]);
        var combo = tables.captain_combo.Last(row => row.captain.Count == 3 && !state.captainlist.Exists(own => row.captain.Contains(own.id)));
        foreach (var member in state.captainlist.Where(it => it.shipid == flagship.shipid)) member.shipid = 0;
        var crew = combo.captain.ConvertAll(captain.Crew.Hire);
        crew.ForEach(member => member.shipid = flagship.shipid);
        (flagship.captain, flagship.staff) = (crew[0].captainid, [.. crew.Skip(1).Select(static member => member.captainid)]);
    }

    protected static Action<Captain> Owning(params int[] items) => captain =>
        captain.Grant(Award.Things(items.Select(static item => new protobufdata.Param.ItemCount { itemsn = item, count = item < 2000 ? 1 : 6 })));

    protected static messages.down.ShipDetail Flagship => Proxies.ship.GetMasterList()[0];

    private static void Tap(Queue<string> taps) => Core.delay.SetTimeOut(() =>
    {
        if (!taps.TryDequeue(out var path)) return;
        var it = Panel.Front!.Find(path);
        it.Get<Engine.input.IPointerClick>()!.PointerClick(new(default, default, MayClick: true));
        Tap(taps);
    }, Pause);
}
