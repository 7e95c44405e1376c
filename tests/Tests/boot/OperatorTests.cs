using System.Diagnostics;
using Client.boot;
using Client.boot.plat;
using Client.boot.saves;
using Client.framework;
using Dravenholt;
using Engine.device;
using Engine.scene;
using Harbour;
using protobufdata;
using Tests.boot.signin;
using Tests.harbour;

namespace Tests.boot;

/// <summary>An operator of their own instead of the game's harbour: only the player's settings file says so.</summary>
public sealed class OperatorTests : SigninTest
{
    private readonly string home = Directory.CreateTempSubdirectory("operator").FullName;
    private Process? harbour;   // null: it hasn't started

    public override void Dispose()
    {
        base.Dispose();
        if (harbour is not null)
        {
            harbour.Kill();
            harbour.WaitForExit();
            harbour.Dispose();
        }
        Directory.Delete(home, recursive: true);
    }

    [Fact]
    public async Task The_same_client_plays_on_a_harbour_in_another_process()
    {
        var address = await Open();
        var own = Path.Combine(home, "settings.json");
        File.WriteAllText(own, $$"""{ "operator": { "serverListHost": "{{address}}", "signingKey": "{{TestPlayer.Key}}", "passwordSalt": "{{TestPlayer.Salt}}" } }""");
        var settings = SettingsFile.Load(Path.Combine(AppContext.BaseDirectory, SettingsFile.Name), own, Assert.Fail);
        Assert.Equal((false, "http"), (settings.Operator.IsAtHome, settings.Operator.ServerScheme));
        Client.boot.Settings.Current = settings.Operator;

        Time.Advance(DateTimeOffset.UtcNow - Time.GetUtcNow());   // its clock is the real one
        Start();
        Assert.NotEqual(Harbour.Port, Proxies.conf.serverPort);
        NewCaptain();
        Tap(View("RoleCreate")!.Find("btn")!);
        Until("the captain stands in port", static () => Scenes.ActiveName == SceneName.City);
        Assert.Empty(Failures);
    }

    [Fact]
    public async Task Each_operator_hears_of_its_own_accounts_only_and_home_knows_its_guest_again()
    {
        await using var friend = await HarbourHost.Start(TestPlayer.Harbour with { Clock = Time });
        var (home, away) = (Client.boot.Settings.Current, new Client.boot.Settings { SigningKey = TestPlayer.Key });
        home.UseOwnHarbour(home.WebHost);
        away.UseOne($"http://{friend.Host}:{friend.Port}");

        string Arrives(Client.boot.Settings at)
        {
            Client.boot.Settings.Current = at;
            Start();
            return Read("statusTxt");
        }

        var guests = new List<string>();
        foreach (var place in new[] { home, away })
        {
            Arrives(place);
            Assert.True(Says("您尚未登陆"));
            Tap(At("login/platBtns").Children.First(static it => it.Name == PlatPlugins.GUEST_SIGN));
            Until("the guest is signed in", () => !At("alertIcon").Active);
            guests.Add(Read("statusTxt"));
        }
        Assert.Equal(guests, [Arrives(home), Arrives(away)]);
    }

    [Fact]
    public void An_account_from_the_time_of_one_file_for_all_is_kept_until_its_own_server_takes_it()
    {
        static RegList Of(string guest) => new() { dReg = new RegVo { username = guest } };
        static string? Saved(string? address)
        {
            Client.boot.Settings.Current = new();
            if (address is null) Client.boot.Settings.Current.UseOwnHarbour("http://home");
            else Client.boot.Settings.Current.UseOne(address);
            return AccountsFile.Read()?.dReg?.username;
        }

        XFile.SaveProtubfFile(Path.Combine(Device.Current.DataFolder, "data02.copy"), Of("old"));
        Assert.Equal("old", Saved(null));
        AccountsFile.Claim(Of("new"));   // home didn't know the old one
        Assert.Equal("old", Saved("http://friend"));
        AccountsFile.Claim(Of("old"));
        Assert.Equal(["old", null, "new"], [Saved("http://friend"), Saved("http://stranger"), Saved(null)]);
    }

    /// <returns>Its address, which it says when it is open.</returns>
    private async Task<string> Open()
    {
        TestTables.Pack(home);
        harbour = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Harbour.Alone.dll"), "--assets", home])
        {
            RedirectStandardOutput = true,
            Environment = { ["HARBOUR_SIGNINGKEY"] = TestPlayer.Key, ["HARBOUR_PASSWORDSALT"] = TestPlayer.Salt },
        })!;
        using var patience = new CancellationTokenSource(TimeSpan.FromMinutes(1));
        return await harbour.StandardOutput.ReadLineAsync(patience.Token) ?? throw new InvalidOperationException("The harbour did not open.");
    }
}
