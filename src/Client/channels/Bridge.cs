using System.Collections.Concurrent;
using Client.channels.pretend;
using Engine.device;

namespace Client.channels;

/// <summary>The way to the channels' own classes, and back to the adapters.</summary>
public sealed class Bridge
{
    private readonly ConcurrentQueue<(string Listener, string Method, string Text)> answers = [];
    private readonly Dictionary<string, IReadOnlyDictionary<string, Action<string>>> listeners = [];

    public Bridge()
    {
        if (Settings.Current.HasOwnHarbour) Behind = new PretendSide(this, new PretendStore(PretendStore.PayAtHarbour));
        Core.mono.AddEventListener(MonoEvent.UPDATE, Deliver);
    }

    /// <summary>Null: this device has no channels.</summary>
    public IFarSide? Behind { get; set; }

    public BridgeClass Class(string name) => new(Far, name);

    public BridgeObject CurrentActivity => new(Far, Callee.Activity, "");

    private IFarSide Far => Behind ?? throw new InvalidOperationException("Nothing is behind the bridge.");

    /// <summary>Answers to that name reach these methods, and no others.</summary>
    public void Listen(string name, IReadOnlyDictionary<string, Action<string>> methods) => listeners[name] = methods;

    /// <summary>For the far side, from any thread.</summary>
    public void Answer(string listener, string method, string text) => answers.Enqueue((listener, method, text));

    private void Deliver(Event _)
    {
        // What an answer brings about is answered in the next frame.
        for (var left = answers.Count; left > 0 && answers.TryDequeue(out var answer); left--)
        {
            try
            {
                if (listeners.GetValueOrDefault(answer.Listener)?.GetValueOrDefault(answer.Method) is { } method) method(answer.Text ?? "");
                else EngineLog.Info($"Nobody takes {answer.Listener}.{answer.Method}");
            }
            catch (Exception failure)
            {
                EngineLog.Failure(failure);
            }
        }
    }
}

public readonly struct BridgeClass(IFarSide far, string name)
{
    /// <summary>The one object of the class.</summary>
    public BridgeObject Instance => new(far, Callee.Instance, name);

    public void SetStatic(string field, string value) => far.SetStatic(name, field, value);

    public object? CallStatic(string method, params object?[] values) => far.Call(new(Callee.Class, name, method, values));
}

public readonly struct BridgeObject(IFarSide far, Callee kind, string className)
{
    public object? Call(string method, params object?[] values) => far.Call(new(kind, className, method, values));
}
