namespace Client.mainui.chat;

/// <summary>The lines of the chat. The sender composes a whole line, with channel, name and colours; the server only passes it on.</summary>
public sealed class ChatModel : Model
{
    private const int chatPoolNum = 100;
    private const int WendrakeQuality = 5;

    private sealed record Wire(Channel Channel, string Cmd, Func<string, object> Request, Func<object, string> Line);

    private static readonly Wire[] Wires =
    [
        new(ChatChannel.LABA, CMD.ChatMessageLaba, static line => new up.ChatMessageLaba { msg = line }, static it => ((down.ChatMessageLaba)it).msg),
        new(ChatChannel.CAMP, CMD.ChatMessageCamp, static line => new up.ChatMessageCamp { msg = line }, static it => ((down.ChatMessageCamp)it).msg),
        new(ChatChannel.YY, CMD.ChatMessageYY, static line => new up.ChatMessageYY { msg = line }, static it => ((down.ChatMessageYY)it).msg),
        new(ChatChannel.YY_SERVER, CMD.ChatYuanyangServer, static line => new up.ChatYuanyangServer { msg = line }, static it => ((down.ChatYuanyangServer)it).msg),
        new(ChatChannel.YY_CAMP, CMD.ChatYuanyangCamp, static line => new up.ChatYuanyangCamp { msg = line }, static it => ((down.ChatYuanyangCamp)it).msg),
    ];

    /// <summary>Oldest first: the system's lines, the players', and both. The views read these very lists.</summary>
    public List<ChatItemVo> receiveSysMsg { get; } = new(chatPoolNum);
    public List<ChatItemVo> receiveChatMsg { get; } = new(chatPoolNum);
    public List<ChatItemVo> receiveAllMsg { get; } = new(chatPoolNum);

    /// <summary>After each added line.</summary>
    public Action? receiveHandler;

    /// <summary>The server hasn't taken the line that was sent last.</summary>
    public Action? refusedHandler;

    private ChatRecordVo? lastTaken;   // null: the server hasn't taken any yet

    public ChatModel()
    {
        foreach (var wire in Wires) conn.AddEventListener(wire.Cmd, Result);
        Proxies.notice.AddEventListener(NoticeEvent.CHAT_NOTICE, Notice);
    }

    /// <summary>Who repeats a line sees it again, and nobody else does.</summary>
    public void SubmitMsg(string msg, Channel channel)
    {
        var line = new ChatRecordVo(channel, ProcessSendMsg(msg, channel));
        if (line == lastTaken && !Proxies.player.vo.gamemaster) ProcessRecvMsg(channel, line.msg);
        else if (Array.Find(Wires, it => it.Channel == channel) is { } wire)
            conn.Ask<object>(wire.Request(line.msg), answer =>
            {
                lastTaken = line;
                Take(wire, answer);
            }, refusedHandler);
    }

    public string ProcessSendMsg(string msg, Channel channel)
    {
        var me = Proxies.player.vo;
        var honour = WendrakeType.IsWendrake(me.isWendrake) ? DisStyle.GetQualityName(C.c("Velnorian"), WendrakeQuality) : "";
        var origin = me.gamemaster ? Style.SetColor($"({C.c("客服")})", Style.GM)
            : $"({(channel.IsOverseas ? Markup.Plain(me.server) : CampType.GetCampName(me.campid))})";
        var text = me.gamemaster ? Style.SetColor(Markup.Plain(msg), Style.GM) : channel.Colored(Markup.Plain(msg));
        var sender = Phrases.Join(honour + origin, DisStyle.GetRoleName(me.name, color: false, titleid: me.titleId));
        return Phrases.Fact(Phrases.Join(channel.Colored($"[{channel.label}]"), sender), text);
    }

    public void ProcessRecvMsg(Channel channel, string msg)
    {
        var item = new ChatItemVo(msg, channel.channel);
        Append(channel == ChatChannel.SYSTEM ? receiveSysMsg : receiveChatMsg, item);
        Append(receiveAllMsg, item);
        receiveHandler?.Invoke();
    }

    public void SystemNotice(string text) => ProcessRecvMsg(ChatChannel.SYSTEM, text);

    public void ClearData()
    {
        lastTaken = null;
        receiveSysMsg.Clear();
        receiveChatMsg.Clear();
        receiveAllMsg.Clear();
    }

    private void Notice(Event e) => SystemNotice(((NoticeEvent)e).notice);

    // The lines of others, and late answers to the player's own.
    private void Result(Event e)
    {
        var recv = (RecvEvent)e;
        if (Errors.CheckOk(recv)) Take(Array.Find(Wires, it => it.Cmd == recv.cmd)!, recv.param);
        else refusedHandler?.Invoke();
    }

    // Another player's client has composed it, and all lines share one text.
    private void Take(Wire wire, object message) => ProcessRecvMsg(wire.Channel, Markup.ColorsOnly(wire.Line(message).ReplaceLineEndings(" ")));

    private static void Append(List<ChatItemVo> lines, ChatItemVo item)
    {
        if (lines.Count >= chatPoolNum) lines.RemoveAt(0);
        lines.Add(item);
    }
}
