namespace Client.mainui;

/// <summary>The player's letters. The mail window comes in a later round.</summary>
public sealed class MailProxy : Model
{
    /// <summary>The counts of unread letters have changed.</summary>
    public const string MAIL_UNREAD_UPDATE = "更新提示未读邮件";

    public void Init() { }
}
