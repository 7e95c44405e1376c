namespace Client.mainui;

/// <summary>The player's letters. The mail window comes in a later round.</summary>
public sealed class MailProxy : Model
{
    public void Init() { }
}
