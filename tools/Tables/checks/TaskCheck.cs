/*
 * Holds every task against a table of goal types and then plays each camp's main story from its
 * first row to its end. Goals says for each type what its parameters may name and how many values
 * its texts may use; CheckGoal applies this to every task. CheckStory follows next_id and carries
 * along the experience earned and the ports opened so far, so its steps depend on the order of the
 * chain. CheckBounties counts the offers at each level where one begins.
 */
using System.Text.RegularExpressions;
using protobufdata;
using Protocol.data;
using Tables.rules;

namespace Tables.checks;

/// <summary>Every goal can be reached and every text gets what it asks for; the story has no dead end.</summary>
public sealed partial class TaskCheck : Check
{
    /// <summary>What a goal of this type needs: the rows that its parameters name, and how many numbers its text may ask for.</summary>
    private sealed record Goal(int Texts, params Func<Param, int, bool>?[] Names);

    /// <summary>
    /// These delegates must stay above Goals, which copies them when the class is set up; below it
    /// they would still be null there, and null means that nothing is checked.
    /// </summary>
    private static readonly Func<Param, int, bool>
        Port = (tables, id) => tables.city.Exists(city => city.id == id && city.is_entry == 1),
        OnSale = (tables, id) => tables.gcity.Exists(port => Sells(port, id)),
        Built = (tables, id) => tables.ship.Exists(ship => ship.id == id) && tables.compose.Exists(recipe => recipe.id == id),
        Voyage = (tables, id) => tables.fuben.Exists(voyage => voyage.id == id),
        Stars = (_, stars) => stars is >= 1 and <= 7,
        Title = (tables, id) => tables.title.Exists(title => title.id == id);

    /// <summary>
    /// Stands for a parameter that may be any number: it counts toward the expected length but
    /// isn't looked up. Because the field has a type, new(2, Number) makes a list of one entry; a
    /// bare null would be taken for the list itself.
    /// </summary>
    private static readonly Func<Param, int, bool>? Number = null;

    private const int Sail = 1, Buy = 5, OneVoyage = 14, OneVoyageAgain = 15;

    /// <summary>The type of dialogset that speaks after a step, before the next.</summary>
    private const int HandedIn = 10;

    /// <summary>
    /// Type 8, for example, takes two parameters, a ship that can be built and any number, and its
    /// texts may use {0}, {1} and {2}.
    /// </summary>
    private static readonly Dictionary<int, Goal> Goals = new()
    {
        [1] = new(1, Port), [2] = new(0, Number, Number, Number), [3] = new(2, Number), [4] = new(0), [5] = new(2, OnSale), [6] = new(2, Number), [7] = new(2, Number),
        [8] = new(3, Built, Number), [9] = new(2, Number), [10] = new(2, Number), [11] = new(2, Number), [12] = new(2, Number), [13] = new(2, Number),
        [14] = new(3, Voyage, Number), [15] = new(3, Voyage, Number), [16] = new(0), [17] = new(2, Number), [18] = new(2, Number), [19] = new(2, Number),
        [20] = new(1, Stars), [21] = new(2, Number), [22] = new(1, Number, Number), [23] = new(1, Number), [24] = new(1, Number), [25] = new(2, Number),
        [26] = new(0), [28] = new(0), [29] = new(2, Number), [30] = new(2, Number), [31] = new(0),
        [101] = new(1, Title),
    };

    private static bool Sells(Param.Gcity port, int goods) => port.Goods.Contains(goods);

    /// <summary>
    /// Types 102 to 115 share one shape and aren't listed in Goals; 101 is found there. Any other
    /// unlisted type gives null, which CheckGoal reports.
    /// </summary>
    private static Goal? Of(int type) => Goals.GetValueOrDefault(type) ?? (type is > 101 and <= 115 ? new Goal(2, Number) : null);

    [GeneratedRegex(@"\{(\d)\}")]
    private static partial Regex Placeholder { get; }

    public override void Run(Param tables, Written written)
    {
        foreach (var task in tables.main_task.Concat(tables.daily_task).Concat(tables.reward_task).Concat(tables.achievement)) CheckGoal(task, tables, written);
        // The first row of a camp in table order is where its story starts, so the rows can't be
        // sorted freely. Tasks of camp 0 start no story.
        foreach (var start in tables.main_task.GroupBy(task => task.campid).Where(camp => camp.Key != 0).Select(camp => camp.First())) CheckStory(start, tables, written);
        var asked = tables.main_task.Concat(tables.daily_task).Concat(tables.reward_task).Concat(tables.achievement).Select(task => task.type).ToHashSet();
        foreach (var type in Enumerable.Range(101, 15).Where(type => !asked.Contains(type))) written.Report("main_task", $"no task of the Caribbean has type {type}");
        foreach (var sea in tables.reward_task.GroupBy(task => task.id < TaskRule.FirstOfCaribbean)) CheckBounties([.. sea], tables, written);
        foreach (var task in tables.daily_task.Where(task => task.item.Count > 1)) written.Report(task, "item", "the window has room for one thing beside experience, silver and VIP points");
        if (tables.daily_task.Count(task => task.type == 30) != 1) written.Report("daily_task", "one daily task must be done by sharing (type 30)");
    }

