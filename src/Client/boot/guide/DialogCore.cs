using System.Numerics;
using Client.boot.loading;

namespace Client.boot.guide;

/// <summary>Plays a conversation over the running game, line by line, and holds the arrow to what a line points at.</summary>
public sealed class DialogCore : MonoWapper
{
    private const string PlayerSpeaks = "0";
    private const float TopY = 345, BottomY = -250;

    /// <summary>On which side of a button the arrow stands, by its turn. Unturned it points up.</summary>
    private static readonly (float Turn, Vector2 Side)[] Sides = [(0, new(0, -1)), (180, new(0, 1)), (-180, new(0, 1)), (-90, new(-1, 0)), (90, new(1, 0))];

    private DialogBlocker blocker = null!;   // null only until the first set
    private SceneObject arrow = null!, ring = null!;
    private List<Param.Dialog> list = [];
    private int index;
    private Param.Dialogset? currData;       // null: no set is being played
    private readonly List<DialogBtn> btnList = [];

    /// <summary>The line that is shown, or waits for its button. Null: none.</summary>
    public Param.Dialog? dialog { get; private set; }

    public DialogCore()
    {
        Proxies.dialog.AddEventListener(DialogEvent.SHOW_DIALOG_SET, Show);
        Proxies.player.AddEventListener(PlayerEvent.CLEAR_DATA, ClearData);
        Core.mono.AddEventListener(MonoEvent.UPDATE, RefreshModel3);   // buttons come, go, slide and are covered
    }

    public void Show(Event _)
    {
        if (Proxies.dialog.currDialogSet is not { } set || set == currData) return;
        if (blocker is null) InitFace();
        currData = set;
        list = DialogData.GetDialog(set.data);
        index = 0;
        Next();
    }

    private void InitFace()
    {
        (arrow, ring) = (Find("arrow"), Find("ring"));
        blocker = Object.Add(new DialogBlocker { body = Find("kk").Rect!, Next = Next });
        // While the surface lets touches through, nothing that is painted on it may keep them from the game.
        foreach (var painted in Object.GetBelow<Graphic>()) painted.HitTarget = painted.Object.Name == "plate";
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

        var points = line.mode == DialogBlocker.Points;
        blocker.mode = line.mode;
        arrow.Active = points;
        ring.Active = points && line.btn != 0;
        Find("intro/more").Active = !points;
        RefreshModel3();

        var isPlayer = line.resid == PlayerSpeaks;
        Find("intro").Rect!.AnchoredPosition = new Vector2(0, line.top ? TopY : BottomY);
        PlayerFace.Show(GetChild<Image>("intro/face"), isPlayer ? Proxies.player.vo.resid : line.resid, Proxies.player.vo.name);
        Write("intro/nameTxt", isPlayer ? DisStyle.GetMyName() : line.name);
        Write("intro/introTxt", line.text);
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

    /// <summary>False while a line holds the player. One that waits unseen holds nobody.</summary>
    public bool IsDialogCanTouch() => !Object.Active || dialog is null or { mode: DialogBlocker.Passes };

    public void AddBtn(DialogBtn button)
    {
        if (!btnList.Contains(button)) btnList.Add(button);
    }

    public void RemoveBtn(DialogBtn button) => btnList.Remove(button);

    /// <summary>A line whose button isn't at hand waits, unseen itself, and so does every line until the loading screen has gone.</summary>
    public void RefreshModel3(Event? _ = null)
    {
        if (dialog is { } line) Object.Active = !MainLoading.IsInSight && (line.mode != DialogBlocker.Points || HasItsTarget(line));
    }

    private bool HasItsTarget(Param.Dialog line)
    {
        arrow.Turn = line.arrow_rot;
        if (line.btn == 0) PointAtZone(line);
        else if (btnList.Find(button => button.btnId == line.btn && button.IsAtHand) is { } button) PointAt(button);
        else return false;
        return true;
    }

    private void PointAtZone(Param.Dialog line)
    {
        var (at, size) = (Pair(line.hit_pos), Pair(line.hit_size));
        blocker.SetRect(at.X, at.Y, size.X, size.Y);
        arrow.Rect!.AnchoredPosition = Pair(line.arrow_pos);
    }

    private void PointAt(DialogBtn button)
    {
        var area = button.AreaIn(Object);
        var side = Array.Find(Sides, known => MathF.Abs(dialog!.arrow_rot - known.Turn) < 1).Side;   // none: on the button itself
        var reach = (new Vector2(area.Width, area.Height) + new Vector2(arrow.Rect!.Height)) / 2;
        arrow.Rect.AnchoredPosition = area.Center + side * reach;
        ring.Rect!.AnchoredPosition = area.Center;
        blocker.SetBtn(button);
    }

    private static Vector2 Pair(List<float> numbers) => numbers is [var x, var y, ..] ? new Vector2(x, y) : default;
}
