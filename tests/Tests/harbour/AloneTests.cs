using System.Diagnostics;

namespace Tests.harbour;

/// <summary>The harbour as a process of its own, played from outside.</summary>
public sealed class AloneTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("harbour").FullName;
    private readonly List<Process> started = [];

    public void Dispose()
    {
        foreach (var harbour in started)
        {
            if (!harbour.HasExited) harbour.Kill();
            harbour.WaitForExit();
            harbour.Dispose();
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public async Task Keeps_its_captains_even_if_it_is_ended_without_warning()
    {
        TestTables.Pack(folder);
        using var ann = new TestPlayer(await Start(), TimeProvider.System);
        await ann.BecomeGuest("1");
        var realm = (await ann.Realms())[0];
        Assert.Equal(0, await ann.Create(realm, "安妮"));
        using (var socket = await ann.Connect(realm)) Assert.Equal("安妮", (await socket.Play()).name);

        started[0].Kill();
        started[0].WaitForExit();
        using var again = new TestPlayer(await Start(), TimeProvider.System) { Username = ann.Username };
        realm = (await again.Realms())[0];
        Assert.Equal("安妮", (await again.LogIn(realm)).GetProperty("role_name").GetString());
    }

    /// <returns>Its address, which it says when it is open.</returns>
    private async Task<string> Start()
    {
        var program = Path.Combine(AppContext.BaseDirectory, "Harbour.Alone.dll");
        var start = new ProcessStartInfo("dotnet", [program, "--assets", folder, "--data", Path.Combine(folder, "saves")])
        {
            RedirectStandardOutput = true,
            Environment = { ["HARBOUR_SIGNINGKEY"] = TestPlayer.Key, ["HARBOUR_PASSWORDSALT"] = TestPlayer.Salt },
        };
        started.Add(Process.Start(start)!);
        using var patience = new CancellationTokenSource(TimeSpan.FromMinutes(1));
        return await started[^1].StandardOutput.ReadLineAsync(patience.Token) ?? throw new InvalidOperationException("The harbour did not open");
    }
}
