namespace Client.net;

public static class Asking
{
    /// <summary>The usual exchange: a refusal shows its text, and only a good answer is handed on. The command is called as its request is.</summary>
    public static void Ask<TAnswer>(this Connection conn, object request, Action<TAnswer>? done) => conn.Fetch(request.GetType().Name, recv =>
    {
        if (Errors.CheckOk(recv)) done?.Invoke((TAnswer)recv.param);
    }, request);

    /// <summary>Asks for something that gives or takes. The answer's balances and things are taken over and shown before it is handed on.</summary>
    public static void Claim<TAnswer>(this Connection conn, object request, Action<TAnswer> done) where TAnswer : class => conn.Ask<TAnswer>(request, answer =>
    {
        Proxies.player.TakeAssets(answer);
        done(answer);
    });
}
