using Client.battle;
using Client.boot.signin;
using Client.caribbean;
using Client.channels;
using Client.mainui;
using Client.quests;
using Client.shop;
using Client.world;

namespace Client.boot;

/// <summary>
/// Where the client's services and state managers are found: one of each for the whole run, log-out and next log-in included.
/// A new one takes a line here, and one in Begin or Init if it has to be there from the start or to be told of the log-in.
/// </summary>
[Patchable]
public static class Proxies
{
    /// <summary>A captain has been in the game since the start. Log-out doesn't change it.</summary>
    public static bool isLogin { get; private set; }

    // There before anything else runs, in this order.
    public static HotFixProxy hotfix => One<HotFixProxy>.It;
    public static LogProxy log => One<LogProxy>.It;
    public static ResProxy res => One<ResProxy>.It;
    public static LocalDataProxy localData => One<LocalDataProxy>.It;
    public static DataProxy data => One<DataProxy>.It;
    public static ConfigProxy conf => One<ConfigProxy>.It;
    public static ServersProxy servers => One<ServersProxy>.It;
    public static DateProxy date => One<DateProxy>.It;
    public static LangProxy lang => One<LangProxy>.It;
    public static NewbieProxy newbie => One<NewbieProxy>.It;
    public static CaribProxy carib => One<CaribProxy>.It;
    public static AniProxy ani => One<AniProxy>.It;

    // Made when somebody asks for them.
    public static Bridge bridge => One<Bridge>.It;
    public static PluginProxy plugin => One<PluginProxy>.It;
    public static PlayerProxy player => One<PlayerProxy>.It;
    public static MySaveProxy save => One<MySaveProxy>.It;
    public static ShipProxy ship => One<ShipProxy>.It;
    public static ItemProxy item => One<ItemProxy>.It;
    public static CaptainProxy captain => One<CaptainProxy>.It;
    public static TaskProxy task => One<TaskProxy>.It;
    public static TaskProxy caribTask => One<CaribTaskProxy>.It;
    public static ActProxy act => One<ActProxy>.It;
    public static NoticeProxy notice => One<NoticeProxy>.It;
    public static FightProxy fight => One<FightProxy>.It;
    public static DialogProxy dialog => One<DialogProxy>.It;
    public static MailProxy mail => One<MailProxy>.It;
    public static PayProxy pay => One<PayProxy>.It;
    public static SoundProxy sound => One<SoundProxy>.It;
    public static PlatProxy plat => One<PlatProxy>.It;
    public static PointProxy point => One<PointProxy>.It;
    public static GoodsProxy goods => One<GoodsProxy>.It;
    public static RoleProxy role => One<RoleProxy>.It;
    public static MenuProxy menu => One<MenuProxy>.It;
    public static MapProxy map => One<MapProxy>.It;
    public static SceneProxy scene => One<SceneProxy>.It;

    private static readonly List<Action> Forgetting = [];

    /// <summary>
    /// Hands a log-in's snapshot to everybody whom it concerns, at every log-in of the run. Each may read what those before it
    /// have taken over. The clock comes last: until then it is the device's.
    /// </summary>
    public static void Init(down.PlayGame vo)
    {
        player.Init(vo);
        save.Init(vo.data1, vo.data2);
        ship.Init(vo.shiplist, vo.masterList);
        item.Init(vo.itemlist);
        captain.Init(vo.captainlist);
        task.Init(vo.mainTask, vo.dailyTask, vo.rewardTask, vo.achievement);
        act.Init(vo.actlist);
        notice.Init();
        fight.Init();
        dialog.Init();
        mail.Init();
        pay.Init();
        sound.Init();
        ani.Init();
        newbie.Init();
        carib.Init();
        servers.Update();
        plat.Init();
        date.Init(vo.serverTimestamp, vo.serverTimezone);
        isLogin = true;
    }

    /// <summary>When the client starts. A test starts it many times, and none may remember the last.</summary>
    internal static void Begin()
    {
        End();
        isLogin = false;
        Log.Time = Log.DeviceTime;
        _ = (hotfix, log, res, localData, data, conf, servers, date, lang, newbie, carib, ani);
        Log.Time = date.GetNow;
    }

    /// <summary>The log writes its last lines, so the data folder must still be there.</summary>
    internal static void End()
    {
        foreach (var forget in Forgetting) forget();
        Forgetting.Clear();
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
            Forgetting.Add(static () =>
            {
                (it as IDisposable)?.Dispose();
                it = null;
            });
            return it = made;
        }
    }
}
