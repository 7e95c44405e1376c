// The harbour without the game, for clients in other processes. The same one runs inside the game by default.
//   --port 7000         where realms begin; any free port otherwise
//   --data FOLDER       where the saves lie; in memory otherwise
//   --assets FOLDER     the packed tables, if not beside the program
// HARBOUR_SIGNINGKEY and HARBOUR_PASSWORDSALT: what its clients are set to. Not arguments, since others can read these.
using System.Globalization;
using System.Runtime.InteropServices;
using Harbour;
using Microsoft.Extensions.Configuration;
using Protocol.data;

var said = new ConfigurationBuilder().AddEnvironmentVariables("HARBOUR_").AddCommandLine(args).Build();
var settings = new HarbourSettings
{
    Port = int.Parse(said["port"] ?? "0", CultureInfo.InvariantCulture),
    DataFolder = said["data"],
    SigningKey = said["signingkey"] ?? "",
    PasswordSalt = said["passwordsalt"] ?? "",
    Log = Console.Error.WriteLine,
};

try
{
    settings = settings.WithTables(said["assets"] ?? Path.Combine(AppContext.BaseDirectory, "assets"));
}
catch (DataFileException e)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}

await using var harbour = await HarbourHost.Start(settings);
Console.WriteLine($"http://{harbour.Host}:{harbour.Port}");

// Leaving in good order keeps what players have done in the last moment.
var leave = new TaskCompletionSource();
void Leave(PosixSignalContext signal) { signal.Cancel = true; leave.TrySetResult(); }
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
await leave.Task;
return 0;
