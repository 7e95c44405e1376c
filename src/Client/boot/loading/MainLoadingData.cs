namespace Client.boot.loading;

/// <summary>The ships of the loading screens, and what captains tell of them.</summary>
public static class MainLoadingData
{
    /// <summary>One sentence is one line. Guns, speed and hold from 0 to 1.</summary>
    public sealed record ShipData(int id, string name, string age, string intro, float guns, float speed, float hold);

    public static readonly IReadOnlyList<ShipData> shipList =
    [
        new(8, "卡瑞克商船", "商船 · 十五世纪", "高高的船楼，圆圆的船腹。它装得下一年的口粮，也装得下半个东方。第一批环绕世界的水手，就睡在它的甲板上。", .35f, .5f, .86f),
        new(10, "罗马战船", "战舰 · 公元前三世纪", "三层桨手随着鼓声，一齐把海水推向身后。船头的青铜撞角，比风更早抵达敌人。罗马人照着一艘搁浅的敌舰，学会了造它。", .3f, .7f, .28f),
        new(13, "大明福船", "宝船 · 十五世纪", "郑和的船队驶过时，像一座城在海上移动。帆骨是竹子，船舱隔成许多不透水的小间。它把瓷器带到非洲，把长颈鹿带回南京。", .55f, .6f, .96f),
        new(14, "大安宅船", "战舰 · 十六世纪", "日本的大名把城堡的天守搬到了船上。上百名桨手藏在厚木板后，弓箭奈何不得。有人给它包上铁皮，好让火箭也无处落脚。", .74f, .35f, .5f),
        new(15, "拉纳飞舟", "飞舟 · 一六七〇年", "一六七〇年，有位学者画下了这艘船。四个抽空的薄铜球，比空气还要轻。它从未建成，水手们却都发誓见过它。", .2f, .94f, .3f),
    ];

    /// <summary>On the way to the Caribbean and back.</summary>
    public static readonly IReadOnlyList<ShipData> caribShipList =
    [
        new(21, "飞翔的荷兰人", "传说", "船长发誓要绕过好望角，哪怕航行到末日。从那以后，它再也没有靠过岸。看见它的人会收起帆，悄悄数一数同伴。", .8f, .98f, .4f),
        new(29, "沧海神龙号", "传说", "渔民说，它是龙王的女儿借给人间的船。风暴来时，它的龙首会先睁开眼睛。跟着它的灯火走，总能找到回家的航道。", .95f, .9f, .7f),
    ];
}
