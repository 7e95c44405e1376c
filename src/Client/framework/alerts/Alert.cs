namespace Client.framework.alerts;

/// <summary>A question with two answers.</summary>
public class Alert : Panel
{
    private string msg = "";
    private Action? okCall, cancelCall;
    private string? titleLabel, okLabel, cancelLabel;   // null: the usual word

    public static void Show(string msg, Action? okCall = null, Action? cancelCall = null,
        string? titleLabel = null, string? okLabel = null, string? cancelLabel = null, LayerDistance layer = LayerDistance.Lv10)
    {
        Log.C("提示:" + msg);
        InitPanel<Alert>("Alert", layer).Ask(msg, okCall, cancelCall, titleLabel, okLabel, cancelLabel);
    }

    /// <summary>Nothing to answer: a line that floats up and is gone.</summary>
    public static void ShowNotice(string msg)
    {
        Log.C("警告:" + msg);
        AlertNotice.Show(msg);
    }

    protected void Ask(string msg, Action? okCall, Action? cancelCall, string? titleLabel, string? okLabel, string? cancelLabel = null) =>
        (this.msg, this.okCall, this.cancelCall, this.titleLabel, this.okLabel, this.cancelLabel) =
        (msg, okCall, cancelCall, titleLabel, okLabel, cancelLabel);

    protected override void InitFace()
    {
        GetChild<Button>("okBtn").Clicked = ClickOk;
        GetChild<Button>("cancelBtn").Clicked = ClickClose;
        Object.Add<FormKeys>().Use(ClickOk);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        Write("btnTxt", okLabel ?? C.c("确定"));
        Write("txt", msg);
        Write("titleTxt", titleLabel ?? C.c("提示"));
        Write("cancelTxt", cancelLabel ?? C.c("取消"));
    }

    /// <summary>Only a button answers.</summary>
    public override void ClickBlock() { }

    /// <summary>Somebody waits for the answer, so the back key says no. A second button with words of its own says something else.</summary>
    public override bool AsksBeforeClosing => cancelCall is not null && cancelLabel is null;

    // Closed first, so that an answer may ask the next question.
    private void ClickOk() => CloseAnd(okCall);
    public override void ClickClose() => CloseAnd(cancelCall);

    private void CloseAnd(Action? call)
    {
        Close();
        call?.Invoke();
    }
}
