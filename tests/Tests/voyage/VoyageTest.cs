using Tests.engine;

namespace Tests.voyage;

/// <summary>For tests that begin a <see cref="Voyage"/>: they run one after the other, and the voyage ends with the test.</summary>
[Collection(OneAtATime.Name)]
public abstract class VoyageTest : IDisposable
{
    internal static VoyageTest? Running { get; private set; }

    private Voyage? voyage;

    protected VoyageTest() => Running = this;

    /// <summary>There is one client in a process, so a second voyage ends the first.</summary>
    internal Voyage Begin(Func<Voyage> make)
    {
        End();
        return voyage = make();
    }

    public virtual void Dispose()
    {
        Running = null;
        End();
    }

    private void End()
    {
        var ended = voyage;
        voyage = null;
        ended?.End();
    }
}
