namespace Client.boot.signin;

/// <summary>Asks for an account of the operator's own, with a name and a password.</summary>
public sealed class SigninSelfModel
{
    /// <param name="callback">Told null when no answer could be had.</param>
    public Question<SlefLoginDone> SignSelf(string user, string password, Action<SlefLoginDone?> callback) => Ask(URLData.RegAccount, user, password, callback);

    internal static Question<SlefLoginDone> Ask(string url, string user, string password, Action<SlefLoginDone?> callback) => new(Address.Secret(url), callback,
    [
        KeyValuePair.Create("name", user),
        KeyValuePair.Create("pwd", password),
        KeyValuePair.Create("auth", ObjectUtils.MD5(password + Settings.Current.PasswordSalt)),
    ]);
}
