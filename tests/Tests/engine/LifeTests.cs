using System.Runtime.Loader;
using Engine.frames;
using Engine.motion;
using Engine.scene;

namespace Tests.engine;

public sealed class LifeTests : EngineTest
{
    private sealed class Diary : Behaviour
    {
        public readonly List<string> Lines = [];
        protected override void OnAwake() => Lines.Add("awake");
        protected override void OnEnabled() => Lines.Add("enabled");
        protected override void OnStart() => Lines.Add("start");
        protected override void OnUpdate() => Lines.Add("update");
        protected override void OnLateUpdate() => Lines.Add("late");
        protected override void OnDisabled() => Lines.Add("disabled");
        protected override void OnDestroyed() => Lines.Add("destroyed");
    }

    private sealed class Link : Behaviour
    {
        public SceneObject? Friend;
        public Action? Clicked;
    }

    private sealed class Tidy(SceneObject what) : Behaviour
    {
        protected override void OnDisabled() => what.Active = false;
    }

    [Fact]
    public void What_a_hook_switches_off_while_all_are_going_down_is_told_too()
    {
        var root = new SceneObject("root");
        var diary = new SceneObject("grandchild", new SceneObject("child", root)).Add<Diary>();
        root.Add(new Tidy(diary.Object));
        root.Active = false;
        Frame();
        Assert.Equal(["awake", "enabled", "disabled"], diary.Lines);
    }

    [Fact]
    public void A_behaviour_on_an_inactive_object_sleeps_until_everything_above_is_active()
    {
        var root = new SceneObject("root") { Active = false };
        var diary = new SceneObject("child", root).Add<Diary>();
        Frame();
        Assert.Empty(diary.Lines);

        root.Active = true;
        Assert.Equal(["awake", "enabled"], diary.Lines);
        Frame();
        Frame();
        root.Active = false;
        Frame();
        root.Destroy();
        Frame();
        Assert.Equal(["awake", "enabled", "start", "update", "late", "update", "late", "disabled", "destroyed"], diary.Lines);
    }

    [Fact]
    public void What_joins_during_a_frame_is_started_and_takes_its_place_before_it_is_drawn()
    {
        Diary? diary = null;
        new SceneObject("opener").Add<Link>().Run(Open());
        Frame();
        Assert.Equal(["awake", "enabled", "start", "late"], diary!.Lines);
        Frame();
        Assert.Equal(["update", "late"], diary.Lines[4..]);

        System.Collections.IEnumerator Open()
        {
            yield return null;
            diary = new SceneObject("window").Add<Diary>();
        }
    }

    [Fact]
    public void A_path_finds_inactive_children_and_a_clone_points_into_itself()
    {
        var window = new SceneObject("window");
        var button = new SceneObject("closeBtn", new SceneObject("bg", window) { Active = false });
        var link = window.Add<Link>();
        (link.Friend, link.Clicked) = (button, () => { });

        var copy = window.Clone();

        Assert.Same(button, window.Find("bg/closeBtn"));
        Assert.Null(window.Find("bg/closeBtn/txt"));
        Assert.Same(copy.Find("bg/closeBtn"), copy.Get<Link>()!.Friend);
        Assert.Null(copy.Get<Link>()!.Clicked);
    }

    [Fact]
    public void Kept_roots_survive_a_change_of_scene()
    {
        var core = new SceneObject("core") { IsKept = true };
        var old = new SceneObject("old");
        Scenes.Load("City");
        Assert.Same(core, Scenes.Find("core"));
        Assert.True(old.IsDestroyed);
        Assert.Equal("City", Scenes.ActiveName);
    }

    [Fact]
    public void Timed_calls_follow_game_time_and_die_with_their_object()
    {
        var calls = new List<string>();
        new SceneObject("gone").Add<Link>().After(1, () => calls.Add("never"));
        new SceneObject("here").Add<Link>().After(1, () => calls.Add("once"));
        Scenes.Find("gone")!.Destroy();
        Clock.Scale = 2;
        Play(.45);
        Assert.Empty(calls);
        Play(.2);
        Assert.Equal(["once"], calls);
    }

