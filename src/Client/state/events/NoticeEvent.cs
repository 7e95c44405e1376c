namespace Client.state.events;

/// <summary>News for everybody, and the chat.</summary>
public sealed class NoticeEvent(string type) : Event(type)
{
    public const string CHAT_NOTICE = "聊天公告";
    public const string NOTICE = "公告";

    public string notice = "";
}
