using Engine.ui;

namespace Gallery.benches;

/// <summary>The bench of images that are made while the game runs.</summary>
public sealed class D4 : Behaviour
{
    private const float Side = 100;

    /// <summary>Null: none was made yet.</summary>
    public SceneObject? newObj { get; private set; }

    protected override void OnAwake() => Scenes.Find("Canvas0/btn0")!.Get<Button>()!.Clicked = NewImage;

    public void NewImage()
    {
        newObj = new SceneObject("image", Scenes.Find("Canvas1"));
        newObj.MakeRect().Size = new(Side);
        newObj.Add<Image>().Picture = Pictures.Get("kit/check-on");
    }
}
