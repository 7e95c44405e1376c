using Dravenholt;
using Harbour;
using Tests.harbour;

namespace Tests.desktop;

public sealed class DeveloperTests
{
    [Fact]
    public async Task A_new_captain_begins_as_the_developer_wishes_on_a_clock_that_is_set_and_hastened()
    {
        var real = new ManualTime();
        var developer = new DeveloperSettings { Ready = "trader", At = "伦敦", Staff = true, Clock = new DateTime(2027, 1, 3, 19, 0, 0), Haste = 60 };
        await using var harbour = await HarbourHost.Start(developer.ApplyTo(TestPlayer.Harbour with { Clock = real }));
        real.Advance(TimeSpan.FromMinutes(1));

        // The player signs by the real time.
        using var player = new TestPlayer($"http://{harbour.Host}:{harbour.Port}", real);
        await player.BecomeGuest("1");
        var realm = (await player.Realms())[0];
        Assert.Equal(0, await player.Create(realm, "Ann"));
        using var socket = await player.Connect(realm);
        var state = await socket.Play();

        Assert.Equal((20, 13, true), (state.roleLevel, state.zone!.cityid, state.gamemaster));
        Assert.Equal(new DateTime(2027, 1, 3, 20, 0, 0), DateTime.UnixEpoch.AddTicks(state.serverTimestamp / 100));
    }
}
