using Client.data;
using protobufdata;

namespace Tests.ui;

/// <summary>A few rows of the game's tables, enough for widgets.</summary>
internal static class Samples
{
    public const int Cannon = 101, Sail = 102, Wine = 70101, Book = 3101;

    public static down.UpdateItem Stack(int itemsn, int count = 1, int strength = 0, int shipid = 0) => new()
    {
        itemsn = itemsn, count = count, shipid = shipid,
        strength = strength > 0 ? new() { slevel = strength, sadd = 12, sprice = 50 } : null,
    };

    public static readonly Param.Goods Amber = new() { id = 1, name = "琥珀", resid = "goods_amber", quality = 4, intro = "北海的金子" };

    public static readonly Param.Kungfu Broadside = new()
    {
        id = 11, name = "齐射", quality = 2, intro = "一起开火", next_id = 12, fee = 25_000, book = [new() { itemsn = Book, count = 3 }],
    };

    public static void Fill()
    {
        ItemData.InitData(
            [
                new() { id = Cannon, name = "赤铜炮", quality = 5, type = 2, price = 150, attack_add = [20, 30], hit_add = 4, accu_add = 9, require_level = 30, is_robbed = true, resid = "item_cannon" },
                new() { id = Sail, name = "赤铜帆", quality = 5, type = 10, price = 80, speed_add = 7, resid = "item_sail" },
                new() { id = Book, name = "齐射教本", quality = 3, type = 31, resid = "item_book" },
            ],
            [], [],
            [new() { id = Wine, name = "葡萄酒卡", quality = 2, type = 70, level = 5, resid = "goods_wine" }],
            [new() { id = 2, name = "火炮" }, new() { id = 10, name = "船帆" }, new() { id = 31, name = "技能书" }], [], [], [], [],
            [new() { id = 1, name = "赤铜", intro = "沉稳有力", equipment = [Cannon, Sail], effect = [new() { x = 1, effect = 1 }, new() { x = 2, effect = 3 }] }],
            [
                new() { id = 1, type = 1, param = [new() { name = "attack", value = 5 }, new() { name = "defense", value = 3 }] },
                new() { id = 3, type = 3, param = [new() { name = "attack", value = 10 }] },
            ]);
        SkillData.InitData([Broadside, new() { id = 12, name = "齐射", quality = 3, level = 20, intro = "更快开火" }], [], []);
        TextData.InitData([new() { id = TextData.MONEY, text = "银币能买到一切" }]);
        CaptainData.InitData([new() { id = 5, name = "汉斯", quality = 4 }], [], [], [new() { id = 1, captainsn = 5, up_capacity = 3, up_name = "传奇汉斯" }], [], []);
        YuanyangData.InitData([], [], [], [], [new() { id = 7, abbr = "[总督]", quality = 6 }], [], [], [], [], [], [], [], [], [], [], [], []);
    }
}
