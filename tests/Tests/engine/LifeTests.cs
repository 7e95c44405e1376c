using Engine.frames;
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
        protected override void OnDisabled() => Lines.Add("disabled");
        protected override void OnDestroyed() => Lines.Add("destroyed");
    }

    private sealed class Link : Behaviour
    {
        public SceneObject? Friend;
        public Action? Clicked;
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
        Assert.Equal(["awake", "enabled", "start", "update", "update", "disabled", "destroyed"], diary.Lines);
    }

    [Fact]
    public void What_joins_during_a_frame_is_started_before_it_is_drawn()
    {
        Diary? diary = null;
        new SceneObject("opener").Add<Link>().Run(Open());
        Frame();
        Assert.Equal(["awake", "enabled", "start"], diary!.Lines);
        Frame();
        Assert.Equal("update", diary.Lines[^1]);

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
}
