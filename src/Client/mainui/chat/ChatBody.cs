namespace Client.mainui.chat;

/// <summary>The whole chat: all lines under three tabs, the choice of a channel and the input.</summary>
public sealed class ChatBody : MonoWapper
{
    private const int LongestText = 15000;   // with its tags
    private const string Break = "\r\n";

    private readonly GmOrderModel gmPm = new();
    private List<ChatItemVo>[] lists;        // one for each tab
    private Action<string, Channel> OnSubmitMsg;
    private int receiveTab;

    private TextField input;
    private Text txt;
    private ScrollView scroll;
    private XButton channelBtn;
    private ChatBodyComboUI combo;

    public Channel sendChannel { get; private set; } = ChatChannel.LABA;

    public void Init(ChatModel pm, Action onClose, Action<string, Channel> onSubmitMsg)
    {
        lists = [pm.receiveAllMsg, pm.receiveChatMsg, pm.receiveSysMsg];
        OnSubmitMsg = onSubmitMsg;
        input = GetChild<TextField>("input");
        txt = GetChild<Text>("scroll/view/content/txt");
        scroll = GetChild<ScrollView>("scroll");
        input.Entered = Enter;
        input.Ended = EndEdit;
        _ = new XButton(Find("btn"), null, ClickSend, Find("btnTxt"));
        _ = new XButton(Find("closeBtn"), null, onClose);
        combo = new ChatBodyComboUI(Find("combo"), Find("blocker"), ChooseCombo);
        channelBtn = new XButton(Find("channelBtn"), null, combo.Show, Find("channelTxt"));

        var tab = new TabGroup(Find("tab"), SelectTab, Find("tabTxt"));
        tab.SetData([C.c("全部"), C.c("聊天"), C.c("系统")]);
        tab.Select(0);
    }

    public void Show()
    {
        Object.Active = true;
        Refresh();
        ToBottom();
    }

    /// <summary>Who reads the end goes on reading the end; who has scrolled back stays there.</summary>
    public void Refresh()
    {
        var lines = lists[receiveTab];
        for (var length = lines.Sum(Length); length > LongestText; lines.RemoveAt(0)) length -= Length(lines[0]);

        var follows = scroll.Offset.Y >= scroll.Reach.Y - txt.Size;
        txt.Value = string.Join(Break, lines.Select(static line => line.msg));
        if (follows) ToBottom();
    }

    private static int Length(ChatItemVo line) => line.msg.Length + Break.Length;

    public void Clear()
    {
        txt.Value = input.Value = "";
        combo.Close();
    }

    private void SelectTab(int idx)
    {
        receiveTab = idx;
        Refresh();
        ToBottom();
    }

    private void ToBottom()
    {
        scroll.Content.Owner.Get<Stack>()!.Arrange();
        scroll.ToEnd();
    }

    /// <summary>A line that wasn't sent needn't be typed again, unless the next one has been begun.</summary>
    public void GiveBack(string line)
    {
        if (input.Value.Length == 0) input.Value = line;
    }

    public void EnterMain() => Offer(ChatChannel.LABA, ChatChannel.CAMP);
    public void EnterCarib() => Offer(ChatChannel.YY, ChatChannel.YY_SERVER, ChatChannel.YY_CAMP);

    private void Offer(params Channel[] channels)
    {
        combo.UpdateChannels(channels);
        ChooseCombo(channels[0]);
    }

    private void ChooseCombo(Channel channel)
    {
        sendChannel = channel;
        channelBtn.SetLabel(channel.Colored(channel.label));
    }

    // The next line can be typed at once.
    private void Enter(string _)
    {
        input.Focus();
        ClickSend();
    }

    private void EndEdit(string text) => Log.C(text);

    private void ClickSend()
    {
        var text = input.Value;
        if (text.Length == 0) return;
        if (text[0] == '/') ChatOrderModel.Ord(text[1..], gmPm);
        else if (text[0] == '@' && Proxies.player.vo.gamemaster)
        {
            if (gmPm.Gm(text[1..])) input.Value = "";
        }
        else
        {
            input.Value = "";
            OnSubmitMsg(text, sendChannel);
        }
    }
}
