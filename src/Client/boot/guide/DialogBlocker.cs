using System.Numerics;
using Engine.input;

namespace Client.boot.guide;

/// <summary>Takes the taps while a guide speaks, and decides which of them go on and which reach the game.</summary>
public sealed class DialogBlocker : Behaviour, IPointerClick
{
    /// <summary>A line's modes: any tap goes on and reaches the game; any tap goes on; only a tap on what the arrow shows does both.</summary>
    public const int Passes = 1, Reads = 2, Points = 3;

    /// <summary>The touch zone of lines that point at no button.</summary>
    public UIRect body = null!;   // set by the overlay, like Next
    public Action Next = null!;

    /// <summary>What the line points at. Null: at the touch zone, or at nothing.</summary>
    public DialogBtn? currBtn { get; private set; }

    private Vector2? pressed;   // null: no finger has come down on this line
    private bool isNew;         // no click on it has been passed over

    /// <summary>Set for each line anew.</summary>
    public int mode
    {
        get;
        set
        {
            (field, currBtn, pressed, isNew) = (value, null, null, true);
            Object.Get<Graphic>()!.HitTarget = value != Passes;
        }
    }

    public void SetRect(float x, float y, float width, float height)
    {
        body.AnchoredPosition = new(x, y);
        body.Size = new(width, height);
        currBtn = null;
    }

    public void SetBtn(DialogBtn button) => currBtn = button;

    // The game gets whole touches, so that lists can be pulled and fleets sent off. Of two quick clicks the second has read nothing.
    protected override void OnUpdate()
    {
        if (mode != Passes) return;
        foreach (var touch in Touches.Current)
            if (touch.Phase == TouchPhase.Began) pressed = SecondClick.IsSecond ? null : touch.Position;
            else if (touch.Phase == TouchPhase.Ended && pressed is { } at && Vector2.Distance(at, touch.Position) <= Pointer.Tremble * Screen.Scale) Next();
    }

    public void PointerClick(PointerEvent e)
    {
        switch (mode)
        {
            case Reads or Points when isNew && SecondClick.IsSecond: isNew = false; break;   // whoever clicks a third time wants to get on
            case Reads: Next(); break;
            case Points when currBtn is not null: if (OverBtn(e.Position)) GoOn(currBtn.Object); break;
            case Points when body.Contains(Core.uiCamera.ScreenToWorld(e.Position)): GoOn(FindNextRaycast(e.Position)); break;
        }
    }

    // The line ends first: what the tap sets off may begin the next conversation.
    private void GoOn(SceneObject? hit)
    {
        Next();
        if (hit is null) return;
        Log.C(hit.Name + ":" + Object.Name);
        Pointer.Click(hit);
    }

    private bool OverBtn(Vector2 position)
    {
        foreach (var hit in Pointer.AllAt(position))
            if (hit == currBtn!.Object) return true;
        return false;
    }

    /// <summary>Null: nothing lies under the overlay there.</summary>
    private static SceneObject? FindNextRaycast(Vector2 position)
    {
        foreach (var hit in Pointer.AllAt(position))
            if (hit.GetAbove<DialogBlocker>() is null) return hit;
        return null;
    }
}
