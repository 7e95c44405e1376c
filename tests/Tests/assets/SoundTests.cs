using Engine.Desktop.playing;

namespace Tests.assets;

public class SoundTests
{
    [Fact]
    public void Ten_guns_at_once_are_hardly_louder_than_two_and_no_two_neighbours_sound_alike()
    {
        var volley = new Volley();
        var shots = Enumerable.Range(0, 10).Select(_ => volley.Next("开炮", 5, 2.6)).ToArray();
        Assert.InRange(shots.Sum(shot => shot.Loudness), 1.5, 3);
        Assert.All(shots.Zip(shots.Skip(1)), pair => Assert.NotEqual(pair.First.Pitch, pair.Second.Pitch));
    }

    [Fact]
    public void No_volley_is_silent_when_ships_fire_twice_a_second()
    {
        var volley = new Volley();
        Assert.All(Enumerable.Range(0, 50), shot => Assert.True(volley.Next("开炮", shot / 5 * .5 + shot % 5 * .03, 2.6).Loudness > .1f));
    }

    [Fact]
    public void Chimes_for_one_reward_after_another_stay_in_tune()
    {
        var volley = new Volley();
        Assert.All(Enumerable.Range(0, 5), i => Assert.Equal((1f, 0f), volley.Next("提交任务", i * .8, 1.9)));
    }

    [Fact]
    public void A_click_always_sounds_the_same()
    {
        var volley = new Volley();
        Assert.All(Enumerable.Range(0, 5), i => Assert.Equal((1f, 0f), volley.Next("点击按钮（界面内）", i * .2, .09)));
    }
}
