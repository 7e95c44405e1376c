namespace Client.boot;

/// <summary>
/// Where the client's services and state managers are found: one of each for the whole run, log-out and next log-in included.
/// A new one takes a line here, and one in Begin or Init if it has to be there from the start or to be told of the log-in.
/// </summary>
public static class Proxies
{
    /// <summary>A captain has been in the game since the start. Log-out doesn't change it.</summary>
    public static bool isLogin { get; private set; }

    // There before anything else runs.
    public static ResProxy res => One<ResProxy>.It;
    public static ConfigProxy conf => One<ConfigProxy>.It;
    public static DateProxy date => One<DateProxy>.It;
    public static LangProxy lang => One<LangProxy>.It;

    // Made when somebody asks for them.
    public static DataProxy data => One<DataProxy>.It;
    public static SoundProxy sound => One<SoundProxy>.It;
    public static SceneProxy scene => One<SceneProxy>.It;
    public static PluginProxy plugin => One<PluginProxy>.It;

    private static readonly List<Action> Forgetting = [];

    /// <summary>When the client starts. A test starts it many times, and none may remember the last.</summary>
    internal static void Begin()
    {
        foreach (var forget in Forgetting) forget();
        Forgetting.Clear();
        isLogin = false;
        _ = (res, conf, date, lang);
    }

    private static class One<T> where T : class, new()
    {
        private static T? it;   // null: nobody has asked yet

        public static T It => it ?? Make();

        private static T Make()
        {
            // Its constructor may ask for others, even for itself.
            var made = new T();
            if (it is not null) return it;
            Forgetting.Add(static () => it = null);
            return it = made;
        }
    }
}
