namespace Client.mainui.chat;

/// <summary>The layer of the chat.</summary>
public sealed class Chat : MonoWapper
{
    /// <summary>At every log-in after the first.</summary>
    public void ReAwake() => Object.Active = true;
}
