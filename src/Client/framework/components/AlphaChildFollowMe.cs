namespace Client.framework.components;

/// <summary>Its direct children take its colour, and with it its opacity.</summary>
public sealed class AlphaChildFollowMe : Behaviour
{
    private Image mine = null!;
    private readonly List<Image> children = [];

    protected override void OnAwake()
    {
        mine = Object.Get<Image>()!;
        foreach (var child in Object.Children)
            if (child.Get<Image>() is { } image) children.Add(image);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        foreach (var image in children) image.Tint = mine.Tint;
    }
}
