namespace Tests.engine;

public static class Garbage
{
    /// <summary>
    /// Bytes that steady frames leave. What other threads of the run post to the main thread may fall among them, so the
    /// cleanest of five rounds counts.
    /// </summary>
    public static long Of(Action steadyFrames) => Enumerable.Range(0, 5).Min(_ =>
    {
        var before = GC.GetAllocatedBytesForCurrentThread();
        steadyFrames();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    });
}
