using System.Numerics;
using Client.boot.loading;
using Client.shipyard.tree;
using Engine.input;

namespace Client.boot.guide;

/// <summary>Plays a conversation over the running game, line by line, and holds the arrow to what a line points at.</summary>
public sealed class DialogCore : MonoWapper
{
    private const string PlayerSpeaks = "0";
    private const float TopY = 345, BottomY = -210;

    /// <summary>After so long without a touch the guide shows a player who stands about what to do, in seconds.</summary>
    private const float Patience = 10;

    /// <summary>A word that leaves by itself takes so long to fade, in seconds. Until it is gone it takes the click that was meant for it.</summary>
    private const float Fading = 2;

    /// <summary>Nobody has read a line that came so shortly before their touch, or between two quick ones.</summary>
    private const float Glance = .4f;

    /// <summary>On which side of a button the arrow stands, by its turn. Unturned it points up.</summary>
    private static readonly (float Turn, Vector2 Side)[] Sides = [(0, new(0, -1)), (180, new(0, 1)), (-180, new(0, 1)), (-90, new(-1, 0)), (90, new(1, 0))];

    private readonly List<DialogBtn> btnList = [];
    private DialogBlocker blocker = null!;   // null only until the first set
    private SceneObject arrow = null!, ring = null!, words = null!;
    private Graphic surface = null!;
    private List<Param.Dialog> list = [];
    private int index;                       // of the line behind the errand
    private List<Param.Dialog> errand = [];  // the line that is due, or all steps of one window
    private float silence;                   // seconds without a touch, or since the line came
    private Vector2 hand;                    // where the mouse was when the player last looked around
    private bool insists;                    // the player has stood about: this set points at everything that it speaks of
    private Param.Dialogset? currData;       // null: no set is being played

    /// <summary>The line that is shown, or waits for its button. Null: none.</summary>
    public Param.Dialog? dialog { get; private set; }

    /// <summary>What the arrow shows now. Null: no button.</summary>
    public DialogBtn? Pointed => Object.Active && HasArrow ? blocker.currBtn : null;

    private bool HasArrow => dialog is not null && blocker.mode is DialogBlocker.Points or DialogBlocker.Reminds;

    public DialogCore()
    {
        Proxies.dialog.AddEventListener(DialogEvent.SHOW_DIALOG_SET, Show);
        Proxies.player.AddEventListener(PlayerEvent.CLEAR_DATA, ClearData);
        Core.mono.AddEventListener(MonoEvent.UPDATE, OnFrame);
        Pointer.Touched = OnTouch;
    }

    /// <summary>False while a line holds the player. One that waits unseen holds nobody.</summary>
    public bool IsDialogCanTouch() => !Object.Active || dialog is null || blocker.IsFree;

    public void AddBtn(DialogBtn button)
    {
        if (!btnList.Contains(button)) btnList.Add(button);
    }

    public void RemoveBtn(DialogBtn button) => btnList.Remove(button);

    public void Show(Event _)
    {
        if (Proxies.dialog.currDialogSet is not { } set || set == currData) return;
        if (blocker is null) InitFace();
        currData = set;
        list = DialogData.GetDialog(set.data);
        index = 0;
        insists = silence > Patience;
        ComeWithTheScene();
        GoOn(trusts: false);
    }

    /// <summary>Who has heard of a button that they know finds the way behind it, too.</summary>
    public void Next() => GoOn(trusts: dialog is { btn: not 0 } && !HasArrow);

    /// <param name="trusts">If nothing is new among the buttons to come, they are left out.</param>
    private void GoOn(bool trusts)
    {
        do
        {
            if (index >= list.Count)
            {
                Close();
                return;
            }
            var first = index++;
            while (IsStep(first) && IsStep(index)) index++;
            errand = list[first..index];
            errand.ForEach(Proxies.dialog.ShowDialog);   // also if they are left out: main buttons wait for their lines
        }
        while (trusts && errand[0].btn != 0 && !errand.Concat(list.Skip(index)).Any(IsNew));
        if (currData!.is_mark) errand.ForEach(line => Proxies.point.Record(currData.id, line.id));
        Speak(errand[0]);
    }

    /// <summary>Something to do in a window.</summary>
    private bool IsStep(int line) => list.ElementAtOrDefault(line)?.mode == DialogBlocker.Reminds;

    /// <summary>Whoever is reminded of one thing on the main screen and does another needs no more arrows.</summary>
    private void Excuse()
    {
        insists = false;
        GoOn(trusts: true);
    }

