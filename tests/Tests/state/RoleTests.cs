using Client.boot;
using Protocol;

namespace Tests.state;

public sealed class RoleTests : StateTest
{
    [Theory]
    [InlineData(1, CMD.Rob)]
    [InlineData(3, CMD.RobYY)]
    public void An_attack_is_the_command_of_the_sea_that_it_happens_on(int scene, string cmd)
    {
        Player.zone!.sceneid = scene;
        Proxies.role.Rob(7);
        Play(.2);
        Assert.Equal(cmd, Asked.Single());
    }

    [Fact]
    public void Answers_go_to_whoever_asked_last_and_refusals_to_nobody()
    {
        Server.With(new down.SceneWatch()).With(new down.CaptainBrief(), status: 30);
        Proxies.role.SceneWatch(1, _ => Told.Add("first"));
        Proxies.role.SceneWatch(2, _ => Told.Add("second"));
        Proxies.role.CaptainBrief("other", 1, _ => Told.Add("captain"));
        Play(.2);
        Assert.Equal(["second", "second"], Told);
    }
}
