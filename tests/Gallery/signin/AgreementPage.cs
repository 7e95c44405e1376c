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

    [Case] public void Read_me() => ReadMe.Show(string.Join("\n\n", Enumerable.Repeat("把兩張同樣的卡片放進鍊金爐，就能得到一張更好的。", 30)));
}
