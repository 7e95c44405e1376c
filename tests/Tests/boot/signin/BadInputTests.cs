using Client.boot;
using Client.boot.plat;
using Client.boot.saves;
using Client.framework.text;
using Engine.device;
using Engine.scene;
using Engine.ui;
using Harbour.boot;
using Harbour.net;
using protobufdata;

namespace Tests.boot.signin;

/// <summary>Whatever goes wrong ends in a sentence that the player can read, and in a way on.</summary>
public sealed class BadInputTests : SigninTest
{
    /// <summary>The request that fails, and what the player sees once it was sent again.</summary>
    private (string Path, Func<bool> IsDone) Reach(string step)
    {
        Start();
        switch (step)
        {
            case "a guest":
                return ("/get_account", () => !At("alertIcon").Active);
            case "registration":
                return ("/api/mobile/register", () => Read("statusTxt") == Name);
            case "start":
                Register();
                UntilIn(Name);
                return ("/login", () => View("RoleCreate") is not null);
            default:
                NewCaptain();
                return ("/create", () => Scenes.ActiveName == SceneName.City);
        }
    }

    private void Do(string step)
    {
        switch (step)
        {
            case "a guest": Tap(At("login/platBtns").Children[0]); break;
            case "registration": Register(); break;
            case "start": Tap("btnStart"); break;
            default: Tap(View("RoleCreate")!.Find("btn")!); break;
        }
    }

    [Theory]
    [InlineData("a guest", Faults.Kind.Html)]
    [InlineData("a guest", Faults.Kind.NoAnswer)]
    [InlineData("registration", Faults.Kind.HalfAnswer)]
    [InlineData("registration", Faults.Kind.ClosedSocket)]
    [InlineData("start", Faults.Kind.Html)]
    [InlineData("start", Faults.Kind.NoAnswer)]
    [InlineData("start", Faults.Kind.Refused)]
    [InlineData("a captain", Faults.Kind.HalfAnswer)]
    [InlineData("a captain", Faults.Kind.ClosedSocket)]
    public void A_server_in_trouble_can_be_asked_again(string step, Faults.Kind fault)
    {
        var (path, isDone) = Reach(step);
        Faults.Next(path, fault, 503);
        Do(step);
        UntilSaid("无法连接服务器", unanswered: fault == Faults.Kind.NoAnswer ? 1 : 0);
        Assert.False(isDone());
        Play(.2);
        Tap(View("Alert")!.Find("okBtn")!);
        if (step == "a captain" && fault == Faults.Kind.HalfAnswer)
        {
            // The server had made the captain, and only its answer was lost.
            UntilSaid("该账号已经建立角色");
            Play(.4);
            Tap(View("Alert")!.Find("okBtn")!);
            Until("the sign-in is back", () => Scenes.Find("Canvas/Signin/btnStart") is not null);
            Tap("btnStart");   // before the servers have said where the captain is
        }
        Until("it has worked", isDone);
    }

    [Fact]
    public void A_slow_server_is_waited_for_under_a_cover()
    {
        var (path, isDone) = Reach("start");
        Faults.Next(path, Faults.Kind.Slow);
        Do("start");
        Assert.False(Client.framework.touch.TouchUtils.isInteractive);
        Until("it has worked", isDone);
        Play(.5);
        Assert.True(Client.framework.touch.TouchUtils.isInteractive);
    }

    [Theory]
    [InlineData("ann", Password, Password, "用户名至少要5个字母")]
    [InlineData(Name, "amb", "amb", "密码至少要5位数")]
    [InlineData(Name, "amber", "ember", "确认密码不一致")]
    [InlineData("isabel_first", Password, Password, "帐号已经存在")]
    public void An_account_that_can_t_be(string name, string password, string again, string said)
    {
        Start();
        Harbour.Get<Accounts>().Register("isabel_first", Password);
        Tap("login/btn0");
        Type("reg/aTxt", name);
        Type("reg/pTxt", password);
        Type("reg/p1Txt", again);
        Tap("reg/btn0");
        UntilSaid(said);
        Register("isabel_second");
        UntilIn("isabel_second");
    }

