namespace Client.framework.gui;

/// <summary>
/// Any view. It starts once, before its first frame, and is told of each time that it comes up or goes down.
/// </summary>
public abstract partial class MonoWapper : MonoEventDispatcher
{
    public bool isStart { get; private set; }

    /// <summary>OnActive has run, and Disabled hasn't since.</summary>
    public bool isActive { get; private set; }

    protected virtual void OnActive() { }
    protected virtual void Disabled() { }
    protected virtual void InitStart() { }
    protected virtual void OnDispose() { }

    /// <summary>Midnight has passed, and the player's state is that of the new day. Told to open windows and to views that fill the screen.</summary>
    protected virtual void OnNewDay() { }

    protected sealed override void OnStart()
    {
        isStart = true;
        InitStart();
        OnActive1();
    }

    // Before the start, coming up is the start's business.
    protected sealed override void OnEnabled()
    {
        if (isStart) OnActive1();
    }

    protected sealed override void OnDisabled()
    {
        if (isStart) Disabled1();
    }

    protected sealed override void OnDestroyed() => OnDispose();

    protected override void OnCloned()
    {
        base.OnCloned();
        isStart = isActive = false;
    }

    public void OnActive1()
    {
        if (isActive) return;
        isActive = true;
        OnActive();
    }

    public void Disabled1()
    {
        isActive = false;
        Disabled();
    }

    /// <summary>The child at a path such as "bg/closeBtn". A missing one is a fault in the layout.</summary>
    public SceneObject Find(string childName) => Object.At(childName);

    public T GetChild<T>(string childName) where T : Behaviour => Find(childName).Get<T>()
        ?? throw new InvalidOperationException($"\"{childName}\" in {Object.Path} is no {typeof(T).Name}.");

    /// <summary>Puts a text or a number into the label at a path.</summary>
    public void Write(string path, object? value) => Object.Write(path, value);

    /// <summary>A new copy of a layout, under the parent or as a root of the scene.</summary>
    public static SceneObject GetView(string name, SceneObject? parent = null) => Layouts.Build(name, parent);
}
