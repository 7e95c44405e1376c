namespace Client.mainui.mail;

/// <summary>Parts of the window that end above its row of buttons, and reach down over it while it is empty.</summary>
internal sealed class AboveButtons(params SceneObject[] parts)
{
    private const float Row = 88;

    private readonly float[] heights = [.. parts.Select(static part => part.Rect!.Height)];

    public void Reach(bool isRowEmpty)
    {
        foreach (var (i, part) in parts.Index()) part.Rect!.Height = heights[i] + (isRowEmpty ? Row : 0);
    }
}