    [Theory]
    [InlineData("", Password, "请输入帐号")]
    [InlineData(Name, "", "请输入密码")]
    [InlineData(Name, "a wrong one", "帐号或密码错误")]
    [InlineData("nobody&name=isabel", Password, "帐号或密码错误")]
    public void A_log_in_that_is_refused(string name, string password, string said)
    {
        Harbour.Get<Accounts>().Register(Name, Password);
        Start();
        LogIn(name, password);
        UntilSaid(said);
        LogIn();
        UntilIn(Name);
    }

    [Fact]
    public void Who_guesses_passwords_has_to_wait()
    {
        Harbour.Get<Accounts>().Register(Name, Password);
        Start();
        while (Harbour.Get<Attempts>().Begin(Accounts.Key(Name)) is not null) { }
        LogIn();
        UntilSaid("尝试次数太多，请稍后再试");
        Tap(View("Alert")!.Find("okBtn")!);
        Time.Advance(TimeSpan.FromMinutes(20));
        LogIn();
        UntilIn(Name);
    }

    [Theory]
    [InlineData("", "请输入角色名")]
    [InlineData("大混蛋", "角色名包含屏蔽字")]
    [InlineData("安妮<b>", "角色名含有特殊符号")]
    [InlineData("安妮&campid=9", "角色名含有特殊符号")]
    [InlineData("安妮", "角色名重复")]
    public void A_name_that_no_captain_may_have(string name, string said)
    {
        Start();
        NewCaptain();
        foreach (var realm in Harbour.Get<Realms>().All) Harbour.Get<Roles>().Create("somebody", realm, new RoleWish("安妮", 1, 2), out _);
        var create = View("RoleCreate")!;
        create.Find("nameTxt")!.Get<TextField>()!.Value = name;
        Tap(create.Find("btn")!);
        UntilSaid(said);
        Play(.2);
        Tap(View("Alert")!.Find("okBtn")!);
        create.Find("nameTxt")!.Get<TextField>()!.Value = "安妮·远帆";
        Tap(create.Find("btn")!);
        Until("the captain stands in port", () => Scenes.ActiveName == SceneName.City);
        Assert.Equal("安妮·远帆", Proxies.player.vo.name);
    }

    [Fact]
    public void A_name_is_as_wide_as_the_game_has_room_for()
    {
        Start();
        NewCaptain();
        var name = View("RoleCreate")!.Find("nameTxt")!.Get<TextField>()!;
        name.Value = "一二三四五六七八九十百千";
        name.Focus();
        name.Release();
        Assert.Equal("一二三四五六七八九十", name.Value);
        name.Object.Find("view/txt")!.Get<Text>()!.Size = 44;
        name.Focus();
        name.Release();
        Assert.Equal("一二三四五六七", name.Value);
    }

    [Theory]
    [InlineData(URLData.roleNew)]
    [InlineData(URLData.server)]
    public void A_broken_file_of_accounts(string file)
    {
        Settings.Current.UseOwnHarbour(Settings.Current.WebHost);
        File.WriteAllText(Path.Combine(Device.Current.DataFolder, file), "no account at all");
        Start();
        Assert.True(Says("您尚未登陆"));
        Register();
        UntilIn(Name);
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("no account at all", "")]
    [InlineData("no account at all", "no account at all")]
    public void A_guest_s_name_is_lost_only_with_both_of_its_copies(string first, string second)
    {
        Start();
        Tap(At("login/platBtns").Children[0]);
        Until("the guest is signed in", () => !At("alertIcon").Active);
        var guest = Read("statusTxt");
        var files = Directory.GetFiles(Device.Current.DataFolder, URLData.roleNew + "*").Order().ToArray();
        Assert.Equal(2, files.Length);
        File.WriteAllText(files[0], first);
        if (second != "") File.WriteAllText(files[1], second);
        Start();
        Assert.Equal(second == "" ? guest : C.c("您尚未登陆"), Read("statusTxt"));
    }

