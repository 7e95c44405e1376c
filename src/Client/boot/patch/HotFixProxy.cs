using Client.boot.patch;
using Engine.device;

namespace Client.boot;

/// <summary>Holds what the operator has mended since this client was built.</summary>
public sealed class HotFixProxy : IDisposable
{
    public const string filename = "fix.bytes";

    /// <summary>Null: no script has come.</summary>
    public PatchScript? luaEnv { get; private set; }

    /// <summary>Runs a script that has been verified. One that fails leaves nothing patched, since half a patch may be worse than none.</summary>
    public void Init(string text)
    {
        if (text.Length == 0) return;
        luaEnv = new PatchScript();
        try
        {
            luaEnv.Run(text);
        }
        catch (Exception failure)
        {
            EngineLog.Warning("The patch script failed: " + failure.Message);
            luaEnv.RemoveHooks();
        }
    }

    public void Dispose() => luaEnv?.RemoveHooks();
}
