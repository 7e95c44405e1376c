using System.Numerics;

namespace Client.ui;

/// <summary>Lines that roll by, one every few seconds.</summary>
public sealed class TurnTextUI : UIItem
{
    private const float Rest = 3, Roll = 1, Height = 50;

    private readonly Text?[] txtList;   // the first one is seen, the second comes up next
    private readonly Delay delay;
    private IReadOnlyList<string> data = [];
    private int idx;

    public TurnTextUI(SceneObject node) : base(node)
    {
        txtList = [GetChild<Text>("txt0"), GetChild<Text>("txt1")];
        foreach (var txt in txtList)
            if (txt is not null) txt.Value = "";
        delay = new Delay(node.Add<MonoFrameObject>());
    }

    public void ShowStr(IReadOnlyList<string> lines)
    {
        delay.ClearTimeOut();
        data = lines;
        idx = 0;
        SetActive(lines.Count > 0);
        if (lines.Count == 0 || txtList is not [{ } first, { } second]) return;
        // A roll may have been under way.
        foreach (var txt in txtList) txt!.Object.StopMotions();
        Place(first, 0);
        Place(second, -Height);
        second.Object.Active = false;
        first.Object.Active = true;
        first.Value = lines[0];
        ShowNext();
    }

    private void ShowNext()
    {
        idx = (idx + 1) % data.Count;
        txtList[1]!.Value = data[idx];
        delay.SetTimeOut(DoAni, Rest);
    }

    private void DoAni()
    {
        Log.C("DoAni");
        var (first, second) = (txtList[0]!, txtList[1]!);
        second.Object.Active = true;
        first.Object.AnchorTo(new Vector2(first.Object.Rect!.AnchoredPosition.X, Height), Roll).Then(() =>
        {
            Place(first, -Height);
            first.Object.Active = false;
            (txtList[0], txtList[1]) = (second, first);
            ShowNext();
        });
        second.Object.AnchorTo(new Vector2(second.Object.Rect!.AnchoredPosition.X, 0), Roll);
    }

    private static void Place(Text txt, float y) => txt.Object.Rect!.AnchoredPosition = txt.Object.Rect.AnchoredPosition with { Y = y };
}
