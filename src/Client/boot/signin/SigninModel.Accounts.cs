using Client.channels.pretend;
using Engine.device;

namespace Client.boot.signin;

// Who plays: the account of the last time, a guest, an account of a channel or one of the operator's own.
public sealed partial class SigninModel
{
    private const int UnknownAccount = 10;   // of REG_ERRORS

    private string currPlat = "";

    /// <summary>Takes up the account of the last time, if there is one.</summary>
    public void CheckRole()
    {
        if (!AccountsFile.TryRead(out var saved))
        {
            // Whoever signed in now would take the place of a guest who can't be seen, and nobody could call that captain any more.
            AlertConfirm.Show(Txt.Format(C.c("无法读取您的帐号。请检查文件夹的权限，以及是否有其他程序正在使用：\n{0}"), Markup.Plain(Device.Current.DataFolder)), CheckRole);
            return;
        }
        list = saved ?? new RegList();
        if (Proxies.plat.everytimeLogin())
        {
            list = new RegList();
            reg = null;
        }
        else if (saved is not null) reg = saved.dReg;
        else if (XFile.GetProtubfFile<RegVo>(roleOldPath) is { } old && Directory.GetFiles(Device.Current.DataFolder, URLData.roleNew + "*").Length == 0)
        {
            // Older clients kept one account, in a file that stays as it is. Only the first operator hears of it.
            reg = old;
            SaveReg();
        }
        ShowReg();
    }

    public void SaveReg()
    {
        if (reg is null) return;
        list.roleList.Insert(0, reg);
        list.dReg = reg;
        AccountsFile.Write(list);
    }

    public void ShowReg()
    {
        if (reg is { username.Length: > 0 })
        {
            serverAlert(C.c("正在获取服务器..."));
            Proxies.plat.OnLogin(reg.username);
            Proxies.servers.CheckUser(reg);
        }
        else if (!isPicked) SetServer(Proxies.conf.versionData.datas.FirstOrDefault());
        showRegFunc(true);
    }

    /// <summary>A guest, or the account of a channel.</summary>
    public void LoginPlat(string key)
    {
        currPlat = key;
        Log.C("SignIn:" + key);
        if (key != PlatPlugins.GUEST_SIGN) Proxies.plat.SignIn(OnSignIn, key);
        else if (list.dReg is null && AccountsFile.Read() is { dReg.accountPlat: PlatPlugins.GUEST_SIGN } saved)
        {
            // Another window has made this computer's guest since. A second one would write over the name by which that captain is found.
            (list, reg) = (saved, saved.dReg);
            ShowReg();
        }
        else GetTempReg();
    }

    /// <param name="then">Null: the player goes on when they like.</param>
    public void GetTempReg(Action? then = null)
    {
        var guest = NewReg(PlatPlugins.GUEST_SIGN);
        Log.C("www get_reg");
        var url = Address.Of(URLData.GetReg, Proxies.conf.plat.host, guest.serverid);
        Ask<RegDown>(end => new(BinaryCodec.ProcessUrl(url, guest.serverid), end), answer => GetRegDone(answer, guest, then), () => GetTempReg(then));
    }

    private void GetRegDone(RegDown answer, RegVo guest, Action? then)
    {
        Log.C("www get_regdone");
        if (answer.status != 0)
        {
            Alert.Show(Errors.ReadError(answer.status, Errors.REG_ERRORS));
            return;
        }
        guest.account = guest.username = answer.username;
        Proxies.plat.RegSelfAccount(guest.username);
        Use(guest);
        then?.Invoke();
    }

    /// <summary>A channel has answered, asked or by itself.</summary>
    public void OnSignIn(SignInVo vo)
    {
        if (vo.status != 0)
        {
            reg = null;
            return;
        }
        Proxies.point.Record(PointProxy.Account);
        Log.C("SigninModel.OnSignIn");
        var account = NewReg(currPlat);
        account.account = vo.nickname;
        account.username = vo.openid;
        account.accountInfo = vo.accountInfo;
        Use(account);
    }

    public void LoginSelf(string user, string password) =>
        Ask<SlefLoginDone>(end => SigninSelfModel.Ask(URLData.Login, user, password, end), answer => LoginDone(answer, user), () => LoginSelf(user, password));

    private void LoginDone(SlefLoginDone answer, string user)
    {
        if (answer.status != 0)
        {
            reg = null;
            alertFunc?.Invoke(answer.status, null);
        }
        else UseOwn(user, answer.uid);
    }

    public void RegAccount(string user, string password) => RegAccount(user, password, isSecond: false);

    private void RegAccount(string user, string password, bool isSecond) => Ask<SlefLoginDone>(
        end => new SigninSelfModel().SignSelf(user, password, end),
        answer =>
        {
            if (isSecond && answer.status == AccountStatus.Exists) FindMade(user, password);
            else RegAccountDone(answer, user);
        },
        () => RegAccount(user, password, isSecond: true));

    // Perhaps the first request had made the account, and only its answer was lost: then the password fits.
    private void FindMade(string user, string password) => Ask<SlefLoginDone>(
        end => SigninSelfModel.Ask(URLData.Login, user, password, end),
        answer => RegAccountDone(answer.status == 0 ? answer : new SlefLoginDone { status = AccountStatus.Exists }, user),
        () => FindMade(user, password));

    private void RegAccountDone(SlefLoginDone answer, string user)
    {
        if (answer.status != 0)
        {
            alertRegFunc?.Invoke(answer.status, null);
            return;
        }
        Proxies.plat.RegSelfAccount(answer.uid);
        UseOwn(user, answer.uid);
    }

    /// <summary>The screen hears of it from the platform's driver, ON_SIGN_OUT.</summary>
    public void Logoff()
    {
        Proxies.plat.SignOut(reg?.accountPlat ?? "");
        reg = null;
    }

    /// <summary>The harbour has lost this account. A guest needs nothing to become another one; others say again who they are.</summary>
    private void BeginAnew(RegVo account)
    {
        if (account.accountPlat == PlatPlugins.GUEST_SIGN)
        {
            GetTempReg(Reg);
            return;
        }
        PretendAccounts.Forget(account.accountPlat);
        Logoff();
        showRegFunc(true);
    }

    private void UseOwn(string user, string uid)
    {
        Proxies.point.Record(PointProxy.Account);
        var account = NewReg(Config.plat);
        account.account = user;
        account.username = uid;
        Use(account);
    }

    private void Use(RegVo account)
    {
        if (account.username.Length == 0)
        {
            // The service says that all is well, and names nobody.
            Alert.Show(Errors.ReadError(UnknownAccount, Errors.REG_ERRORS));
            return;
        }
        reg = account;
        SaveReg();
        ShowReg();
    }

    private RegVo NewReg(string accountPlat) =>
        new() { plat = serverItem?.plat ?? "", serverid = serverItem?.serverid ?? "", accountPlat = accountPlat };
}
