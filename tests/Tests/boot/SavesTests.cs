using Client.boot;
using Gallery.framework;
using Protocol;
using Tests.framework;

namespace Tests.boot;

/// <summary>What is kept for the player: on this machine, and on the server.</summary>
public sealed class SavesTests : ClientTest
{
    [Fact]
    public void A_new_captain_s_settings_go_out_in_one_message()
    {
        var server = Answers.Connect();
        Proxies.save.Init([], []);
        Proxies.save.AddUsedDialog(7);
        Proxies.save.AddUsedDialog(7);
        Play(.2);
        var sent = Assert.IsType<up.MySave>(Assert.Single(server.Asked, static it => it.cmd == CMD.MySave).msg);
        Assert.Equal([0, 1, 1, 1, 0, 0, 50, 70, 1, 1, 0, 0, 0, 0], sent.data1);
        Assert.Equal([7], sent.data2);

        Proxies.save.musicVolume = 50;
        Play(.2);
        Assert.Single(server.Asked, static it => it.cmd == CMD.MySave);
    }

    [Fact]
    public void Consent_is_remembered_on_this_machine()
    {
        Proxies.localData.allowProtocol = true;   // nothing was read yet, so nothing may be written over
        Assert.Empty(Directory.EnumerateFiles(PlayerFolder.Path, URLData.local));
        Proxies.localData.ProcessData();
        Assert.False(Proxies.localData.allowProtocol);
        Proxies.localData.allowProtocol = true;
        Proxies.localData.ProcessData();
        Assert.True(Proxies.localData.allowProtocol);
    }
}
