namespace Client.net;
/// <summary>SEAM.</summary>
internal static class Notices
{
    public static Func<string, string> Translate = text => text;
    public static Action<string> Toast = Log.C;
    public static Action<string> ConnectionLost = Log.C;
}
