using Client.channels;
using Client.channels.overseas;
using Client.channels.reports;
using Engine.device;

namespace Client.boot.plat;

// What channels want to know of a role and its doings. Nothing comes back.
public sealed partial class PlatProxy
{
    private Role role = new(null);

    /// <summary>Null: this isn't the overseas edition. There it takes the place of most reports.</summary>
    public WelkorHaiwaiRecord? WelkorHaiwaiRecord { get; private set; }

    public string Rolename => role.vo.name;
    public int RoleLv => role.vo.roleLevel;
    public long CTime => role.vo.cTime;

    public PlatRoleData GetData() => role.GetData();

    /// <summary>At every log-in.</summary>
    public void Init()
    {
        role = new(Proxies.player.vo);
        if (WelkorHaiwaiRecord is { } record) record.PlayGame();
        else if (adapters.Count > 0)
        {
            Send(Reports.Entered);
            SetData("enterGame");
            SetData("gamestart");
            if (role.vo.firstLogin)
            {
                SetData("postActivitionData");
                SetData("tutorialstarts");
            }
            if (Proxies.player.IsNewbie()) SetData("postNewcomerData");
            SetData("postRoleLoginData");
        }
    }

    public void SetData(string key) => Send(Reports.Of(key, HasSign(PlatPlugins.YIJIE_SIGN)));

    public void LevelChanged(Event e)
    {
        if (WelkorHaiwaiRecord is { } record) record.LevelChanged();
        else if (adapters.Count > 0)
        {
            SetData("levelup");
            var change = (PlayerEvent)e;
            var grownUp = VariableData.NewbieLevel();
            if (change.lastLv < grownUp && grownUp <= change.currLv) SetData("tutorialcompletes");
            Send(Reports.LevelRose);
        }
    }

    public void CreateRole()
    {
        if (WelkorHaiwaiRecord is { } record) record.CreateRole();
        else
        {
            SetData("createrole");
            Send(Reports.Created);
        }
    }

    public void Pruchased(Event e) => SetData("postPostPayData");

    /// <param name="e">Null: the game is about to end, unless the player thinks better of it.</param>
    public void LogOut(Event? e)
    {
        WelkorHaiwaiRecord?.SignOut();
        Send(Reports.Left);
        // The next player's role mustn't be reported with this one's values.
        if (e is not null) role = new(null);
    }

    /// <summary>The channel has let the player go.</summary>
    public void OnExit()
    {
        Send(Reports.Exited);
        Device.Current.Quit();
    }

    public void OnLogin(string username) => WelkorHaiwaiRecord?.OnSignin(username);
    public void RegSelfAccount(string username) => WelkorHaiwaiRecord?.RegSelfAccount(username);
    public void UseItem(string itemName, int count) => WelkorHaiwaiRecord?.UseItem(itemName, count);

    /// <param name="typeName">Of the answer that brought the change.</param>
    public void RecordFeiqian(long feiqian, string typeName)
    {
        Log.C("来自" + Reason(typeName));
        WelkorHaiwaiRecord?.RecordFeiqian(feiqian, "来自:" + Reason(typeName));
    }

    public void UseTongbao(long tongbao, string typeName)
    {
        Log.C("用于" + Reason(typeName));
        WelkorHaiwaiRecord?.UseTongbao(tongbao, "用于:" + Reason(typeName));
    }

    private static string Reason(string typeName) => CMDTips.GetTips(typeName.Replace("messages.down.", ""));

    private void Send(IEnumerable<Report> reports)
    {
        foreach (var report in reports)
            if (Listed(report.To) is { } adapter) report.Send(adapter, role);
    }

    /// <summary>Null: the edition doesn't sign in by that channel.</summary>
    private Adapter? Listed(Channel channel) => HasSign(channel.SignKey!) ? Adapter(channel.Name) : null;
}
