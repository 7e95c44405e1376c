namespace Client.shop;

internal static class Awards
{
    /// <summary>Asks for something that gives or takes. The answer's balances and things are taken over and shown before it is handed on.</summary>
    public static void Claim<TAnswer>(this Connection conn, object request, Action<TAnswer> done) where TAnswer : class => conn.Ask<TAnswer>(request, answer =>
    {
        Take(answer);
        done(answer);
    });

    public static void Take(object record) => Proxies.ani.ShowAward(Proxies.player.UpdateAssets(record));
}
