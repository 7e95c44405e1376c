using Harbour.data;
using Harbour.mail;
using Harbour.state;
using Protocol.data;
using Protocol.rules;

namespace Harbour.shipyard.forge;

/// <summary>Strengthens equipment, fitted or not.</summary>
public sealed class Forge(GameData tables, Notices notices, Random chance) : IRoom, IHears<LoggingIn>
{
    private const int WorthTelling = 10;

    public down.Strengthen Strengthen(Captain captain, up.Strengthen ask)
    {
        var stack = captain.Depot.Stack(ask.stockId);
        var piece = tables.Thing(stack.itemsn)!;
        var level = stack.strength?.slevel ?? 0;
        if (!ItemType.CanStrengthEquip(piece.type)) throw new Refusal(Status.NotForBattle);
        if (tables.supgrade.Find(level + 1) is not { } next || !next.quality.Contains(piece.quality)) throw new Refusal(Status.StrengthAtItsTop);
        if (captain.Level < next.require_level) throw new Refusal(Status.LevelTooLow);

        var terms = tables.strengthen.Find(level)!;
        if (ask.tongbaoOpt && captain.Vip.level < terms.require_vip) throw new Refusal(Status.VipTooLow);
        captain.Pay(Price.Silver(terms.cost - Strengthening.Saving(terms, captain.Vip)));
        if (ask.tongbaoOpt) captain.Pay(Price.Gold(terms.absolutely_succ));

        var holds = ask.tongbaoOpt || Strengthening.Rate(terms, Pour(captain, ask.stocklist)) > chance.Next(100);
        var lost = holds ? 0 : Math.Min(level, chance.Next(terms.snum_fail[0], terms.snum_fail[^1] + 1));
        level += holds ? 1 : -lost;
        stack.strength = Strengthening.At(level, piece, tables.supgrade);

        if (holds && level >= WorthTelling) notices.Announce(captain, NoticeDoc.Masterpiece, notice => (notice.id, notice.num) = (piece.id, level));
        captain.Did(new Strengthened(captain));
        return new() { ending = holds ? Strengthening.Held : Strengthening.Cracked, snumSucc = holds ? 1 : 0, snumFail = lost };
    }

    /// <summary>What buyers add for a level may have changed since the piece was saved.</summary>
    public void Hear(LoggingIn deed)
    {
        foreach (var stack in deed.Captain.State.itemlist)
            if (stack.strength is { } strength && tables.Thing(stack.itemsn) is { } piece)
                strength.sprice = Strengthening.At(strength.slevel, piece, tables.supgrade)?.sprice ?? 0;
    }

    /// <returns>What the oils add to the rate.</returns>
    private long Pour(Captain captain, List<up.IdNum> oils)
    {
        long points = 0;
        foreach (var (stack, count) in NamedStack.From(captain, oils))
        {
            if (tables.Thing(stack.itemsn) is not { type: ItemType.typeSMaterial } oil) throw new Refusal(Status.NoItem);
            captain.Depot.Take(stack, count);
            points += (long)oil.value * count;
        }
        return points;
    }
}
