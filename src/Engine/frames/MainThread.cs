using System.Collections.Concurrent;

namespace Engine.frames;

/// <summary>One thread owns the scene. Others leave their work here, and it runs at the next frame.</summary>
public static class MainThread
{
    private static readonly ConcurrentQueue<Action> Queue = new();

    public static void Post(Action work) => Queue.Enqueue(work);

    internal static void RunQueued()
    {
        // Only what was there when the frame began: work that posts more work must not hold the frame.
        for (var left = Queue.Count; left > 0 && Queue.TryDequeue(out var work); left--)
        {
            try { work(); }
            catch (Exception failure) { device.EngineLog.Failure(failure); }
        }
    }

    internal static void Reset() => Queue.Clear();
}
