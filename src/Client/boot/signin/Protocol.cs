namespace Client.boot.signin;

/// <summary>The user agreement. It closes once the player agrees, and in no other way.</summary>
public sealed class Protocol : Panel
{
    private Toggle toggle = null!;
    private XButton btn = null!;

    public static void Show() => InitPanel<Protocol>("protocol", LayerDistance.Lv1);

    protected override void InitFace()
    {
        Find("bg/closeBtn").Active = false;
        btn = new XButton(Find("btn"), C.c("确定"), ClickOk, Find("btnTxt"));
        toggle = GetChild<Toggle>("toggle");
        toggle.Set(true);
        toggle.Changed = ToggleChanged;
        var texts = TextData.GetProtocol();
        foreach (var (place, text) in new[] { "t0", "scroll/view/content/txt", "toggle/Label" }.Zip(texts)) Write(place, text);
        Object.Add<FormKeys>().Use(PressOk);
        SetVisible(true);
    }

    public override void ClickBlock() { }

    private void ToggleChanged(bool on) => btn.SetDisabel(!on);
    private void ClickOk() => Close();

    private void PressOk()
    {
        if (toggle.IsChosen) ClickOk();
    }
}
