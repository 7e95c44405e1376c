using Engine.frames;
using Tests.framework;

namespace Tests.engine;

/// <summary>The engine is one for the whole process: its tests, and those of everything on it, run one after the other.</summary>
[CollectionDefinition(Name)]
public sealed class OneAtATime
{
    public const string Name = "one at a time";
}

/// <summary>Begins with an empty scene and a clock that the test moves.</summary>
[Collection(OneAtATime.Name)]
public abstract class EngineTest : IDisposable
{
    protected ManualTime Time { get; } = new();
    protected PlayerFolder PlayerFolder { get; } = new();

    protected EngineTest() => Loop.Reset(Time, new Random(1));

    public virtual void Dispose()
    {
        Loop.Reset();
        PlayerFolder.Dispose();
    }

    protected int FramesInSecond { get; set; } = 30;

    /// <summary>Frames, until the time is over; none at all for 0.</summary>
    protected void Play(double seconds)
    {
        for (var left = seconds; left > 1e-9; left -= 1.0 / FramesInSecond)
        {
            Time.Advance(TimeSpan.FromSeconds(Math.Min(left, 1.0 / FramesInSecond)));
            Loop.Step();
        }
    }

    protected void Frame() => Play(1.0 / FramesInSecond);
}
