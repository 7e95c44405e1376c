/*
 * Pays out three kinds of gifts, each with a memory of its own. Gifts for VIP levels are listed in
 * Taken, the first purchase's gift is a flag in Purchases, and the free first level is a stage in
 * the captain's state, which Morning opens and GetFuliVip closes.
 */
using Harbour.data;
using Harbour.mail;
using Harbour.saves;
using Harbour.shop.pay;
using Harbour.time;
using ProtoBuf;
using Protocol.data;

namespace Harbour.shop.rewards;

/// <summary>The gifts for customers: one for each VIP level, one for the first purchase, and the first level itself on the second day.</summary>
public sealed class VipGifts(GameData tables, Products products, Letters letters) : IHears<Morning>
{
    /// <summary>A captain of four stars, and a voyager's parcel.</summary>
    private static readonly Award FirstGift = Award.Item(4602) + Award.Item(4302);

    public down.VipUI VipUI(Captain captain, up.VipUI ask) => new() { vipList = [.. captain.Peek<Taken>()?.levels ?? []] };

    public down.GetVipGift GetVipGift(Captain captain, up.GetVipGift ask)
    {
        // At VIP level 3, the gifts 1 to 3 can be claimed in any order, while 0 and 4 are refused.
        if (ask.level < 1 || ask.level > captain.Seen.vipLevel) throw new Refusal(Status.NoAward);
        var taken = captain.Keeps<Taken>().levels;
        if (taken.Contains(ask.level)) throw new Refusal(Status.Claimed);
        taken.Add(ask.level);
        captain.Grant(Award.Things(tables.vip.Named(ask.level).item));
        return new() { level = ask.level };
    }

    public down.FirstRechargeUI FirstRechargeUI(Captain captain, up.FirstRechargeUI ask) => new()
    {
        firstRecharge = captain.Seen.firstRecharge, itemlist = FirstGift.Items.ConvertAll(static it => new down.IdNum { id = it.itemsn, num = it.count }),
    };

    public down.GetFirstRecharge GetFirstRecharge(Captain captain, up.GetFirstRecharge ask)
    {
        var bought = captain.Keeps<Purchases>();
        if (!bought.hasBought) throw new Refusal(Status.NoAward);
        if (bought.hasFirstGift) throw new Refusal(Status.Claimed);
        bought.hasFirstGift = true;
        captain.Grant(FirstGift);
        // Show works out the stage from the flag set above, so it must run after that and before
        // the answer reads the state.
        products.Show(captain);
        return new() { firstRecharge = captain.State.firstRecharge };
    }

    public down.GetFuliVip GetFuliVip(Captain captain, up.GetFuliVip ask)
    {
        if (captain.Seen.fuliVip != OfferStage.Claimable) throw new Refusal(captain.Seen.fuliVip == OfferStage.Claimed ? Status.Claimed : Status.ComeTomorrow);
        captain.Grant(new Award { VipPoints = tables.Setting("fuli_vip_exp") });
        // The points are granted at once, but the silver travels with the letter.
        letters.Send(captain, new Letter(LetterDoc.Welcome) { Award = new() { Silver = Rules.VipWelcomeSilver } });
        // The inner assignment closes the offer in the state and gives the answer the same value.
        return new() { fuliVip = captain.State.fuliVip = OfferStage.Claimed };
    }

    public void Hear(Morning deed)
    {
        // A morning without a Last leaves the offer shut; a later one opens it. Only NotYet is
        // moved, so a claimed offer never opens again.
        if (deed.Last != null && deed.Captain.Seen.fuliVip == OfferStage.NotYet) deed.Captain.State.fuliVip = OfferStage.Claimable;
    }

    [ProtoContract, SavedAs("vip gifts")]
    private sealed class Taken
    {
        [ProtoMember(1)] public List<int> levels = [];
    }
}
