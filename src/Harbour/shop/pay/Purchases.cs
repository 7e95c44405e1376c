using Harbour.saves;
using ProtoBuf;

namespace Harbour.shop.pay;

/// <summary>What a captain has bought from the stores. Days are day numbers.</summary>
[ProtoContract, SavedAs("purchases")]
public sealed class Purchases
{
    [ProtoMember(1)] public bool hasBought;
    [ProtoMember(2)] public bool hasFirstGift;
    [ProtoMember(3)] public bool hasNewbiePack;

    /// <summary>The mark of the last gift pack's week.</summary>
    [ProtoMember(4)] public int giftWeek;

    /// <summary>The last day on which each card pays.</summary>
    [ProtoMember(5)] public Dictionary<string, int> cards = [];

    /// <summary>Gold packs since the morning.</summary>
    [ProtoMember(6)] public Dictionary<string, int> today = [];

    /// <summary>Orders that nobody has paid, oldest first.</summary>
    [ProtoMember(7)] public List<string> unpaid = [];

    /// <summary>The only order that can be paid and not yet credited. "": none was paid.</summary>
    [ProtoMember(8)] public string lastPaid = "";

    public static Purchases Seen(Captain captain) => captain.Peek<Purchases>() ?? new();
}
