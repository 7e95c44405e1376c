using Harbour.net;
using Harbour.saves;
using Harbour.state;
using messages.down;
using Protocol.data;

namespace Harbour;

/// <summary>The captains that people play, and the audiences among them.</summary>
public sealed class Players(Turns turns, Saves saves, Post post, Deeds deeds, GameData tables, ShipValues values, Random chance)
{
    internal Turns Turns => turns;
    internal Saves Saves => saves;
    internal Post Post => post;
    internal Deeds Deeds => deeds;
    internal GameData Tables => tables;
    internal ShipValues Values => values;
    internal Random Chance => chance;

    /// <summary>Null: that role has no captain.</summary>
    public Captain? Find(string roleid) => saves.Peek<PlayGame>(roleid) is { name: not "" } ? new Captain(roleid, this) : null;

    /// <summary>All of a realm, played now or not.</summary>
    public IEnumerable<Captain> All(string realm) => Among(saves.Ids<PlayGame>(), realm);

    /// <summary>Those of a realm who are played now.</summary>
    public IEnumerable<Captain> Here(string realm) => Among(post.Seated, realm);

    public IEnumerable<Captain> InCamp(string realm, int camp) => Here(realm).Where(captain => captain.Camp == camp);

    /// <summary>Those on the same sea, in the same passage or in the same port. On a voyage everybody is alone.</summary>
    public IEnumerable<Captain> InSightOf(string realm, Zone place) =>
        Here(realm).Where(captain => captain.Seen.zone is { } zone && zone.type == place.type && place.type switch
        {
            ZoneType.ZONE_TYPE_CITY => zone.cityid == place.cityid,
            ZoneType.ZONE_TYPE_ROAD => zone.roadid == place.roadid,
            ZoneType.ZONE_TYPE_FUBTN => false,
            _ => zone.sceneid == place.sceneid,
        });

    private List<Captain> Among(IEnumerable<string> roleids, string realm) => [.. roleids.Select(Find).OfType<Captain>().Where(captain => captain.Realm == realm)];
}

public static class Audiences
{
    /// <summary>The record goes to each of them as it is, without anybody's totals.</summary>
    public static void Tell(this IEnumerable<Captain> audience, object record)
    {
        foreach (var captain in audience) captain.TellAsItIs(record);
    }
}
