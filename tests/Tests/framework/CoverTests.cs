using Client.framework;
using Client.framework.gui;
using Client.framework.touch;
using Engine.frames;

namespace Tests.framework;

/// <summary>What keeps the player from touching: the cover while the server answers, the curtain between scenes, timed blocks.</summary>
public sealed class CoverTests : ClientTest
{
    private static bool Spins => Core.aniCanvas.gameObject.Find("waiting/ani")!.ActiveInTree;

    public CoverTests() => Core.useWaiting = true;

    [Theory]
    [InlineData(0)]       // also in the first second of the run
    [InlineData(10)]
    public void The_wheel_comes_after_a_second_and_goes_with_the_answer(double since)
    {
        Play(since);
        Core.FetchBegin();
        Play(.9);
        Assert.Equal((false, false), (Spins, TouchUtils.isInteractive));
        Play(2);
        Assert.True(Spins);
        Core.FetchDone();
        Assert.Equal((false, true), (Spins, TouchUtils.isInteractive));
    }

    [Fact]
    public void A_pause_of_five_seconds_ends_the_wait_without_a_wheel()
    {
        Core.FetchBegin();
        Time.Advance(TimeSpan.FromSeconds(6));
        Loop.Step();
        Assert.Equal((false, true), (Spins, TouchUtils.isInteractive));
    }

    [Fact]
    public void A_forced_wait_outlasts_an_answer_and_gives_touches_back()
    {
        Core.FetchBegin();
        Core.ShowWait(3);
        Core.FetchDone();
        Play(2.8);
        Assert.Equal((true, true, false), (Spins, Core.IsWaiting(), TouchUtils.isInteractive));
        Play(.4);
        Assert.Equal((false, false, true), (Spins, Core.IsWaiting(), TouchUtils.isInteractive));
    }

    [Fact]
    public void Nobody_gives_back_touches_that_another_still_holds()
    {
        SceneChangeAni.Play();
        Play(1);
        Core.FetchBegin();
        TouchUtils.DisableInteractiveInTime(.5f);
        TouchUtils.DisableInteractiveInTime(1);
        Play(.4);
        Core.FetchDone();
        Play(.3);
        Assert.False(TouchUtils.isInteractive);
        Play(.4);
        Assert.True(TouchUtils.isInteractive);
    }

    [Fact]
    public void A_second_curtain_loses_neither_scene()
    {
        var steps = new List<string>();
        SceneChangeAni.Play(() => steps.Add("City"));
        Play(.4);
        Assert.Empty(steps);
        SceneChangeAni.Play(() => steps.Add("Map"));
        Assert.Equal(["City"], steps);
        Play(.8);
        Assert.Equal(["City", "Map"], steps);
        Play(2);
        Assert.False(Core.gameObject.Find("SceneChangeAni")!.Active);
    }
}
