using protobufdata;
using Tables.texts;

namespace Tables.rules;

/// <summary>A card for each of seven levels of all goods, and the promotion cards of all captains.</summary>
public sealed class CardRule : Rule
{
    public static readonly int[] Levels = [1, 2, 5, 10, 20, 50, 100];

    /// <summary>Gold for a legend's card.</summary>
    public const int PriceOfALegends = 40;

    /// <summary>
    /// Silver for each level of a golden card, which no formula takes, and of one at the top, which is made of three others. The fees
    /// on the way there come to a little more.
    /// </summary>
    private const int PriceOfGolden = 3500, PriceAtTop = 8200;

    private const int GoodsCard = 70, PromotionCard = 81, Legend = 3, Golden = 6;

    public override string Table => "card";

    /// <summary>Step 0 is level 1, step 6 is level 100.</summary>
    public static int Goods(int goods, int step) => 70000 + step * 100 + goods;

    /// <summary>Orange cards (5) make a legend, golden ones (6) a true legend.</summary>
    public static int Promotion(int captain, int quality) => 810000 + captain * 10 + quality;

    public override IEnumerable<object> Rows(Param tables)
    {
        var asked = tables.formula.SelectMany(static formula => formula.material).Select(static card => card.itemsn).ToHashSet();
        foreach (var goods in tables.goods)
            for (var step = 0; step < Levels.Length; step++)
            {
                var quality = Math.Clamp(goods.quality + 1, 2, Golden);    // synthesis knows cards from green to gold
                yield return new Param.Item
                {
                    id = Goods(goods.id, step),
                    name = Phrase.Of($"{goods.name}卡"),
                    resid = goods.resid,
                    quality = quality,
                    type = GoodsCard,
                    level = Levels[step],
                    value = goods.id,
                    overlap = true,
                    price = quality != Golden ? 0 : Levels[step] * (step + 1 < Levels.Length ? PriceOfGolden : PriceAtTop),
                    is_recycle = quality == Golden,
                    intro = quality == Golden ? Phrase.Of($"{goods.intro}\n收藏家肯出高价，可以在仓库里卖掉。")
                        : step + 1 < Levels.Length ? Phrase.Of($"{goods.intro}\n三张同种货物卡可以合成更高的等级。")
                        : asked.Contains(Goods(goods.id, step)) ? Phrase.Of($"{goods.intro}\n满级的货物卡，可以用来解锁珍贵货物。")
                        : Phrase.Of($"{goods.intro}\n三张同种的满级货物卡可以合成更高的品质。"),
                };
            }

        foreach (var captain in tables.commando)
            foreach (var quality in captain.capacity == Legend ? new[] { 6 } : [5, 6])
                yield return new Param.Item
                {
                    id = Promotion(captain.id, quality),
                    name = quality == 5 ? Phrase.Of($"{new Phrase.FirstName(captain.name)}的传奇卡") : Phrase.Of($"{new Phrase.FirstName(captain.name)}的真·传奇卡"),
                    resid = captain.resid,
                    quality = quality,
                    type = PromotionCard,
                    value = captain.id,
                    overlap = true,
                    price_tongbao = quality == 5 ? PriceOfALegends : 0,
                    intro = quality == 5
                        ? Phrase.Of($"画上的人是{captain.name}。集齐十张或更多，就能在加勒比授勋，升为传奇船长。寻宝和钓宝时都找得到。")
                        : Phrase.Of($"画上的人是{captain.name}。集齐十张或更多，就能在加勒比授勋，升为真·传奇船长。寻宝和钓宝时偶尔有，九张传奇卡也能合成一张。"),
                };
    }
}
