namespace Client.net;

public static class Asking
{
    /// <summary>The usual exchange: a refusal shows its text, and only a good answer is handed on. The command is called as its request is.</summary>
    public static void Ask<TAnswer>(this Connection conn, object request, Action<TAnswer> done) => conn.Fetch(request.GetType().Name, recv =>
    {
        if (Errors.CheckOk(recv)) done((TAnswer)recv.param);
    }, request);
}
