using Client.framework;
using protobufdata;
using Protocol;

namespace Tests.framework;

public sealed class XFileTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("xfile").FullName;
    private string Data => Path.Combine(folder, "data00");

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void What_is_saved_comes_back_and_replaces_what_was_there()
    {
        Assert.Null(XFile.GetProtubfFile<LocalData>(Data));
        XFile.SaveProtubfFile(Data, new LocalData { data1 = [.. Enumerable.Range(0, 1000)] });
        XFile.SaveProtubfFile(Data, new LocalData { data1 = [1, 0, 70] });
        Assert.Equal(0x78, File.ReadAllBytes(Data)[0]);
        Assert.Equal([1, 0, 70], XFile.GetProtubfFile<LocalData>(Data)!.data1);
        Assert.Equal([Data], Directory.GetFiles(folder));
        if (!OperatingSystem.IsWindows()) Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, File.GetUnixFileMode(Data));
    }

    [Fact]
    public void An_empty_record_is_a_whole_file_too()
    {
        XFile.SaveProtubfFile(Data, new LocalData());
        Assert.Equal(0x78, File.ReadAllBytes(Data)[0]);
        Assert.Empty(XFile.GetProtubfFile<LocalData>(Data)!.data1);
    }

    [Fact]
    public void A_record_that_can_not_be_written_leaves_the_old_file_whole()
    {
        XFile.SaveProtubfFile(Data, new LocalData { data1 = [5] });
        Assert.ThrowsAny<Exception>(() => XFile.SaveProtubfFile(Data, new object()));
        Assert.Equal([5], XFile.GetProtubfFile<LocalData>(Data)!.data1);
    }

    [Fact]
    public void A_disk_that_takes_nothing_stops_nobody()
    {
        XFile.SaveProtubfFile(Data, new LocalData { data1 = [5] });
        Directory.CreateDirectory(Data + ".new");
        XFile.SaveProtubfFile(Data, new LocalData { data1 = [6] });
        Assert.Equal([5], XFile.GetProtubfFile<LocalData>(Data)!.data1);
    }

    [Fact]
    public void Old_files_without_compression_are_read()
    {
        File.WriteAllBytes(Data, Records.Encode(new LocalData { data1 = [5, 6] }));
        Assert.Equal([5, 6], XFile.GetProtubfFile<LocalData>(Data)!.data1);
    }

    [Theory]
    [InlineData(0.5)]    // cut off
    [InlineData(0)]      // overwritten
    public void A_damaged_file_is_set_aside_and_counts_as_missing(double kept)
    {
        XFile.SaveProtubfFile(Data, new LocalData { data1 = [.. Enumerable.Range(0, 1000)] });
        var whole = File.ReadAllBytes(Data);
        File.WriteAllBytes(Data, kept > 0 ? whole[..(int)(whole.Length * kept)] : "<html>not a record</html>"u8.ToArray());

        Assert.Null(XFile.GetProtubfFile<LocalData>(Data));
        Assert.Equal([Data + ".bad"], Directory.GetFiles(folder));
    }
}
