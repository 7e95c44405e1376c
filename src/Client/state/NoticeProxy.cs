namespace Client.state;

/// <summary>News from the server, put into words. It comes in a later round.</summary>
public sealed class NoticeProxy : Model
{
    public void Init() { }
}
