using Harbour.battle;
using Harbour.data;
using messages.down;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.fleet;

/// <summary>Captains learn skills from books, raise them grade by grade, and give them up.</summary>
public sealed class Schooling(GameData tables, Battles battles) : IRoom
{
    public down.Study Study(Captain captain, up.Study ask)
    {
        var member = Pupil(captain, ask.captainid, ask.tab);
        if (captain.Depot.Stacks(ask.stocklist) is not [var (stack, _)]) throw new Refusal(Status.BadRequest);
        var book = tables.Thing(stack.itemsn)!;
        var guide = book.type == ItemType.typeKFBook ? tables.kungfu_guide.FirstOrDefault(guide => guide.kungfu.Contains(book.kungfuid)) : null;
        var learnt = SkillSlots.Learnt(member, ask.tab);
        if (guide is null || !SkillSlots.Fits(guide, ask.tab) || learnt.Exists(guide.kungfu.Contains)) throw new Refusal(Status.WrongBook);
        if (member.level < book.require_level) throw new Refusal(Status.CaptainTooLow);
        if (learnt.Count >= SkillSlots.Count(member)) throw new Refusal(Status.NoSkillSlot);

        captain.Depot.Take(book.id, book.require_kungfu);
        captain.Pay(Price.Silver(book.fee));
        ListOf(member, ask.tab).Add(book.kungfuid);
        captain.Did(new Studied(captain, member, book.kungfuid));
        return new() { updateCaptain = member };
    }

    public down.UpKungfu UpKungfu(Captain captain, up.UpKungfu ask)
    {
        var member = Pupil(captain, ask.captainid, ask.tab);
        var (skill, slot) = Known(member, ask.tab, ask.kungfuid);
        var next = tables.kungfu.Named(skill.next_id, Status.NoSkill);
        if (member.level < next.level) throw new Refusal(Status.CaptainTooLow);

        captain.Depot.Spend(skill.book, ask.stocklist);
        captain.Pay(Price.Silver(skill.fee));
        ListOf(member, ask.tab)[slot] = next.id;
        return new() { updateCaptain = member };
    }

    public down.Annul Annul(Captain captain, up.Annul ask)
    {
        var member = Pupil(captain, ask.captainid, ask.tab);
        var (skill, slot) = Known(member, ask.tab, ask.kungfuid);
        if (SkillSlots.Refund(skill, tables.kungfu, tables.Thing, GameData.Settings(tables.variable)["annul_a"]) is { } books)
        {
            captain.Depot.MustHaveRoomFor([books]);
            captain.Grant(Award.Things([books]));
        }
        ListOf(member, ask.tab).RemoveAt(slot);
        return new() { updateCaptain = member };
    }

    private CaptainInfo Pupil(Captain captain, int captainid, int tab)
    {
        battles.RefuseIfFighting(captain);
        return tab is SkillSlots.MainTab or SkillSlots.ViceTab ? captain.Crew.Member(captainid) : throw new Refusal(Status.BadRequest);
    }

    /// <summary>Searched from the end: the list's first skill has no slot, and may stand in one as well.</summary>
    private (Param.Kungfu Skill, int Slot) Known(CaptainInfo member, int tab, int id) =>
        SkillSlots.Learnt(member, tab).Contains(id) ? (tables.kungfu.Named(id, Status.NoSkill), ListOf(member, tab).LastIndexOf(id)) : throw new Refusal(Status.NoSkill);

    private static List<int> ListOf(CaptainInfo member, int tab) => tab == SkillSlots.MainTab ? member.kungfulist : member.kungfulist2;
}
