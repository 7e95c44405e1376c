namespace Client.mainui.chat;

/// <summary>The last lines, in the corner, on a ground as high as they are.</summary>
public sealed class ChatLite : MonoWapper
{
    private const int maxLine = 5;
    private const float TwoLines = 70;

    private List<ChatItemVo> receiveMsg;
    private Text txt;
    private float highest, padding;

    /// <summary>In a battle the lowest ships lie just above, with their names and life below them.</summary>
    public bool IsLow
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    }

    public void Init(List<ChatItemVo> lines, Action onClick)
    {
        receiveMsg = lines;
        txt = GetChild<Text>("view/txt");
        highest = Object.Rect!.Height;
        padding = highest - Find("view").Rect!.Height;
        GetChild<Button>("chatBtn").Clicked = onClick;
    }

    public void Refresh()
    {
        txt.Value = string.Join("\r\n", receiveMsg.TakeLast(maxLine).Select(static line => line.msg));
        // Long lines push the oldest ones out at the top.
        Object.Rect!.Height = Math.Min(IsLow ? TwoLines : highest, txt.PreferredHeight + padding);
    }
}
