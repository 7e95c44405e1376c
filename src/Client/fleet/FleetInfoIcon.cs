namespace Client.fleet;

/// <summary>An icon with a second caption: how many of a ship's places for such things are taken.</summary>
public sealed class FleetInfoIcon(SceneObject node, int resWidth, int resHeight, SceneObject txtV, SceneObject txtV2, SceneObject? faceGroup = null)
    : Icon(node, resWidth, resHeight, txtV, faceGroup)
{
    private readonly Text txt2 = txtV2.Get<Text>()!;

    public void ShowNumIntro(string text) => txt2.Value = text;

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        txt2.Object.Active = show;
    }
}
