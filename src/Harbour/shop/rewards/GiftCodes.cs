/*
 * Exchanges a typed code for its pack and remembers the pack's id with the captain. The page, the
 * hint and the exchange all ask IsUsed, so they agree on what is left.
 */
using Harbour.data;
using Harbour.saves;
using Harbour.state;
using ProtoBuf;
using protobufdata;

namespace Harbour.shop.rewards;

/// <summary>A row of giftcode.tsv.</summary>
public sealed class GiftCode
{
    /// <summary>
    /// Saved as the mark of a used pack, so a row given another id could be claimed again.
    /// </summary>
    public int id { get; set; }
    public string code { get; set; } = "";
    public string name { get; set; } = "";
    public string resid { get; set; } = "";
    public int money { get; set; }
    public int feiqian { get; set; }
    public List<Param.ItemCount> item { get; set; } = [];
    public string intro { get; set; } = "";
}

/// <summary>Packs that a published code brings, once for each captain.</summary>
public sealed class GiftCodes(HarbourTables own) : IHears<LoggingIn>
{
    public List<GiftCode> Packs => field ??= own.Read<GiftCode>("giftcode");

    public void Hear(LoggingIn deed) => deed.Captain.State.hintAwardCode = IsOneLeft(deed.Captain);

    public down.AwardCodeUI AwardCodeUI(Captain captain, up.AwardCodeUI ask) => new()
    {
        hintAwardCode = IsOneLeft(captain),
        datalist = Packs.ConvertAll(pack => new down.AwardCodeUI.CodeData
        {
            id = pack.id, name = pack.name, resid = pack.resid, intro = pack.intro, money = pack.money, feiqian = pack.feiqian, used = IsUsed(captain, pack),
            item = pack.item.ConvertAll(static it => new down.IdNum { id = it.itemsn, num = it.count }),
        }),
    };

    public down.AwardCodeExchange AwardCodeExchange(Captain captain, up.AwardCodeExchange ask)
    {
        // Upper and lower case count as the same. An unknown code and a used one get the same
        // refusal. If two rows share a code, entering it a second time brings the other row.
        var pack = Packs.Find(it => it.code.Equals(ask.code, StringComparison.OrdinalIgnoreCase) && !IsUsed(captain, it)) ?? throw new Refusal(Status.WrongGiftCode);
        // Noted before the answer is made, so that the hint there already leaves this pack out.
        captain.Keeps<Used>().packs.Add(pack.id);
        captain.Grant(Award.Of(pack));
        return new() { id = pack.id, used = true, hintAwardCode = IsOneLeft(captain) };
    }

    private bool IsOneLeft(Captain captain) => Packs.Exists(pack => !IsUsed(captain, pack));

    /// <summary>
    /// A captain without a record has used nothing: null == true is false.
    /// </summary>
    private static bool IsUsed(Captain captain, GiftCode pack) => captain.Peek<Used>()?.packs.Contains(pack.id) == true;

    [ProtoContract, SavedAs("gift codes")]
    private sealed class Used
    {
        [ProtoMember(1)] public List<int> packs = [];
    }
}
