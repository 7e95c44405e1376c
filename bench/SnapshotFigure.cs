using messages.down;
using Protocol;

namespace Bench;

/// <summary>How long the log-in snapshot of a very rich player takes to read, beside inflating the same frame.</summary>
public sealed class SnapshotFigure : IMeasure
{
    private const int Rounds = 200;

    public IEnumerable<Figure> Measure()
    {
        var frame = BinaryCodec.PackAnswer(new ServerFrame(CMD.PlayGame, RichPlayer(), Status.OK, 0));
        var (read, inflate) = (double.MaxValue, double.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            // The quickest of many rounds is what the work itself takes, whatever else the machine does.
            read = Math.Min(read, Timing.Milliseconds(() => BinaryCodec.UnpackMsg(frame)));
            inflate = Math.Min(inflate, Timing.Milliseconds(() => Zlib.deCompressBytes(frame.AsMemory(3))));
        }
        yield return new Figure("log-in snapshot of a rich player, beside inflating it", read, "ms", read / inflate);
    }

    private static PlayGame RichPlayer() => new()
    {
        name = "温德雷克", server = "北海之星", money = 12_345_678_901, roleLevel = 90, openCities = Numbers(60), openGoods = Numbers(64),
        captainlist = Many(300, Captain),
        shiplist = Many(200, i => new ShipDetail
        {
            shipid = 1000 + i, id = i % 30 + 1, level = i % 90, exp = i * 977, expmax = 200_000, life = 5000 + i, lifemax = 9000, life2 = 9500, lifemax2 = 9900,
            attack = [300 + i, 400 + i], attack2 = [350 + i, 450 + i], defense = 200, defense2 = 220, aSpd = 90, aSpd2 = 95, volume = 600, volume2 = 650,
            speed = 120, speed2 = 130, hit = 12, dodge = 9, accu = 7, power = 4000 + i, power2 = 4400 + i, captain = i, staff = Numbers(3),
            captainDetail = Captain(i), cargo = new Cargo { goodsid = i % 64, num = 500 }, equipDetail = new EquipDetail { pao = Numbers(4), fan = Numbers(2) },
        }),
        itemlist = Many(1000, i => new UpdateItem
        {
            stockId = 5000 + i, itemsn = 2100 + i % 400, count = i % 99 + 1, shipid = i % 3 == 0 ? 1000 + i % 200 : 0,
            strength = i % 4 == 0 ? new Strength { slevel = i % 20, sprice = i * 100, sadd = i } : null,
        }),
    };

    private static CaptainInfo Captain(int i) => new()
    {
        captainid = i, id = i % 120 + 1, name = i % 5 == 0 ? "" : "船长" + i, resid = "captain_" + i % 120, sex = i % 2 + 1, quality = i % 7 + 1, level = i % 90,
        exp = i * 313, expmax = 90_000, kungfulist = Numbers(5), kungfulist2 = Numbers(2), lifeAdd = 400 + i, attackAdd = 60, defenseAdd = 40, aSpdAdd = 5, power = 900 + i,
        upgradeDetail = Many(5, level => new CaptainInfo.UpgradeDetail { level = level, detail = [new() { type = 1, add = 12 }, new() { type = 2, add = 3 }] }),
    };

    private static List<T> Many<T>(int count, Func<int, T> make) => Enumerable.Range(1, count).Select(make).ToList();
    private static List<int> Numbers(int count) => Many(count, i => i * 37);
}
