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

    /// <summary>After so long without a tap the guide shows a player who stands about what to do, in frames.</summary>
    private const int Patience = 300;

    /// <summary>On which side of a button the arrow stands, by its turn. Unturned it points up.</summary>
    private static readonly (float Turn, Vector2 Side)[] Sides = [(0, new(0, -1)), (180, new(0, 1)), (-180, new(0, 1)), (-90, new(-1, 0)), (90, new(1, 0))];

    private readonly List<DialogBtn> btnList = [];
    private DialogBlocker blocker = null!;   // null only until the first set
    private SceneObject arrow = null!, ring = null!;
    private List<Param.Dialog> list = [];
    private int index;
    private int silence;                     // in frames
    private bool insists;                    // the player has stood about: this set points at everything that it speaks of
    private bool trusts;                     // its last words were about a button that the player knows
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
        Pointer.Clicked = OnClick;
    }

    /// <summary>False while a line holds the player. One that waits unseen holds nobody.</summary>
    public bool IsDialogCanTouch() => !Object.Active || dialog is null || blocker.mode is DialogBlocker.Passes or DialogBlocker.Reminds;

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
        trusts = false;
        ComeWithTheScene();
        Next();
    }

    public void Next()
    {
        do
        {
            if (index >= list.Count)
            {
                Close();
                return;
            }
            dialog = list[index++];
            Proxies.dialog.ShowDialog(dialog);   // also if it is left out: main buttons wait for their lines
        }
        while (trusts && dialog.btn != 0 && !list.Skip(index - 1).Any(IsNew));
        if (currData!.is_mark) Proxies.point.Record(currData.id, dialog.id);
        Speak(dialog);
    }

    private void Excuse()
    {
        (insists, trusts) = (false, true);
        Next();
    }

    private void Speak(Param.Dialog line)
    {
        var isPlayer = line.resid == PlayerSpeaks;
        Find("intro").Rect!.AnchoredPosition = new Vector2(0, line.top ? TopY : BottomY);
        PlayerFace.Show(GetChild<Image>("intro/face"), isPlayer ? Proxies.player.vo.resid : line.resid, Proxies.player.vo.name);
        Write("intro/nameTxt", isPlayer ? DisStyle.GetMyName() : line.name);
        Write("intro/introTxt", line.text);

        blocker.mode = ModeOf(line);
        trusts = line.btn != 0 && !HasArrow;
        arrow.Active = HasArrow;
        ring.Active = HasArrow && line.btn != 0;
        Find("intro/more").Active = !HasArrow;
        if (HasArrow) RefreshModel3();
        else Object.Active = line.btn == 0;   // of a known button, once it is there
    }

    /// <summary>Who has used a button is told where to go, and trusted with the steps if nothing is new among them. Who then stands about is shown all.</summary>
    private int ModeOf(Param.Dialog line) =>
        line.btn == 0 ? line.mode : IsNew(line) ? DialogBlocker.Points : insists ? DialogBlocker.Reminds : DialogBlocker.Passes;

    private static bool IsNew(Param.Dialog line) => line is { mode: DialogBlocker.Points, btn: not 0 } && !Practice.Knows(line.btn);

    public void Close()
    {
        dialog = null;
        currData = null;
        list = [];
        Proxies.dialog.currDialogSet = null;
        Object.Active = false;
    }

    public void ClearData(Event _) => Close();

    private void InitFace()
    {
        (arrow, ring) = (Find("arrow"), Find("ring"));
        blocker = Object.Add(new DialogBlocker { body = Find("kk").Rect!, words = Find("intro").Rect!, Next = Next, Excuse = Excuse });
    }

    // Buttons come, go, slide and are covered, and the window may change its shape.
    private void OnFrame(Event _)
    {
        if (currData is not null) FollowTheButtons();
        silence = (Object.Active ? dialog is not null && blocker.mode == DialogBlocker.Passes : IsIdle) ? silence + 1 : 0;
        if (silence <= Patience) return;
        if (Object.Active && dialog!.btn == 0) Next();   // a passing word doesn't lie over a whole voyage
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

    private void OnClick(SceneObject hit)
    {
        silence = 0;
        Practice.Note(hit.GetAbove<DialogBtn>()?.btnId ?? 0);
    }

    private void FollowTheButtons()
    {
        ComeWithTheScene();
        if (dialog is not { btn: not 0 } line || Core.IsWaiting() || !IsNeedless(line))
        {
            RefreshModel3();
            return;
        }
        trusts = false;
        Next();
    }

    /// <summary>Done already; or it closes what isn't open.</summary>
    private static bool IsNeedless(Param.Dialog line) =>
        Errands.IsDone(line.btn) || line.btn == DialogBtn.Close && Panel.Front is null && !FullScreenView.Shown.Any();

    /// <summary>The main screen lies open, or the yard, and the fleet has no course.</summary>
    private static bool IsIdle => Panel.Front is null && (Core.mainUI is { isActive: true } || FactoryTree.instance is { isActive: true })
        && Proxies.map.GetTargetCity() is null && !Core.IsWaiting();

    /// <summary>A new captain's first line is due while the loading screen still stands.</summary>
    private void ComeWithTheScene()
    {
        var fade = Object.GetOrAdd<FadeGroup>();
        var cover = MainLoading.Cover;
        fade.Opacity = 1 - cover;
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
        else if (Seen(line.btn, Panel.Front) is { } button) PointAt(button, line.arrow_rot, detour: false);
        else if (Panel.Front is { } cover && Seen(line.btn, null) is not null && Seen(DialogBtn.Close, cover) is { } close) PointAt(close, 0, detour: true);
        else Object.Active = false;
    }

    private void PointAt(DialogBtn button, float turn, bool detour)
    {
        var area = button.AreaIn(Object);
        var side = Vector2.Zero;
        foreach (var known in Sides)
            if (MathF.Abs(turn - known.Turn) < 1) side = known.Side;
        var reach = (new Vector2(area.Width, area.Height) + new Vector2(arrow.Rect!.Height)) / 2;
        arrow.Turn = turn;
        arrow.Rect.AnchoredPosition = area.Center + side * reach;
        ring.Rect!.AnchoredPosition = area.Center;
        blocker.SetBtn(button, detour);
        Object.Active = true;
    }

    /// <param name="window">Null: outside all windows.</param>
    private DialogBtn? Seen(int btnId, Panel? window)
    {
        foreach (var button in btnList)
            if (button.btnId == btnId && button.IsSeen && button.Window == window) return button;
        return null;
    }

    private static Vector2 Pair(List<float> numbers) => numbers is [var x, var y, ..] ? new Vector2(x, y) : default;
}
