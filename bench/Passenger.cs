using Client.boot;
using Client.boot.plat;
using Client.framework;
using Engine.device;
using Engine.frames;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Harbour;
using Harbour.boot;
using Harbour.ready;
using Protocol.codes;
using protobufdata;

namespace Bench;

/// <summary>
/// Travels in the program itself, as players start it, in a process of its own: looks over its shoulder before each frame, and does
/// what a player would.
/// </summary>
internal static class Passenger
{
    private const double Patience = 300;   // seconds for one step, on a busy machine

    private static IEnumerator<Func<bool>> way = null!;
    private static double stepBegan;

    /// <param name="part">Of the bench: it travels.</param>
    /// <returns>All that the part has said.</returns>
    public static (string Name, double Value)[] Go(string part, Beginning beginning)
    {
        var home = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            PrepareCaptain(Directory.CreateDirectory(Path.Combine(home, "Dravenholt")).FullName, beginning).GetAwaiter().GetResult();
            return Apart.Run(part, isAhead: true, home);
        }
        finally
        {
            Directory.Delete(home, recursive: true);
        }
    }

    /// <summary>For the part: runs the program until the way has been gone. Each of its steps is something to wait for.</summary>
    public static int Travel(IEnumerable<Func<bool>> steps)
    {
        way = steps.GetEnumerator();
        MainThread.Post(SignIn);
        return (int)typeof(Dravenholt.Settings).Assembly.EntryPoint!.Invoke(null, [Array.Empty<string>()])!;
    }

    public static Func<bool> For(double seconds)
    {
        var end = Clock.RealTime + seconds;
        return () => Clock.RealTime >= end;
    }

    /// <summary>An account that has a captain and signs in with one tap.</summary>
    private static async Task PrepareCaptain(string folder, Beginning beginning)
    {
        var settings = new HarbourSettings { DataFolder = Path.Combine(folder, "harbour"), NewCaptains = beginning }.WithTables(Path.Combine(AppContext.BaseDirectory, "assets"));
        await using var harbour = await HarbourHost.Start(settings);
        var (guest, realm) = (harbour.Get<Accounts>().Guest(), settings.Realms[^1]);
        harbour.Get<Roles>().Create(guest, realm, new RoleWish("安妮", CampType.CAMP_N, SexType.FEMALE), out _);
        var account = new RegVo { username = guest, account = guest, serverid = realm.Id, accountPlat = PlatPlugins.GUEST_SIGN };
        XFile.SaveProtubfFile(Path.Combine(folder, URLData.roleNew), new RegList { roleList = [account], dReg = account });
    }

    private static void SignIn()
    {
        if (Scenes.ActiveName == SceneName.Signin && Clock.Frame % 30 == 0) Scenes.Find("Canvas/Signin/btnStart")?.Get<Button>()?.Clicked?.Invoke();
        MainThread.Post(Scenes.ActiveName == SceneName.City && !Screen.IsCovered ? GoOn : SignIn);
    }

    private static void GoOn()
    {
        while (way.Current?.Invoke() != false)
        {
            if (!way.MoveNext())
            {
                Device.Current.Quit();
                return;
            }
            stepBegan = Clock.RealTime;
        }
        if (Clock.RealTime - stepBegan > Patience) Environment.FailFast($"The passenger waits in vain in {Scenes.ActiveName}.");
        MainThread.Post(GoOn);
    }
}
