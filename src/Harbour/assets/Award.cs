using System.Reflection;
using ProtoBuf;
using protobufdata;

namespace Harbour.assets;

/// <summary>What a captain is given. It can be saved, as in a letter that waits.</summary>
[ProtoContract]
public sealed record Award
{
    [ProtoMember(1)] public long Silver { get; init; }

    /// <summary>Award gold, as tasks and gifts bring it.</summary>
    [ProtoMember(2)] public long Gold { get; init; }

    [ProtoMember(3)] public long BoughtGold { get; init; }
    [ProtoMember(4)] public long Shells { get; init; }
    [ProtoMember(5)] public long Pearls { get; init; }
    [ProtoMember(6)] public long Starfish { get; init; }
    [ProtoMember(7)] public long Glory { get; init; }

    /// <summary>Trade experience, by which the player rises.</summary>
    [ProtoMember(8)] public int Honor { get; init; }

    [ProtoMember(9)] public int VipPoints { get; init; }
    [ProtoMember(10)] public int Permits { get; init; }
    [ProtoMember(11)] public int Compasses { get; init; }

    /// <summary>For each ship of the queue.</summary>
    [ProtoMember(12)] public int ShipExp { get; init; }

    /// <summary>For each captain aboard a ship of the queue.</summary>
    [ProtoMember(13)] public int CaptainExp { get; init; }

    [ProtoMember(14)] public List<Param.ItemCount> Items { get; init; } = [];

    public bool IsEmpty => Items.Count == 0 && Amounts.All(static amount => amount == 0);

    internal long[] Amounts => [Silver, Gold, BoughtGold, Shells, Pearls, Starfish, Glory, Honor, VipPoints, Permits, Compasses, ShipExp, CaptainExp];

    public static Award Item(int itemsn, int count = 1) => new() { Items = [new() { itemsn = itemsn, count = count }] };

    public static Award Things(IEnumerable<Param.ItemCount> items) => new() { Items = [.. items] };

    /// <summary>So much of a <see cref="CurrencyType"/>. Gold that is given is award gold, whichever of the two a table names.</summary>
    public static Award In(int currency, long amount) => currency switch
    {
        CurrencyType.TYPE_MONEY => new() { Silver = amount },
        CurrencyType.TYPE_FEIQIAN or CurrencyType.TYPE_TONGBAO => new() { Gold = amount },
        CurrencyType.TYPE_SHELL => new() { Shells = amount },
        CurrencyType.TYPE_PEARL => new() { Pearls = amount },
        CurrencyType.TYPE_STARFISH => new() { Starfish = amount },
        CurrencyType.TYPE_GLORY => new() { Glory = amount },
        CurrencyType.TYPE_VIPEXP => new() { VipPoints = int.CreateSaturating(amount) },
        CurrencyType.TYPE_HONOR => new() { Honor = int.CreateSaturating(amount) },
        CurrencyType.TYPE_FBITEM => new() { Compasses = int.CreateSaturating(amount) },
        _ => throw new ArgumentOutOfRangeException(nameof(currency)),
    };

    /// <summary>What a row of any table gives. All tables call their award columns alike.</summary>
    public static Award Of(object row)
    {
        object? Cell(string column) => row.GetType().GetProperty(column, BindingFlags.Public | BindingFlags.Instance)?.GetValue(row);
        long Amount(string column) => Convert.ToInt64(Cell(column), null);
        return new()
        {
            Silver = Amount("money"), Gold = Amount("feiqian"), Shells = Amount("shell"), Pearls = Amount("pearl"), Starfish = Amount("starfish"),
            Glory = Amount("glory"), Honor = (int)Amount("honor"), VipPoints = (int)Amount("vip_exp"), Permits = (int)Amount("sell_num"),
            Compasses = (int)Amount("fb_num"), ShipExp = (int)Amount("ship_exp"), CaptainExp = (int)Amount("captain_exp"),
            Items = [.. Cell("item") as IEnumerable<Param.ItemCount> ?? []],
        };
    }

    public static Award operator +(Award a, Award b) => new()
    {
        Silver = a.Silver + b.Silver, Gold = a.Gold + b.Gold, BoughtGold = a.BoughtGold + b.BoughtGold, Shells = a.Shells + b.Shells,
        Pearls = a.Pearls + b.Pearls, Starfish = a.Starfish + b.Starfish, Glory = a.Glory + b.Glory, Honor = a.Honor + b.Honor,
        VipPoints = a.VipPoints + b.VipPoints, Permits = a.Permits + b.Permits, Compasses = a.Compasses + b.Compasses,
        ShipExp = a.ShipExp + b.ShipExp, CaptainExp = a.CaptainExp + b.CaptainExp, Items = [.. a.Items, .. b.Items],
    };
}
