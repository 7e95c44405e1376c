namespace Client.framework.gui;

/// <summary>A view made from a layout. It is shown and hidden by its depth, so that hiding it ends nothing that it does.</summary>
public abstract class UIWapper : MonoWapper
{
    private const float HiddenDepth = -1000;

    private bool isAwakeDone, isInitDone;

    public UIRect rect { get; private set; } = null!;
    public bool isVisible { get; private set; } = true;

    /// <summary>The layout that it was made from.</summary>
    public string uiName { get; protected set; } = "";

    /// <summary>Its depth while it is shown.</summary>
    public float uiDistance { get; private set; }

    /// <summary>Once, when the view stands and is awake.</summary>
    protected virtual void InitAwake() { }

    protected virtual void InitLayout(float distance)
    {
        SetLayout(distance);
        SetVisible(true, true);
    }

    /// <summary>On the window canvas unless another one is named.</summary>
    public static T InitUI<T>(string resname, MyCanvas? canvas = null, float distance = 0) where T : UIWapper, new()
    {
        var view = GetView(resname, (canvas ?? Core.uiCanvas).gameObject).Add<T>();
        view.rect = view.Object.MakeRect();
        view.Object.Scale = System.Numerics.Vector3.One;
        view.Object.Position = new(0, 0, 1);
        view.InitLayout(distance);
        view.uiName = resname;
        view.isInitDone = true;
        view.InitDone();
        return view;
    }

    /// <summary>Takes effect when the view is shown next.</summary>
    public void SetLayout(float distance) => uiDistance = distance;

    public void SetVisible(bool bl, bool isMust = false)
    {
        if (isVisible == bl && !isMust) return;
        isVisible = bl;
        PlaceInDepth();
    }

    /// <summary>Whether the player may see it now.</summary>
    protected virtual bool IsShown => isVisible;

    protected virtual void PlaceInDepth() =>
        Object.Position = Object.Position with { Z = IsShown ? uiDistance : HiddenDepth };

    protected sealed override void OnAwake()
    {
        isAwakeDone = true;
        InitDone();
    }

    public void InitDone()
    {
        if (isAwakeDone && isInitDone) InitAwake();
    }
}
