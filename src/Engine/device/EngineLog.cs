namespace Engine.device;

public enum LogKind { Info, Warning, Error, Exception }

/// <summary>One line of the log, from any thread. Stack is "" unless something failed.</summary>
public readonly record struct LogLine(LogKind Kind, string Text, string Stack);

/// <summary>The engine's log. Whoever wants to keep it listens; the listener is called on the writer's thread.</summary>
public static class EngineLog
{
    private static readonly HashSet<string> Once = [];

    public static event Action<LogLine>? Received;

    public static void Info(string text) => Write(new LogLine(LogKind.Info, text, ""));
    public static void Warning(string text) => Write(new LogLine(LogKind.Warning, text, ""));
    public static void Error(string text) => Write(new LogLine(LogKind.Error, text, ""));
    public static void Failure(Exception failure) =>
        Write(new LogLine(LogKind.Exception, failure.GetType().Name + ": " + failure.Message, failure.ToString()));

    /// <summary>For what would otherwise be said in every frame.</summary>
    public static void WarnOnce(string text)
    {
        lock (Once)
            if (!Once.Add(text)) return;
        Warning(text);
    }

    private static void Write(LogLine line) => Received?.Invoke(line);
}
