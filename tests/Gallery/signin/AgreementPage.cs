using Client.boot.feedback;

namespace Gallery.signin;

/// <summary>What lies one tap beside the sign-in.</summary>
public sealed class AgreementPage : SigninStage
{
    [Case]
    public void User_agreement()
    {
        Account("isabel_vane");
        Open();
        Click("protocolBtn");
    }

    [Case]
    public void Feedback()
    {
        Account("isabel_vane");
        Open();
        Click("feedbackBtn");
    }

    [Case] public void Read_me() => ReadMe.Show(string.Join("\n\n", Enumerable.Repeat("把两张同样的卡片放进炼金炉，就能得到一张更好的。", 30)));
}
