/*
 * Turns fishing, opened chests, fights and won ladder fights into a source number, and lets Search
 * decide whether a find is sent. Search needs a timed run that is on this week, a lucky roll and a
 * prize row for that source. The window lists the same rows, so players see what each source can
 * bring.
 */
using Harbour.battle;
using Harbour.caribbean;
using Harbour.data;
using Harbour.mail;
using Harbour.world.passage;
using Protocol.data;

namespace Harbour.quests.activities.runs;

/// <summary>Now and then a deed brings a find on top, by letter.</summary>
public sealed class LostTreasures(Schedule schedule, ActivityTables tables, GameData data, Letters letters, Texts texts, Random chance)
    : IHears<Fished>, IHears<ChestOpened>, IHears<Fought>, IHears<LadderFought>
{
    private const int Fishing = 1, Hunting = 2, PassageFight = 3, Siege = 4, LadderVictory = 5;   // rows of "lost_type"

    public down.TimedYuanyangLostWatch TimedYuanyangLostWatch(Captain captain, up.TimedYuanyangLostWatch ask)
    {
        var run = schedule.Named(captain, isNewbie: false, ask.id, ActType.LostTreasure);
        return new()
        {
            id = run.Id, type = run.Type,
            awardlist = tables.PrizesOf(run).ConvertAll(static row => new down.TimedYuanyangLostWatch.AwardInfo { id = row.id, item = Prizes.Listed(row.item) }),
        };
    }

    public void Hear(Fished deed) => Search(deed.Captain, Fishing);

    public void Hear(ChestOpened deed) => Search(deed.Captain, Hunting);

    public void Hear(Fought deed)
    {
        // The siege is tested first, so it counts as one wherever it is fought. Other fights count
        // only in a passage.
        if (deed.Against == BattleKind.Siege) Search(deed.Captain, Siege);
        else if (Crossing.IsInPassage(deed.Captain)) Search(deed.Captain, PassageFight);
    }

    public void Hear(LadderFought deed)
    {
        if (deed.HasWon) Search(deed.Captain, LadderVictory);
    }

    private void Search(Captain captain, int source)
    {
        // The roll is 0 to 99: a value of 5 wins on 0 to 4, 0 never wins and 100 always does.
        if (schedule.Now(ActType.LostTreasure) is not { } run || chance.Next(100) >= run.Plan.value) return;
        // Here a prize's id is its source. A missing row or an empty list brings nothing, even
        // after a lucky roll.
        if (tables.PrizesOf(run).Find(row => row.id == source)?.item is not [_, ..] finds) return;
        letters.Send(captain, new Letter(0)
        {
            Title = run.Plan.name, Text = texts.Of("你在{0}时有了意外的收获，请在附件中查收。", data.lost_type.Find(source)?.name),
            Award = Award.Things([chance.OneOf(finds)]),
        });
    }
}
