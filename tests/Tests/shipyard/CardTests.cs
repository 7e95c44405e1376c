using Client.boot;
using Client.data;
using Client.state;
using Harbour.ready;
using Protocol;
using Protocol.codes;
using Protocol.data;
using Protocol.rules;
using Tests.voyage;

namespace Tests.shipyard;

public sealed class CardTests : VoyageTest
{
    // Goods cards: 70000, a hundred for each step of the level, and the goods. Ale and coconuts are green, cheese is blue.
    private const int Ale1 = 70015, Ale2 = 70115, Ale5 = 70215, Ale20 = 70415, Ale50 = 70515, Ale100 = 70615, Coconut1 = 70060, Cheese50 = 70518, Cheese20 = 70418;
    private const int Glass = 70620, Cinnamon = 70650, Tea = 70646, Amber = 1;
    private const string Combine = "comboBtn";

    private static List<down.UpdateItem> Cards => Proxies.item.GetItemByType(ItemType.typeGoodsCard, hasShip: true);

    private static List<up.IdNum> Slots(Voyage game, int each, params int[] cards) =>
        [.. cards.Select(card => new up.IdNum { id = game.Stack(card).stockId, num = each })];

    [Fact]
    public void Cards_are_merged_by_hand()
    {
        var game = Voyage.As(Ready.Trader).IsGiven((Ale1, 2), (Ale2, 1)).Taps("合成").PicksCard(Ale1).PicksCard(Ale1).Taps(Combine).Sees("请放入卡片");
        var (silver, goods) = (game.Silver, Proxies.player.vo.openGoods.Count);

        game.Taps("cards/iconGroup/0").PicksCard(Ale2).PicksCard(Ale1).Taps(Combine).Plays(2.5).AgreesWithHarbour();

        Assert.Equal((Ale5, silver - 4 * 20, goods), (Assert.Single(Cards).itemsn, game.Silver, Proxies.player.vo.openGoods.Count));
    }

    [Fact]
    public void Bags_are_bought_and_one_key_costs_what_it_says()
    {
        var game = Voyage.As(Ready.Veteran).Taps("合成").Taps("获得卡片");
        var (gold, before) = (game.Gold, Cards.Sum(static stack => stack.count));
        for (var i = 0; i < 12; i++) game.Taps("bagG/0/getBtn");
        Assert.Equal((gold - 12 * 20, before + 120), (game.Gold, Cards.Sum(static stack => stack.count)));
        Assert.All(Cards.Where(static stack => stack.data!.level < 100), static stack => Assert.True(stack.data is { quality: 2, level: <= 5 }));

        game.IsGiven((Ale100, 9)).Taps("卡片合成").Taps("一键合成");
        var (silver, price) = (game.Silver, new FormulaAutoCost(Proxies.item.itemList, ItemData.itemList, FormulaData.cardCost).GetCost());
        game.Sees(Client.ui.icons.DisStyle.GetSimpleNum(price)).Taps("确定").AgreesWithHarbour();

        Assert.Equal(silver - price, game.Silver);
        Assert.Contains(Cards, static stack => stack.data is { quality: 3, level: 100 });
        Assert.All(Cards.Where(static stack => stack.data is { quality: 2, level: < 100 }).GroupBy(static stack => stack.data!.value),
            static left => Assert.InRange(left.Sum(static stack => stack.count), 1, 2));
        Assert.Equal(Status.CardsShort, game.Asks(new up.OneKeyCombo()).Status);   // nothing is left to merge
    }

    [Fact]
    public void One_key_makes_purple_cards_for_a_formula_which_wants_four_kinds()
    {
        var game = Voyage.As(Ready.Veteran).IsGiven((Ale100, 81 * 8));
        static Dictionary<int, int> Finished() => Cards.Where(static stack => stack.data is { quality: 4, level: 100 }).ToDictionary(static stack => stack.itemsn, static stack => stack.count);
        var before = Finished();
        game.Taps("合成").Taps("一键合成").Taps("确定").AgreesWithHarbour();
        Assert.InRange(Finished().Count(card => card.Value > before.GetValueOrDefault(card.Key)), 4, 9);
    }

