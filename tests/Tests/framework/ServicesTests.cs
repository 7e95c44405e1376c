using Client.boot;
using Client.boot.plat;
using Client.boot.res;
using Client.framework.text;
using Engine.device;

namespace Tests.framework;

/// <summary>What everything draws on: resources, addresses, the clock, languages and sounds.</summary>
public sealed class ServicesTests : ClientTest
{
    private readonly string folder = Directory.CreateTempSubdirectory("services").FullName;

    public override void Dispose()
    {
        (Device.Current, Settings.Current) = (new Device(), new Settings());
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    private void Install(string list)
    {
        Device.Current = new Device { AssetFolder = Path.Combine(folder, "game"), DataFolder = Path.Combine(folder, "player") };
        Directory.CreateDirectory(AbItem.PATH_STREAMING);
        Directory.CreateDirectory(AbItem.PATH);
        File.WriteAllText(Path.Combine(AbItem.PATH_STREAMING, "reslist.bytes"), list);
    }

    [Theory]
    [InlineData("music_0f1e-12345", "music", "0f1e", 12345)]
    [InlineData("music_0f1e", "music", "0f1e", 0)]
    [InlineData("music", "music", "", 0)]
    public void A_line_of_the_resource_list_names_a_bundle(string line, string name, string md5, long size)
    {
        var item = new AbItem(line);
        Assert.Equal((name, md5, size), (item.name, item.md5, item.size));
    }

    [Fact]
    public void The_first_entry_of_a_name_is_the_one_and_names_of_other_folders_are_none()
    {
        Install("music_0f1e-12\r\nmusic_ffff-13\r\n..\\..\\autostart_1-1\r\n/etc/passwd_1-1\r\n");
        var isDone = false;
        _ = new ResChecker(() => isDone = true);
        Frame();
        Assert.True(isDone);
        Assert.Equal(Path.Combine(AbItem.PATH_STREAMING, "music_0f1e"), Proxies.res.GetAbPath("music"));
        Assert.True(Proxies.res.IsAbStreaming("music"));
        Assert.Equal(2, Proxies.res.abItems.Count);
        Assert.Null(Proxies.res.GetAb("music"));
    }

    [Fact]
    public void A_whole_sheet_has_its_own_pictures_and_no_others()
    {
        var sheet = Proxies.res.LoadAll("UI/支付平台");
        Assert.Contains(Proxies.res.LoadSprite("UI/支付平台", "支付平台_2"), sheet);
        Assert.DoesNotContain(Proxies.res.LoadSprite("kit/card"), sheet);
    }

    [Fact]
    public void An_operators_list_fetches_what_is_new_and_drops_what_is_old()
    {
        Install("music_aa-3\r\nships_bb-4\r\n");
        File.WriteAllText(Path.Combine(AbItem.PATH, "citys_cc"), "12345");
        File.WriteAllText(Path.Combine(AbItem.PATH, "ships_old"), "1");
        var step = new ResChecker(static () => { });
        Frame();
        step.Compare("music_aa-3\r\ncitys_cc-5\r\nships_new-9\r\n");
        Assert.Equal(["ships_new"], step.loadList.Select(static i => i.res));
        Assert.Equal([true, false, false], Proxies.res.abItems.Select(static i => i.isStreaming));
        Assert.Equal(["citys_cc"], Directory.GetFiles(AbItem.PATH).Select(Path.GetFileName));
    }

    [Fact]
    public void Downloaded_bytes_must_be_what_the_list_promises()
    {
        var item = new AbItem("music_900150983cd24fb0d6963f7d28e17f72-3");
        Assert.True(item.IsWhole("abc"u8.ToArray()));
        Assert.False(item.IsWhole("abd"u8.ToArray()));
        Assert.False(item.IsWhole("abcd"u8.ToArray()));
    }

    [Fact]
    public void Pictures_come_from_the_bundle_that_their_id_begins_with()
    {
        _ = new ResChecker(static () => { });
        Frame();
        Assert.Equal("captain_lead13", Proxies.res.GetRes("captain_lead13")?.Name);
        Assert.Null(Proxies.res.GetRes("captain_nobody"));
        Assert.Null(Proxies.res.GetRes("nothing_1"));
    }

    [Theory]
    [InlineData("Dravenholt", true)]
    [InlineData("cht", true)]
    [InlineData("en", false)]
    public void Editions_are_found_by_name(string name, bool isThere) => Assert.Equal(isThere, Plat.GetPlatByName(name) is not null);

    [Theory]
    [InlineData("cht", "en,cht,en", "cht,en")]
    [InlineData("cht", "en,all", "chs,cht,en")]
    [InlineData("all", "", "chs,cht,en")]
    public void An_edition_offers_its_languages_once(string main, string others, string all) =>
        Assert.Equal(all, string.Join(",", new LangVo(main, others.Split(',', StringSplitOptions.RemoveEmptyEntries)).all));

    [Theory]
    [InlineData("zh-TW", "cht")]
    [InlineData("zh-Hant-HK", "cht")]
    [InlineData("zh-CN", "chs")]
    [InlineData("zh", "chs")]
    [InlineData("en-GB", "en")]
    [InlineData("ja-JP", null)]
    public void The_systems_language_is_understood(string culture, string? code) => Assert.Equal(code, LangType.OfSystem(culture));

    [Theory]
    [InlineData("", "en-GB", "cht")]   // this edition speaks English only to those who ask for it
    [InlineData("en", "zh-TW", "en")]
    [InlineData("cht", "en-GB", "cht")]
    public void The_player_s_word_is_stronger_than_the_system_s_language(string asked, string system, string spoken)
    {
        Settings.Current = new Settings { Language = asked };
        Device.Current = new Device { Language = system };
        Plat.Init();
        Assert.Equal(spoken, new LangProxy().lang);
    }

    [Fact]
    public void Texts_keep_their_blanks_and_both_kinds_of_line_ends()
    {
        var texts = C.Read("确定\u0003確定\r\n \u0003空\n退出\u0003\nlonely\n确定\u0003好\u0003more\n");
        Assert.Equal([("确定", "好"), (" ", "空"), ("退出", "")], texts.Select(static t => (t.Key, t.Value)));
    }

    [Fact]
    public void A_text_of_several_lines_is_translated_line_by_line()
    {
        C.Init();
        Assert.Equal("確定\nno such line\n開始遊戲", C.c("确定\nno such line\n开始游戏"));
    }

    [Fact]
    public void Every_kind_of_device_has_its_own_bundles()
    {
        Assert.EndsWith("/vornclient/tel/win/guanfang_win/1.0.0/", URLData.ResHost);
        Device.Current = new Device { Platform = PlatformKind.Android };
        URLData.Init();
        Assert.EndsWith("/vornclient/tel/android/guanfang_and/1.0.0/", URLData.ResHost);
        Assert.EndsWith("/vorn/update?id=com.welkor.qmvtr&channel=welkor", URLData.Client);
    }

    [Fact]
    public void The_servers_clock_goes_on_by_itself()
    {
        var date = Proxies.date;
        var device = date.GetNow();
        date.Init(86_400_000_999_999, 8);   // one day and a bit less than a millisecond after 1970 began
        Assert.Equal(new DateTime(1970, 1, 2, 8, 0, 0), date.GetServerNow());
        Time.Advance(TimeSpan.FromHours(1));
        Assert.Equal(new DateTime(1970, 1, 2, 9, 0, 0), date.GetServerNow());
        Assert.Equal(new DateTime(1970, 1, 2, 1, 0, 0), date.GetNow());
        Assert.Equal(new DateTime(1970, 1, 2, 12, 10, 0), date.ConvertToLocalTime(20, 10, 0));
        Assert.Equal(2026, device.Year);
    }

    [Fact]
    public void One_music_plays_and_none_begins_at_volume_0()
    {
        SoundPlayer.Current = new SoundPlayer();
        Proxies.sound.ShowBgm(SoundType.m18);
        Assert.Equal("", SoundPlayer.Current.Music);
        Proxies.sound.SetVolume(80, 80);
        Assert.Equal(SoundType.m18, SoundPlayer.Current.Music);
        Proxies.sound.ShowBgm(SoundType.m8);
        Assert.Equal((false, true), (Proxies.sound.bgmDict[SoundType.m18].isPlaying, Proxies.sound.bgmDict[SoundType.m8].isPlaying));
        Proxies.sound.Clear();
        Assert.Equal("", SoundPlayer.Current.Music);
    }

    private sealed class Ear : SoundPlayer
    {
        public readonly List<string> Sounding = [];
        public override void Play(string name, float volume) => Sounding.Add(name);
        public override void Stop(string name) => Sounding.Remove(name);
    }

    [Fact]
    public void Effects_are_stopped_by_name_while_the_music_goes_on_or_all_at_once()
    {
        var ear = new Ear();
        SoundPlayer.Current = ear;
        Proxies.sound.SetVolume(80, 80);
        Proxies.sound.ShowBgm(SoundType.m8);
        foreach (var name in (string[])[SoundType.m8, SoundType.m18]) Proxies.sound.ShowSound(name);
        Proxies.sound.Clear([SoundType.m8]);
        Assert.Equal((SoundType.m18, SoundType.m8), (Assert.Single(ear.Sounding), ear.Music));
        Proxies.sound.Clear();
        Assert.Empty(ear.Sounding);
    }
}
