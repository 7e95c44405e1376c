using Client.mainui.mail;

namespace Client.mainui;

/// <summary>Knows how many letters and conversations are unread, and what the numbered letters say.</summary>
public sealed class MailProxy : Model
{
    /// <summary>The server has something new.</summary>
    public const string MAIL_UPDATE = "更新邮件状态";

    public const string MAIL_UNREAD_UPDATE = "更新提示未读邮件";

    public void Init() => conn.AddEventListener(CMD.MailUpdate, UpdateMail);

    private void UpdateMail(Event e)
    {
        var push = (down.MailUpdate)((RecvEvent)e).param;
        (Proxies.player.vo.sysUnread, Proxies.player.vo.roleUnread) = (push.sysUnread, push.roleUnread);
        DispatchEvent(MAIL_UPDATE);
        DispatchEvent(MAIL_UNREAD_UPDATE);
    }

    public void ChangeUnRead(int sys, int role)
    {
        (Proxies.player.vo.sysUnread, Proxies.player.vo.roleUnread) = (sys, role);
        DispatchEvent(MAIL_UNREAD_UPDATE);
    }

    /// <summary>Only document 0 has the server's own title and text.</summary>
    public string GetTitle(int doc, string text) => doc == 0 ? text : MailText.Title(doc);

    public string GetContent(int doc, string content, down.ReadMail.Param? data) => doc == 0 ? content : MailText.Body(doc, data ?? new());
}
