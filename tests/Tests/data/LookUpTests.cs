using Client.data;
using Client.framework.text;
using protobufdata;
using Tests.engine;

namespace Tests.data;

public class LookUpTests : EngineTest
{
    [Fact]
    public void A_card_wins_over_an_item_with_its_id_and_an_unknown_one_can_still_be_shown()
    {
        Items([new() { id = 5, name = "item", value = 9 }], cards: [new() { id = 5, name = "card", value = 9 }]);
        Assert.Equal("card", ItemData.GetItem(5)!.name);
        Assert.Equal("item", ItemData.GetItemByValue(9)!.name);
        Assert.Null(ItemData.GetItem(6));
        Assert.Equal(ResidData.UNKOWN, ItemData.Shown(6).resid);
    }

    [Theory]
    [InlineData(0, false)]  // the next strength is for its quality
    [InlineData(1, true)]   // the next one is not
    [InlineData(2, true)]   // there is no next one
    public void Strength_ends_where_the_tables_end_it(int strength, bool isTop)
    {
        Items([new() { id = 1, quality = 2 }], strengths: [new() { slevel = 1, quality = [1, 2] }, new() { slevel = 2, quality = [3] }]);
        Assert.Equal(isTop, ItemData.IsTopStrength(new() { itemsn = 1, strength = new() { slevel = strength } }));
    }

    [Theory]
    [InlineData(100, 150, 2)]
    [InlineData(100, 200, 2)]
    [InlineData(100, 0, 0)]
    [InlineData(0, 150, 0)]
    [InlineData(100, 5_000_000_001, 50_000_001)]
    public void Missing_silver_is_rounded_up_to_whole_gold(int rate, long silver, int gold)
    {
        VariableData.InitData([new() { name = "tongbao_money", value = rate }]);
        Assert.Equal(gold, PriceData.GetTongbaoByMoney(silver));
    }

    [Fact]
    public void Settings_are_cut_to_whole_numbers_and_the_last_one_holds()
    {
        VariableData.InitData([new() { name = "chat", value = 10 }, new() { name = "chat", value = 15.9f }, new() { name = "annul_a", value = .35f }, new() { name = "zhengba_start", value = 213000 }]);
        Assert.Equal(15, VariableData.Chat());
        Assert.Equal(.35f, VariableData.Annul_a());
        Assert.Equal("21:30", VariableData.Zhengba_start());
        Assert.Equal(21 * 3600 + 30 * 60, VariableData.Zhengba_start1());
        Assert.Throws<KeyNotFoundException>(() => VariableData.Demote());
    }

    [Fact]
    public void Recipes_daily_tasks_and_tabs_stand_in_their_order_once_and_for_all()
    {
        FormulaData.InitData([new() { id = 30 }, new() { id = 10 }, new() { id = 20 }], [], [], []);
        TaskData.InitData([], [new() { id = 5, order = 2 }, new() { id = 7, order = 1 }, new() { id = 6, order = 2 }], [], [], []);
        Assert.Equal([10, 20, 30], FormulaData.formula.Select(row => row.id));
        Assert.Equal([7, 5, 6], TaskData.dailySortIdList);
    }

    [Fact]
    public void Cards_find_their_recipe_whatever_their_order_and_amount()
    {
        FormulaData.InitData([], [], [], [new() { id = 1, material = [new() { itemsn = 5 }, new() { itemsn = 7 }] }, new() { id = 2, material = [new() { itemsn = 7, count = 3 }, new() { itemsn = 5 }, new() { itemsn = 7 }] }]);
        Assert.Equal(2, FormulaData.GetFormulaMaterial([5, 7, 7])!.id);
        Assert.Null(FormulaData.GetFormulaMaterial([7, 7, 7]));
    }

    [Fact]
    public void Goods_are_found_in_the_first_port_that_sells_them()
    {
        CityData.InitData([], [new() { city = 2, goods1 = 4, goods5 = 8 }, new() { city = 3, goods1 = 8 }], [], [], []);
        Assert.Equal(2, CityData.GetCityByGoods(8));
        Assert.Equal(2, CityData.GetCityByGoods(0));
        Assert.Equal(0, CityData.GetCityByGoods(9));
    }

    [Theory]
    [InlineData(0, 3, 0)]
    [InlineData(1, 3, 1)]
    [InlineData(3, 3, 3)]
    [InlineData(4, 3, 1)]
    [InlineData(5, 0, 0)]
    public void Bosses_of_a_voyage_come_in_turn(int passages, int last, int boss) =>
        Assert.Equal(boss, FubenData.GetFubenBossNum(new() { pass_boss = [new() { num = 0 }, new() { num = last }] }, passages));

    [Theory]
    [InlineData(50, null, 1)]
    [InlineData(100, 1, 2)]
    [InlineData(999, 2, 3)]
    [InlineData(1000, null, null)]      // nothing is left to reach
    public void Damage_lies_between_two_levels(long damage, int? now, int? next)
    {
        YuanyangData.InitData([], [], [], [], [], [], [], [], [], [], [], [], [], [], [new() { id = 1, damage = 100 }, new() { id = 2, damage = 500 }, new() { id = 3, damage = 1000 }], [], []);
        Assert.Equal(now, YuanyangData.GetNowDamageLevel(damage)?.id);
        Assert.Equal(next, YuanyangData.GetNextDamageLevel(damage)?.id);
    }

    [Fact]
    public void Hints_are_for_the_waters_where_the_captain_is()
    {
        HelpData.InitData([], [], [new() { type = 1, text = "sea" }, new() { type = 1, text = "Caribbean", campid = 3 }, new() { type = 1, text = "nowhere", campid = 1 }, new() { type = 2, text = "other" }]);
        for (var i = 0; i < 20; i++)
        {
            Assert.Equal("sea", HelpData.GetRandomTips(1, sceneid: 1));
            Assert.Equal("Caribbean", HelpData.GetRandomTips(1, sceneid: 3));
        }
        Assert.Equal("", HelpData.GetRandomTips(9, sceneid: 1));
    }

    [Fact]
    public void A_bad_word_is_looked_for_in_what_the_one_before_left()
    {
        WordsData.InitData(["ab", "", "bc"]);
        Assert.Equal("**c**", WordsData.ProcessBad("abcab"));
    }

    [Theory]
    [InlineData("{0}银币，{1}贝壳", "5银币，贝壳")]     // a translator's slip: one value, two places for it
    [InlineData("{0:0.00}%", "5.00%")]
    [InlineData("100% { {0}", "100% { 5")]
    [InlineData("{0:Q}", "5")]
    [InlineData("{０}", "{０}")]
    public void Texts_from_tables_never_break_a_window(string text, string shown) => Assert.Equal(shown, Txt.Format(text, 5));

    private static void Items(Param.Item[] items, Param.Item[]? cards = null, Param.Supgrade[]? strengths = null) =>
        ItemData.InitData(items, [], strengths ?? [], cards ?? [], [], [], [], [], [], [], []);
}