    /// <summary>What the words cover belongs to the player, too. The arrow says enough.</summary>
    private void Heard()
    {
        if (blocker.IsInside) words.Active = false;
        else Excuse();
    }

    private void Speak(Param.Dialog line)
    {
        dialog = line;
        silence = 0;
        var isPlayer = line.resid == PlayerSpeaks;
        words.Active = true;
        words.Rect!.AnchoredPosition = new Vector2(0, line.top ? TopY : BottomY);
        PlayerFace.Show(GetChild<Image>("intro/face"), isPlayer ? Proxies.player.vo.resid : line.resid, Proxies.player.vo.name);
        Write("intro/nameTxt", isPlayer ? DisStyle.GetMyName() : line.name);
        Write("intro/introTxt", line.text);

        blocker.mode = ModeOf(line);
        arrow.Active = HasArrow;
        ring.Active = HasArrow && line.btn != 0;
        Find("intro/more").Active = blocker.mode != DialogBlocker.Points;
        if (HasArrow) RefreshModel3();
        else Object.Active = line.btn == 0;   // of a known button, once it is there
        surface.HitTarget = !blocker.IsFree;
    }

    /// <summary>Who has used a button is told where to go, and trusted with the steps if nothing is new among them. Who then stands about is shown all.</summary>
    private int ModeOf(Param.Dialog line) =>
        line.btn == 0 || line.mode == DialogBlocker.Reminds ? line.mode : IsNew(line) ? DialogBlocker.Points : insists ? DialogBlocker.Reminds : DialogBlocker.Passes;

    private static bool IsNew(Param.Dialog line) => line is { mode: DialogBlocker.Points or DialogBlocker.Reminds, btn: not 0 } && !Practice.Knows(line.btn);

    public void Close()
    {
        dialog = null;
        currData = null;
        (list, errand) = ([], []);
        Proxies.dialog.currDialogSet = null;
        Object.Active = false;
    }

    public void ClearData(Event _) => Close();

    private void InitFace()
    {
        (arrow, ring, words) = (Find("arrow"), Find("ring"), Find("intro"));
        blocker = Object.Add(new DialogBlocker { body = Find("kk").Rect!, Next = Next, Heard = Heard });
        surface = Object.Get<Graphic>()!;
        // While the surface lets taps through, nothing that is painted on it may keep them from the game.
        foreach (var painted in Object.GetBelow<Graphic>()) painted.HitTarget = painted.Object.Name == "plate";
    }

    // Buttons come, go, slide and are covered, and the window may change its shape.
    private void OnFrame(Event _)
    {
        if (currData is not null) FollowTheButtons();
        if (Touches.Current.Count > 0) return;   // it counts for the line that stood there when it began
        silence = (Object.Active ? IsPassing : IsIdle && !LooksAround()) ? silence + Clock.RealDelta : 0;
        if (silence <= Patience) return;
        if (LeavesByItself) Next();   // a passing word doesn't lie over a whole voyage
        else if (Object.Active)
        {
            insists = true;
            Speak(dialog!);
        }
        else
        {
            if (currData is not null) Close();   // it waits for a button that doesn't come
            Proxies.dialog.Remind();
        }
        silence = 0;
    }

    /// <summary>A mouse that only trembles looks at nothing.</summary>
    private bool LooksAround()
    {
        if (Vector2.Distance(hand, Touches.PointerPosition) <= Pointer.Tremble * Screen.Scale) return false;
        hand = Touches.PointerPosition;
        return true;
    }

    /// <summary>Whoever touches anything has read a passing line. It ends first, since what they touch may begin the next conversation.</summary>
    /// <param name="hit">Null: it was no click.</param>
    private void OnTouch(SceneObject? hit)
    {
        var hasRead = IsPassing && silence > Glance;
        silence = 0;
        if (hit?.GetAbove<DialogBlocker>() is not null) return;
        var tapped = hit?.GetAbove<DialogBtn>() is { IsOn: true } button ? button : null;   // "Sell" is another button where nobody buys
        Practice.Note(tapped?.btnId ?? 0);
        if (hasRead) Next();
        else if (hit is null || Pointed is not { } shown || !blocker.IsFree) return;
        else if (tapped != shown)
        {
            if (!blocker.IsInside) Excuse();
        }
        // A step in a window ends with what it brings about, and what only clears the way ends nothing.
        else if (dialog!.mode != DialogBlocker.Reminds && shown.btnId == dialog.btn) Next();
    }

