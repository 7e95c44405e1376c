using System.Net.Sockets;
using System.Runtime.InteropServices;
using Client.boot;
using Client.boot.plat;
using Dravenholt;
using Dravenholt.developing;
using Engine.Desktop;
using Engine.Desktop.letters;
using Engine.device;
using Settings = Dravenholt.Settings;

// The log begins with the first line: whatever fails on the way to the window must be told.
EngineLog.Received += static line =>
{
    if (line.Kind == LogKind.Info) return;
    try { Console.Error.WriteLine(line.Stack.Length > 0 ? line.Stack : line.Text); }
    catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }   // the terminal has been closed, and the game goes on
};

if (args.FirstOrDefault(static word => !LangType.IsSpoken(word)) is { } unknown)
    return LastWords.Say($"Dravenholt speaks English (en) and traditional Chinese (cht), but it doesn't know \"{unknown}\".");

if (!VirtualScreen.HasDisplay)
{
    return LastWords.Say("There is no display to open a window on. To play under a virtual one, with xvfb installed: xvfb-run -s '-screen 0 1920x1080x24' ./play");
}

try
{
    return Play(new DesktopDevice());
}
catch (Exception e) when (e is NoWindowException or InvalidDataException or IOException or UnauthorizedAccessException)
{
    return LastWords.Say(e.Message);
}
catch (SocketException e)
{
    // Some programs leave Windows without a working network, even within the machine.
    return LastWords.Say("The game can't open a port on this machine for its own harbour: " + e.Message);
}

int Play(DesktopDevice device)
{
    Device.Current = device;
    var complaints = new List<string>();
    var told = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);

    // The system takes its time with a window. Settings, harbour and first scene are made meanwhile; nobody else touches them until then.
    var reading = Task.Run(() => ReadSettings(device, complaints.Add));
    var opening = Task.Run(async () =>
    {
        var settings = await reading;
        // Where SDL can't show its message box, it closes a file twice, and the second time that may be a port of the harbour.
        if (complaints.Count > 0) await told.Task;
        return OpenHarbour(settings, device);
    });
    var scene = Task.Run(async () => { await opening; MakeScene(); });
    using var window = new DesktopWindow(Plan, scene.GetAwaiter().GetResult);
    using var harbour = opening.GetAwaiter().GetResult();
    if (harbour is not null) window.PutAway += harbour.Rest;
    window.Sounds = static name => Proxies.sound.GetClip(name);
    using var lookout = Lookout.CallIfAsked(reading.Result.Developer.Port, window);
    using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
    using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
    window.Run();
    window.Dispose();   // before the harbour, which a slow disk keeps for seconds
    return 0;

    WindowPlan Plan()
    {
        var size = reading.GetAwaiter().GetResult().Window;
        // Whoever has no terminal would play at home and take it for a friend's harbour.
        foreach (var complaint in complaints) LastWords.Say(complaint);
        told.SetResult();
        return new("Dravenholt", size.Width, size.Height, "first/icon");
    }

    // In good order, as if the window had been closed. Whoever asks again doesn't want to wait for that.
    void Leave(PosixSignalContext signal)
    {
        signal.Cancel = !device.HasQuit;
        device.Quit();
    }
}

Settings ReadSettings(Device device, Action<string> complain)
{
    var settings = SettingsFile.Load(
        Path.Combine(AppContext.BaseDirectory, SettingsFile.Name), Path.Combine(device.DataFolder, SettingsFile.Name), complain);
    settings.ChooseLanguage(args.FirstOrDefault(), complain);
    settings.Operator.RecordPackets = settings.Developer.RecordPackets;
    settings.Operator.Channels = settings.Developer.Channels;
    Client.boot.Settings.Current = settings.Operator;
    return settings;
}

// Null: the game sails from an operator's.
OwnHarbour? OpenHarbour(Settings settings, Device device) =>
    settings.Operator.IsAtHome ? new OwnHarbour(Path.Combine(device.DataFolder, "harbour"), settings.Operator, settings.Developer) : null;

static void MakeScene()
{
    FontRuler.Require(Client.boot.Settings.Current.Language == LangType.en ? 'A' : '中');
    Main.Start();
    WarmUp.Begin();
    // The pictures that come next are large: they are read beside the window as well.
    foreach (var sheet in Main.Ahead)
        if (sheet.Prepare is { } read) _ = Task.Run(read);
}
