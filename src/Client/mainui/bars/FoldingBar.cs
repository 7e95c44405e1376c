using System.Numerics;
using Client.mainui.buttons;

namespace Client.mainui.bars;

/// <summary>A row and a column of buttons, which slide away behind the one in their corner.</summary>
public abstract class FoldingBar : MainBtnBar
{
    protected const string Row = "btnsH/content", Column = "btnsV/content";
    private const float SlideSeconds = .5f, OpenTurn = -45, FoldedTurn = -180;

    protected readonly SceneObject expandBtn, btnHContent, btnVContent;
    private readonly SceneObject face;

    public bool isExpand { get; private set; } = true;

    protected FoldingBar(SceneObject element) : base(element)
    {
        expandBtn = Find("expandBtn")!;
        face = Find("expandBtn/face")!;
        btnHContent = Find(Row)!;
        btnVContent = Find(Column)!;
        expandBtn.Get<Button>()!.Clicked = ClickExpand;
    }

    public Vector3 GetDepotPos() => PosOf(Row + "/depotBtn");
    public Vector3 GetActPos() => PosOf(Column + "/actBtn");

    protected virtual void ClickExpand() => Fold(!isExpand, SlideSeconds);

    protected void Fold(bool expand, float seconds)
    {
        isExpand = expand;
        foreach (var moving in (SceneObject[])[face, btnHContent, btnVContent]) moving.StopMotions();
        ShowRows(true);
        face.TurnTo(expand ? OpenTurn : FoldedTurn, seconds);
        btnVContent.AnchorTo(new Vector2(0, expand ? 0 : -btnVContent.Rect!.Height), seconds);
        btnHContent.AnchorTo(new Vector2(expand ? 0 : btnHContent.Rect!.Width, 0), seconds).Then(() => ShowRows(isExpand));
    }

    /// <summary>Folded at once, before the strips have been laid out and know their lengths.</summary>
    protected void BeginFolded()
    {
        isExpand = false;
        face.Turn = FoldedTurn;
        btnHContent.Rect!.AnchoredPosition = new Vector2(btnHContent.Parent!.Rect!.Width, 0);
        btnVContent.Rect!.AnchoredPosition = new Vector2(0, -btnVContent.Parent!.Rect!.Height);
        ShowRows(false);
    }

    private Vector3 PosOf(string button) => (isExpand ? Find(button)! : expandBtn).WorldPosition;

    private void ShowRows(bool show) => btnHContent.Parent!.Active = btnVContent.Parent!.Active = show;
}
