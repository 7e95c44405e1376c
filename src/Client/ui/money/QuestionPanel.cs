namespace Client.ui.money;

/// <summary>
/// A window that asks one thing at a time. The next question takes the place of the one on the screen as a whole, text, price
/// and answer together, so that nobody agrees to what they haven't read.
/// </summary>
public abstract class QuestionPanel<T> : Panel where T : class
{
    private T? next, shown;   // null: nothing was asked yet; nothing is on the screen

    protected T asked => shown ?? next!;

    protected static void Ask<TPanel>(string layout, LayerDistance layer, T question) where TPanel : QuestionPanel<T>, new() =>
        InitPanel<TPanel>(layout, layer).next = question;

    protected abstract void ShowQuestion(T question);

    protected sealed override void OnLive()
    {
        shown = next;
        ShowQuestion(asked);
    }

    protected override void OnDead() => shown = null;
}
