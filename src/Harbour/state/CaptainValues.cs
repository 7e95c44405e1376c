using messages.down;
using Protocol.data;
using Protocol.rules;

namespace Harbour.state;

/// <summary>What a captain adds to a ship: what the template brings, and what the levels in the captain's history have given.</summary>
public sealed class CaptainValues(GameData tables)
{
    /// <summary>Everybody's first skill. It takes no slot.</summary>
    public const int Broadside = 101;

    private const int Life = 1, Attack = 2, Defense = 3, FiringSpeed = 4;   // the types of a gain
    private const int ViceTab = 2;

    /// <summary>What one draw gives, by its type.</summary>
    private static readonly int[] Draw = [0, 15, 6, 3, 3];

    /// <summary>The player's own captain has no template.</summary>
    private static readonly Stats Self = new(60, 12, 12, 6, 6);

    /// <summary>A captain of level 1, ashore. The name stays empty: clients then show the template's, in its colour.</summary>
    public CaptainInfo Hire(int template, int captainid)
    {
        var row = tables.commando.Find(template)!;
        var captain = new CaptainInfo
        {
            captainid = captainid, id = template, resid = row.resid, sex = row.sex, quality = row.quality, capacity = row.capacity,
            level = 1, kungfulist = [Broadside],
        };
        foreach (var skill in row.kungfulist)
            (tables.kungfu_guide.Any(guide => guide.tab == ViceTab && guide.kungfu.Contains(skill)) ? captain.kungfulist2 : captain.kungfulist).Add(skill);
        Refresh(captain, new PlayGame());
        return captain;
    }

    /// <summary>One level more, with a draw for each star, written into the history. <see cref="Refresh"/> adds it to the values.</summary>
    /// <param name="only">The type (1 to 4) that an excitation puts all draws into; 0: by chance.</param>
    public static CaptainInfo.UpgradeDetail Rise(CaptainInfo captain, Random chance, int only = 0)
    {
        var gained = new CaptainInfo.UpgradeDetail { level = ++captain.level, detail = Draws(captain.quality, chance, only) };
        captain.upgradeDetail.Add(gained);
        return gained;
    }

    /// <summary>Many levels as one entry of the history, for captains whose history nobody reads.</summary>
    internal static void Leap(CaptainInfo captain, int level, Random chance)
    {
        captain.upgradeDetail.Add(new() { level = level, detail = Draws(captain.quality * (level - captain.level), chance, 0) });
        captain.level = level;
    }

    /// <summary>To be called whenever history, promotion or the owner's title has changed; the captain's ship comes next.</summary>
    public void Refresh(CaptainInfo captain, PlayGame owner)
    {
        var row = tables.commando.Find(captain.id);
        var born = row == null ? Self : new Stats(row.life_add, row.attack_add, row.attack_add, row.defense_add, row.a_spd_add);
        var promotion = row?.capacity == captain.capacity ? null
            : tables.upcapacity.FirstOrDefault(step => step.captainsn == captain.id && step.up_capacity == captain.capacity);
        // A title is the player's own: its answer has room for one captain.
        var title = captain.capacity == CapacityType.MASTER ? tables.title.Find(owner.titleId)?.captain_add ?? 0 : 0;

        var gained = new int[Draw.Length];
        foreach (var gain in captain.upgradeDetail.SelectMany(static level => level.detail)) gained[gain.type] += gain.add;
        int Value(int own, int type, int? percent) => (own + gained[type]) * (100 + (percent ?? 0) + title) / 100;

        captain.lifeAdd = Value(born.Life, Life, promotion?.life_add);
        captain.attackAdd = Value(born.Low, Attack, promotion?.attack_add);
        captain.defenseAdd = Value(born.Defense, Defense, promotion?.defense_add);
        captain.aSpdAdd = Value(born.ASpd, FiringSpeed, promotion?.a_spd_add);
        captain.power = ShipValues.Power(captain.lifeAdd, [captain.attackAdd, captain.attackAdd], captain.defenseAdd, captain.aSpdAdd);
        captain.expmax = tables.level.Find(captain.level + 1)?.captain_exp ?? 0;
    }

    private static List<CaptainInfo.UpgradeData> Draws(int count, Random chance, int only)
    {
        var drawn = new int[Draw.Length];
        for (var i = 0; i < count; i++) drawn[only == 0 ? chance.Next(Life, FiringSpeed + 1) : only]++;
        return [.. from type in Enumerable.Range(Life, FiringSpeed) where drawn[type] > 0 select new CaptainInfo.UpgradeData { type = type, add = drawn[type] * Draw[type] }];
    }
}
