using Engine.device;

namespace Client.framework.log;

public static class Log
{
    /// <summary>One line with the game's time behind it, from any thread.</summary>
    public static void C(string v) => EngineLog.Info($"{v} {Clock.Now:(HH:mm:ss fff)}");
}
