using System.Diagnostics;
using Client.boot;
using Gallery;

namespace Bench;

/// <summary>From the start of the game, with its harbour inside, to a sign-in screen that takes input.</summary>
public sealed class SignIn : IMeasure
{
    private const int Rounds = 5;
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(60);

    public IEnumerable<Figure> Measure()
    {
        var (bare, ours) = (double.MaxValue, double.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            bare = Math.Min(bare, Starts.Time("bare"));
            ours = Math.Min(ours, Time());
        }
        yield return new Figure("start to the sign-in, beside a bare first frame", ours, "ms", ours / bare) { Limit = Limit.Times(3) };
    }

    private static double Time()
    {
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        using var line = new GameLine();
        Directory.CreateDirectory(Path.Combine(folder, "Dravenholt"));
        File.WriteAllText(Path.Combine(folder, "Dravenholt", "settings.json"), $$"""{ "developer": { "port": {{line.Port}} } }""");

        var start = new ProcessStartInfo("dotnet", [Path.Combine(Apart.ProgramFolder, "Dravenholt.dll")]);
        start.Environment["XDG_DATA_HOME"] = folder;
        var began = Stopwatch.GetTimestamp();
        using var game = Process.Start(start)!;
        try
        {
            while (!line.Opens() && Stopwatch.GetElapsedTime(began) < Patience) Thread.Sleep(1);
            while (Stopwatch.GetElapsedTime(began) < Patience)
            {
                // Looking for the button takes the game's own time, so the clock is read before.
                var (isThere, time) = (line.Ask("scene") == SceneName.Signin, Stopwatch.GetElapsedTime(began));
                if (isThere && line.Ask("where 立即登入")!.StartsWith("at ")) return time.TotalMilliseconds;
                Thread.Sleep(1);
            }
            throw new TimeoutException("The sign-in didn't come.");
        }
        finally
        {
            game.Kill();
            game.WaitForExit();
            Directory.Delete(folder, recursive: true);
        }
    }
}
