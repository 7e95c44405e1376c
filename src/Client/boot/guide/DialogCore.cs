using System.Numerics;
using Client.boot.loading;

namespace Client.boot.guide;

/// <summary>Plays a conversation over the running game, line by line, and holds the arrow to what a line points at.</summary>
public sealed class DialogCore : MonoWapper
{
    private const string PlayerSpeaks = "0";
    private const float TopY = 345, BottomY = -210;

    /// <summary>After so much silence the guide reminds a player who stands about, in frames.</summary>
    private const int Patience = 300;

    /// <summary>On which side of a button the arrow stands, by its turn. Unturned it points up.</summary>
    private static readonly (float Turn, Vector2 Side)[] Sides = [(0, new(0, -1)), (180, new(0, 1)), (-180, new(0, 1)), (-90, new(-1, 0)), (90, new(1, 0))];

    private readonly List<DialogBtn> btnList = [];
    private DialogBlocker blocker = null!;   // null only until the first set
    private SceneObject arrow = null!, ring = null!;
    private List<Param.Dialog> list = [];
    private int index;
    private int leftOut;                     // the index after the last line that was left out
    private int silence;                     // in frames
    private Param.Dialogset? currData;       // null: no set is being played

    /// <summary>The line that is shown, or waits for its button. Null: none.</summary>
    public Param.Dialog? dialog { get; private set; }

    /// <summary>What the arrow shows now. Null: no button.</summary>
    public DialogBtn? Pointed => Object.Active && dialog?.mode == DialogBlocker.Points ? blocker.currBtn : null;

    public DialogCore()
    {
        Proxies.dialog.AddEventListener(DialogEvent.SHOW_DIALOG_SET, Show);
        Proxies.player.AddEventListener(PlayerEvent.CLEAR_DATA, ClearData);
        Core.mono.AddEventListener(MonoEvent.UPDATE, OnFrame);
    }

    /// <summary>False while a line holds the player. One that waits unseen holds nobody.</summary>
    public bool IsDialogCanTouch() => !Object.Active || dialog is null || dialog.mode == DialogBlocker.Passes;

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
        leftOut = -1;
        ComeWithTheScene();
        Next();
    }

    public void Next()
    {
        if (index >= list.Count)
        {
            Close();
            return;
        }
        var line = dialog = list[index++];
        if (currData!.is_mark) Proxies.point.Record(currData.id, line.id);
        Proxies.dialog.ShowDialog(line);

        var isPlayer = line.resid == PlayerSpeaks;
        Find("intro").Rect!.AnchoredPosition = new Vector2(0, line.top ? TopY : BottomY);
        PlayerFace.Show(GetChild<Image>("intro/face"), isPlayer ? Proxies.player.vo.resid : line.resid, Proxies.player.vo.name);
        Write("intro/nameTxt", isPlayer ? DisStyle.GetMyName() : line.name);
        Write("intro/introTxt", line.text);

        blocker.mode = line.mode;
        var points = line.mode == DialogBlocker.Points;
        arrow.Active = points;
        ring.Active = points && line.btn != 0;
        Find("intro/more").Active = !points;
        if (points) RefreshModel3();
        else Object.Active = true;
    }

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
        blocker = Object.Add(new DialogBlocker { body = Find("kk").Rect!, Next = Next });
    }

    // Buttons come, go, slide and are covered, and the window may change its shape.
    private void OnFrame(Event _)
    {
        if (currData is not null) FollowTheButtons();
        silence = Object.Active || !IsIdle ? 0 : silence + 1;
        if (silence <= Patience) return;
        silence = 0;
        if (currData is not null) Close();   // it waits for a button that doesn't come
        Proxies.dialog.Remind();
    }

    private void FollowTheButtons()
    {
        ComeWithTheScene();
        if (dialog is not { mode: DialogBlocker.Points } line || Core.IsWaiting() || !IsNeedless(line))
        {
            RefreshModel3();
            return;
        }
        leftOut = index;
        Next();
    }

    /// <summary>Done already; or it closes the window that a line before it would have opened.</summary>
    private bool IsNeedless(Param.Dialog line) => Errands.IsDone(line.btn)
        || line.btn == DialogBtn.Close && leftOut == index - 1 && Panel.Front is null && !FullScreenView.Shown.Any();

    /// <summary>The main screen lies open, and the fleet has no course.</summary>
    private static bool IsIdle => Panel.Front is null && Core.mainUI is { isActive: true } && Proxies.map.GetTargetCity() is null && !Core.IsWaiting();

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
        if (dialog is not { mode: DialogBlocker.Points } line) return;
        if (line.btn == 0)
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