    [Theory]
    [InlineData("held at the next start")]
    [InlineData("refused at first")]
    [InlineData("not there yet when a second window opened")]
    public void A_guest_is_found_again_though_the_files_were(string trouble)
    {
        Settings.Current.UseOwnHarbour(Settings.Current.WebHost);
        string[] files = [.. new[] { "", "-home" }.Select(static it => Path.Combine(Device.Current.DataFolder, URLData.roleNew + it))];
        void BecomeGuest()
        {
            Tap(At("login/platBtns").Children.First(static it => it.Name == PlatPlugins.GUEST_SIGN));
            Until("the guest is signed in", () => !At("alertIcon").Active);
        }

        Start();
        if (trouble == "refused at first") foreach (var file in files) Directory.CreateDirectory(file + ".new");
        BecomeGuest();
        var guest = Read("statusTxt");
        if (trouble == "held at the next start")
        {
            var scanner = Array.ConvertAll(files, static it => new FileStream(it, FileMode.Open, FileAccess.Read, FileShare.None));
            Start();
            Tap(View("AlertConfirm")!.Find("okBtn")!);
            Assert.False(At("login").Active);
            foreach (var it in scanner) it.Dispose();
            Tap(View("AlertConfirm")!.Find("okBtn")!);
        }
        else if (trouble == "refused at first")
        {
            foreach (var file in files) Directory.Delete(file + ".new");
            Play(10);
            Start();
        }
        else
        {
            var made = Array.ConvertAll(files, File.ReadAllBytes);
            foreach (var file in files) File.Delete(file);
            Start();
            foreach (var (file, bytes) in files.Zip(made)) File.WriteAllBytes(file, bytes);
            BecomeGuest();
        }
        Until("the guest is back", () => Read("statusTxt") == guest);
    }

    [Fact]
    public void Signing_out_empties_both_copies()
    {
        Start();
        Tap(At("login/platBtns").Children[0]);
        Until("the guest is signed in", () => !At("alertIcon").Active);
        Proxies.plat.SignOut("");
        File.WriteAllText(Directory.GetFiles(Device.Current.DataFolder, URLData.roleNew + "*").Min()!, "no account at all");
        Start();
        Assert.True(Says("您尚未登陆"));
    }

    [Fact]
    public void Who_signs_out_stays_out_though_one_copy_can_not_be_written()
    {
        Start();
        Tap(At("login/platBtns").Children[0]);
        Until("the guest is signed in", () => !At("alertIcon").Active);
        var first = Directory.GetFiles(Device.Current.DataFolder, URLData.roleNew + "*").Min()!;
        File.SetLastWriteTimeUtc(first, File.GetLastWriteTimeUtc(first).AddMinutes(-1));
        Directory.CreateDirectory(first + ".new");
        Proxies.plat.SignOut("");
        Start();
        Assert.True(Says("您尚未登陆"));
    }

    [Theory]
    [InlineData(PlatPlugins.GUEST_SIGN)]
    [InlineData(Config.plat)]
    public void Who_finds_the_saves_lost_is_told_and_begins_anew(string way)
    {
        Settings.Current.UseOwnHarbour(Settings.Current.WebHost);
        AccountsFile.Write(new RegList { dReg = new RegVo { username = "nobody-knows-me", account = "nobody", accountPlat = way } });
        Start();
        Tap("btnStart");
        Until("the loss is told", () => Says("存档已丢失"));
        Play(.2);
        Tap(View("Alert")!.Find("okBtn")!);
        if (way != PlatPlugins.GUEST_SIGN)
        {
            Play(.5);
            Register();
            UntilIn(Name);
            Tap("btnStart");
        }
        Until("the captain can be made", () => View("RoleCreate") is not null);
    }

    [Fact]
    public void No_servers_at_all()
    {
        Start();
        Proxies.conf.versionData.datas.Clear();
        Scenes.Load(SceneName.Signin);
        Play(.5);
        Register();
        UntilIn(Name);
        foreach (var button in new[] { "prevBtn", "nextBtn", "btnStart" }) Tap(button);
        Assert.True(Says("请选择服务器"));
        Assert.Empty(Failures);
    }
}
