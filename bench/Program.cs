using Bench;
using Engine.Desktop;

// One figure a line. "dotnet run -c Release --project bench -- canvas" takes those with that word in the name of their class.
// It ends with 1 if a figure has missed its limit.
if (args is [Apart.Word, var part])
    return part switch
    {
        "port" => PortMemory.Play(),
        "openings" => WindowOpenings.Play(),
        "rounds" => RoundsMemory.Play(),
        _ => Starts.Play(part),
    };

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
var missed = 0;
foreach (var figure in measures.SelectMany(static type => ((IMeasure)Activator.CreateInstance(type)!).Measure()))
{
    Console.WriteLine(figure);
    if (figure.Misses) missed++;
}
Console.WriteLine(missed == 0 ? "\nAll limits hold." : $"\nLimits missed: {missed}.");
return missed == 0 ? 0 : 1;
