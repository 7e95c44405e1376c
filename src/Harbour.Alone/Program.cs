using System.CommandLine;
using System.CommandLine.Invocation;
using System.Data.Common;
using System.Globalization;
using System.Net.Sockets;
using Harbour;
using Protocol.data;

Option<ushort> port = new("--port")
{
    Description = "The first of four in a row; any free ones otherwise, where guests don't find their captains again",
    CustomParser = static given =>
    {
        var text = given.Tokens[0].Value;
        if (!ushort.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var number))
            given.AddError($"--port takes a number up to {ushort.MaxValue}, not '{text}'.");
        return number;
    },
};
Option<string?> data = new("--data") { Description = "The folder of the saves; in memory otherwise" };
Option<string> language = new("--language") { Description = "What its letters and news are written in", DefaultValueFactory = static _ => "cht" };
language.AcceptOnlyFromAmong("cht", "en");
Option<string> assets = new("--assets")
{
    Description = "The folder of the packed tables",
    DefaultValueFactory = _ => Path.Combine(AppContext.BaseDirectory, "assets"),
};

RootCommand command = new("""
    The harbour without the game, for clients in other processes. The same one runs inside the game by default.
    HARBOUR_SIGNINGKEY and HARBOUR_PASSWORDSALT hold what its clients are set to. They are no options, since others can read these.
    """) { port, data, language, assets };
command.SetAction(async (said, leave) =>
{
    try
    {
        await using var harbour = await HarbourHost.Start(new HarbourSettings
        {
            Port = said.GetValue(port),
            DataFolder = said.GetValue(data),
            SigningKey = Environment.GetEnvironmentVariable("HARBOUR_SIGNINGKEY") ?? "",
            PasswordSalt = Environment.GetEnvironmentVariable("HARBOUR_PASSWORDSALT") ?? "",
            Log = static line =>
            {
                try { Console.Error.WriteLine(line); }
                catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }   // the terminal has been closed, and the harbour goes on
            },
        }.WithTables(said.GetValue(assets)!, said.GetValue(language)!));
        Console.WriteLine($"http://{harbour.Host}:{harbour.Port}");

        // Leaving in good order keeps what players have done in the last moment.
        await Task.Delay(Timeout.Infinite, leave).ContinueWith(static _ => { }, TaskScheduler.Default);
        return 0;
    }
    catch (Exception e) when (e is ArgumentException or DataFileException or DbException or IOException or SocketException or UnauthorizedAccessException)
    {
        Console.Error.WriteLine($"The harbour can't open{(e is SocketException ? " a port" : "")}: {(e is DataFileException { InnerException: not InvalidDataException and { } why } ? why : e).Message}");
        return 1;
    }
});

var parsed = command.Parse(args);
if (parsed.Action is ParseErrorAction mistake) mistake.ShowHelp = false;    // a sentence says it
return await parsed.InvokeAsync(new() { ProcessTerminationTimeout = TimeSpan.FromSeconds(10) });
