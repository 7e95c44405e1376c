using Protocol.rules;

namespace Client.fleet.boarding;

/// <summary>The frame around the members of a combo, with what they bring. A tap on it tells how that can grow.</summary>
public sealed class ComboFrame : UIItem
{
    private readonly float left, pitch;
    private ActiveCombo shown;

    /// <param name="pitch">From one place aboard to the next.</param>
    public ComboFrame(SceneObject node, float pitch) : base(node)
    {
        this.pitch = pitch;
        left = node.Position.X;
        node.OnTap("button", ShowCaptainCarry2);
    }

    /// <param name="combo">Null hides the frame.</param>
    public void ComboShow(ActiveCombo? combo, int firstPlace)
    {
        SetActive(combo is not null);
        if (combo is not { } active) return;
        shown = active;
        transform.Position = transform.Position with { X = left + pitch * firstPlace };
        rect!.Width = pitch * active.Members.Count;
        Write("comboName", active.Row.name);
        Write("effectTxt", CaptainCarry.GetComboEffect(active));
        Write("numberTxt", CaptainCarry.GetNumber(active.Reached));
    }

    private void ShowCaptainCarry2() => CaptainCarry2.Show(shown);
}
