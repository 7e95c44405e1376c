using Tables.texts;

namespace Tests.data;

public class EnglishTests
{
    /// <summary>Each fault names the file in assets where the line belongs.</summary>
    [Fact]
    public void Every_text_has_its_English_line_and_no_line_is_left_over() => Assert.Empty(English.Faults());
}
