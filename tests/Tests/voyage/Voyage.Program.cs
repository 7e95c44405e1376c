using Client.boot;
using Client.boot.loading;
using Client.net;
using Dravenholt.developing;
using Engine.device;
using Engine.frames;
using Engine.input;
using Engine.scene;
using Tests.harbour;

namespace Tests.voyage;

// The whole program, for tests that play for weeks: a data folder, the sign-in, and frames as long as the player can afford.
public sealed partial class Voyage
{
    /// <summary>The first start, with an empty data folder, as far as the sign-in.</summary>
    /// <param name="seed">Of the harbour's chance.</param>
    public static Voyage FromNothing(int seed)
    {
        var chance = new Random(seed);
        return VoyageTest.Running!.Begin(() => new Voyage(overSockets: true, settings: usual => usual with
        {
            DataFolder = Path.Combine(Device.Current.DataFolder, "harbour"),
            Chance = chance,
            SigningKey = TestPlayer.Key,
            PasswordSalt = TestPlayer.Salt,
            PasswordRounds = TestPlayer.Harbour.PasswordRounds,
        })).Starts();
    }

    /// <summary>Ends client and harbour. Both start again from what the data folder holds, as far as the sign-in.</summary>
    public Voyage StartsAgain(TimeSpan after)
    {
        Loop.Quit();
        AwaitWeb();
        Sound().Home.Dispose();
        Time.Advance(after);
        Home = openHarbour();
        return Starts();
    }

    /// <summary>After the sign-in's last tap.</summary>
    public Voyage ComesIn()
    {
        Hastens("the captain is in the game", static () => Proxies.scene.currScene is SceneName.City or SceneName.Map && !MainLoading.IsInSight);
        RoleId = Proxies.conf.roleid;
        return this;
    }

    /// <summary>Plays until it is so, for at most so many seconds, in frames of so many.</summary>
    public Voyage Hastens(string what, Func<bool> isSo, double frame = .1, double within = 30)
    {
        for (var left = within; !isSo(); left -= frame)
        {
            if (left <= 0) Until(what, isSo, within: 0);
            Leaps(frame);
        }
        return this;
    }

    /// <summary>One frame of so many seconds.</summary>
    public Voyage Leaps(double seconds)
    {
        AwaitWeb();
        Step(TimeSpan.FromSeconds(seconds));
        // Each look for failures reads the whole log.
        lock (log) log.RemoveAll(static line => line.Kind == LogKind.Info);
        return Sound();
    }

    /// <summary>Taps it if a finger reaches it now, and plays no more frames than press, release and answer take, and the time of a double-click.</summary>
    public bool TriesToTap(string name)
    {
        if (Wording.Forms(name).Select(static form => Sight.Reach(form, out _)).FirstOrDefault(static found => found is not null) is not var (_, at)) return false;
        Touches.Down(Touches.Mouse, at);
        Touches.Up(Touches.Mouse, at);
        for (var frame = 0; frame < 5; frame++) Leaps(Moment / 2);
        return true;
    }

    private Voyage Starts()
    {
        Home.StartProgram(Time);
        return Hastens("the sign-in stands", static () => Scenes.ActiveName == SceneName.Signin).Plays(1);
    }

    private static void AwaitWeb() =>
        Assert.True(SpinWait.SpinUntil(static () => WebRequest.UnderWay == 0, TimeSpan.FromMinutes(1)), "The web doesn't answer.");
}
