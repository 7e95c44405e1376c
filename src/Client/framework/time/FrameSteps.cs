namespace Client.framework.time;

/// <summary>
/// Rules that count frames mean thirty to a second. They are counted by real time, whatever the window draws.
/// </summary>
public static class FrameSteps
{
    private const int InSecond = 30;

    /// <summary>Steps since the start, as of this frame. A frame's time is never quite a thirtieth, hence the small allowance.</summary>
    public static long Now => (long)(Clock.RealTime * InSecond + .01);
}
