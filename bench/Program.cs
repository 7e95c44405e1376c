using System.Globalization;
using Bench;
using Engine.Desktop;

// One figure a line. "dotnet run -c Release --project bench -- canvas" takes those with that word in the name of their class.
if (args is ["--part", var part]) return part == "port" ? PortMemory.Play() : Starts.Play(part);

Environment.SetEnvironmentVariable("ALSOFT_DRIVERS", "null");   // games that are started here play for nobody
using var screen = VirtualScreen.StartIfNeeded();
var measures = typeof(IMeasure).Assembly.GetTypes()
    .Where(type => type.IsClass && type.IsAssignableTo(typeof(IMeasure)) && type.Name.Contains(args.FirstOrDefault() ?? "", StringComparison.OrdinalIgnoreCase));
foreach (var type in measures.OrderBy(static type => type.Name))
    foreach (var figure in ((IMeasure)Activator.CreateInstance(type)!).Measure())
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{figure.Name,-52}{figure.Value,12:#,0.###} {figure.Unit,-6}{(figure.Ratio is { } ratio ? $"{ratio,7:0.00} ×" : "")}"));
return 0;
