namespace Client.framework.gui;

/// <summary>
/// A module that fills the screen in place of the main screen: the ship tree, the ladder, the treasure games. Windows open over
/// it. It is made once for each captain, and shown and hidden by activation.
/// </summary>
public abstract class FullScreenView : MonoWapper
{
    private static readonly List<FullScreenView> views = [];

    /// <summary>Shows the view of that class, made from the layout at the first call. It is told by OnActive, after InitStart.</summary>
    /// <param name="tell">Says what to show, before it comes up: one that was made earlier does so at once. Null: it knows.</param>
    public static T Open<T>(string resname, Action<T>? tell = null) where T : FullScreenView, new()
    {
        var view = Existing<T>();
        if (view is null)
        {
            view = GetView("module/" + resname, Core.uiCanvas.gameObject).Add<T>();
            views.Add(view);
            // Under chat, guide and windows, and over what the scene has laid behind the main screen.
            view.Object.SiblingIndex = Core.uiCanvas.gameObject.Find("mainui")?.SiblingIndex ?? 0;
        }
        tell?.Invoke(view);
        view.Object.Active = true;
        return view;
    }

    /// <summary>Null: it hasn't been opened since the log-in.</summary>
    public static T? Existing<T>() where T : FullScreenView => views.OfType<T>().FirstOrDefault();

    /// <summary>Those that are up. To a battle they are part of the scene.</summary>
    public static IEnumerable<SceneObject> Shown => views.Select(static view => view.Object).Where(static view => view.Active);

    public static void CloseAll() => views.FindAll(static view => view.Object.Active).ForEach(static view => view.Close());

    public static void BeginDay()
    {
        foreach (var view in views.FindAll(static view => view.isActive)) view.OnNewDay();
    }

    /// <summary>Who signs in next must not see what the last player saw.</summary>
    public static void Clear()
    {
        foreach (var view in views.ToArray())
        {
            view.Object.Active = false;
            view.Object.Destroy();
        }
        views.Clear();
    }

    internal static void Reset() => views.Clear();

    public virtual void Close() => Object.Active = false;

    protected override void OnActive() => Proxies.scene.DispatchEvent(SceneProxy.FACTORY_SHOW);

    protected override void Disabled() => Proxies.scene.DispatchEvent(SceneProxy.FACTORY_CLOSE);

    protected override void OnDispose() => views.Remove(this);
}
