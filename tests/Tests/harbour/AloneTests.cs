using System.Diagnostics;
using System.Globalization;
using System.Net;
using System.Net.Sockets;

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

    [Theory]
    [InlineData("--port", "TAKEN", "address already in use")]
    [InlineData("--port", "many", "not 'many'")]
    [InlineData("--prot", "7000", "'--prot'")]
    [InlineData("--language", "fr", "'fr'")]
    [InlineData("--data", "FILE", "already exists")]
    [InlineData("--data", "", "empty string")]
    public async Task Says_in_a_sentence_why_it_can_t_open(string option, string value, string reason)
    {
        TestTables.Pack(folder);
        using var other = new TcpListener(IPAddress.Loopback, 0);
        other.Start();
        var file = Path.Combine(folder, "file");
        File.WriteAllText(file, "");
        value = value.Replace("TAKEN", ((IPEndPoint)other.LocalEndpoint).Port.ToString(CultureInfo.InvariantCulture)).Replace("FILE", file);

        var harbour = Run(option, value);
        using var patience = new CancellationTokenSource(TimeSpan.FromMinutes(1));
        var said = await harbour.StandardError.ReadToEndAsync(patience.Token);
        await harbour.WaitForExitAsync(patience.Token);
        Assert.Contains(reason, said);
        Assert.DoesNotContain("   at ", said);
        Assert.Equal(1, harbour.ExitCode);
    }

    /// <returns>Its address, which it says when it is open.</returns>
    private async Task<string> Start()
    {
        using var patience = new CancellationTokenSource(TimeSpan.FromMinutes(1));
        return await Run("--data", Path.Combine(folder, "saves")).StandardOutput.ReadLineAsync(patience.Token) ?? throw new InvalidOperationException("The harbour did not open");
    }

    private Process Run(params string[] options)
    {
        var start = new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Harbour.Alone.dll"), "--assets", folder, .. options])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["HARBOUR_SIGNINGKEY"] = TestPlayer.Key, ["HARBOUR_PASSWORDSALT"] = TestPlayer.Salt },
        };
        started.Add(Process.Start(start)!);
        return started[^1];
    }
}
