using System.Diagnostics;
using System.Globalization;

namespace Bench;

/// <summary>Runs a part of the bench in a process of its own, where nothing has been loaded, compiled or left over.</summary>
internal static class Apart
{
    public const string Word = "--part";

    private static readonly DirectoryInfo Here = new(AppContext.BaseDirectory);   // bench/bin/Release/net10.0

    /// <summary>What players start: unlike its copy beside the bench, it was compiled ahead.</summary>
    public static string ProgramFolder => Path.GetFullPath(Path.Combine(Here.FullName, "../../../../src/Dravenholt/bin", Here.Parent!.Name, Here.Name));

    /// <summary>For the part, to whoever runs it.</summary>
    public static void Say(string name, double value) => Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{name}\t{value}"));

    /// <param name="isAhead">With the game's code as players get it.</param>
    /// <param name="home">Holds the player's data. Null: a new folder does.</param>
    /// <param name="drawsAlone">A software renderer does without threads of its own, which have no use where no pixels are filled.</param>
    /// <returns>All that it has said.</returns>
    public static (string Name, double Value)[] Run(string part, bool isAhead = false, string? home = null, bool drawsAlone = false)
    {
        var folder = Directory.CreateTempSubdirectory("bench");
        try
        {
            var program = Path.Combine(isAhead ? LayOutAhead(folder.CreateSubdirectory("program").FullName) : Here.FullName, "Bench.dll");
            var start = new ProcessStartInfo("dotnet", [program, Word, part]) { RedirectStandardOutput = true };
            start.Environment["XDG_DATA_HOME"] = start.Environment["LOCALAPPDATA"] = home ?? folder.FullName;
            if (drawsAlone) start.Environment["LP_NUM_THREADS"] = "0";
            using var process = Process.Start(start)!;
            var lines = process.StandardOutput.ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
            process.WaitForExit();
            if (process.ExitCode != 0) throw new InvalidOperationException($"The part \"{part}\" ended with {process.ExitCode}.");
            return [.. lines.Select(static line => line.Split('\t')).Select(static said => (said[0], double.Parse(said[1], CultureInfo.InvariantCulture)))];
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>The bench, with the program's files in place of its own copies.</summary>
    private static string LayOutAhead(string folder)
    {
        foreach (var inner in Here.EnumerateDirectories()) Directory.CreateSymbolicLink(Path.Combine(folder, inner.Name), inner.FullName);
        foreach (var file in Here.EnumerateFiles())
            File.Copy(Path.Combine(ProgramFolder, file.Name) is var ahead && File.Exists(ahead) ? ahead : file.FullName, Path.Combine(folder, file.Name));
        return folder;
    }
}
