namespace Client.shipyard.strength;

/// <summary>An icon with a sign that a tap takes one piece out.</summary>
public sealed class LessIcon : Icon
{
    private readonly SceneObject lessT;
    private bool showLess;

    public LessIcon(SceneObject v, int resWidth, int resHeight, SceneObject? txtV, SceneObject? faceGroup, SceneObject lessV)
        : base(v, resWidth, resHeight, txtV, faceGroup)
    {
        lessT = lessV;
        lessV.Active = false;
    }

    public void ShowLess(bool show) => showLess = lessT.Active = show;

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        lessT.Active = show && showLess;
    }
}
