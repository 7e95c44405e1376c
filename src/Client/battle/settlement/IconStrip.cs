using System.Numerics;

namespace Client.battle.settlement;

/// <summary>The icons of the layout iconStrip. They are made as they are needed, and kept.</summary>
/// <param name="spNum">From one icon to the next.</param>
public sealed class IconStrip<T>(SceneObject scroll, float spNum, Func<IconStrip<T>.Parts, T> make) where T : Icon
{
    public readonly record struct Parts(SceneObject Frame, SceneObject Caption, SceneObject Mark, SceneObject Faces, SceneObject Front);

    private readonly SceneObject content = scroll.Find("view/content")!;

    /// <summary>All that were ever made; those that aren't needed now are hidden.</summary>
    public List<T> iconList { get; } = [];

    /// <returns>So many, from the left.</returns>
    public List<T> Show(int count)
    {
        // The layout's own stay as they are, to be copied.
        content.Find("iconGroup/icon")!.Active = false;
        while (iconList.Count < count)
            iconList.Add(make(new Parts(Copy("iconGroup"), Copy("txtGroup"), Copy("lessGroup"), content.Find("faceGroup")!, content.Find("frontGroup")!)));
        foreach (var (i, icon) in iconList.Index()) icon.SetActive(i < count);
        content.Rect!.Width = count * spNum;
        content.Rect.AnchoredPosition = default;
        return iconList.GetRange(0, count);
    }

    private SceneObject Copy(string group)
    {
        var copy = content.Find(group)!.Children[0].Clone();
        copy.Name = iconList.Count.ToString();
        copy.Position += new Vector3(spNum * iconList.Count, 0, 0);
        return copy;
    }
}
