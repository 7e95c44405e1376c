using System.Diagnostics;
using System.Globalization;
using Client.boot;
using Client.framework;
using Engine.device;
using Engine.frames;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Harbour;
using Harbour.boot;
using protobufdata;

namespace Bench;

/// <summary>The real program with its harbour, as players start it: how long until they can sign in, and what it takes to stand in a port.</summary>
public sealed class WholeGame : IMeasure
{
    private const int Rounds = 5;

    public IEnumerable<Figure> Measure()
    {
        var (bare, ours) = (double.MaxValue, double.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            bare = Math.Min(bare, Starts.Time("bare"));
            ours = Math.Min(ours, Say("signin", static _ => { }));
        }
        yield return new Figure("start to a sign-in that takes input", ours, "ms", ours / bare);
        yield return new Figure("memory of a captain standing in port", Say("port", static folder => PrepareCaptain(folder).GetAwaiter().GetResult()), "MB");
    }

    /// <summary>In a process of its own, on a data folder of its own.</summary>
    private static double Say(string part, Action<string> prepare)
    {
        var home = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            prepare(Directory.CreateDirectory(Path.Combine(home, "Dravenholt")).FullName);
            return Starts.Time(part, home);
        }
        finally
        {
            Directory.Delete(home, recursive: true);
        }
    }

    /// <summary>An account that has played before: it signs in with one tap.</summary>
    private static async Task PrepareCaptain(string folder)
    {
        var settings = new HarbourSettings { DataFolder = Path.Combine(folder, "harbour") }.WithTables(Path.Combine(AppContext.BaseDirectory, "assets"));
        await using var harbour = await HarbourHost.Start(settings);
        var (guest, realm) = (harbour.Get<Accounts>().Guest(), settings.Realms[^1]);
        harbour.Get<Roles>().Create(guest, realm, new RoleWish("安妮", Camp: 1, Sex: 2), out _);
        var account = new RegVo { username = guest, account = guest, serverid = realm.Id, accountPlat = Client.boot.plat.PlatPlugins.GUEST_SIGN };
        XFile.SaveProtubfFile(Path.Combine(folder, URLData.roleNew), new RegList { roleList = [account], dReg = account });
    }

    /// <summary>Runs the program itself, and looks over its shoulder before each frame.</summary>
    private static double since = double.MaxValue;

    internal static int Play(string part)
    {
        void Look()
        {
            if (part == "signin" ? CanSignIn() : StandsInPort()) Device.Current.Quit();
            else MainThread.Post(Look);
        }
        MainThread.Post(Look);
        return (int)typeof(Dravenholt.Settings).Assembly.EntryPoint!.Invoke(null, [Array.Empty<string>()])!;
    }

    private static bool CanSignIn()
    {
        if (Scenes.Find("Canvas/Signin/login/btn1") is not { ActiveInTree: true } button || TouchBlocks.Any) return false;
        Starts.SayAge();
        return true;
    }

    private static bool StandsInPort()
    {
        if (Scenes.ActiveName != SceneName.City)
        {
            if (Proxies.conf.serverHost.Length > 0 && Scenes.Find("Canvas/Signin/btnStart")?.Get<Button>() is { Clicked: { } start } && Clock.Frame % 30 == 0) start();
            return false;
        }
        // Whatever only the way here needed has gone by then.
        since = Math.Min(since, Clock.RealTime);
        if (Clock.RealTime - since < 5) return false;
        GC.Collect();
        using var me = Process.GetCurrentProcess();
        Console.WriteLine((me.WorkingSet64 / 1e6).ToString(CultureInfo.InvariantCulture));
        return true;
    }
}
