using Client.boot;
using Client.boot.plat;
using Client.mainui.chat;
using Client.quests;
using Engine.device;
using Engine.input;
using Harbour.folk;
using Harbour.ready;
using Protocol.codes;
using Protocol.data;

namespace Tests.voyage;

public sealed class LanguageTests : VoyageTest
{
    /// <summary>What was written before stays as it is; everything else is in the language of today.</summary>
    [Theory]
    [InlineData(LangType.cht, LangType.en, "琥珀海岸", "Amber")]
    [InlineData(LangType.en, LangType.cht, "Amber", "琥珀海岸")]
    public void A_save_goes_on_in_the_other_language(string begun, string goesOn, string server, string laterServer)
    {
        Settings.Current.Language = begun;
        var game = Voyage.As(Ready.Veteran, at: "里斯本", settings: usual => usual with { DataFolder = Path.Combine(Device.Current.DataFolder, "harbour") });
        Assert.Equal(server, Proxies.player.vo.server);
        var friend = game.Harbours(captain => game.Get<CaptainDirectory>().Folk(captain.Realm)[7].Name);
        Proxies.menu.ShowPrivateMsg(friend, server);
        game.Types("inputBar", "Ahoy").Taps("发送").Sees("Ahoy").LogsInAgain(after: TimeSpan.FromDays(2));
        game.Home.NewCaptain(Ready.Trader, name: "Bella");

        game.ComesBackIn(goesOn).Sees("里斯本").AgreesWithHarbour();
        Assert.Equal(laterServer, Proxies.player.vo.server);
        Proxies.menu.ShowMail();
        game.Taps("mainTab/2").Taps(friend).Sees("Ahoy");

        // Others can be written to, though they haven't come back yet.
        var listed = game.Harbours(captain => game.Get<CaptainDirectory>().Named(captain.Realm, "Bella")!.State.server);
        game.Presses(Key.Back);
        Proxies.menu.ShowPrivateMsg("Bella", listed);
        game.Types("inputBar", "Anchors up").Taps("发送").Sees("Anchors up");
    }

    [Theory]
    [InlineData(LangType.cht, "里斯本", false), InlineData(LangType.en, "里斯本", true), InlineData(LangType.cht, "里斯本", true), InlineData(LangType.en, "哈瓦那", false)]
    public void The_harbour_passes_on_what_a_noble_says(string language, string port, bool isStaff)
    {
        Settings.Current.Language = language;
        var game = Voyage.As(Ready.Veteran, port, prepare: captain => (captain.State.titleId, captain.State.isWendrake, captain.State.gamemaster) = (3, WendrakeType.WENDRAKE, isStaff));
        Channel[] channels = port == "哈瓦那" ? [ChatChannel.YY, ChatChannel.YY_SERVER, ChatChannel.YY_CAMP] : [ChatChannel.LABA, ChatChannel.CAMP];
        var chat = Client.framework.Core.chat!.pm;
        foreach (var channel in channels)
        {
            chat.SubmitMsg("Ahoy: 1 < 2", channel);
            game.Plays(2);
        }
        Assert.Equal(channels.Length, chat.receiveChatMsg.Count);
    }

    [Theory]
    [InlineData(LangType.cht, "里斯本"), InlineData(LangType.en, "里斯本"), InlineData(LangType.cht, "哈瓦那"), InlineData(LangType.en, "哈瓦那")]
    public void Every_bounty_fits_its_poster(string language, string port)
    {
        Settings.Current.Language = language;
        using var reader = new Proofreader();
        var game = Voyage.As(Ready.Veteran, port);
        List<down.TaskInfo> all = [.. game.Get<GameData>().reward_task.Where(row => row.id > 900 == Proxies.player.InCarib()).Select(static row => new down.TaskInfo { id = row.id, status = TaskStage.Running })];
        TaskProxy.InUse.rewardTask.Clear();
        TaskProxy.InUse.rewardTask.AddRange(all);
        game.Taps("taskBtn").Taps("tab/2");
        foreach (var _ in all)
        {
            reader.Read();
            if (game.CanTap("page/nextBtn")) game.Taps("page/nextBtn");
        }
        Assert.True(reader.Faults.Count == 0, string.Join('\n', reader.Faults));
    }

    public override void Dispose()
    {
        base.Dispose();
        Settings.Current = new Settings();
    }
}
