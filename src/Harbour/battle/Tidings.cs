using Harbour.data;
using Harbour.mail;
using Protocol.data;

namespace Harbour.battle;

/// <summary>Writes to captains how a battle ended that they didn't see to its end, and to the robbed in any case what is gone.</summary>
public sealed class Tidings(Letters letters, GameData tables, Texts texts)
{
    internal void Write(Captain captain, Battle battle, Party party, bool hasSeenTheEnd)
    {
        var rival = battle.FighterOf(battle.Other(party)).name;
        var goods = Summed(battle.plunder?.Goods ?? [], static load => load.goodsid);
        var things = Summed(battle.plunder?.Treasure ?? battle.drops, static stack => stack.itemsn);

        if (battle.kind == BattleKind.Captain && party.win == Verdict.Lost)
        {
            if (hasSeenTheEnd && goods.Count + things.Count == 0) return;
            letters.Send(captain, new Letter(LetterDoc.Robbed) { Param = new() { time = battle.began, rolename = rival, goodslist = goods, itemlist = things } });
        }
        else if (!hasSeenTheEnd)
            letters.Send(captain, new Letter(0) { Title = texts.Of("战斗结果"), Text = Outcome(party.win, rival) + Spoils(goods, things) });
    }

    private string Outcome(int win, string rival) => win switch
    {
        Verdict.Won => texts.Of("战斗还没结束，你就离开了。你的舰队战胜了{0}！", rival),
        Verdict.Lost => texts.Of("战斗还没结束，你就离开了。你的舰队败给了{0}。", rival),
        _ => texts.Of("战斗还没结束，你就离开了。你的舰队与{0}打成平手。", rival),
    };

    private string Spoils(List<down.IdNum> goods, List<down.IdNum> things)
    {
        string[] all =
        [
            .. goods.Select(load => texts.Of("{0}×{1}", tables.goods.Find(load.id)?.name, load.num)),
            .. things.Select(stack => texts.Of("{0}×{1}", tables.Thing(stack.id)?.name, stack.num)),
        ];
        return all.Length == 0 ? "" : "\n" + texts.Of("战利品：{0}", string.Join(texts.Of("、"), all));
    }

    /// <summary>One entry for each kind, though it lay in several holds.</summary>
    private static List<down.IdNum> Summed(IEnumerable<down.Booty> pieces, Func<down.Booty, int> kind) =>
        [.. pieces.GroupBy(kind).Select(static same => new down.IdNum { id = same.Key, num = same.Sum(static piece => piece.count) })];
}
