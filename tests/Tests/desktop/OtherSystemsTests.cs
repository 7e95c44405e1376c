using System.Diagnostics;

namespace Tests.desktop;

/// <summary>
/// "./play" on other people's systems, where stand-ins answer for the programs that it asks.
/// The player stands in the folder of another project, which wants an older SDK, and calls it through a link.
/// </summary>
public sealed class OtherSystemsTests : IDisposable
{
    private const string Builds = "Building the game", Plays = "It plays en", Wants8 = "global.json";
    private const string AllButOne = "libc6 libgl1 libgl1-mesa-dri libegl1 libxext6 libxi6 libxcursor1 libpulse0";

    // Debian, with everything there. "" stands for what a system lacks.
    private static readonly Dictionary<string, string> Whole = new()
    {
        ["sdk"] = "10", ["aspnet"] = "Microsoft.AspNetCore.App 10.0.1", ["glibc"] = "2.36", ["font"] = "LXGWWenKai-Regular.ttf",
        ["packages"] = $"{AllButOne} libxrandr2", ["user"] = "1000", ["groups"] = "anna", ["own"] = "",
    };

    private static readonly Dictionary<string, string> StandIns = new()
    {
        ["dotnet"] = $$"""
            case "$1" in
            --version) [ "$sdk" = 10 ] && [ ! -f {{Wants8}} ] ;;
            --list-sdks) echo "$sdk.0.100 [/usr/lib/dotnet/sdk]" ;;
            --list-runtimes) printf '%s\n' "Microsoft.NETCore.App 10.0.1" "$aspnet" ;;
            build) [ ! -f {{Wants8}} ] && for last; do :; done && mkdir -p "$last/bin/Release/net10.0" ;;
            *) echo "It plays $2" ;;
            esac
            """,
        [".dotnet/dotnet"] = """sdk="$own" exec ~/dotnet "$@" """,
        ["dpkg-query"] = """for one in $packages; do case " $* " in *" $one "*) printf "installed${2##*\}}"; known=1 ;; esac; done; [ "$known" ]""",
        ["apt-get"] = """[ "$user" = 0 ]""",
        ["sudo"] = "exit 1",
        ["id"] = """[ "$1" = -u ] && echo "$user" || echo "$groups" """,
        ["getconf"] = """[ "$glibc" ] && echo "glibc $glibc" """,
        ["find"] = """echo "$font" """,
    };

    private readonly string folder = Directory.CreateTempSubdirectory("set up").FullName;

    [Theory]
    [InlineData("", Builds, Plays)]
    [InlineData("sdk=8", "The .NET SDK 10 is missing: https://dotnet.microsoft.com/download/dotnet/10.0")]
    [InlineData("sdk=8 own=10", Builds, Plays)]
    [InlineData("aspnet=", "The .NET SDK came without ASP.NET Core 10.")]
    [InlineData("glibc=2.31 sdk=8", "needs a Linux with glibc 2.34")]
    [InlineData("glibc=", "needs a Linux with glibc 2.34")]
    [InlineData("packages= font=NotoSansCJK-Regular.ttc", Builds, Plays)]
    [InlineData("packages= font=DejaVuSans.ttf", "The font LXGW WenKai is missing.")]
    [InlineData($"packages={AllButOne}", """  su - -c 'apt-get update; apt-get satisfy "libxrandr2"'""")]
    [InlineData($"packages={AllButOne} groups=sudo", """  sudo sh -c 'apt-get update; apt-get satisfy "libxrandr2"'""")]
    [InlineData($"packages={AllButOne} user=0", "Installing what this system lacks: libxrandr2", Builds, Plays)]
    [InlineData("font=ukai.ttc", """satisfy "fonts-lxgw-wenkai | fonts-arphic-ukai"'""")]
    [InlineData($"packages={AllButOne} libxrandr2 fonts-arphic-ukai font=ukai.ttc", Builds, Plays)]
    [InlineData($"packages={AllButOne} libxrandr2 libgl1", Builds, Plays)]   // for two architectures, as Steam wants it
    public void What_is_missing_is_said_before_anything_is_built(string system, params string[] said)
    {
        var game = Directory.CreateDirectory(Path.Combine(folder, "the game")).FullName;
        foreach (var file in (string[])["play", "tools/setup/system.sh", "src/Engine.Desktop/letters/chinese-fonts.txt"])
        {
            Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(game, file))!);
            File.Copy(Path.Combine(Repository.Root, file), Path.Combine(game, file));
        }
        Directory.CreateDirectory(Path.Combine(folder, ".dotnet"));
        foreach (var (name, answer) in StandIns) File.WriteAllText(Path.Combine(folder, name), $"#!/bin/sh\n{answer}\n");
        File.CreateSymbolicLink(Path.Combine(folder, "link"), Path.Combine(game, "play"));
        File.WriteAllText(Path.Combine(folder, Wants8), "");

        var start = new ProcessStartInfo("bash", ["-c", "chmod u+x * .dotnet/*; ./link en"]) { WorkingDirectory = folder, RedirectStandardError = true, RedirectStandardOutput = true };
        start.Environment["HOME"] = folder;
        start.Environment["PATH"] = $"{folder}:{start.Environment["PATH"]}";
        foreach (var (what, answer) in Whole) start.Environment[what] = answer;
        foreach (var word in System.Text.RegularExpressions.Regex.Split(system, " (?=[a-z]+=)").Where(static word => word != ""))
            start.Environment[word[..word.IndexOf('=')]] = word[(word.IndexOf('=') + 1)..];
        using var play = Process.Start(start)!;
        var lines = (play.StandardError.ReadToEnd() + play.StandardOutput.ReadToEnd()).TrimEnd().Split('\n');

        play.WaitForExit();
        Assert.Equal(said.Last() == Plays ? 0 : 1, play.ExitCode);
        foreach (var part in said) Assert.Contains(lines, line => line.Contains(part));
        Assert.Equal(said.Contains(Builds), lines.Any(static line => line.Contains(Builds)));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
