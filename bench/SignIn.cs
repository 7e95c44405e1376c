using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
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
        var port = Loopback.FreePort();
        Directory.CreateDirectory(Path.Combine(folder, "Dravenholt"));
        File.WriteAllText(Path.Combine(folder, "Dravenholt", "settings.json"), $$"""{ "developer": { "port": {{port}} } }""");

        var start = new ProcessStartInfo("dotnet", [Path.Combine(Apart.ProgramFolder, "Dravenholt.dll")]);
        start.Environment["XDG_DATA_HOME"] = folder;
        var began = Stopwatch.GetTimestamp();
        using var game = Process.Start(start)!;
        try
        {
            using var lookout = Connect(port, began);
            using var answers = new StreamReader(lookout.GetStream());
            using var questions = new StreamWriter(lookout.GetStream()) { AutoFlush = true };
            string Ask(string question)
            {
                questions.WriteLine(question);
                return answers.ReadLine()!;
            }
            while (Stopwatch.GetElapsedTime(began) < Patience)
            {
                // Looking for the button takes the game's own time, so the clock is read before.
                var (isThere, time) = (Ask("scene") == SceneName.Signin, Stopwatch.GetElapsedTime(began));
                if (isThere && Ask("where 立即登入").StartsWith("at ")) return time.TotalMilliseconds;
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

    private static TcpClient Connect(int port, long began)
    {
        while (true)
        {
            var client = new TcpClient();
            try
            {
                client.Connect(IPAddress.Loopback, port);
                return client;
            }
            catch (SocketException) when (Stopwatch.GetElapsedTime(began) < Patience)
            {
                client.Dispose();
                Thread.Sleep(5);
            }
        }
    }
}
