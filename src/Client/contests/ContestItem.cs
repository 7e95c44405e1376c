namespace Client.contests;

/// <summary>A row or a page of a contest's window, which is mostly texts.</summary>
public abstract class ContestItem(SceneObject node) : UIItem(node)
{
    /// <summary>Notices one below the other.</summary>
    internal static string Lines(IEnumerable<down.Fsa> notices, string after = "\n") =>
        string.Concat(notices.Select(notice => Proxies.notice.GetFsa(notice) + after));

    internal static List<Icon> Icons(SceneObject group, int size) => [.. group.Children.Select(frame => new Icon(frame, size, size))];

    protected XButton OnTap(string path, Action tapped) => transform.OnTap(path, tapped);
}
