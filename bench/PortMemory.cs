using System.Diagnostics;
using Client.boot;
using Client.boot.plat;
using Client.framework;
using Engine.Desktop.drawing;
using Engine.device;
using Engine.frames;
using Engine.scene;
using Engine.ui;
using Harbour;
using Harbour.boot;
using protobufdata;

namespace Bench;

/// <summary>What the real program holds in memory, harbour and all, while a captain stands in a port.</summary>
public sealed class PortMemory : IMeasure
{
    private const double Settling = 20;   // seconds: whatever only the way here needed has gone by then, and what windows need has come

    private static double arrival = double.MaxValue;

    public IEnumerable<Figure> Measure()
    {
        var home = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            PrepareCaptain(Directory.CreateDirectory(Path.Combine(home, "Dravenholt")).FullName).GetAwaiter().GetResult();
            var held = Apart.Run("port", isAhead: true, home);
            return
            [
                new Figure("memory of a captain standing in port", held[0].Value, "MB") { Limit = RoundsMemory.OfAll },
                new Figure("of it, pictures", held[1].Value, "MB") { Limit = RoundsMemory.OfPictures },
            ];
        }
        finally
        {
            Directory.Delete(home, recursive: true);
        }
    }

    /// <summary>An account that has a captain and signs in with one tap.</summary>
    private static async Task PrepareCaptain(string folder)
    {
        var settings = new HarbourSettings { DataFolder = Path.Combine(folder, "harbour") }.WithTables(Path.Combine(AppContext.BaseDirectory, "assets"));
        await using var harbour = await HarbourHost.Start(settings);
        var (guest, realm) = (harbour.Get<Accounts>().Guest(), settings.Realms[^1]);
        harbour.Get<Roles>().Create(guest, realm, new RoleWish("安妮", Camp: 1, Sex: 2), out _);
        var account = new RegVo { username = guest, account = guest, serverid = realm.Id, accountPlat = PlatPlugins.GUEST_SIGN };
        XFile.SaveProtubfFile(Path.Combine(folder, URLData.roleNew), new RegList { roleList = [account], dReg = account });
    }

    /// <summary>In a process of its own: runs the program itself, looks over its shoulder before each frame, and ends it.</summary>
    internal static int Play()
    {
        MainThread.Post(Look);
        return (int)typeof(Dravenholt.Settings).Assembly.EntryPoint!.Invoke(null, [Array.Empty<string>()])!;
    }

    private static void Look()
    {
        if (Scenes.ActiveName == SceneName.Signin && Clock.Frame % 30 == 0) Scenes.Find("Canvas/Signin/btnStart")?.Get<Button>()?.Clicked?.Invoke();
        if (Scenes.ActiveName == SceneName.City) arrival = Math.Min(arrival, Clock.RealTime);
        if (Clock.RealTime - arrival < Settling)
        {
            MainThread.Post(Look);
            return;
        }
        using var me = Process.GetCurrentProcess();
        Apart.Say("memory", me.WorkingSet64 / 1e6);
        Apart.Say("pictures", Painter.Newest!.TextureBytes / 1e6);
        Device.Current.Quit();
    }
}