    [Theory]
    [InlineData(0, new[] { Ale1, Ale1, Coconut1 })]
    [InlineData(3 * 20, new[] { Ale1, Ale1, Ale1 })]
    [InlineData(3 * 20 + 7 * 20, new[] { Ale1, Ale1, Ale1, Ale1, Ale1 })]
    [InlineData(120 * 60, new[] { Cheese50, Cheese50, Cheese20 })]
    [InlineData(300 * 20, new[] { Ale100, Ale100, Ale100 })]
    [InlineData(120 * 20 + 300 * 20, new[] { Ale50, Ale50, Ale20, Ale100, Ale100 })]
    public void The_estimate_follows_each_card_up_the_ladder(int price, int[] cards)
    {
        var tables = Voyage.As(Ready.Newcomer).Get<GameData>();
        var stacks = cards.CountBy(static card => card).Select(static (it, i) => new down.UpdateItem { stockId = i + 1, itemsn = it.Key, count = it.Value }).ToList();
        Assert.Equal(price, new FormulaAutoCost(stacks, tables.card, tables.card_cost).GetCost());
    }

    [Fact]
    public void A_formula_is_guessed_wrongly_then_rightly_and_its_goods_are_bought()
    {
        var game = Voyage.As(Ready.Veteran, at: "但泽").Taps("合成").Taps("货物解锁").Sees("首次合成可解锁货物");
        Voyage Guesses(int third, int fourth) => game.Taps("自动放入").PicksCard(third).PicksCard(fourth).Taps(Combine);
        var (silver, cards) = (game.Silver, Cards.Sum(static stack => stack.count));

        Guesses(Glass, Tea).Plays(4.5).Sees("???");
        Assert.Equal((silver - 80_000, cards + 1, 1), (game.Silver, Cards.Sum(static stack => stack.count), game.Has(Tea)));
        Guesses(Tea, Glass).Sees("你已经尝试过这个错误的组合了").Taps("取消");

        game.LogsInAgain().Taps("合成").Taps("货物解锁");
        Guesses(Tea, Glass).Sees("你已经尝试过这个错误的组合了").Taps("取消");
        Guesses(Cinnamon, Glass).Sees("成功解锁货物").SeesNoMore("???").Plays(6).AgreesWithHarbour();
        Assert.Equal((0, 1), (game.Has(Glass), game.Has(70301)));

        game.Taps("解锁详情").Sees("首位解锁者");
        Assert.Equal((game.Reads("rankG/0/numTxt"), Client.framework.text.C.c("无")), (game.Reads("rankG/0/rankTxt"), game.Reads("rankG/1/rankTxt")));
        game.Taps("closeBtn").Taps("btn1").Buys(row: 3);
        Assert.Contains(Proxies.ship.shiplist, static ship => ship.cargo?.goodsid == Amber);
    }

    [Fact]
    public void A_card_that_a_formula_told_once_still_unlocks_its_goods()
    {
        const int clocks = 22, books = 70621, ivory = 70619, marble = 70635, muskets = 70632;
        var game = Voyage.As(Ready.Veteran, prepare: static captain => captain.State.openGoods = [.. Enumerable.Range(1, 60).Where(static goods => goods != clocks)])
            .IsGiven((books, 1), (marble, 1), (muskets, 1));
        Voyage Guesses(int third)
        {
            Client.shipyard.formula.Formula.Show(1, clocks);
            return game.Taps("自动放入").PicksCard(third).PicksCard(Glass).Taps(Combine);
        }

        Guesses(Tea).Plays(4.5).LogsInAgain().IsGiven((ivory, 1));
        Guesses(Tea).Sees("你已经尝试过这个错误的组合了").Taps("取消").AtHarbour(static captain => captain.Depot.Take(ivory));
        Guesses(muskets).Sees("成功解锁货物").Plays(6).AgreesWithHarbour();
        Assert.Equal(0, game.Has(books));
    }

