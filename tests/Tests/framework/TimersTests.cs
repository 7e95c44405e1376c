using Client.framework;
using Client.framework.events;
using Client.framework.time;
using Engine.frames;
using Engine.scene;
using Tests.engine;

namespace Tests.framework;

public sealed class TimersTests : ClientTest
{
    private readonly List<string> calls = [];
    private void Tick() => calls.Add("tick");
    private void Again()
    {
        Tick();
        Core.CallLater(Again);
    }

    [Fact]
    public void A_deferred_call_runs_once_at_the_next_frame_and_may_defer_itself()
    {
        for (var i = 0; i < 3; i++) Core.CallLater(Again);
        Assert.Empty(calls);
        Frame();
        Assert.Single(calls);
        Frame();
        Assert.Equal(2, calls.Count);
    }

    [Fact]
    public void Timed_calls_run_in_the_order_in_which_they_were_made_and_stand_still_with_game_time()
    {
        Core.delay.SetTimeOut(() => calls.Add("at once"), 0);
        Core.delay.SetTimeOut(() => calls.Add("first"), 1);
        Core.delay.SetTimeOut(() => calls.Add("second"), 1);
        Clock.Scale = 0;
        Play(5);
        Assert.Equal(["at once"], calls);
        Clock.Scale = 1;
        Play(1.1);
        Assert.Equal(["at once", "first", "second"], calls);
    }

    [Fact]
    public void After_a_failing_call_the_others_still_run()
    {
        Core.delay.SetTimeOut(() => throw new InvalidOperationException("on purpose"), .1f);
        Core.delay.SetTimeOut(Tick, .1f);
        Play(.3);
        Assert.Single(calls);
    }

    [Fact]
    public void A_stalled_timer_fires_once_and_keeps_the_rest()
    {
        new XTimer(Core.mono, 1000, Tick).Start();
        Time.Advance(TimeSpan.FromSeconds(3.5));
        Loop.Step();
        Assert.Single(calls);
        Play(.45);
        Assert.Single(calls);
        Play(.1);
        Assert.Equal(2, calls.Count);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void Frames_of_a_timer_are_thirtieths_of_a_second_on_any_screen(int framesInSecond)
    {
        new XTimer(Core.mono, 30, Tick, useFrame: true).Start();
        Core.delay.SetTimeOut(() => calls.Add("later"), 45, useFrame: true);
        for (var i = 0; i < 3.1 * framesInSecond; i++)
        {
            Time.Advance(TimeSpan.FromSeconds(1.0 / framesInSecond));
            Loop.Step();
        }
        Assert.Equal(["tick", "later", "tick", "tick"], calls);
    }

    [Fact]
    public void An_interval_below_one_counts_as_one()
    {
        new XTimer(Core.mono, 0, Tick, useFrame: true).Start();
        Play(.2);
        Assert.InRange(calls.Count, 4, 6);
    }

    [Fact]
    public void An_attached_object_hears_of_the_life_of_its_scene_object()
    {
        var it = new SceneObject("it");
        var heard = new MonoObject();
        heard.Attach(it);
        heard.AddEventListener(MonoEvent.UPDATE, e => calls.Add(e.type));
        heard.AddEventListener(MonoEvent.DESTROY, e => calls.Add(e.type));
        Frame();
        it.DestroyNow();
        Assert.Equal([MonoEvent.UPDATE, MonoEvent.DESTROY], calls);
    }

    [Fact]
    public void A_steady_frame_makes_no_garbage()
    {
        new XTimer(Core.mono, 1_000_000, Tick).Start();
        Core.delay.SetTimeOut(Tick, 1000);
        Play(2);
        Assert.Equal(0, Garbage.Of(static () =>
        {
            for (var i = 0; i < 100; i++) Loop.Step();
        }));
    }
}
