using Engine.scene;

namespace Engine.input;

/// <summary>
/// Touches on the interface are on while nobody holds a block. Everyone holds a block of their own, so that two who wait at
/// the same time can't switch touches back on for each other.
/// </summary>
public static class TouchBlocks
{
    private static readonly HashSet<string> Holders = [];
    private static readonly List<SceneObject> Open = [];

    public static bool Any => Holders.Count > 0;

    /// <summary>Not even a question can be touched.</summary>
    internal static bool All => Any && Open.Count == 0;

    public static void Hold(string holder) => Holders.Add(holder);
    public static void Release(string holder) => Holders.Remove(holder);

    /// <summary>What lies below this object takes touches whoever holds a block: a question must always be answerable.</summary>
    public static void KeepOpen(SceneObject top)
    {
        if (!Open.Contains(top)) Open.Add(top);
    }

    public static void KeepNoMore(SceneObject top) => Open.Remove(top);

    /// <summary>Whether a touch on this element is swallowed now.</summary>
    public static bool Stops(SceneObject touched)
    {
        if (!Any) return false;
        for (var here = touched; here is not null; here = here.Parent)
            if (Open.Contains(here)) return false;
        return true;
    }

    internal static void Reset()
    {
        Holders.Clear();
        Open.Clear();
    }
}
