namespace Client.channels;

// What single kits can do beside signing in and paying. No window of this edition leads here.
public sealed partial class Adapter
{
    /// <summary>A payment without an order, for trying a kit out.</summary>
    public void PayTest() => Call("PayTest");

    // Facebook
    public void Share(string appUrl, string quote) => Call("Share", appUrl, quote);
    public void Invite(string appUrl, string imageUrl) => Call("Invite", appUrl, imageUrl);
    public void LogAchievedLevel(string level) => Call("LogAchievedLevel", level);
    public void LogCompletedTutorial() => Call("LogCompletedTutorial");

    // WeiXin
    public void Share(string appUrl, string quote, string desc) => Call("Share", appUrl, quote, desc);
    public void ShareTimeline(string appUrl, string quote) => Call("ShareTimeline", appUrl, quote);

    // Yidu; Qihoo verifies names, too
    public void SwitchLogin() => Call("SwitchLogin");
    public void AccountCenter() => Call("AccountCenter");
    public bool IsSupportExit() => Call("IsSupportExit") is true;
    public void VerifyRealName() => Call("VerifyRealName");

    // Samsung
    public void ShowLoginNotice() => Call("ShowLoginNotice");
}
