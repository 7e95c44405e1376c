using protobufdata;

namespace Tables.checks;

/// <summary>Voyages, titles, ladders, bosses and the days of the week have what their windows show.</summary>
public sealed class ContestCheck : Check
{
    private static readonly int[] WeeklyKinds = [1, 3, 11], TitleTasks = [1, 2, 3, 4, 5, 6];

    public override void Run(Param tables, Written written)
    {
        CheckVoyages(tables, written);
        CheckCaribbean(tables, written);
        CheckCards(tables, written);

        for (var day = 1; day <= 7; day++)
            foreach (var kind in WeeklyKinds.Where(kind => !tables.activity.Exists(act => act.weekday == day && act.type == kind))) written.Report("activity", $"day {day} has nothing of type {kind}");
        for (var day = 1; day <= 7; day++)
            if (tables.sign.All(award => award.id != day)) written.Report("sign", $"day {day} is missing");
        foreach (var vip in tables.vip.Index().Where(vip => vip.Item.level != vip.Index)) written.Report(vip.Item, "level", $"{vip.Index} is expected");
    }

    private static void CheckVoyages(Param tables, Written written)
    {
        foreach (var voyage in tables.fuben)
        {
            if (voyage.tab != 0 && tables.fuben_tab.All(tab => tab.id != voyage.tab)) written.Report(voyage, "tab", $"there is no tab {voyage.tab}");
            if (voyage.unlock is { } before && tables.fuben.All(other => other.id != before.id)) written.Report(voyage, "unlock", $"there is no voyage {before.id}");
            foreach (var drop in voyage.lost.Where(drop => tables.item.All(item => item.id != drop.id))) written.Report(voyage, "lost", $"there is no item {drop.id}");
            foreach (var boss in voyage.boss.Concat(voyage.pass_boss))
            {
                if (tables.name.All(name => name.id != boss.id)) written.Report(voyage, "boss", $"there is no name {boss.id}");
                if (boss.x <= 0 || boss.x >= voyage.length) written.Report(voyage, "boss", $"{boss.x} lies beyond the route");
            }
        }
    }

    private static void CheckCaribbean(Param tables, Written written)
    {
        if (tables.title.Count != 5) written.Report("title", "the window turns five pages");
        foreach (var title in tables.title)
        {
            foreach (var task in title.param.Where(task => tables.title_task.All(row => row.id != task))) written.Report(title, "param", $"there is no title_task {task}");
            if (tables.formula_badge.All(badge => badge.id != title.badge)) written.Report(title, "badge", $"there is no badge {title.badge}");
        }
        foreach (var type in TitleTasks.Where(type => tables.title_task.All(task => task.type != type))) written.Report("title_task", $"no task is of type {type}");

        Ranges.Check(tables.tt_point, rank => rank.point, "point", written);
        Ranges.Check(tables.tt_diamond, band => band.rank, "rank", written);
        foreach (var (level, next) in tables.act4_damage_award.Zip(tables.act4_damage_award.Skip(1)))
            if (next.damage <= level.damage || next.id != level.id + 1) written.Report(next, "damage", "damage and id must rise");
        if (tables.act4_damage_award is not [{ id: 0, damage: 0 }, ..]) written.Report("act4_damage_award", "the first row is 0: no level yet");

        foreach (var port in tables.city.Where(city => city is { campid: 3, is_entry: 1 } && tables.yuanyang_compete.All(contest => contest.id != city.id))) written.Report(port, "id", $"{port.name} has no contest (yuanyang_compete)");
        for (var place = 1; place <= 5; place++)
            if (tables.compete_cost.All(cost => cost.id != place)) written.Report("compete_cost", $"place {place} is missing");
        if (tables.diaobao is not [{ b: [_, var right], n: [_, var width] } fishing] || right + width > fishing.af) written.Report("diaobao", "one row whose zone fits on the track");
        if (tables.yuanyang_activity is not [{ id: 1 }, ..]) written.Report("yuanyang_activity", "the first row is the world boss, 1");
    }

    private static void CheckCards(Param tables, Written written)
    {
        var cards = tables.card.ToDictionary(card => card.id);
        foreach (var goods in tables.goods.Where(goods => goods.unlock_formula != 0 && tables.formula.All(formula => formula.id != goods.unlock_formula)))
            written.Report(goods, "unlock_formula", $"there is no formula {goods.unlock_formula}");
        foreach (var formula in tables.formula)
        {
            if (cards.GetValueOrDefault(formula.product)?.value != formula.id) written.Report(formula, "product", "a card of the goods that it unlocks is expected");
            if (formula.material.Count != 4) written.Report(formula, "material", "the window has four slots");
            if (formula.material.Any(card => cards.GetValueOrDefault(card.itemsn) is not { level: 100, quality: >= 4 })) written.Report(formula, "material", "purple or better cards of level 100 are expected");
        }
        foreach (var recipe in tables.formula_material.Where(recipe => recipe.material.Count != 3)) written.Report(recipe, "material", "the window has three slots");
        foreach (var quality in cards.Values.Where(card => card.type == 70).Select(card => card.quality).Distinct().Where(quality => tables.card_cost.All(cost => cost.quality != quality)))
            written.Report("card_cost", $"quality {quality} is missing");
        if (tables.cardbag.Count != 6) written.Report("cardbag", "three bags for Europe and three for the Caribbean are expected");
    }
}
