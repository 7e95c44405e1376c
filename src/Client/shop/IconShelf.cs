namespace Client.shop;

/// <summary>The icons of an award: one for each child of a group. What finds no icon isn't shown.</summary>
public sealed class IconShelf(SceneObject group)
{
    private const float FaceShare = .86f;

    private readonly List<Icon> icons = Make(group);

    public static Icon IconOn(SceneObject frame) => new(frame, (int)(frame.Rect!.Width * FaceShare), (int)(frame.Rect.Height * FaceShare));

    public void Show(AwardIconVo award)
    {
        award.iconList = icons;
        DisStyle.ShowAwardIcons(award);
    }

    public void Show(List<down.UpdateItem> items) => Show(new AwardIconVo { items = items });

    private static List<Icon> Make(SceneObject group)
    {
        var made = new List<Icon>();
        foreach (var frame in group.Children) made.Add(IconOn(frame));
        return made;
    }
}
