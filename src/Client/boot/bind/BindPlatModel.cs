using Client.boot.signin;

namespace Client.boot.bind;

/// <summary>Gets a lasting account, from a channel or by a registration, and has the game server hand the guest's captains over to it.</summary>
/// <param name="alertRegFunc">Shows why a registration failed: a status, or a text.</param>
public sealed class BindPlatModel(Action<int, string?> alertRegFunc) : Model
{
    private RegList list = new();
    private RegVo reg = new();   // the account being bound; it is saved only when the server has agreed
    private bool isAsking, wantsChannel;

    public void LoginPlat(string accountPlat)
    {
        Begin(accountPlat);
        wantsChannel = true;
        Proxies.plat.SignIn(OnSignIn, accountPlat);
    }

    /// <summary>The window has gone: a channel that answers only now binds nothing.</summary>
    public void End() => wantsChannel = false;

    public void OnSignIn(SignInVo vo)
    {
        Proxies.plat.signInDone = null;
        if (!wantsChannel || vo.status != 0) return;
        reg.account = vo.nickname;
        Binding(vo.openid);
    }

    public void RegAccount(string user, string password)
    {
        if (isAsking) return;
        Begin(Config.plat);
        reg.account = user;
        isAsking = true;
        wantsChannel = false;
        Core.FetchBegin();
        new SigninSelfModel().SignSelf(user, password, answer =>
        {
            // An earlier try may have made the account, and lost the binding.
            if (answer is { status: AccountStatus.Exists }) SigninSelfModel.Ask(URLData.Login, user, password, made => RegDone(made is { status: 0 } ? made : answer));
            else RegDone(answer);
        });
    }

    /// <param name="vo">Null: no answer could be had.</param>
    public void RegDone(SlefLoginDone? vo)
    {
        isAsking = false;
        Core.FetchDone();
        if (vo is null) alertRegFunc(0, Outage.Text);
        else if (vo.status != 0) alertRegFunc(vo.status, null);
        else Binding(vo.uid);
    }

    public void Binding(string username)
    {
        Proxies.point.Record(PointProxy.Account);
        reg.username = username;
        conn.Ask<down.Binding>(new up.Binding { username = username }, _ => Bound());
    }

    private void Bound()
    {
        SaveReg();
        Proxies.player.UpdateAccount();
        Panel.CloseLv(LayerDistance.Lv1);
        Alert.ShowNotice(C.c("恭喜您完成账号绑定"));
    }

    public void SaveReg()
    {
        Proxies.conf.accountPlat = reg.accountPlat;
        Proxies.conf.username = reg.username;
        Proxies.conf.account = reg.account;
        list.dReg = reg;
        AccountsFile.Write(list);
        Proxies.servers.Update();
    }

    /// <summary>Each choice starts from what is saved, whatever the last one left behind.</summary>
    private void Begin(string accountPlat)
    {
        list = AccountsFile.Read() ?? new RegList();
        reg = list.dReg ?? new RegVo { plat = Proxies.conf.serverPlat, serverid = Proxies.conf.serverid };
        reg.accountPlat = accountPlat;
    }
}
