namespace Client.boot.guide;

/// <summary>The conversations that lead new players. They come in a later round.</summary>
public sealed class DialogProxy : Model
{
    public void Init() { }

    /// <summary>Shows the one that waits for a quiet moment.</summary>
    public void TouchSave() { }

    public bool TouchEvent(int type, params int[] args) => false;
}
