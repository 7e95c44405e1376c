using System.Diagnostics;

namespace Tests.tour;

/// <summary>
/// A copy of the game whose client is machine code, as that of ./play is: small methods are inlined from the first call on.
/// Every build is optimised, so this step is what a Release build adds, and it takes seconds where that takes minutes.
/// </summary>
public sealed class AheadProgram : IDisposable
{
    private const string Client = "Client.dll";

    public string Folder { get; } = Directory.CreateTempSubdirectory("ahead").FullName;

    public AheadProgram()
    {
        var built = new DirectoryInfo(AppContext.BaseDirectory);
        foreach (var folder in built.GetDirectories()) Directory.CreateSymbolicLink(Path.Combine(Folder, folder.Name), folder.FullName);
        // No links: the runtime would follow the program's, and take the client that lies there.
        foreach (var file in built.GetFiles().Where(static file => file.Name != Client)) file.CopyTo(Path.Combine(Folder, file.Name));

        var words = $"{Client} -o:\"{Path.Combine(Folder, Client)}\" -r:\"{built.FullName}*.dll\" {AppContext.GetData("AheadOptions")}";
        var start = new ProcessStartInfo((string)AppContext.GetData("AheadCompiler")!, words) { WorkingDirectory = built.FullName, RedirectStandardError = true };
        using var compiler = Process.Start(start)!;
        var complaints = compiler.StandardError.ReadToEnd();
        compiler.WaitForExit();
        if (compiler.ExitCode == 0) return;
        Dispose();
        Assert.Fail("The client can't be compiled ahead: " + complaints);
    }

    public void Dispose() => Directory.Delete(Folder, recursive: true);
}
