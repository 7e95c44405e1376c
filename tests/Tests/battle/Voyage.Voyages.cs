using Client.boot;
using Protocol.codes;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>Lets the voyage that has begun run to its end, with all its battles, until the fleet is at sea again.</summary>
    public Voyage SailsTheVoyage() =>
        Until("the voyage is over", static () => Proxies.player.vo.zone!.type == ZoneType.ZONE_TYPE_SEA, within: 900).IsAfloat().Plays(Moment);
}