    /// <summary>Whoever holds as many as VIP allows finds another one to change to, whatever ports, goods and voyages are still closed.</summary>
    private static void CheckBounties(List<Param.Task> bounties, Param tables, Written written)
    {
        // One more than the highest number that VIP allows: if that is 5, a sixth must be there to
        // change to.
        var needed = tables.vip.Max(vip => vip.reward_max) + 1;
        var forAll = bounties.FindAll(task => task.type is not (Sail or Buy or OneVoyage or OneVoyageAgain));
        // Both ends of a bounty's range count: one for levels 10 to 19 is there at 10 and at 19,
        // but not at 20.
        foreach (var level in bounties.Select(task => task.require_level[0]).Distinct())
            if (forAll.Count(task => task.require_level[0] <= level && level <= task.require_level[1]) is var count && count < needed)
                written.Report("reward_task", $"at level {level}, {count} of them can be done by everybody; {needed} are needed");
    }

    private static void CheckGoal(Param.Task task, Param tables, Written written)
    {
        if (Of(task.type) is not { } goal) { written.Report(task, "type", $"no goal has type {task.type}"); return; }
        if (task.param.Count != goal.Names.Length) written.Report(task, "param", $"{goal.Names.Length} numbers are expected");
        // Zip ends with the shorter list, so a wrong number of parameters, reported above, does no
        // harm here. A null predicate gives null, which isn't false, and passes.
        foreach (var (named, id) in goal.Names.Zip(task.param).Where(pair => pair.First?.Invoke(tables, pair.Second) == false))
            written.Report(task, "param", $"{id} is nothing that a goal of type {task.type} can ask for");
        // Placeholders count from 0: with two values, {1} is fine and {2} is reported.
        foreach (var (column, text) in new[] { ("name", task.name), ("intro", task.intro), ("guide", task.guide) })
            if (Placeholder.Matches(text).Any(match => int.Parse(match.Groups[1].Value) >= goal.Texts)) written.Report(task, column, $"a goal of type {task.type} fills in {goal.Texts} values");
    }

    /// <summary>The chain ends, nobody forgets on the way what it is about, and newcomers, who learn nothing from trade yet, come out of the opening as captains.</summary>
    private static void CheckStory(Param.Task start, Param tables, Written written)
    {
        // Keeps the walk from going round forever, and its size is the number of steps that is
        // tested at the end.
        var seen = new HashSet<int>();
        var honor = 0;
        // Ports that wait for no step are open from the start; the walk adds the others.
        var open = tables.city.Where(port => port is { is_entry: 1, main_task: 0 }).Select(port => port.id).ToHashSet();
        var newbie = (int)tables.variable.First(setting => setting.name == "newbie_level").value;
        var wasSilent = false;
        // Adds up the honor of all rows up to and including the level. If the first three rows
        // hold 0, 100 and 250, level 3 takes 350.
        int HonorUpTo(int level) => tables.level.Where(row => row.level <= level).Sum(row => row.honor);
        // Find gives null when no task has the next id, which ends the walk, be it at the proper
        // end or at a broken link.
        for (var task = start; task != null; task = tables.main_task.Find(next => next.id == task.next_id))
        {
            if (!seen.Add(task.id)) { written.Report(task, "next_id", "the story runs in a circle"); return; }
            if (task.next_id != 0 && !tables.main_task.Exists(next => next.id == task.next_id)) written.Report(task, "next_id", $"there is no task {task.next_id}");
            // Honor holds what the earlier steps gave, not this one, since a captain must have the
            // level before taking it. Above newbie_level this isn't asked, as trade helps by then.
            if (task.require_level[0] <= newbie && honor < HonorUpTo(task.require_level[0])) written.Report(task, "require_level", $"captains come here with {honor} experience, too little for level {task.require_level[0]}");
            var isSilent = !tables.dialogset.Exists(set => set.type == HandedIn && set.param.Contains(task.id));
            // One silent step is allowed, two in a row are not. The first step has none before it,
            // so it can't be reported here.
            if (isSilent && wasSilent) written.Report(task, "id", "nobody says why the story goes on from here, nor from the step before");
            wasSilent = isSilent;
            // The chain may lead into tasks of another campid; their experience isn't counted.
            if (task.campid == start.campid) honor += task.honor;
            // The story opens the ports that it names, and those that wait for one of its steps (city.main_task).
            open.UnionWith(tables.city.Where(port => port.main_task == task.id || task.type == Sail && port.id == task.param[0]).Select(port => port.id));
            // Comes after the ports of this very step are added, so a step may open the port that
            // sells what it asks for.
            if (task.type == Buy && !tables.gcity.Exists(port => open.Contains(port.city) && Sells(port, task.param[0]))) written.Report(task, "param", "no port that is open by now sells these goods");
        }
        // The length and the experience of the opening are asked only of the other camps, not of
        // camp 3.
        if (start.campid == 3) return;
        if (seen.Count < 40) written.Report(start, "next_id", $"the story has {seen.Count} steps; 40 are expected");
        if (honor < HonorUpTo(newbie)) written.Report(start, "honor", $"the opening gives {honor} experience, too little for level {newbie}");
    }
}
