using protobufdata;

namespace Tables.checks;

/// <summary>Captains can be hired, taught, promoted and put together.</summary>
public sealed class CaptainCheck : Check
{
    private const int Legend = 3, TrueLegend = 4, Immortal = 5, Player = 0;

    // Battles show something of their own for these kinds; others show the name.
    private static readonly int[] Staged = [3, 6, 9, 10, 23, 24, 25, 26, 27];

    public override void Run(Param tables, Written written)
    {
        var skills = tables.kungfu.ToDictionary(skill => skill.id);
        foreach (var captain in tables.commando)
        {
            if (captain.id == Player) written.Report(captain, "id", "0 is the player's own captain");
            foreach (var skill in captain.kungfulist.Where(skill => !skills.ContainsKey(skill))) written.Report(captain, "kungfulist", $"there is no skill {skill}");
            for (var step = captain.capacity == Legend ? TrueLegend : Legend; step <= Immortal; step++)
                if (!tables.upcapacity.Exists(up => up.captainsn == captain.id && up.up_capacity == step)) written.Report(captain, "capacity", $"upcapacity lacks step {step}");
        }
        foreach (var (tab, shown) in new (string, Func<Param.Commando, bool>)[] { ("传奇船长", c => c is { quality: 5, capacity: Legend }), ("五星船长", c => c is { quality: 5, capacity: 0 }), ("四星船长", c => c.quality == 4) })
            if (!tables.commando.Any(shown)) written.Report("commando", $"nobody stands on the tab {tab} of the catalogue");

        foreach (var type in Staged.Where(type => tables.kungfu.All(skill => skill.type != type))) written.Report("kungfu", $"no skill is of type {type}");
        foreach (var skill in tables.kungfu.Where(skill => skill.next_id != 0 && !skills.ContainsKey(skill.next_id))) written.Report(skill, "next_id", $"there is no skill {skill.next_id}");
        foreach (var skill in tables.kungfu_guide.Where(guide => !tables.item.Exists(book => book.type == 31 && guide.kungfu.Contains(book.kungfuid))))
            written.Report(skill, "id", $"no book teaches {skill.name}");

        CheckCombos(tables, written);
        Ranges.Check(tables.excite, row => row.num, "num", written);
        for (var stars = 1; stars <= 7; stars++)
            if (!tables.upstar.Exists(up => up.quality == stars)) written.Report("upstar", $"quality {stars} is missing");
    }

    private static void CheckCombos(Param tables, Written written)
    {
        var taken = new HashSet<int>();
        foreach (var combo in tables.captain_combo)
            foreach (var member in combo.captain)
            {
                if (member != Player && !tables.commando.Exists(captain => captain.id == member)) written.Report(combo, "captain", $"there is no captain {member}");
                if (!taken.Add(member)) written.Report(combo, "captain", $"{member} stands in another combo; a ship shows one for each captain");
            }
    }
}
