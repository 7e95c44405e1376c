namespace Engine.scene;

/// <summary>
/// One thing in the scene tree: a name, a place, children, and the behaviours that make it do something.
/// Its place lies in SceneObject.Place.cs, its life in SceneObject.Life.cs.
/// </summary>
public sealed partial class SceneObject
{
    private readonly List<SceneObject> children = [];
    private readonly List<Behaviour> behaviours = [];

    public SceneObject(string name, SceneObject? parent = null)
    {
        Name = name;
        if (parent is null) Scenes.Join(this);
        else SetParent(parent, keepPlace: false);
    }

    public string Name { get; set; }

    /// <summary>Null: a root of the scene.</summary>
    public SceneObject? Parent { get; private set; }

    /// <summary>Stands at the top of the scene.</summary>
    internal bool IsRoot { get; set; }

    /// <summary>Survives a change of the scene.</summary>
    public bool IsKept { get; set; }

    public Members<SceneObject> Children => new(children);
    public Members<Behaviour> Behaviours => new(behaviours);

    /// <summary>The object at a path such as "bg/closeBtn" below this one, inactive ones included. Null: there is none.</summary>
    public SceneObject? Find(string path)
    {
        var here = this;
        var rest = path.AsSpan();
        while (here is not null && !rest.IsEmpty)
        {
            var slash = rest.IndexOf('/');
            here = here.Child(slash < 0 ? rest : rest[..slash]);
            rest = slash < 0 ? default : rest[(slash + 1)..];
        }
        return here;
    }

    private SceneObject? Child(ReadOnlySpan<char> name)
    {
        foreach (var child in children)
            if (name.SequenceEqual(child.Name)) return child;
        return null;
    }

    /// <summary>Null: the object has no such behaviour.</summary>
    public T? Get<T>() where T : class
    {
        foreach (var behaviour in behaviours)
            if (behaviour is T wanted) return wanted;
        return null;
    }

    public T GetOrAdd<T>() where T : Behaviour, new() => Get<T>() ?? Add<T>();

    /// <summary>The nearest such behaviour on this object or above it. Null: there is none up to the root.</summary>
    public T? GetAbove<T>() where T : class
    {
        for (var here = this; here is not null; here = here.Parent)
            if (here.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>All such behaviours on this object and below it, in tree order.</summary>
    public IEnumerable<T> GetBelow<T>() where T : class
    {
        foreach (var behaviour in behaviours)
            if (behaviour is T wanted) yield return wanted;
        foreach (var child in children)
            foreach (var found in child.GetBelow<T>()) yield return found;
    }

    /// <summary>Null: the object becomes a root of the current scene.</summary>
    public void SetParent(SceneObject? parent, bool keepPlace = true)
    {
        if (IsDestroyed || parent == Parent && (parent is not null || IsRoot)) return;
        for (var above = parent; above is not null; above = above.Parent)
            if (above == this) throw new ArgumentException($"\"{Name}\" can't lie inside itself.");

        var wasActive = ActiveInTree && IsPlaced;
        if (Parent is null) Scenes.Leave(this);
        else Parent.children.Remove(this);

        Parent = parent;
        if (parent is null) Scenes.Join(this);
        else parent.children.Add(this);

        if (!keepPlace) ResetPlace();
        if (wasActive != ActiveInTree) Told(!wasActive);
        Rect?.Remeasured();
    }

    /// <summary>Drawing order is sibling order: the last lies on top.</summary>
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            if (IsDestroyed) return;   // it would stand among the living again
            var siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
        }
    }

    public void ToFront() => SiblingIndex = int.MaxValue;
    public void ToBack() => SiblingIndex = 0;

    private List<SceneObject> Siblings => Parent?.children ?? Scenes.RootList;
    private bool IsPlaced => Parent is not null || IsRoot;

    /// <summary>"core/frame": where the object lies, for logs and error texts.</summary>
    public string Path => Parent is null ? Name : Parent.Path + "/" + Name;

    public override string ToString() => Name;
}
