using Client.boot.exit;

namespace Client.boot.version;

/// <summary>
/// The servers are closed. The player can read why, and leave; testers know the button that lets them in all the same.
/// </summary>
[Patchable]
public sealed class AlertConfirmBig : Panel
{
    private const int Taps = 5;

    private string titleStr = "", intro = "";
    private Action enterAct = null!;
    private TextField input = null!;
    private int i;

    public static void Show(string title, string intro, Action enterAct)
    {
        var alert = InitPanel<AlertConfirmBig>("AlertConfirmBig", LayerDistance.Lv1);
        alert.titleStr = title;
        alert.intro = intro;
        alert.enterAct = enterAct;
    }

    protected override void InitFace()
    {
        input = GetChild<TextField>("inputEnter");
        GetChild<Button>("btn").Clicked = ClickOk;
        Write("btnTxt", C.c("确定"));
        GetChild<Button>("btnEnter").Clicked = ClickEnter;
        SetVisible(true);
    }

    protected override void OnLive()
    {
        Write("t0", titleStr);
        Write("scroll/view/content/txt", intro);
    }

    public override void ClickBlock() { }

    private static void ClickOk() => ExitGame.QuitGame();

    private void ClickEnter()
    {
        var code = Settings.Current.TesterCode;
        if (code.Length == 0) return;
        if (++i == Taps) input.Object.Active = true;
        if (i < Taps || input.Value != code) return;
        Close();
        enterAct();
    }
}
