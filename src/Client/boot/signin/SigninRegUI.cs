namespace Client.boot.signin;

/// <summary>A new account with a name and a password.</summary>
public sealed class SigninRegUI : UIItem
{
    private readonly SigninModel pm;
    private readonly Text tipsTxt;
    private readonly TextField aTxt, pTxt, p1Txt;

    public SigninRegUI(SceneObject root, SigninModel pm) : base(root)
    {
        this.pm = pm;
        pm.alertRegFunc = AlertStatus;
        tipsTxt = GetChild<Text>("tipsTxt")!;
        aTxt = GetChild<TextField>("aTxt")!;
        pTxt = GetChild<TextField>("pTxt")!;
        p1Txt = GetChild<TextField>("p1Txt")!;
        Write("t0", C.c("用户名"));
        Write("t1", C.c("设置密码"));
        Write("t2", C.c("确认密码"));
        _ = new XButton(Find("bg/closeBtn")!, clickHandler: Close);
        _ = new XButton(Find("btn0")!, C.c("注册账户"), ClickReg, Find("btn0Txt"));
        root.Add<FormKeys>().Use(ClickReg, [aTxt, pTxt, p1Txt], Close);
        tipsTxt.Object.Active = false;
        Close();
    }

    public void Open()
    {
        SetActive(true);
        aTxt.Focus();
    }

    /// <summary>The password doesn't wait here for the next player.</summary>
    public void Close()
    {
        SetActive(false);
        pTxt.Value = p1Txt.Value = "";
    }

    /// <param name="text">Null: what belongs to the status.</param>
    public void AlertStatus(int status, string? text) => ShowAlert(text ?? Errors.ReadError(status, Errors.LOGINSELF_ERRORS));

    public void ShowAlert(string text)
    {
        tipsTxt.Value = text;
        tipsTxt.Object.Active = true;
    }

    private void ClickReg()
    {
        tipsTxt.Object.Active = false;
        if (Objection(aTxt.Value, pTxt.Value, p1Txt.Value) is { } tip) ShowAlert(tip);
        else pm.RegAccount(aTxt.Value, pTxt.Value);
    }

    /// <summary>Null: the form can be sent.</summary>
    public static string? Objection(string user, string password, string repeated) =>
        user.Trim().Length < Rules.ShortestPassword ? C.c("用户名至少要5个字母")
        : password.Length < Rules.ShortestPassword || repeated.Length < Rules.ShortestPassword ? C.c("密码至少要5位数")
        : password != repeated ? C.c("确认密码不一致")
        : null;
}
