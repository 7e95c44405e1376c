namespace Client.ui.money;

/// <summary>A question with a price.</summary>
public sealed class MoneyAlert : QuestionPanel<MoneyAlert.Question>
{
    /// <param name="Label">Null: the usual word; so for the title.</param>
    public sealed record Question(string Msg, Action? Call, Action? Cancel, string? Label, int Cost, int Currency, string? Title, bool AutoClose);

    private XButton btn;
    private MoneyLabel money;

    /// <param name="autoClose">False: whoever asks closes it, once the server has answered.</param>
    public static void Show(string msg, Action? call, Action? cancel, string? label, int cost, int currency, string? titleLabel = null,
        LayerDistance layer = LayerDistance.Lv10, bool autoClose = true) =>
        Ask<MoneyAlert>("MoneyAlert", layer, new Question(msg, call, cancel, label, cost, currency, titleLabel, autoClose));

    protected override void InitFace()
    {
        btn = new XButton(Find("btn0"), null, Click);
        money = new MoneyLabel(Find("money"));
        SetVisible(true);
    }

    protected override void ShowQuestion(Question question)
    {
        btn.SetLabel(question.Label ?? C.c("确定"));
        Write("txt", question.Msg);
        Write("titleTxt", question.Title ?? C.c("提示"));
        money.SetActive(true);   // the question before may have had a price without a sign
        money.ShowVaule(question.Cost, question.Currency);
    }

    private void Click()
    {
        var question = asked;
        question.Call?.Invoke();
        if (question.AutoClose) Close();
    }

    public override void ClickClose()
    {
        asked.Cancel?.Invoke();
        Close();
    }
}
