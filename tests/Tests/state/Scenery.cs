using Engine.scene;

namespace Tests.state;

internal static class Scenery
{
    /// <summary>At any depth, the oldest first.</summary>
    public static List<SceneObject> AllCalled(this SceneObject root, string name)
    {
        List<SceneObject> found = root.Name == name ? [root] : [];
        foreach (var child in root.Children) found.AddRange(child.AllCalled(name));
        return found;
    }
}
