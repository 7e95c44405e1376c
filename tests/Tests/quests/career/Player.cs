using Client.boot;
using Client.state;
using protobufdata;
using Protocol.codes;
using Protocol.data;
using Tests.voyage;

namespace Tests.quests.career;

/// <summary>
/// A sensible player, who reads what the client knows, does everything by taps, and is given nothing. Gold is only what play has earned.
/// </summary>
/// <param name="diary">Hears how things stand at the end of each step.</param>
public sealed partial class Player(Voyage game, Ledger ledger, News news, Action<string> diary)
{
    private readonly GameData tables = game.Get<GameData>();
    private DateTimeOffset morning = game.Time.GetUtcNow();
    private TimeSpan playedBefore;

    public int Day { get; private set; } = 1;

    private static down.PlayGame Me => Proxies.player.vo;
    private static int Power => Proxies.ship.GetPower();
    private static List<down.ShipDetail> Queue => Proxies.ship.GetMasterList();

    /// <summary>What no night may change.</summary>
    private static object Belongings => (Proxies.task.mainTask?.id, Me.roleLevel, Me.money, Me.titleId, Me.shiplist.Count, Me.captainlist.Count);

    private TimeSpan PlayedToday => game.Time.GetUtcNow() - morning;

    /// <summary>Makes an account and a captain, and follows Old Tom through the opening; in the north not in all that he says.</summary>
    public void Begins(int camp)
    {
        const string name = "isabel_vane", password = "amber-1670";
        Taps("login/btn0");
        Fills("reg/aTxt", name);
        Fills("reg/pTxt", password);
        Fills("reg/p1Txt", password);
        Taps("reg/btn0");
        game.Hastens("the account is there", () => game.Reads("statusTxt") == name).Plays(1);
        Taps("btnStart");
        game.Hastens("the captain can be made", () => game.CanTap("rollBtn")).Plays(1);
        Taps($"camp{camp}Btn", "RoleCreate/btn");
        game.ComesIn().Sees("醒醒");
        for (var novice = new Novice(game, treats: camp == CampType.CAMP_N); !Novice.IsThrough;) novice.Move();
        Settles();
    }

    /// <summary>Closes the program until nine in the morning.</summary>
    public void Sleeps()
    {
        var (before, power) = (Belongings, Power);
        ledger.Reads();
        playedBefore += PlayedToday;
        morning = morning.AddDays(1);
        game.StartsAgain(after: -PlayedToday);
        Day++;
        Taps("btnStart");
        game.ComesIn().Plays(1);
        Assert.Equal(before, Belongings);
        Assert.True(Power >= power, "Ships have forgotten overnight what they knew.");
        Settles();
    }

    private static int Has(int item) => Me.itemlist.Where(stack => stack.itemsn == item && stack.shipid == 0).Sum(static stack => stack.count);

    private static List<down.UpdateItem> Stored(Func<Param.Item, bool> isMeant) =>
        Me.itemlist.FindAll(stack => stack is { shipid: 0, data: { } item } && isMeant(item));

    private T LastTold<T>() => (T)game.Told.FindLast(static told => told.param is T)!.param;

    public override string ToString() =>
        $"Day {Day}, {(playedBefore + PlayedToday).TotalHours:0} hours played: step {Proxies.task.mainTask?.id}, level {Me.roleLevel}, power {Power}, "
        + $"{Me.money:N0} silver, {game.Gold} gold, {Me.openGoods.Count} goods, "
        + $"ships {string.Join(' ', Me.shiplist.CountBy(static ship => (ship.id, ship.level)).Select(static it => $"{it.Value}×{it.Key}"))}";
}
