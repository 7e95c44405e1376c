using Client.boot;
using Client.boot.feedback;
using Client.framework.gui;
using Client.framework.text;
using Engine.frames;
using Engine.scene;
using Engine.ui;
using Harbour;
using Harbour.boot;
using Harbour.net;

namespace Tests.boot;

public sealed class FeedbackTests() : StartTest(Directory.CreateTempSubdirectory("feedback").FullName)
{
    public override void Dispose()
    {
        var folder = Harbour.Get<HarbourSettings>().DataFolder!;
        base.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void The_harbour_keeps_what_players_say_and_they_have_it_back_if_it_can_t()
    {
        var folder = Harbour.Get<HarbourSettings>().DataFolder!;
        Loop.Reset(Time, new Random(1));
        Main.Start();
        Until("the sign-in stands", static () => Scenes.ActiveName == SceneName.Signin);
        Play(1);
        Bao.Show();
        Play(.5);
        var bao = Panel.GetPanel("bao")!;
        var input = bao.GetChild<TextField>("input");

        Tap(bao.Object.Find("btn")!);
        UntilRead(C.c("请填写您的问题!"));

        Harbour.Get<Faults>().Next("/index.php/Back/insert", Faults.Kind.Refused, 503);
        input.Value = "船开不动了";
        Tap(bao.Object.Find("btn")!);
        UntilRead(C.c("发送失败，请稍后再试"));
        Assert.Equal("船开不动了", input.Value);

        Tap(bao.Object.Find("btn")!);
        Until("it has arrived", static () => Panel.GetPanel("Alert")?.isLiving == true);
        Assert.Equal("", input.Value);
        var kept = File.ReadAllText(Path.Combine(folder, Reports.FileName));
        Assert.Equal(2, kept.Split("船开不动了").Length - 1);   // before the description, and in it
        Assert.Contains("operatingSystem:", kept);
    }

    [Fact]
    public async Task A_report_is_kept_without_the_id_that_opens_its_captain()
    {
        using var web = new HttpClient();
        using var report = new FormUrlEncodedContent([new("content", "船开不动了"), new("role_id", "a secret"), new("description", "roleid:a secret")]);
        await web.PostAsync($"http://{Harbour.Host}:{Harbour.Port}/index.php/Back/insert", report);
        Assert.DoesNotContain("a secret", File.ReadAllText(Path.Combine(Harbour.Get<HarbourSettings>().DataFolder!, Reports.FileName)));
    }
}
