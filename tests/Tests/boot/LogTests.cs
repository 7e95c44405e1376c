using System.Text;
using Client.boot;
using Client.boot.log;
using Engine.device;
using Tests.framework;

namespace Tests.boot;

/// <summary>The log on disk, and what it does when something goes wrong.</summary>
public sealed class LogTests : ClientTest
{
    private static LogProxy log => Proxies.log;
    private string File => Path.Combine(PlayerFolder.Path, URLData.log);

    [Fact]
    public void Only_an_exception_troubles_the_player_but_an_error_is_kept_at_once()
    {
        EngineLog.Warning("a leak");
        Play(.2);
        Assert.False(System.IO.File.Exists(File));
        EngineLog.Error("a missing picture");
        Play(.2);
        Assert.Contains("a missing picture", System.IO.File.ReadAllText(File));
        Assert.Empty(Notices);

        for (var i = 0; i < 30; i++)
        {
            EngineLog.Failure(new InvalidOperationException("broken"));
            Frame();
        }
        Assert.Single(Notices);
    }

    [Theory]
    [InlineData("BEGIN_LOG", "a|b|c|d", "b\r?\n?|c|d")]
    [InlineData("\n", "a|b|c|d", "c|d")]
    public void Of_a_full_file_the_older_half_goes(string between, string sections, string left)
    {
        var filler = new string('-', 6000);
        System.IO.File.WriteAllText(File, string.Concat(sections.Split('|').Select(name => (between == "\n" ? "" : between) + name + filler + (between == "\n" ? between : ""))));
        log.AddToBody("new");
        log.Save();
        var kept = System.IO.File.ReadAllText(File);
        Assert.DoesNotContain("a" + filler, kept);
        foreach (var name in left.Split('|')) Assert.Contains(name[0] + filler, kept);
        Assert.Contains("更新期", kept);
        Assert.Contains("new", kept);
    }

    [Fact]
    public void A_file_that_can_t_be_written_troubles_nobody_and_loses_nothing()
    {
        Directory.CreateDirectory(File);
        EngineLog.Error("first");
        for (var i = 0; i < 300; i++) log.AddToBody(new string('x', 5000));
        Assert.Contains("first", log.GetMsgs());
        Assert.InRange(log.GetMsgs().Length, 2000, 300_000);
        Directory.Delete(File);
        log.Save();
        Assert.Contains("first", System.IO.File.ReadAllText(File, Encoding.UTF8));
    }

    private static IEnumerable<string> Notices =>
        Client.framework.Core.aniCanvas.gameObject.GetBelow<Engine.ui.Text>().Select(static text => text.Value).Where(static text => text == "内部错误");
}
