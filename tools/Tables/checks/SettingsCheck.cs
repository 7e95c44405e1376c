/*
 * Tests single settings and a few rows of fixed shape, each on its own, so the order of the tests
 * doesn't matter. List patterns check the number of parts in times and positions, and a missing
 * camp row fails like a malformed one.
 */
using protobufdata;
using Protocol.data;

namespace Tables.checks;

/// <summary>Settings whose value others calculate with.</summary>
public sealed class SettingsCheck : Check
{
    public override void Run(Param tables, Written written)
    {
        var settings = GameData.Settings(tables.variable);
        // A name that is missing from the table gives 0 here, so it is reported as well.
        foreach (var name in (string[])["tongbao_money", "hang_interval", "cost_time", "num_stock", "biz_max", "wuzi_max", "diao_spd", "annul_a", "hire_coef", "carib_governor_tax"])
            if (settings.GetValueOrDefault(name) <= 0) written.Report("variable", $"{name} must be above 0");
        // As a number, half past nine is 93000 and has only five digits, so it is refused.
        if (settings.GetValueOrDefault("zhengba_start") is < 100000 or > 235959) written.Report("variable", "zhengba_start is HHMMSS with an hour from 10");
        if (tables.yuanyang_open.Count != 2) written.Report("yuanyang_open", "the sea map shows two windows");
        foreach (var window in tables.yuanyang_open)
            if (window is not { starttime: [_, _, _], endtime: [_, _, _] }) written.Report(window, "starttime", "hour;minute;second");
        foreach (var camp in (int[])[1, 2, 3])
            if (tables.camp.FirstOrDefault(row => row.id == camp) is not { init_scene_pos: [_, _] }) written.Report("camp", $"camp {camp} has no place where its fleets enter");
        if (tables.road is not [{ length: > 0 }, ..]) written.Report("road", "there is no passage between the camps");
    }
}
