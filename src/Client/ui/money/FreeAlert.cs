namespace Client.ui.money;

/// <summary>A question with one answer, and a line about the free uses that are left.</summary>
public sealed class FreeAlert : QuestionPanel<FreeAlert.Question>
{
    /// <param name="Title">Null: the usual word.</param>
    public sealed record Question(string Msg, Action? Call, Action? Cancel, string Label, string FreeIntro, string? Title);

    private XButton btn;

    public static void Show(string msg, Action? call, Action? cancel, string label, string freeIntro, string? titleLabel = null, LayerDistance layer = LayerDistance.Lv10) =>
        Ask<FreeAlert>("FreeAlert", layer, new Question(msg, call, cancel, label, freeIntro, titleLabel));

    protected override void InitFace()
    {
        btn = new XButton(Find("btn0"), null, Click);
        SetVisible(true);
    }

    protected override void ShowQuestion(Question question)
    {
        btn.SetLabel(question.Label);
        Write("txt", question.Msg);
        Write("titleTxt", question.Title ?? C.c("提示"));
        Write("freeTxt", question.FreeIntro);
    }

    private void Click()
    {
        asked.Call?.Invoke();
        Close();
    }

    public override void ClickClose()
    {
        asked.Cancel?.Invoke();
        Close();
    }
}
