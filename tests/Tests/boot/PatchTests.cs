using System.Text;
using Client.boot;
using Client.boot.version;
using Client.net;
using Harbour;
using Harbour.net;
using Patches;

namespace Tests.boot;

public sealed class PatchTests : StartTest
{
    public const string NewWord = """
        hook("LangProxy.GetTxt", function(self) return self.GetTxt() .. "\n立即登录\3起錨出航" end)
        C.Init()
        """;

    private readonly string folder;

    public PatchTests() : base(Directory.CreateTempSubdirectory("patch").FullName)
    {
        folder = Harbour.Get<HarbourSettings>().DataFolder!;
        Settings.Current.PatchKey = Seal.MakeKeys(Path.Combine(folder, "ours.pem"));
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void A_signed_script_changes_the_sign_in()
    {
        Assert.Contains("起錨出航", StartWith(Signed(NewWord)));
    }

    [Theory]
    [InlineData("a byte is altered")]
    [InlineData("another key")]
    [InlineData("no key is set")]
    [InlineData("no first line")]
    [InlineData("-- sig !?\n")]
    [InlineData("<html>404</html>")]
    public void What_the_operator_has_not_signed_is_not_run(string fault)
    {
        Seal.MakeKeys(Path.Combine(folder, "theirs.pem"));
        if (fault == "no key is set") Settings.Current.PatchKey = "";
        byte[] patch = fault switch
        {
            "a byte is altered" => [.. Signed(NewWord + " ")[..^1], (byte)'\n'],
            "another key" => Signed(NewWord, "theirs.pem"),
            "no key is set" => Signed(NewWord),
            "no first line" => Encoding.UTF8.GetBytes(NewWord),
            _ => Encoding.UTF8.GetBytes(fault + NewWord),
        };
        Assert.Contains("立即登入", StartWith(patch));
        Assert.Null(Proxies.hotfix.luaEnv);
    }

    [Theory]
    [InlineData("error('halfway')")]
    [InlineData("while true do end")]
    [InlineData("string.gsub('a', 'a', function() while true do end end)")]
    [InlineData("local function f() string.gsub('a', 'a', f) end f()")]
    [InlineData("io.open('/etc/passwd')")]
    [InlineData("Proxies.lang.GetType().Assembly.GetName()")]
    [InlineData("XFile.LoadFile('/etc/passwd', nil)")]
    [InlineData("Model.conn.AddSocket('127.0.0.1', 80, '', 'main')")]
    [InlineData("Proxies.log.Report('', false)")]
    public void A_script_that_fails_leaves_nothing_patched(string line)
    {
        StartWith(Signed("hook('LangProxy.get_lang', function() return 'xx' end)\n" + line));
        Assert.Equal(("cht", 1), (Proxies.lang.lang, Logged("The patch script failed")));
    }

    [Fact]
    public void Hooks_take_arguments_and_give_results_and_one_that_fails_is_removed()
    {
        StartWith(Signed("""
            hook("Panel.Close", function() end)    -- not marked
            hook("ShipProxy.IsMaster", function(self, id) if id == 0 then error("no ship") end return id > 5 end)
            hook("Proxies.get_isLogin", function() return true end)
            hook("AlertConfirmBig.get_AsksBeforeClosing", function() return true end)    -- inherited
            """));
        Assert.Equal((true, true), (Proxies.isLogin, new AlertConfirmBig().AsksBeforeClosing));
        Assert.Equal([true, false, false, false], ((int[])[6, 5, 0, 6]).Select(Proxies.ship.IsMaster));
    }

    [Fact]
    public void A_silent_host_holds_the_start_up_for_seconds_only()
    {
        Harbour.Get<Faults>().Next("/vornclient/tel/win/guanfang_win/1.0.0/fix.bytes", Faults.Kind.NoAnswer);
        Assert.Contains("立即登入", StartWith(Signed(NewWord), unanswered: 1));
        Assert.Equal(1, Logged("fix server error"));
        Until("the late request has ended", static () => WebRequest.UnderWay == 0, unanswered: 1);
    }

    private byte[] Signed(string script, string key = "ours.pem") => Seal.Sign(Path.Combine(folder, key), Encoding.UTF8.GetBytes(script));

    private List<string> StartWith(byte[] patch, int unanswered = 0)
    {
        File.WriteAllBytes(Path.Combine(folder, "fix.bytes"), patch);
        Main.Start();
        Until("the sign-in stands", static () => Shown.Any(static text => text is "立即登入" or "起錨出航"), unanswered);
        return [.. Shown];
    }
}
