using Engine.device;

namespace Client.ui;

/// <summary>
/// A widget: a plain object that holds a part of a layout and what lies in it. It belongs to the window that made it.
/// </summary>
public class UIItem : EventDispatcher
{
    private readonly SceneObject? node;   // null: a widget without a face
    private MonoEventObject? monoObject;
    private UIInteractiveObject? mouseObject;

    public UIItem(SceneObject? node = null) => this.node = node;

    /// <summary>The part of the layout.</summary>
    public SceneObject transform => node ?? throw new InvalidOperationException($"{GetType().Name} was made without a part of a layout.");

    /// <summary>Null: the part has no area.</summary>
    public UIRect? rect => node?.Rect;

    /// <summary>Tells of the part's end, of a changed size and of the end of the game.</summary>
    public MonoEventObject mono => monoObject ??= transform.GetOrAdd<MonoEventObject>();

    public UIInteractiveObject mouse => mouseObject ??= transform.GetOrAdd<UIInteractiveObject>();

    /// <summary>Null: nothing lies there.</summary>
    public SceneObject? Find(string path) => node?.Find(path);

    /// <summary>Null: nothing lies there, which is logged, or it is something else.</summary>
    public T? GetChild<T>(string path) where T : Behaviour
    {
        if (Find(path) is { } child) return child.Get<T>();
        EngineLog.Error("找不到" + path);
        return null;
    }

    /// <summary>Puts a text or a number into the label at a path.</summary>
    public void Write(string path, object? value) => transform.Write(path, value);

    /// <summary>A tap anywhere on it calls OnClickHandler.</summary>
    public virtual void UseClick() => mouse.onClick = OnClickHandler;

    /// <summary>A held finger or a resting mouse calls ShowTips, and CloseTips when it leaves.</summary>
    public virtual void UseTips()
    {
        var tips = transform.GetOrAdd<TipsUsedBehaviour>();
        tips.ShowTips = ShowTips;
        tips.CloseTips = CloseTips;
    }

    public virtual void OnClickHandler() { }
    public virtual void ShowTips() { }
    public virtual void CloseTips() { }
    public virtual void SetActive(bool show) => transform.Active = show;

    public void print(object? value) => Log.C(value?.ToString() ?? "");
}
