using System.Reflection;
using Client.data;
using protobufdata;
using Protocol.data;
using Tables;
using Tests.engine;
using Tests.harbour;

namespace Tests.data;

public class WorldTests : EngineTest
{
    [Fact]
    public void The_world_can_be_played() => Assert.Empty(Packing.Check(Packing.Source).Mistakes);

    [Theory]
    [InlineData("gcity", "\n2\t15\t", "\n2\t99\t", "there is no good 99")]
    [InlineData("city", "\t69;77\t", "\t69;79\t", "steps from the entry of its sea, not 10")]
    [InlineData("city", "\t69;77\t", "\t60;77\t", "can't be reached")]
    [InlineData("ship", "柯克船\t1\t", "柯克船\t9\t", "is none of a lower grade")]
    [InlineData("variable", "tongbao_money\t1000", "tongbao_money\tmany", "“many”")]
    public void A_world_that_cannot_be_played_is_refused_with_the_place_of_the_fault(string table, string written, string wrong, string fault)
    {
        var mistakes = TestWorld.CheckWith(table, text => text.Replace(written, wrong));
        Assert.Contains(mistakes, mistake => mistake.File.EndsWith(table + ".tsv") && mistake.Line > 1 && mistake.What.Contains(fault));
    }

    [Fact]
    public void Every_setting_that_the_client_asks_for_is_there()
    {
        VariableData.InitData(TestTables.Real.variable);
        foreach (var setting in typeof(VariableData).GetMethods(BindingFlags.Public | BindingFlags.Static).Where(method => !method.IsSpecialName && method.GetParameters().Length == 0))
            Assert.NotNull(setting.Invoke(null, []));
    }

    [Fact]
    public void The_client_reads_what_the_packer_writes()
    {
        var loader = new DataProxy();
        loader.DeCompress(TestWorld.Packed("datacht"));
        loader.DeCompressBadWord(TestWorld.Packed("badwords"));
        Assert.Equal("不來梅", CityData.GetFirstCity(1)!.name);
        Assert.Equal("黎明女王號", ShipData.GetShipById(ShipData.CARRIB_BOSS)!.name);
        Assert.NotEmpty(WordsData.badwords);
    }

    [Theory]
    [InlineData(0)]             // empty
    [InlineData(1000)]          // cut short
    [InlineData(-1)]            // only the checksum is missing
    [InlineData(null)]          // altered
    public void A_broken_file_is_named_and_changes_nothing(int? length)
    {
        CityData.InitData([new() { id = 2, name = "before" }], [], [], [], []);
        var file = TestWorld.Packed("datacht");
        if (length == null) file[file.Length / 2] ^= 1;
        else file = length < 0 ? file[..^4] : file[..length.Value];
        var fault = Assert.Throws<DataFileException>(() => new DataProxy().DeCompress(file));
        Assert.Contains("data", fault.Message);
        Assert.Equal("before", CityData.GetCityById(2)!.name);
    }

    [Fact]
    public void Written_cells_say_what_they_mean()
    {
        var file = Path.GetTempFileName();
        File.WriteAllText(file, "# a comment\nid\tname\tattack_add\titem\toverlap\n7\ta\\nb\\\\c\t3;5\t101:5;102:3\t1\n8\n");
        try
        {
            var rows = TableText.Read<Param.Item>(file);
            Assert.Equal("a\nb\\c", rows[0].name);
            Assert.Equal([3, 5], rows[0].attack_add);
            Assert.Equal([(101, 5), (102, 3)], rows[0].item.Select(thing => (thing.itemsn, thing.count)));
            Assert.True(rows[0].overlap);
            Assert.Equal("", rows[1].name);
        }
        finally { File.Delete(file); }
    }
}
