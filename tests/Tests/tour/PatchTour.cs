using System.Diagnostics;
using System.Text;
using Patches;
using Tests.boot;

namespace Tests.tour;

/// <summary>Plays the very program that ./play starts: it is machine code, in which small methods are inlined from the first call on.</summary>
public sealed class PatchTour
{
    [Fact]
    public void A_signed_patch_changes_the_sign_in_and_an_altered_one_does_not()
    {
        var keys = Directory.CreateTempSubdirectory("keys");
        var secret = Path.Combine(keys.FullName, "secret.pem");
        var (key, patch) = (Seal.MakeKeys(secret), Seal.Sign(secret, Encoding.UTF8.GetBytes(PatchTests.NewWord + " ")));
        keys.Delete(recursive: true);

        // The patched method is one line, which is just what a compiler copies into its callers.
        using var tour = new Tour("patch", $$""" "operator": { "patchKey": "{{key}}" }, """, from: BuildRelease());
        var file = Path.Combine(tour.Sees("立即登入").DataFolder, "harbour", "fix.bytes");
        File.WriteAllBytes(file, patch);
        tour.ComesBack().Sees("起錨出航");
        File.WriteAllBytes(file, [.. patch[..^1], (byte)'\n']);
        tour.ComesBack().Sees("立即登入");
    }

    /// <summary>On one core, while the other tours play. Their build has packed the assets, and they are reading them.</summary>
    /// <returns>The program's folder.</returns>
    private static string BuildRelease()
    {
        var project = Path.Combine(Repository.Root, "src", "Dravenholt");
        string[] words = ["build", project, "-c", "Release", "-m:1", "-p:PackAssets=false", "-v", "quiet", "--nologo"];
        using var build = Process.Start(new ProcessStartInfo("dotnet", words) { RedirectStandardOutput = true })!;
        var said = build.StandardOutput.ReadToEnd();
        build.WaitForExit();
        Assert.True(build.ExitCode == 0, "The Release program can't be built: " + said);
        return Path.Combine(project, "bin", "Release", "net10.0");
    }
}
