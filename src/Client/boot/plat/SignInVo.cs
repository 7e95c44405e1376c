namespace Client.boot.plat;

/// <summary>How a channel's sign-in ended.</summary>
public sealed class SignInVo
{
    /// <summary>The account at the channel.</summary>
    public string openid = "", nickname = "", accessToken = "";

    /// <summary>0: signed in.</summary>
    public int status;
    public string message = "";

    /// <summary>Sent along when the account registers with a game server.</summary>
    public string accountInfo = "";
}