    private sealed class Climber : Behaviour
    {
        protected override void OnEnabled() => Object.ToFront();
    }

    [Fact]
    public void Who_comes_to_the_front_as_it_wakes_leaves_nobody_asleep()
    {
        var root = new SceneObject("root") { Active = false };
        new SceneObject("window", root).Add<Climber>();
        var others = Enumerable.Range(0, 2).Select(i => new SceneObject($"{i}", root).Add<Diary>()).ToArray();
        root.Active = true;
        Assert.All(others, static other => Assert.Equal(["awake", "enabled"], other.Lines));
    }

    [Fact]
    public void What_has_ended_never_comes_back()
    {
        var (calls, window) = (0, new SceneObject("window"));
        var (gone, removed) = (new SceneObject("gone", window), window.Add<Diary>());
        removed.After(.1f, () => calls++);
        gone.DestroyNow();
        gone.ToFront();
        gone.SetParent(null);
        window.Remove(removed);
        removed.IsEnabled = false;
        removed.IsEnabled = true;
        Play(.3);
        Assert.Empty(window.Children);
        Assert.Null(Scenes.Find("gone"));
        Assert.Equal(("destroyed", 0), (removed.Lines[^1], calls));
    }

    [Fact]
    public void A_condition_that_fails_ends_its_own_routine_alone()
    {
        var (calls, it) = (0, new SceneObject("it").Add<Link>());
        it.Run(Wait());
        it.After(.1f, () => calls++);
        Play(.3);
        Assert.Equal(1, calls);

        static System.Collections.IEnumerator Wait()
        {
            yield return (Func<bool>)(static () => throw new InvalidOperationException("on purpose"));
        }
    }

    [Fact]
    public void Stopped_motions_complete_and_what_follows_them_goes_on()
    {
        var (steps, it) = (0, new SceneObject("it"));
        Next();
        it.StopMotions(complete: true);
        Assert.Equal(2, steps);

        void Next()
        {
            if (++steps < 9) it.MoveTo(new(steps, 0, 0), 1).Then(Next);
        }
    }

    [Fact]
    public void Time_begins_with_the_program_and_not_with_the_machine()
    {
        // The engine as a program finds it, before any test has set its clock.
        var fresh = new AssemblyLoadContext("fresh", isCollectible: true);
        var engine = fresh.LoadFromAssemblyPath(typeof(Clock).Assembly.Location);
        engine.GetType(typeof(Loop).FullName!)!.GetMethod(nameof(Loop.Step))!.Invoke(null, null);
        var clock = engine.GetType(typeof(Clock).FullName!)!;
        Assert.Equal((0.0, 0f), (clock.GetProperty(nameof(Clock.RealTime))!.GetValue(null), clock.GetProperty(nameof(Clock.Delta))!.GetValue(null)));
        fresh.Unload();
    }

    private sealed class Torn : Engine.view.Graphic
    {
        public int Tries;
        public override void Draw(in Engine.view.Brush brush) => throw new InvalidOperationException($"on purpose {++Tries}");
    }

    [Fact]
    public void A_picture_that_cannot_be_drawn_is_left_out_and_the_next_one_is_drawn()
    {
        new SceneObject("camera").Add(new Engine.view.Camera { IsInterface = true });
        var canvas = new SceneObject("canvas").Add<Engine.view.Canvas>().Object;
        var torn = new SceneObject("torn", canvas).Add<Torn>();
        new SceneObject("text", canvas).Add(new Engine.ui.Text { Value = "whole" });
        var painter = new TracingPainter();
        Engine.view.Painting.Draw(painter);
        Engine.view.Painting.Draw(painter);
        Assert.Equal((1, 2), (torn.Tries, painter.Texts.Count));
    }
}
