using Harbour.data;
using protobufdata;
using Protocol.data;

namespace Harbour.mail;

/// <summary>Packs a prize so that each letter holds what the mail window can show.</summary>
internal static class Parcels
{
    /// <summary>The window has so many; that is enough for one of each currency.</summary>
    private const int Icons = 8;

    /// <summary>At least one, if only an empty one.</summary>
    public static IEnumerable<Award> Of(Award prize, GameData tables)
    {
        var things = new Queue<Param.ItemCount>(Pieces(prize.Items, tables));
        var rest = prize with { Items = [] };
        do
        {
            var parcel = rest with
            {
                Silver = Fit(rest.Silver),
                Gold = Fit(rest.Gold),
                BoughtGold = Fit(rest.BoughtGold),
                Shells = Fit(rest.Shells),
                Pearls = Fit(rest.Pearls),
                Starfish = Fit(rest.Starfish),
                Glory = Fit(rest.Glory),
                Items = [],
            };
            rest = new()
            {
                Silver = rest.Silver - parcel.Silver, Gold = rest.Gold - parcel.Gold, BoughtGold = rest.BoughtGold - parcel.BoughtGold,
                Shells = rest.Shells - parcel.Shells, Pearls = rest.Pearls - parcel.Pearls, Starfish = rest.Starfish - parcel.Starfish,
                Glory = rest.Glory - parcel.Glory,
            };
            for (var free = Icons - Currencies(parcel); free > 0 && things.TryDequeue(out var thing); free--) parcel.Items.Add(thing);
            yield return parcel;
        }
        while (things.Count > 0 || !rest.IsEmpty);
    }

    /// <summary>What doesn't stack is listed one by one, since the client counts a place in the depot for each entry.</summary>
    private static IEnumerable<Param.ItemCount> Pieces(List<Param.ItemCount> items, GameData tables) =>
        items.Where(static item => item.count > 0).SelectMany(item => tables.Thing(item.itemsn) is { overlap: false }
            ? Enumerable.Range(0, item.count).Select(_ => new Param.ItemCount { itemsn = item.itemsn, count = 1 })
            : [item]);

    private static long Fit(long amount) => Math.Min(amount, int.MaxValue);

    private static int Currencies(Award it) =>
        new[] { it.Honor, it.Silver, it.Gold + it.BoughtGold, it.Shells, it.Pearls, it.Starfish, it.VipPoints, it.Glory }.Count(static amount => amount > 0);
}
