using System.Numerics;

namespace Client.ui.icons;

/// <summary>Icons side by side, as many as are needed. The layout brings the first one and its caption, each in a group of its own.</summary>
public sealed class IconRow
{
    /// <summary>From one icon to the next.</summary>
    public const int spX = 116;

    private const int FaceSize = 96;

    private readonly SceneObject iconGroup, txtGroup;
    private readonly List<Icon> icons = [];

    public IconRow(SceneObject iconGroup, SceneObject txtGroup)
    {
        (this.iconGroup, this.txtGroup) = (iconGroup, txtGroup);
        icons.Add(new Icon(iconGroup.Children[0], FaceSize, FaceSize, txtGroup.Children[0]));
        icons[0].ShowNone();
    }

    public IReadOnlyList<Icon> Icons => icons;

    /// <summary>New ones are empty. None is ever taken away.</summary>
    public void GrowTo(int count)
    {
        while (icons.Count < count)
        {
            icons.Add(new Icon(Next(iconGroup), FaceSize, FaceSize, Next(txtGroup)));
            icons[^1].ShowNone();
        }
    }

    private SceneObject Next(SceneObject group)
    {
        var copy = group.Children[0].Clone();
        copy.Name = icons.Count.ToString();
        copy.Position += new Vector3(spX * icons.Count, 0, 0);
        return copy;
    }
}
