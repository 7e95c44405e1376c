namespace Client.framework;

/// <summary>Keeps in the log when the player left the game and came back: it explains lost connections.</summary>
public sealed class CoreMono : Behaviour
{
    public bool isPause { get; private set; }
    public bool isFocus { get; private set; }

    protected override void OnEnabled() => isPause = isFocus = false;

    protected override void OnPaused(bool paused)
    {
        Write("OnApplicationPause");
        if (isPause) isFocus = true;
        isPause = true;
    }

    protected override void OnFocused(bool focused)
    {
        Write("OnApplicationFocus");
        if (isFocus) isPause = isFocus = false;
        else if (isPause) isFocus = true;
    }

    private void Write(string what) => Log.C($"{what}  {isPause}  {isFocus}");
}
