namespace Client.state;

/// <summary>News from the server, put into words, for the marquee and the chat.</summary>
public sealed class NoticeProxy : Model
{
    public void Init() { }

    /// <summary>To the marquee.</summary>
    public void Notice(string text) => DispatchEvent(new NoticeEvent(NoticeEvent.NOTICE) { notice = text });

    /// <summary>To the chat, as a system line.</summary>
    public void NoticeToChat(string text) => DispatchEvent(new NoticeEvent(NoticeEvent.CHAT_NOTICE) { notice = text });

    public void NoticeToChat(IEnumerable<string> texts)
    {
        foreach (var text in texts) NoticeToChat(text);
    }
}
