using System.Diagnostics;

namespace Tests.desktop;

public sealed class VirtualScreenTests
{
    [Fact]
    public void It_ends_with_a_program_that_was_killed()
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Gallery.dll"), "drawing", "--shot", "/dev/null"]);
        foreach (var screen in (string[])["DISPLAY", "WAYLAND_DISPLAY"]) start.Environment.Remove(screen);
        var mark = start.Environment["STARTED_BY"] = $"{Guid.NewGuid()}";   // its screen has it, too
        using var gallery = Process.Start(start)!;

        Process? server = null;
        while ((server = Process.GetProcessesByName("Xvfb").FirstOrDefault(IsMarked)) is null) Assert.False(gallery.WaitForExit(20), "It has found another screen.");
        gallery.Kill();
        Assert.True(server.WaitForExit(TimeSpan.FromMinutes(2)), "The screen stays.");

        bool IsMarked(Process it)
        {
            try { return File.ReadAllText($"/proc/{it.Id}/environ").Contains(mark); }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return false; }   // it has just ended, or is another user's
        }
    }
}
