namespace Client.framework.alerts;

/// <summary>Something that the player must know before anything goes on. Everything else that was open closes with it.</summary>
public sealed class AlertConfirm : Panel
{
    private string msg = "";
    private Action? okCall;
    private string? titleLabel, okLabel;   // null: the usual word

    public static void Show(string msg, Action? okCall = null, string? titleLabel = null, string? okLabel = null)
    {
        var alert = InitPanel<AlertConfirm>("AlertConfirm", LayerDistance.Lv1);
        alert.msg = msg;
        alert.okCall = okCall;
        alert.titleLabel = titleLabel;
        alert.okLabel = okLabel;
    }

    protected override void InitFace()
    {
        GetChild<Button>("okBtn").Clicked = ClickOk;
        Object.Add<FormKeys>().Use(ClickOk);
        Object.Add(new Canvas { Order = AlertGlobla.Topmost });
        SetVisible(true);
    }

    protected override void OnLive()
    {
        Write("btnTxt", okLabel ?? C.c("确定"));
        Write("txt", msg);
        Write("titleTxt", titleLabel ?? C.c("提示"));
    }

    public override void ClickBlock() { }

    /// <summary>There is one answer, and the back key gives it, too.</summary>
    public override bool AsksBeforeClosing => true;
    public override void ClickClose() => ClickOk();

    private void ClickOk()
    {
        Close();
        okCall?.Invoke();
    }
}
