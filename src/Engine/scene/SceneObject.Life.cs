using Engine.frames;

namespace Engine.scene;

/// <summary>Being active, being told of it, and the end.</summary>
public sealed partial class SceneObject
{
    /// <summary>The children of all who are telling theirs now, one above the other: switching an object leaves no garbage.</summary>
    private static readonly List<SceneObject> BeingTold = [];

    private bool active = true;

    /// <summary>The object's own switch; it counts only while everything above is active too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || IsDestroyed) return;
            active = value;
            // Switched off by a hook above it, it may not have heard yet that all are going down, and wouldn't any more.
            if (!value || (Parent is null ? IsPlaced : Parent.ActiveInTree)) Told(value);
        }
    }

    public bool ActiveInTree => active && !IsDestroyed && (Parent is null || Parent.ActiveInTree);
    public bool IsDestroyed { get; private set; }

    public T Add<T>() where T : Behaviour, new() => Add(new T());

    public T Add<T>(T behaviour) where T : Behaviour
    {
        behaviour.Object = this;
        behaviours.Add(behaviour);
        if (ActiveInTree) behaviour.Wake();
        return behaviour;
    }

    public void Remove(Behaviour behaviour)
    {
        if (behaviours.Remove(behaviour)) behaviour.End();
    }

    // Hooks may add, remove, switch and reorder objects on the way, as a window does that comes to the front. So every child that
    // was there is told, and the state is asked again each time.
    private void Told(bool isActive)
    {
        for (var i = 0; i < behaviours.Count; i++)
        {
            if (ActiveInTree != isActive) return;
            if (isActive) behaviours[i].Wake();
            else behaviours[i].Sleep();
        }
        var (first, end) = (BeingTold.Count, BeingTold.Count + children.Count);
        BeingTold.AddRange(children);
        for (var i = first; i < end; i++)
            if (BeingTold[i] is { active: true } child && child.Parent == this) child.Told(isActive);
        BeingTold.RemoveRange(first, end - first);
    }

    internal void ToldResized()
    {
        for (var i = 0; i < behaviours.Count; i++) behaviours[i].ToldResized();
        for (var i = 0; i < children.Count; i++)
            if (children[i].Rect is { FollowsParent: true } rect) rect.Remeasured();
    }

    /// <summary>Destroys at the end of the frame, so that whoever asks can still finish.</summary>
    public void Destroy() => Loop.AtEndOfFrame(this);

    public void DestroyNow()
    {
        if (IsDestroyed) return;
        EndBelow();
        if (Parent is null) Scenes.Leave(this);
        else Parent.children.Remove(this);
    }

    private void EndBelow()
    {
        IsDestroyed = true;
        for (var i = children.Count - 1; i >= 0; i--)
            if (i < children.Count) children[i].EndBelow();   // one may have taken others with it
        for (var i = behaviours.Count - 1; i >= 0; i--) behaviours[i].End();
    }

    /// <summary>A copy of the whole subtree under the same parent.</summary>
    public SceneObject Clone() => Cloning.Clone(this, Parent);
}
