namespace Client.ui.tips;

/// <summary>A title that is as high as the text beside it.</summary>
public sealed class LineWithText : Behaviour
{
    private float least;

    protected override void OnAwake() => least = Object.Rect!.Height;

    protected override void OnLateUpdate()
    {
        if (Object.Find("txt")?.Rect is { } txt) Object.Rect!.Height = MathF.Max(least, txt.Height);
    }
}
