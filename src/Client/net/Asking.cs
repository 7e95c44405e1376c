namespace Client.net;

/// <summary>How models ask the server. A command is called as its request is.</summary>
public static class Asking
{
    private const float AskAgainAfter = 5;   // seconds

    /// <summary>The usual exchange: a refusal shows its text, and only a good answer is handed on.</summary>
    /// <param name="refused">What follows the refusal's text.</param>
    /// <param name="isReport">See <see cref="SocketService.Fetch"/>.</param>
    public static void Ask<TAnswer>(
        this Connection conn, object request, Action<TAnswer>? done = null, Action? refused = null, bool isReport = false) =>
        conn.AskQuietly(request, done, refusal =>
        {
            Errors.ShowGameError(refusal.status);
            refused?.Invoke();
        }, isReport);

    /// <summary>Shows nothing by itself: for what the player hasn't asked, and for refusals that take words of their own.</summary>
    public static void AskQuietly<TAnswer>(
        this Connection conn, object request, Action<TAnswer>? done = null, Action<RecvEvent>? refused = null, bool isReport = false) =>
        conn.Fetch(request.GetType().Name, recv =>
        {
            if (recv.status == Status.OK) done?.Invoke((TAnswer)recv.param);
            else refused?.Invoke(recv);
        }, request, isReport);

    /// <summary>For what the player hasn't asked and nobody asks for soon again: a server that is busy is asked once more.</summary>
    /// <param name="isAskedAgain">Follows the second question.</param>
    public static void AskPatiently<TAnswer>(this Connection conn, object request, Action<TAnswer> done, Action? isAskedAgain = null) =>
        conn.AskQuietly(request, done, refusal =>
        {
            if (refusal.status == Status.Busy) Core.delay.SetTimeOut(() =>
            {
                if (!Proxies.isLogin) return;
                conn.AskPatiently(request, done, isAskedAgain);
                isAskedAgain?.Invoke();
            }, AskAgainAfter);
        });

    /// <summary>Asks for something that gives or takes. The answer's balances and things are taken over and shown before it is handed on.</summary>
    public static void Claim<TAnswer>(this Connection conn, object request, Action<TAnswer>? done = null, Action? refused = null) where TAnswer : class =>
        conn.Ask<TAnswer>(request, answer =>
        {
            Proxies.player.TakeAssets(answer);
            done?.Invoke(answer);
        }, refused);
}
