using Client.boot;
using State = Client.state.vo.AwardCaptainVO.AwardCaptainState;

namespace Tests.state;

public sealed class CaptainTests : StateTest
{
    /// <summary>The snapshot has the history of level 3 with the lowest level first.</summary>
    [Theory]
    [InlineData(5, new[] { 4, 5 }, State.LvUp, new[] { 5, 4, 3, 2 })]
    [InlineData(2, new[] { 9 }, State.Demote, new[] { 2 })]
    [InlineData(3, new int[0], null, new int[0])]
    public void A_captains_history_follows_the_level(int level, int[] sent, State? state, int[] kept)
    {
        var award = Proxies.captain.UpdateCaptain(Captain(21, level, sent));
        Assert.Equal(state, award?.state);
        Assert.Equal(kept, Player.captainlist[0].upgradeDetail.Select(it => it.level));
    }

    [Theory]
    [InlineData(new[] { 2 }, "汉斯激发属性 耐+2 攻+3 ")]
    [InlineData(new int[0], "汉斯")]
    public void A_rise_is_told_with_its_gains_or_by_the_name_alone(int[] history, string line)
    {
        Proxies.ani.ShowAward(Proxies.player.UpdateAssets(new { updateCaptain = Captain(22, level: 2, history) }));
        Assert.Equal([line], Chat);
    }

    [Fact]
    public void A_captain_is_dismissed_once()
    {
        Assert.Equal(State.Remove, Proxies.captain.RemoveCaptain(22)!.state);
        Assert.Null(Proxies.captain.RemoveCaptain(22));
        Assert.Equal([21, 23], Player.captainlist.Select(it => it.captainid));
    }
}
