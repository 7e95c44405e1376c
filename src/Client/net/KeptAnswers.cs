namespace Client.net;

/// <summary>
/// Asks each question once, and answers it from memory until midnight. Whoever does what makes an answer untrue sooner forgets them.
/// </summary>
public sealed class KeptAnswers
{
    private Dictionary<(Type, string), object> known = [];
    private DateTime day;

    public void Ask<TAnswer>(Record question, Action<TAnswer>? done) where TAnswer : Record
    {
        var today = Proxies.date.GetServerNow().Date;
        if (day != today) Forget();
        day = today;

        var (answers, key) = (known, (question.GetType(), Convert.ToHexString(Records.Encode(question))));
        if (answers.TryGetValue(key, out var kept)) done?.Invoke((TAnswer)kept);
        else Model.conn.Ask<TAnswer>(question, answer =>
        {
            answers[key] = answer;
            done?.Invoke(answer);
        });
    }

    // With a new memory, not an emptied one: an answer that is still on its way is of before.
    public void Forget() => known = [];
}
