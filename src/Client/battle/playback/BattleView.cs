using Client.battle.ships;
using Engine.device;

namespace Client.battle.playback;

/// <summary>
/// What the views of all kinds of battle share: they open behind the curtain, take the place of the scene and its music, and give
/// both back. A battle that follows another one takes over from it, and the scene stays hidden in between. Each step is virtual, so that a
/// patch can replace it for one kind of battle.
/// </summary>
public abstract class BattleView : MonoWapper
{
    private List<SceneObject> closedRoot = [];
    private string? lastBgm;   // null: none played before the battle

    /// <summary>The one that is shown, or waits for the curtain. Null: no battle is on.</summary>
    public static BattleView? Current { get; private set; }

    /// <summary>Once: find the slots, make the display.</summary>
    protected abstract void Init();

    /// <summary>Once: the view is gone, maybe without ever having been shown. So must be what it keeps outside itself.</summary>
    protected abstract void Release();

    /// <summary>Set the stage and begin to play.</summary>
    protected abstract void Play();

    /// <summary>Stop whatever plays.</summary>
    protected abstract void Clear();

    /// <summary>The view has gone in the middle of a battle.</summary>
    protected abstract void Interrupted();

    /// <summary>The scene is back, and everybody has been told. The battle's end is still known.</summary>
    protected virtual void Closed() { }

    /// <summary>It lives as long as its scene.</summary>
    protected static T Make<T>(string layout) where T : BattleView, new()
    {
        var view = GetView(layout).Add<T>();
        view.Init();
        Scenes.Loaded += view.Gone;
        return view;
    }

    protected void Destroy()
    {
        BreakOff();
        Object.Destroy();
        Gone();
    }

    private void Gone(string? _ = null)
    {
        Scenes.Loaded -= Gone;
        Release();
    }

    protected virtual void ShowBegin()
    {
        Proxies.fight.IsInFight = true;
        if (Current is { } last)
        {
            Scenes.Loaded -= last.SceneChanged;
            last.Object.Active = false;
            closedRoot = last.closedRoot;
            lastBgm = last.lastBgm;
            if (last != this) last.ForgetScene();
        }
        // An earlier curtain that hasn't closed yet runs its step now, and that must not open the view.
        Current = null;
        SceneChangeAni.Play(BeginAniDone);
        Current = this;
        Scenes.Loaded += SceneChanged;
    }

    protected virtual void BeginAniDone()
    {
        if (Current == this && !Object.IsDestroyed) Object.Active = true;
    }

    protected override void OnActive()
    {
        Panel.CloseLv(LayerDistance.Lv1);
        CloseRoot();
        Proxies.fight.DispatchEvent(FightEvent.FIGHT_SHOW);
        ShowBgm();
        Play();
    }

    protected override void Disabled() => Clear();

    /// <summary>Ends the battle, also one that is still behind the curtain.</summary>
    public void Hide()
    {
        if (Current != this) return;
        Leave();
        OpenRoot();
        if (Proxies.scene.currScene != SceneName.Road) Tidy();   // the passage shows the same ships, and may have the next battle soon
        Proxies.fight.DispatchEvent(FightEvent.FIGHT_CLOSE);
        Closed();
        if (lastBgm is not null) Proxies.sound.ShowBgm(lastBgm);
        lastBgm = null;
        Proxies.dialog.TouchSave();
        Proxies.fight.TouchSave();
        Proxies.notice.TouchSave();
    }

    /// <summary>
    /// The battle's pictures go, and what reading them has left. That takes a few hundredths of a second, which nobody sees while the picture
    /// changes as a whole; left to itself, it would come a moment later, under sail.
    /// </summary>
    private static void Tidy()
    {
        FightYYShipAb.LetGo();
        Device.Current.ClearGarbage();
    }

    /// <summary>The player has gone, and so will the scene: nothing comes back, and nobody is told.</summary>
    public void Abandon()
    {
        Leave();
        ForgetScene();
    }

    private void ForgetScene()
    {
        closedRoot = [];
        lastBgm = null;
    }

    private void Leave()
    {
        Scenes.Loaded -= SceneChanged;
        Current = null;
        if (!Object.IsDestroyed) Object.Active = false;
        Proxies.fight.IsInFight = false;
    }

    private void SceneChanged(string _)
    {
        lastBgm = null;   // the new scene has its own
        BreakOff();
    }

    private void BreakOff()
    {
        if (Current != this) return;
        Hide();
        Interrupted();
    }

    // Only what was there comes back: closed views that wait for their next opening are roots too.
    protected virtual void CloseRoot()
    {
        foreach (var root in Scenes.Roots.Where(static root => !root.IsKept).Concat(FullScreenView.Shown).ToArray())
        {
            if (root == Object || !root.Active) continue;
            closedRoot.Add(root);
            root.Active = false;
        }
    }

    protected virtual void OpenRoot()
    {
        var roots = closedRoot;
        closedRoot = [];
        foreach (var root in roots)
            if (!root.IsDestroyed) root.Active = true;
    }

    protected virtual void ShowBgm()
    {
        if (Proxies.sound.wanted is var music and not ("" or SoundType.m8)) lastBgm = music;
        Proxies.sound.ShowBgm(SoundType.m8);
    }

    /// <summary>When the client starts.</summary>
    internal static void Reset() => Current = null;
}
