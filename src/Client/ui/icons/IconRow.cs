using System.Numerics;

namespace Client.ui.icons;

/// <summary>Icons side by side, as many as are needed. The layout brings the first one and its caption, each in a group of its own.</summary>
public sealed class IconRow
{
    /// <summary>From one icon to the next.</summary>
    public const int spX = 116;

    public const int FaceSize = 96;

    private readonly SceneObject iconGroup, txtGroup;
    private readonly Func<SceneObject, SceneObject, Icon> make;
    private readonly List<Icon> icons = [];

    /// <param name="make">Makes an icon of its frame and its caption. Null: a plain one.</param>
    public IconRow(SceneObject iconGroup, SceneObject txtGroup, Func<SceneObject, SceneObject, Icon>? make = null)
    {
        this.make = make ?? ((frame, txt) => new Icon(frame, FaceSize, FaceSize, txt));
        (this.iconGroup, this.txtGroup) = (iconGroup, txtGroup);
        icons.Add(this.make(iconGroup.Children[0], txtGroup.Children[0]));
        icons[0].ShowNone();
    }

    public IReadOnlyList<Icon> Icons => icons;

    /// <summary>New ones are empty. None is ever taken away.</summary>
    public void GrowTo(int count)
    {
        while (icons.Count < count)
        {
            icons.Add(make(Next(iconGroup), Next(txtGroup)));
            icons[^1].ShowNone();
        }
    }

    private SceneObject Next(SceneObject group)
    {
        var copy = group.Children[0].Clone();
        copy.Name = icons.Count.ToString();
        copy.Get<Image>()?.Tint = Color.White;   // the first may be dimmed as an empty place just now
        copy.Position += new Vector3(spX * icons.Count, 0, 0);
        return copy;
    }
}
