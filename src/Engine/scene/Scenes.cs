using Engine.frames;

namespace Engine.scene;

/// <summary>The roots of everything that exists, and the change from one scene to the next.</summary>
public static class Scenes
{
    internal static readonly List<SceneObject> RootList = [];

    public static Members<SceneObject> Roots => new(RootList);

    /// <summary>The scene that was loaded last; "" before the first.</summary>
    public static string ActiveName { get; private set; } = "";

    /// <summary>Builds the roots of the scene of that name. The layout reader sets it.</summary>
    public static Action<string> Builder { get; set; } = static name => _ = new SceneObject(name);

    /// <summary>Raised when a scene stands, before its behaviours' first frame.</summary>
    public static event Action<string>? Loaded;

    /// <summary>Null: no root has this name.</summary>
    public static SceneObject? Find(string name)
    {
        var slash = name.IndexOf('/');
        var root = slash < 0 ? name : name[..slash];
        foreach (var candidate in RootList)
            if (candidate.Name == root) return slash < 0 ? candidate : candidate.Find(name[(slash + 1)..]);
        return null;
    }

    /// <summary>Replaces all roots but the kept ones, at once.</summary>
    public static void Load(string name)
    {
        foreach (var root in RootList.Where(root => !root.IsKept).ToArray()) root.DestroyNow();
        ActiveName = name;
        Builder(name);
        Loaded?.Invoke(name);
    }

    /// <summary>Lets the running frame and one more pass first, so that what covers the screen is already drawn.</summary>
    public static SceneLoad LoadLater(string name)
    {
        var load = new SceneLoad(name);
        Routines.Start(null, load.Steps());
        return load;
    }

    internal static void Join(SceneObject root)
    {
        root.IsRoot = true;
        RootList.Add(root);
    }

    internal static void Leave(SceneObject root)
    {
        root.IsRoot = false;
        RootList.Remove(root);
    }

    internal static void Reset()
    {
        foreach (var root in RootList.ToArray()) root.DestroyNow();
        ActiveName = "";
        Loaded = null;
    }
}

/// <summary>A scene on its way.</summary>
public sealed class SceneLoad(string name)
{
    public event Action? Done;

    internal System.Collections.IEnumerator Steps()
    {
        yield return null;
        yield return Wait.EndOfFrame;
        Scenes.Load(name);
        Done?.Invoke();
    }
}
