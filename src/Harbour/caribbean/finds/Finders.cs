using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.state;
using Harbour.world.sea;
using Protocol.data;

namespace Harbour.caribbean.finds;

/// <summary>Who has found the realm's rare treasures: in the sea, and in each port.</summary>
public sealed class Finders(GameData tables, Notices notices, Finds finds, CaptainDirectory directory, FolkAtSea sailors) : IRoom
{
    /// <summary>In the place of a port.</summary>
    public const int AtSea = 0;

    private const int Listed = 20, FewestOfTheFolk = 3, MostOfTheFolk = 6;

    public down.DiaobaoRareWatch DiaobaoRareWatch(Captain captain, up.DiaobaoRareWatch ask) => new()
    {
        ranklist = [.. Latest(captain.Realm, AtSea).Select(static (it, place) => new down.DiaobaoRareWatch.RankInfo
        {
            rank = place + 1, rolename = it.rolename, server = it.server, plat = it.plat, titleId = it.titleId, id = it.id,
        })],
    };

    public down.XunbaoRareWatch XunbaoRareWatch(Captain captain, up.XunbaoRareWatch ask) => new()
    {
        cityid = ask.cityid,
        ranklist = [.. Latest(captain.Realm, tables.city.Named(ask.cityid).id).Select(static (it, place) => new down.XunbaoRareWatch.RankInfo
        {
            rank = place + 1, rolename = it.rolename, server = it.server, plat = it.plat, titleId = it.titleId, id = it.id,
        })],
    };

    public void Note(Captain finder, int port, int item) => notices.Pin(finder.Realm, Board(port), Line(directory.Of(finder), item), Listed);

    private IEnumerable<down.Fsa> Latest(string realm, int port) => notices.Pinned(realm, Board(port)).Concat(OfTheFolk(realm, port)).Take(Listed);

    /// <summary>From before the first player came.</summary>
    private IEnumerable<down.Fsa> OfTheFolk(string realm, int port)
    {
        var chance = directory.Chance(realm, "rare finds", port);
        var folk = sailors.Of(realm, Berth.CaribbeanMap);
        for (var left = chance.Next(FewestOfTheFolk, MostOfTheFolk + 1); left > 0; left--)
        {
            var finder = chance.OneOf(folk);
            yield return Line(finder, finds.Draw(finder.State, isRare: true, chance).Item);
        }
    }

    private static down.Fsa Line(Mariner finder, int item) =>
        new() { rolename = finder.Name, server = finder.State.server, plat = finder.State.plat, titleId = finder.State.titleId, id = item };

    private static string Board(int port) => $"rare finds {port}";
}
