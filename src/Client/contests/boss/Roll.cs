namespace Client.contests.boss;

/// <summary>The names that a draw runs through: each attacker once for each chance.</summary>
public static class Roll
{
    /// <summary>More than a draw can have, which gives one for each percent.</summary>
    private const int MostChances = 1000;

    /// <summary>Turned until the winner stands at that place. A roll that is too short for it goes round more than once. Empty: nobody has won yet.</summary>
    public static List<down.Act4BossDrawInfo> Of(down.Act4BossDrawAni draw, int winnersPlace)
    {
        if (!IsDrawn(draw)) return [];
        List<down.Act4BossDrawInfo> roll = [.. draw.ranklist.SelectMany(static one => Enumerable.Repeat(one, Math.Clamp(one.num, 0, MostChances)))];
        if (!roll.Exists(one => one.roleid == draw.winRoleid)) return roll;
        while (roll.Count <= winnersPlace) roll = [.. roll, .. roll];
        while (roll[winnersPlace].roleid != draw.winRoleid) roll = [roll[^1], .. roll[..^1]];
        return roll;
    }

    public static string NameOf(down.Act4BossDrawInfo attacker) => DisStyle.GetRoleName(attacker.rolename, attacker.server, true, attacker.titleId);

    public static bool IsDrawn(down.Act4BossDrawAni draw) => draw.winRoleid != "";

    /// <summary>Null: nobody has won it yet, or the tables don't know it.</summary>
    public static down.UpdateItem? PrizeOf(down.Act4BossDrawAni draw) =>
        IsDrawn(draw) && YuanyangData.GetAwardItem(draw.drawId)?.item is [var prize, ..] ? new() { itemsn = prize.itemsn } : null;
}
