using System.Runtime.CompilerServices;

namespace Tests;

internal static class Traces
{
    /// <summary>Each program that a test kills would else leave the sockets of its diagnostics in the temporary folder.</summary>
    [ModuleInitializer]
    internal static void Spare() => Environment.SetEnvironmentVariable("DOTNET_EnableDiagnostics", "0");
}