    private void FollowTheButtons()
    {
        ComeWithTheScene();
        while (dialog is not null && !Core.IsWaiting() && errand.TrueForAll(IsDone)) GoOn(trusts: false);
        if (errand.Count > 1 && StepAtHand() is { } step && step != dialog)
        {
            Speak(step);
            SecondClick.Finish();   // of what was asked for, once was enough
        }
        RefreshModel3();
    }

    /// <summary>The player may have turned back in the window, or gone ahead. With nothing at hand the line stays: what covers it may ask about this very step.</summary>
    private Param.Dialog? StepAtHand() =>
        errand.Where(static step => !IsDone(step)).MaxBy(step => Seen(step.btn, Panel.Front) is not null ? 2 : step == dialog ? 1 : 0);

    private static bool IsDone(Param.Dialog line) => Errands.IsDone(line.btn);

    /// <summary>A line without an arrow lets touches pass, and isn't hidden by the loading screen.</summary>
    private bool IsPassing => Object.Active && blocker.mode == DialogBlocker.Passes && MainLoading.Cover < 1;

    private bool LeavesByItself => IsPassing && dialog!.btn == 0;

    /// <summary>The main screen lies open, or the yard, and the fleet has no course.</summary>
    private static bool IsIdle => Panel.Front is null && (Core.mainUI is { isActive: true } || FactoryTree.instance is { isActive: true })
        && Proxies.map.GetTargetCity() is null && !Core.IsWaiting();

    /// <summary>A new captain's first line is due while the loading screen still stands.</summary>
    private void ComeWithTheScene()
    {
        var fade = Object.GetOrAdd<FadeGroup>();
        var cover = MainLoading.Cover;
        fade.Opacity = Math.Min(1 - cover, LeavesByItself ? (Patience - silence) / Fading : 1);
        fade.TakesTouches = cover < 1;
    }

    /// <summary>A line whose button can't be seen waits, unseen itself.</summary>
    public void RefreshModel3()
    {
        if (dialog is not { } line) return;
        if (!HasArrow)
        {
            if (line.btn != 0) Object.Active = Seen(line.btn, Panel.Front) is not null || Seen(line.btn, null) is not null;
        }
        else if (line.btn == 0)
        {
            var (at, size) = (Pair(line.hit_pos), Pair(line.hit_size));
            blocker.SetRect(at.X, at.Y, size.X, size.Y);
            arrow.Turn = line.arrow_rot;
            arrow.Rect!.AnchoredPosition = Pair(line.arrow_pos);
            Object.Active = true;
        }
        else if (Seen(line.btn, Panel.Front) is { } button) PointAt(button, line.arrow_rot);
        else if (WayTo(line.btn) is { } way) PointAt(way, 0);
        else Object.Active = false;
        surface.HitTarget = !blocker.IsFree;
        words.Active |= surface.HitTarget || !Object.Active;   // they were in the way in that window only
    }

    /// <summary>What clears the way to a button: the cross of the window or of the yard that covers it, or the tab behind which it lies. Null: nothing does.</summary>
    private DialogBtn? WayTo(int btn)
    {
        if (Panel.Front is not { } front) return FullScreenView.Shown.Any() && Errands.IsOutside(btn) ? Seen(DialogBtn.Close, null) : null;
        if (Seen(btn, null) is not null) return Seen(DialogBtn.Close, front);
        return front.Object.GetBelow<DialogBtn>().Any(it => it.btnId == btn) ? Seen(DialogBtn.FirstTab, front) : null;
    }

    private void PointAt(DialogBtn button, float turn)
    {
        var area = button.AreaIn(Object);
        var side = Vector2.Zero;
        foreach (var known in Sides)
            if (MathF.Abs(turn - known.Turn) < 1) side = known.Side;
        var reach = (new Vector2(area.Width, area.Height) + new Vector2(arrow.Rect!.Height)) / 2;
        arrow.Turn = turn;
        arrow.Rect.AnchoredPosition = area.Center + side * reach;
        ring.Rect!.AnchoredPosition = area.Center;
        blocker.SetBtn(button);
        Object.Active = true;
    }

    /// <param name="window">Null: outside all windows. Nobody is sent there out of one that asks before it closes.</param>
    private DialogBtn? Seen(int btnId, Panel? window) => window is null && Panel.Front is { AsksBeforeClosing: true } ? null
        : btnList.Find(button => button.btnId == btnId && button.IsSeen && button.Window == window);

    private static Vector2 Pair(List<float> numbers) => numbers is [var x, var y, ..] ? new Vector2(x, y) : default;
}
