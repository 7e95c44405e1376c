using Client.boot;
using Client.boot.plat;
using Client.boot.version;
using Client.data;
using Engine.device;
using Harbour;
using Harbour.boot;
using Harbour.net;
using Harbour.saves;
using Microsoft.Data.Sqlite;
using Protocol.data;

namespace Dravenholt;

/// <summary>The harbour that the game brings along. Its door is open at once; it comes up beside the window, and early guests wait.</summary>
internal sealed class OwnHarbour : IDisposable
{
    private readonly Door door = new();
    private readonly string folder;
    private readonly Task<HarbourHost> opening;
    private volatile Exception? failure;   // null: it is open, or about to be

    /// <param name="settings">The client's: they lead to this harbour from now on.</param>
    public OwnHarbour(string folder, Client.boot.Settings settings, DeveloperSettings developer)
    {
        this.folder = folder;
        settings.UseOwnHarbour(door.Address, WhatAils);
        // Nobody else talks to this harbour, so the two may agree on new secrets each time.
        settings.SigningKey = Secret();
        settings.PasswordSalt = Secret();
        opening = Task.Run(() => Open(settings, developer));
        _ = Task.Run(Knock);
    }

    /// <summary>
    /// The first request of a process is slow on both sides, while their code is compiled. This one is made beside the opening
    /// of the window, so that the game's own finds the way beaten. If it fails, so will that one, which says why.
    /// </summary>
    private async Task Knock()
    {
        using var web = new HttpClient(new SocketsHttpHandler { UseProxy = false });
        _ = VersionData.Read(await web.GetStringAsync(door.Address + ServerList.Path));
    }

    private async Task<HarbourHost> Open(Client.boot.Settings settings, DeveloperSettings developer)
    {
        try
        {
            return await HarbourHost.Start(developer.ApplyTo(new HarbourSettings
            {
                Door = door, DataFolder = folder, SigningKey = settings.SigningKey, PasswordSalt = settings.PasswordSalt, Debug = settings.Debug,
                TakesInviteCodes = PlatPlugins.OfFriends.Intersect(settings.Channels).Any(),
                Log = Note,
            }).WithTables(Device.Current.AssetFolder, settings.Language.Length > 0 ? settings.Language : LangType.cht));
        }
        catch (Exception e)
        {
            failure = e;
            EngineLog.Error("The harbour can't open: " + e.Message);
            door.Dispose();   // the player learns that nobody answers, instead of waiting
            throw;
        }
    }

    /// <summary>Failures are read in the terminal, too, as those of the client are. What fails with each beat is said once.</summary>
    private static void Note(string line)
    {
        if (line.Contains("Exception")) EngineLog.WarnOnce("harbour: " + line);
        else EngineLog.Info("harbour: " + line);
    }

    /// <summary>The only player has put the window away, or come back.</summary>
    public void Rest(bool rests)
    {
        if (opening.IsCompletedSuccessfully) opening.Result.Rest(rests);
    }

    private Ailment? WhatAils() =>
        failure is { } closed ? Name(closed, isClosed: true)
        : opening.IsCompletedSuccessfully && opening.Result.Get<Saves>().Failure is { } unsaved ? Name(unsaved, isClosed: false) : null;

    private Ailment Name(Exception e, bool isClosed)
    {
        const int diskFull = 13, readOnly = 8, cantOpen = 14, cantWrite = 778;   // as SQLite counts; the last is what it makes of a quota that is used up
        return e switch
        {
            SqliteException { SqliteErrorCode: diskFull } or SqliteException { SqliteExtendedErrorCode: cantWrite } => new(Ailment.Kind.DiskFull, isClosed, folder),
            IOException when Says(e, unix: 28, 0x27, 0x70) => new(Ailment.Kind.DiskFull, isClosed, folder),
            IOException when Says(e, unix: 30, 0x13) => new(Ailment.Kind.NotWritable, isClosed, folder),
            SqliteException { SqliteErrorCode: readOnly or cantOpen } or UnauthorizedAccessException => new(Ailment.Kind.NotWritable, isClosed, folder),
            DataFileException damaged => new(Ailment.Kind.Other, isClosed, DataProxy.Explain(damaged)),
            _ => new(Ailment.Kind.Other, isClosed, e.Message),
        };
    }

    /// <summary>.NET hands on the system's own number for what went wrong.</summary>
    private static bool Says(Exception e, int unix, params ReadOnlySpan<int> windows) =>
        OperatingSystem.IsWindows() ? windows.Contains(e.HResult & 0xFFFF) : e.HResult == unix;

    /// <summary>The system's own random numbers, without the wait for a cryptographic library.</summary>
    private static string Secret() => Guid.NewGuid().ToString("N");

    /// <summary>Leaves in good order, so that nothing of what the player did is lost.</summary>
    public void Dispose()
    {
        try
        {
            opening.GetAwaiter().GetResult().DisposeAsync().AsTask().GetAwaiter().GetResult();
        }
        catch (Exception)
        {
            // It never opened, and has said why.
        }
    }
}
