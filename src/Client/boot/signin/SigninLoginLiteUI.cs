using Client.boot.exit;

namespace Client.boot.signin;

/// <summary>Several ways to sign in, and none with a name and a password.</summary>
public sealed class SigninLoginLiteUI : UIItem
{
    public SigninLoginLiteUI(SceneObject root, SigninModel pm) : base(root)
    {
        pm.alertFunc = AlertStatus;
        Write("t0", C.c("选择登录方式"));
        _ = new XButton(Find("bg/closeBtn")!, clickHandler: Close);
        SigninLoginUI.SetPlatBtn(Find("platBtns")!, pm);
        Close();
    }

    /// <summary>An own account was refused.</summary>
    /// <param name="text">Null: what belongs to the status.</param>
    public void AlertStatus(int status, string? text)
    {
        const int clientTooOld = 2;
        text ??= Errors.ReadError(status, Errors.LOGINSELF_ERRORS);
        if (status == clientTooOld) AlertConfirm.Show(text, ClickOpen);
        else Alert.ShowNotice(text);
    }

    public void Close() => SetActive(false);

    private static void ClickOpen()
    {
        Engine.device.Device.Current.OpenAddress(URLData.Client);
        ExitGame.QuitGame();
    }
}