    [Theory]
    [InlineData(36, Status.OK)]
    [InlineData(35, Status.GoodsShort)]
    public void A_formula_asks_for_a_number_of_goods_and_for_no_level(int goods, ushort status)
    {
        var game = Voyage.As(Ready.Veteran, prepare: captain =>
        {
            captain.State.roleLevel = 15;
            captain.State.openGoods = captain.State.openGoods[..goods];
        }).Taps("合成").Taps("货物解锁").Taps(Combine);
        Assert.Equal(status == Status.OK, !game.Shows("累计解锁"));
        Assert.Equal(status, game.Asks(new up.FormulaCombo { id = Amber, stocklist = Slots(game, 1, 70638, 70639, Glass, Cinnamon) }).Status);
    }

    [Fact]
    public void The_next_player_is_not_warned_of_the_last_ones_guesses()
    {
        var game = Voyage.As(Ready.Veteran);
        Voyage Guesses() => game.Taps("合成").Taps("货物解锁").Taps("自动放入").PicksCard(Glass).PicksCard(Tea).Taps(Combine);

        Guesses().Plays(2.5).LogsOut().LogsIn(game.Home.NewCaptain(Ready.Veteran));
        Guesses();
        Assert.Equal(2, game.Asked.Count(static packet => packet.cmd == CMD.FormulaCombo));
    }

    [Fact]
    public void A_change_in_the_depot_empties_the_slots()
    {
        var game = Voyage.As(Ready.Trader).IsGiven((Ale1, 3), (Coconut1, 3)).Taps("合成").PicksCard(Ale1).PicksCard(Ale1).PicksCard(Ale1);

        game.IsGiven((Ale2, 1)).Taps(Combine).Sees("请放入卡片");
        Assert.Equal((3, 3), (game.Has(Ale1), game.Has(Coconut1)));
    }

    [Theory]
    [InlineData(new[] { Ale50, Ale50, Ale20 }, 2, 100, true)]
    [InlineData(new[] { Ale100, Ale100, Ale100 }, 3, 50, false)]
    [InlineData(new[] { Ale1, Coconut1, Cheese20 }, 2, 50, false)]
    public void Three_goods_cards_make_one(int[] cards, int quality, int level, bool isAle)
    {
        var game = Voyage.As(Ready.Trader).IsGiven([.. cards.Select(static card => (card, 1))]);
        var product = ItemData.Shown(game.Gets<down.FreeCombo>(new up.FreeCombo { stocklist = Slots(game, 1, cards) }).product);

        Assert.Equal((quality, level), (product.quality, product.level));
        Assert.True(!isAle || product.id == Ale100);
    }

    [Fact]
    public void A_material_recipe_succeeds_at_its_rate_and_never_gives_back_what_went_in()
    {
        int[] cards = [7409, 7410, 7411];   // all that are purple
        var game = Voyage.As(Ready.Veteran).IsGiven([.. cards.Select(static card => (card, 100))]);

        var products = Enumerable.Range(0, 100).Select(_ => game.Gets<down.MaterialCombo>(new up.MaterialCombo { stocklist = Slots(game, 1, cards) }).product).ToList();

        Assert.InRange(products.Count(static card => card == 7412), 25, 55);
        Assert.All(products, static card => Assert.Contains(card, (int[])[7412, 7406, 7407, 7408]));
    }

    [Fact]
    public void Nine_cards_of_a_captain_make_the_golden_one_and_a_mix_another_orange()
    {
        var game = Voyage.As(Ready.Veteran);
        var orange = game.Get<GameData>().card.Where(static card => card is { type: ItemType.typeChuanzhangCard, quality: 5 }).Select(static card => card.id).ToList();
        game.IsGiven((orange[0], 15), (orange[1], 3), (orange[0] + 1, 9));
        Harbour.net.Answer Merges(params int[] cards) => game.Asks(new up.UpCapacityCombo { stocklist = Slots(game, 3, cards) });

        Assert.Equal(Status.NoBetterCard, Merges(orange[0] + 1, orange[0] + 1, orange[0] + 1).Status);
        Assert.Equal(orange[0] + 1, ((down.UpCapacityCombo)Merges(orange[0], orange[0], orange[0]).Record!).product);
        var mixed = (down.UpCapacityCombo)Merges(orange[0], orange[1], orange[0]).Record!;
        Assert.Contains(mixed.product, orange[2..]);
        Assert.Equal(Proxies.player.vo.pearl - 50 - 30, mixed.pearl);
    }
}
