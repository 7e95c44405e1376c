using Engine.frames;

namespace Engine.scene;

/// <summary>Being active, being told of it, and the end.</summary>
public sealed partial class SceneObject
{
    private bool active = true;

    /// <summary>The object's own switch; it counts only while everything above is active too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value || IsDestroyed) return;
            active = value;
            if (Parent is null ? IsPlaced : Parent.ActiveInTree) Told(value);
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

    // Hooks may add, remove, switch and reorder objects on the way, as a window does that comes to the front: everyone who was
    // there is told, and the state is asked again each time.
    private void Told(bool isActive)
    {
        foreach (var behaviour in behaviours.ToArray())
        {
            if (ActiveInTree != isActive) return;
            if (isActive) behaviour.Wake();
            else behaviour.Sleep();
        }
        foreach (var child in children.ToArray())
            if (child.active && child.Parent == this) child.Told(isActive);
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
