using Engine.layouts;
using Tests.framework;

namespace Tests.ui;

public sealed class AllLayoutsTests : ClientTest
{
    [Fact]
    public void Every_layout_stands_and_says_only_what_the_engine_knows()
    {
        var faults = string.Join("\n", Layouts.Names.SelectMany(Layouts.Check).Select(static fault => fault.Message));
        Assert.True(faults.Length == 0, faults);
    }
}
