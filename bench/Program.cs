using System.Diagnostics;
using Bench;
using Engine.Desktop;

// One figure a line. "dotnet run -c Release --project bench -- canvas" takes those with that word in the name of their class.
// It ends with 1 if a figure has missed its limit.
const string One = "--measure";
if (args is [Apart.Word, var part])
    return part switch
    {
        "port" => PortMemory.Play(),
        "play" => PlayMemory.Play(),
        "away" => OutOfSight.Play(),
        "openings" => WindowOpenings.Play(),
        "rounds" => RoundsMemory.Play(),
        _ => Starts.Play(part),
    };
if (args is [One, var measure]) return Take(measure);

var word = args.FirstOrDefault() ?? "";
Type[] measures =
[
    .. typeof(IMeasure).Assembly.GetTypes()
        .Where(type => type.IsClass && type.IsAssignableTo(typeof(IMeasure)) && type.Name.Contains(word, StringComparison.OrdinalIgnoreCase))
        .OrderBy(static type => type.Name),
];
if (measures.Length == 0)
{
    Console.Error.WriteLine($"No measure has \"{word}\" in its name.");
    return 2;
}

Environment.SetEnvironmentVariable("ALSOFT_DRIVERS", "null");   // games that are started here play for nobody
using var screen = VirtualScreen.StartIfNeeded();

// The client is static, and so is some of what draws it: each measure has a process of its own.
var missed = new List<string>();
foreach (var type in measures)
{
    using var process = Process.Start("dotnet", [typeof(IMeasure).Assembly.Location, One, type.FullName!]);
    process.WaitForExit();
    if (process.ExitCode != 0) missed.Add(type.Name);
}
Console.WriteLine(missed.Count == 0 ? "\nAll limits hold." : $"\nMissed a limit, or failed: {string.Join(", ", missed)}.");
return missed.Count == 0 ? 0 : 1;

static int Take(string measure)
{
    var holds = true;
    try
    {
        foreach (var figure in ((IMeasure)Activator.CreateInstance(Type.GetType(measure)!)!).Measure())
        {
            Console.WriteLine(figure);
            holds &= !figure.Misses;
        }
    }
    catch (Exception failure)
    {
        Console.Error.WriteLine(failure);
        holds = false;
    }
    return holds ? 0 : 1;
}
