using protobufdata;
using Tables.texts;

namespace Tables.rules;

/// <summary>What players say when they show a captain worth showing, or a ship of the higher grades.</summary>
public sealed class ShareRule : Rule
{
    private const int Captain = 1, Ship = 2, PurpleStars = 4, FifthGrade = 5;

    public override string Table => "share";

    public override IEnumerable<object> Rows(Param tables) =>
    [
        .. tables.commando.Where(captain => captain.quality >= PurpleStars)
            .Select(captain => Say(Captain, captain.id, Phrase.Of($"猜猜谁上了我的船？{captain.name}。{captain.intro}"))),
        .. tables.ship.Where(ship => ship.grade >= FifthGrade)
            .Select(ship => Say(Ship, ship.id, Phrase.Of($"我的新船：{ship.name}。{ship.intro}"))),
    ];

    private static Param.Share Say(int type, int param, string words) => new() { id = type * 1000 + param, type = type, param = param, quote = words };
}
