using Client.boot.signin;

namespace Client.boot.bind;

/// <summary>A guest gives the captain a lasting account: that of a channel, or a new one of the operator's own.</summary>
public sealed class BindAccount : Panel
{
    private const int FaceSize = 128;

    public static void Show() => InitPanel<BindAccount>("bind", LayerDistance.Lv1);

    private BindPlatModel pm;
    private SceneObject bg1, bg2;
    private Text tipsTxt;
    private TextField aTxt, pTxt, p1Txt;
    private bool ShowRegSelf;

    protected override void InitFace()
    {
        SetTitle(C.c("帐号绑定"));
        pm = new BindPlatModel(AlertStatus);
        bg1 = Find("bg/bg1");
        bg2 = Find("bg/bg2");
        tipsTxt = GetChild<Text>("reg/tipsTxt");
        aTxt = GetChild<TextField>("reg/aTxt");
        pTxt = GetChild<TextField>("reg/pTxt");
        p1Txt = GetChild<TextField>("reg/p1Txt");
        SigninLoginUI.FillKinds(Find("body/platBtns"), (button, key) => _ = new BindPlatBtn(button, key, ChoosePlat));
        _ = new XButton(Find("reg/btn0"), C.c("注册账户"), ClickReg, Find("reg/btn0Txt"));
        Find("reg").Add<FormKeys>().Use(ClickReg, [aTxt, pTxt, p1Txt]);
        ShowReward();
        SetVisible(true);
    }

    protected override void OnLive()
    {
        Write("body/Txt", Txt.Format(C.c("当前游客账号：{0}\n\t请点击下方按钮绑定"), Markup.Plain(Proxies.conf.account)));
        ShowRegSelf = false;
        ShowVisible();
    }

    protected override void OnDead()
    {
        pm.End();
        pTxt.Value = p1Txt.Value = "";
    }

    private void ShowReward()
    {
        var numbers = Find("body/iconTxtG").Children;
        var faces = Find("body/faceGroup");
        DisStyle.ShowAwardIcons(new AwardIconVo
        {
            iconList = [.. Find("body/iconG").Children.Select((frame, i) => new Icon(frame, FaceSize, FaceSize, numbers[i], faces))],
            txtList = [.. Find("body/nameG").Children.Select(static name => name.Get<Text>()!)],
            items = ProtobufUtils.GetItems(PlatData.GetItemVar(PlatData.VAR_BINDING) ?? []),
        });
    }

    public void ShowVisible()
    {
        Find("body").Active = bg1.Active = !ShowRegSelf;
        Find("reg").Active = bg2.Active = ShowRegSelf;
        tipsTxt.Object.Active = false;
    }

    /// <param name="text">Null: what belongs to the status.</param>
    public void AlertStatus(int status, string? text) => ShowAlert(text ?? Errors.ReadError(status, Errors.LOGINSELF_ERRORS));

    public void ShowAlert(string text)
    {
        tipsTxt.Value = text;
        tipsTxt.Object.Active = true;
    }

    /// <summary>The guest's own button leads to the form.</summary>
    public void ChoosePlat(string plat)
    {
        ShowRegSelf = plat == PlatPlugins.GUEST_SIGN;
        ShowVisible();
        if (ShowRegSelf) aTxt.Focus();
        else pm.LoginPlat(plat);
    }

    public void ClickReg()
    {
        tipsTxt.Object.Active = false;
        if (SigninRegUI.Objection(aTxt.Value, pTxt.Value, p1Txt.Value) is { } tip) ShowAlert(tip);
        else pm.RegAccount(aTxt.Value, pTxt.Value);
    }

    public override void ClickClose()
    {
        if (!ShowRegSelf) Close();
        else
        {
            ShowRegSelf = false;
            ShowVisible();
        }
    }
}

/// <summary>One kind of account to bind to.</summary>
public sealed class BindPlatBtn
{
    private const int FormCode = 6;

    private readonly string platPlugin;
    private readonly Action<string> clickFunc;

    public BindPlatBtn(SceneObject obj, string platPlugin, Action<string> clickFunc)
    {
        (this.platPlugin, this.clickFunc) = (platPlugin, clickFunc);
        var code = platPlugin == PlatPlugins.GUEST_SIGN ? FormCode : SigninPlatBtn.CodeOf(platPlugin);
        Log.C("icon_" + code);
        SigninPlatBtn.Dress(obj, code, ClickHandler);
        obj.Write("kindTxt", C.c(platPlugin switch
        {
            PlatPlugins.GUEST_SIGN => "注册新账户",
            PlatPlugins.FACEBOOK_SIGN => "脸书",
            _ => platPlugin,
        }));
    }

    public void ClickHandler()
    {
        clickFunc(platPlugin);
        Log.C("绑定:" + platPlugin);
    }
}
