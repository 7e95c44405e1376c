using protobufdata;
using Tables;
using Tables.checks;

namespace Tests.data;

/// <summary>The tables as they stand pass their checks; each of these slips must not.</summary>
public sealed class TableChecksTest
{
    public static readonly TheoryData<string, Check, Action<Param>> Slips = new()
    {
        { "no item 4101", new ItemCheck(), tables => tables.item.RemoveAll(item => item.id == 4101) },
        { "exactly one item must have type 87", new ItemCheck(), tables => tables.item.First(item => item.type == 88).type = 87 },
        { "stands in another combo", new CaptainCheck(), tables => tables.captain_combo[0].captain.Add(tables.captain_combo[1].captain[0]) },
        { "must begin at 10", new CaptainCheck(), tables => tables.excite[1].num[0]++ },
        { "runs in a circle", new TaskCheck(), tables => tables.main_task.Last(task => task.campid == 0).next_id = 201 },
        { "nobody says why", new TaskCheck(), tables => tables.dialogset.RemoveAll(set => set.type == 10 && set.param[0] is 202 or 203) },
        { "too little for level 10", new TaskCheck(), tables => tables.main_task[13].honor = 10 },
        { "no port that is open by now sells", new TaskCheck(), tables => tables.main_task[0].param = [52] },
        { "fills in 1 values", new TaskCheck(), tables => tables.main_task[1].guide = "{0}{1}" },
        { "there is no button 77", new TextCheck(), tables => tables.dialog.First(line => line.btn != 0).btn = 77 },
        { "dialog 152 is never spoken", new TextCheck(), tables => tables.dialogset.ForEach(set => set.data.Remove(152)) },
        { "there is no voyage", new ContestCheck(), tables => tables.fuben.RemoveAll(voyage => voyage.id == 1) },
        { "42 must have campid 3", new IdCheck(), tables => tables.city.Find(city => city.id == 42)!.campid = 2 },
        { "taken by an earlier row", new IdCheck(), tables => tables.goods[1].id = tables.goods[0].id },
        { "must rise", new ContestCheck(), tables => tables.act4_damage_award.Reverse() },
    };

    [Theory]
    [MemberData(nameof(Slips))]
    public void A_slip_is_refused(string told, Check check, Action<Param> slip)
    {
        var written = new Written(Packing.Source);
        check.Run(written.Tables, written);
        Assert.Empty(written.Mistakes);

        slip(written.Tables);
        check.Run(written.Tables, written);
        Assert.Contains(written.Mistakes, mistake => mistake.What.Contains(told));
    }
}
