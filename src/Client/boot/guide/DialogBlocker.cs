using System.Numerics;
using Engine.input;

namespace Client.boot.guide;

/// <summary>Takes every tap while a guide holds the player, and decides which of them count and which reach the game.</summary>
public sealed class DialogBlocker : Behaviour, IPointerClick
{
    /// <summary>A line's modes: any tap goes on and reaches the game; any tap goes on; only a tap on what the arrow shows does both.</summary>
    public const int Passes = 1, Reads = 2, Points = 3;

    /// <summary>The arrow shows a button and holds nobody: only the words take taps, and the game gets all others.</summary>
    public const int Reminds = 4;

    /// <summary>The touch zone of lines that point at no button.</summary>
    public UIRect body = null!;   // set by the overlay, like all of these
    public Action Next = null!;

    /// <summary>Somebody who isn't held has tapped the words.</summary>
    public Action Heard = null!;

    public int mode;

    /// <summary>Only the words take taps. Nobody is kept in a window either, whatever the line waits for.</summary>
    public bool IsFree => mode is Passes or Reminds || mode == Points && IsInside;

    /// <summary>The arrow stands in a window or in the yard, where the player has come to do something.</summary>
    public bool IsInside => currBtn?.Window is not null || FullScreenView.Shown.Any();

    /// <summary>Null: the line points at the touch zone.</summary>
    public DialogBtn? currBtn { get; private set; }

    public void SetRect(float x, float y, float width, float height)
    {
        body.AnchoredPosition = new(x, y);
        body.Size = new(width, height);
        currBtn = null;
    }

    public void SetBtn(DialogBtn button) => currBtn = button;

    public void PointerClick(PointerEvent e)
    {
        if (mode is Passes or Reads) GoOn();
        else if (IsFree) Heard();
        else if (currBtn is null)
        {
            if (body.Contains(Core.uiCamera.ScreenToWorld(e.Position))) GoOn(FindNextRaycast(e.Position));
        }
        else if (OverBtn(e.Position) is { } hit) GoOn(hit);
    }

    // The line ends first: what the tap sets off may begin the next conversation.
    private void GoOn(SceneObject? hit = null)
    {
        Next();
        SecondClick.MoveOn();   // nobody has read the next line yet
        if (hit is null) return;
        Log.C(hit.Name + ":" + Object.Name);
        Pointer.Click(hit);
    }

    /// <summary>What the arrow shows, or the story's card, which leads there, too. Null: neither lies there.</summary>
    private SceneObject? OverBtn(Vector2 position)
    {
        foreach (var hit in Pointer.AllAt(position))
            if (hit == currBtn!.Object || hit.Get<DialogBtn>() is { btnId: DialogBtn.Card }) return hit;
        return null;
    }

    /// <summary>Null: nothing lies under the overlay there. The shadow around the words is a part of it, and takes nobody's tap.</summary>
    private static SceneObject? FindNextRaycast(Vector2 position)
    {
        foreach (var hit in Pointer.AllAt(position))
            if (hit.GetAbove<DialogBlocker>() is null) return hit;
        return null;
    }
}
