namespace Client.ui.money;

/// <summary>A question with two answers, each at its price.</summary>
public sealed class MoneyAlert2 : QuestionPanel<MoneyAlert2.Question>
{
    public sealed record Choice(string Label, Action? Call, int Cost, int Currency);

    /// <param name="Title">Null: the usual word.</param>
    public sealed record Question(string Msg, Choice First, Choice Second, string? Title);

    private XButton btn0, btn1;
    private MoneyLabel money0, money1;

    public static void Show(string msg, Action? call0, Action? call1, string label0, string label1, int cost0, int cost1, int currency0, int currency1, string? titleLabel = null) =>
        Ask<MoneyAlert2>("MoneyAlert2", LayerDistance.Lv10, new Question(msg, new(label0, call0, cost0, currency0), new(label1, call1, cost1, currency1), titleLabel));

    protected override void InitFace()
    {
        (btn0, btn1) = (new XButton(Find("btn0"), null, Click0), new XButton(Find("btn1"), null, Click1));
        (money0, money1) = (new MoneyLabel(Find("money0")), new MoneyLabel(Find("money1")));
        SetVisible(true);
    }

    protected override void ShowQuestion(Question question)
    {
        Write("txt", question.Msg);
        Write("titleTxt", question.Title ?? C.c("提示"));
        ShowChoice(question.First, btn0, money0);
        ShowChoice(question.Second, btn1, money1);
    }

    private static void ShowChoice(Choice choice, XButton btn, MoneyLabel money)
    {
        btn.SetLabel(choice.Label);
        money.SetActive(true);
        money.ShowVaule(choice.Cost, choice.Currency);
    }

    private void Click0() => Choose(asked.First);
    private void Click1() => Choose(asked.Second);

    private void Choose(Choice choice)
    {
        choice.Call?.Invoke();
        Close();
    }
}
