namespace Client.mainui.chat;

/// <summary>The last lines, in the corner, on a ground as high as they are.</summary>
public sealed class ChatLite : MonoWapper
{
    private const int maxLine = 5;
    private const float LineHeight = 27;

    private List<ChatItemVo> receiveMsg;
    private Text txt;
    private float highest, padding;

    /// <summary>The ground grows no higher than these. 0: as high as the layout has it.</summary>
    public int Lines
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
        txt.Value = string.Concat(receiveMsg.TakeLast(maxLine).Select(static line => "\r\n" + line.msg));
        // Long lines push the oldest ones out at the top, and the break before the first needs no ground.
        Object.Rect!.Height = Math.Min(Lines > 0 ? Lines * LineHeight + padding : highest, txt.PreferredHeight - LineHeight + padding);
    }
}
