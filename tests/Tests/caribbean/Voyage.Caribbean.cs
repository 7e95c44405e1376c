using Harbour.caribbean.market;
using Harbour.world;
using Harbour.world.market;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>How often the client has logged this, as "carib recv: SceneDone".</summary>
    public int Logged(string text)
    {
        lock (log) return log.Count(line => line.Text.Contains(text));
    }

    /// <summary>Fills every hold, for nothing, with what the Caribbean port wants in which the fleet lies.</summary>
    public Voyage LoadsWhatIsWanted() => AtHarbour(captain =>
    {
        var goods = Get<Demands>().Of(captain.Realm, captain.Seen.zone!.cityid).Goods;
        foreach (var ship in captain.Fleet.Queue) Get<Manifests>().Stow(captain, ship, new Load(goods, ship.volume, From: 14), paid: 0);
    });
}
