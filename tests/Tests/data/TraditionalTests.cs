using System.Text;
using Protocol.texts;
using Tables;
using Tables.texts;

namespace Tests.data;

public class TraditionalTests
{
    [Theory]
    [InlineData("船长发誓要在海里找头发", "船長發誓要在海裡找頭髮")]
    [InlineData("只有一只鸡在后面吃面", "只有一隻雞在後面吃麵")]
    [InlineData("{0}后刷新“谷物”", "{0}後刷新「穀物」")]
    [InlineData("该船只能制造{0}艘，船只不够", "該船只能製造{0}艘，船隻不夠")]
    [InlineData("托比·范德林敲了一次钟，卷着海图", "托比·范德林敲了一次鐘，捲著海圖")]
    [InlineData("他赶快进舱，商船甲板上没人交换区号", "他趕快進艙，商船甲板上沒人交換區號")]
    [InlineData("此地不能使用，请先返回欧洲", "此地不能使用，請先返回歐洲")]
    [InlineData("你的宝物舱已满，请先返回欧洲", "你的寶物艙已滿，請先到加勒比的港口卸下")]
    public void The_word_decides_how_a_character_is_written(string simple, string traditional) => Assert.Equal(traditional, Traditional.Of(simple));

    [Fact]
    public void Nothing_simplified_is_left_in_tables_and_windows()
    {
        // Big5 has traditional characters only, so it tells which ones have no translation yet.
        Encoding.RegisterProvider(CodePagesEncodingProvider.Instance);
        var big5 = Encoding.GetEncoding(950, new EncoderReplacementFallback("\0"), DecoderFallback.ReplacementFallback);
        var tables = Directory.EnumerateFiles(Packing.Source, "*.tsv").SelectMany(File.ReadLines).Where(line => !line.StartsWith('#'));
        var texts = tables.Concat(ClientTexts.In(Path.Combine(Packing.Source, "../../src/Client")));
        var lacking = texts.Select(Traditional.Of).SelectMany(text => text).Where(letter => letter is >= '\u3400' and <= '\u9fff').Distinct().Where(letter => big5.GetBytes([letter])[0] == 0);
        Assert.Equal("", string.Concat(lacking));
    }
}
