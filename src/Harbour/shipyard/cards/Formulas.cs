using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.saves;
using Harbour.world;
using ProtoBuf;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.shipyard.cards;

/// <summary>Precious goods are unlocked with the right cards, of which some must be guessed.</summary>
public sealed class Formulas(GameData tables, Deck deck, Saves saves, CaptainDirectory directory, Notices notices) : IRoom
{
    /// <summary>One of the folk who has as many goods as a formula asks for is older by so much.</summary>
    private const int LevelsOfTheFolk = 11;

    /// <summary>Formulas that ask for so many goods are left for players to open first.</summary>
    private const int GoodsForPlayers = 40;

    /// <summary>A wrong guess costs its silver but no cards, or hardly anybody would get through all the pairs.</summary>
    public down.FormulaCombo FormulaCombo(Captain captain, up.FormulaCombo ask)
    {
        var formula = tables.formula.Named(ask.id);
        var state = captain.State;
        if (state.openGoods.Count < formula.goods_num) throw new Refusal(Status.GoodsShort);
        var cards = deck.Laid(captain, ask.stocklist, ItemType.typeGoodsCard, formula.material.ConvertAll(static row => row.count));
        if (cards.Exists(static card => card.level < GoodsCards.TopLevel)) throw new Refusal(Status.CardsShort);
        captain.MustHaveRoomToDraw();    // for the consolation, or its refusal would tell a wrong guess for nothing
        captain.Pay(Price.Silver(GoodsCards.Price(cards, tables.card_cost)));

        var isRight = Deck.Match(cards.ConvertAll(card => tables.card.Find(FormerCards.Today(formula, card.id))!), formula.material);
        var product = isRight ? Deck.Exchange(captain, cards, formula.product) : Deck.Exchange(captain, [], deck.Draw(IsConsolation).id);
        if (isRight) Open(captain, formula);
        else Remember(captain, formula, [.. cards.Select(static card => card.id).Order()]);
        return new() { product = product, openGoods = [.. state.openGoods], openFormula = [.. state.openFormula] };
    }

    public down.FormulaTryWatch FormulaTryWatch(Captain captain, up.FormulaTryWatch ask) =>
        Tried(captain.Peek<Guesses>(), tables.formula.Named(ask.id)) ?? new() { id = ask.id };

    public down.FormulaWatch FormulaWatch(Captain captain, up.FormulaWatch _)
    {
        var own = directory.Of(captain);
        return new()
        {
            ranklist =
            [
                .. from formula in tables.formula
                   let all = Unlockers(captain.Realm, formula)
                   let first = all.FirstOrDefault()
                   select new down.FormulaWatch.RankInfo
                   {
                       id = formula.id, goodsid = GoodsOf(formula).id, num = all.Count, rank = all.IndexOf(own) is >= 0 and var place ? place + 1 : Rules.Unranked,
                       rolename = first?.Name ?? "", server = first?.State.server ?? "", titleId = first?.State.titleId ?? 0,
                   },
            ],
        };
    }

    /// <summary>The older ones of the folk have opened formulas before any player came.</summary>
    private List<Mariner> Unlockers(string realm, Param.Formula formula) =>
    [
        .. directory.Folk(realm).Where(who => formula.goods_num < GoodsForPlayers && who.Level >= formula.goods_num + LevelsOfTheFolk).OrderBy(who => who.Chance("formula", formula.id).Next()),
        .. from entry in saves.Peek<Annals>(realm)?.unlocks ?? [] where entry.id == formula.id select directory.Numbered(realm, entry.num)!,
    ];

    private void Open(Captain captain, Param.Formula formula)
    {
        var state = captain.State;
        var goods = GoodsOf(formula).id;
        if (state.openFormula.Contains(formula.id)) return;
        state.openFormula.Add(formula.id);
        state.openGoods = [.. state.openGoods.Union([goods])];
        saves.Open<Annals>(captain.Realm).unlocks.Add(new() { id = formula.id, num = directory.Of(captain).Number });

        notices.Announce(captain, NoticeDoc.FormulaUnlocked, notice => (notice.id, notice.num) = (formula.product, goods));
        captain.Did(new GoodsUnlocked(captain, goods));
    }

    private static void Remember(Captain captain, Param.Formula formula, List<int> cards)
    {
        var guesses = captain.Keeps<Guesses>();
        if (Tried(guesses, formula) is not { } tried)
        {
            tried = new() { id = formula.id };
            guesses.formulas.Add(tried);
        }
        if (!tried.trylist.Exists(set => set.material.SequenceEqual(cards))) tried.trylist.Add(new() { material = cards });
    }

    private static down.FormulaTryWatch? Tried(Guesses? guesses, Param.Formula formula) => guesses?.formulas.Find(tried => tried.id == formula.id);

    private static bool IsConsolation(Param.Item card) => card is { type: ItemType.typeGoodsCard, quality: QualityType.QUALITY4, level: 1 };

    private Param.Goods GoodsOf(Param.Formula formula) => tables.goods.Find(tables.card.Find(formula.product)!.value)!;

    [ProtoContract, SavedAs("wrong formulas")]
    private sealed class Guesses
    {
        [ProtoMember(1)] public List<down.FormulaTryWatch> formulas = [];
    }

    [ProtoContract, SavedAs("annals of formulas")]
    private sealed class Annals
    {
        /// <summary>A formula, and the number of a player who has opened it.</summary>
        [ProtoMember(1)] public List<down.IdNum> unlocks = [];
    }
}
