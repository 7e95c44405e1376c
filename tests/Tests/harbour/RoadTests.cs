using Harbour;

namespace Tests.harbour;

/// <summary>The whole road from the first start to the quay, against real sockets.</summary>
public sealed class RoadTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("harbour").FullName;
    private readonly ManualTime clock = new();

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public async Task A_player_registers_sails_and_returns_the_next_day()
    {
        var settings = TestPlayer.Harbour with { DataFolder = folder, Clock = clock };
        await using (var today = await HarbourHost.Start(settings))
        {
            using var ann = Player(today);
            Assert.Equal(0, await ann.Register("安妮的船队", "secret"));
            var realm = (await ann.Realms())[1];
            Assert.Equal((14, 0), await ann.Probe(realm));
            Assert.Equal("", (await ann.LogIn(realm)).GetProperty("role_name").GetString());
            Assert.Equal(0, await ann.Create(realm, "安妮 邦尼", camp: "2"));

            using var socket = await ann.Connect(realm);
            var self = await socket.Play();
            Assert.Equal(("安妮 邦尼", 2, true), (self.name, self.campid, self.firstLogin));
            await socket.Send(new up.MySave { data1 = [0, 1, 1], data2 = [7] });
            Assert.NotEmpty(((down.NewbieActUI)(await socket.Ask(new up.NewbieActUI())).Record).actlist);
            await socket.Leave();
        }

        clock.Advance(TimeSpan.FromDays(1));
        await using (var tomorrow = await HarbourHost.Start(settings))
        {
            using var ann = Player(tomorrow);
            Assert.Equal(1, await ann.SignIn("安妮的船队", "Secret"));
            Assert.Equal(0, await ann.SignIn("安妮的船队", "secret"));

            var realms = await ann.Realms();
            var probes = await Task.WhenAll(realms.Select(ann.Probe));
            Assert.Equal([14, 0, 14], probes.Select(p => p.Status));
            Assert.Equal(clock.GetUtcNow().AddDays(-1).ToUnixTimeSeconds(), probes[1].Time);

            Assert.Equal("安妮 邦尼", (await ann.LogIn(realms[1])).GetProperty("role_name").GetString());
            using var socket = await ann.Connect(realms[1]);
            var self = await socket.Play();
            Assert.Equal((false, 13), (self.firstLogin, self.zone!.cityid));
            Assert.Equal([0, 1, 1], self.data1);
            Assert.Equal([7], self.data2);
            Assert.Equal(clock.GetUtcNow(), DateTimeOffset.FromUnixTimeMilliseconds(self.serverTimestamp / 1_000_000));
        }
    }

    private TestPlayer Player(HarbourHost harbour) => new($"http://{harbour.Host}:{harbour.Port}", clock);
}
