using Engine.device;

namespace Client.framework.log;

/// <summary>The log on the screen, for machines where nobody can open a file.</summary>
public sealed class ConsoleLoading : MonoWapper
{
    private Text txt = null!, fpsTxt = null!;

    protected override void OnAwake() =>
        (txt, fpsTxt) = (GetChild<Text>("scroll/view/content/txt"), GetChild<Text>("fps/fpsTxt"));

    /// <summary>A second call hides it.</summary>
    public void Show()
    {
        Object.Active = !Object.Active;
        TouchUtils.EnableInteractive();
    }

    protected override void OnActive() => txt.Value = Proxies.log.GetMsgs();

    /// <summary>What went wrong takes the place of everything else.</summary>
    public void OnMsg(string condition, string stacktrace, LogKind type)
    {
        if (type is LogKind.Error or LogKind.Exception) txt.Value = $"{type}\n\r{condition}\n\r{stacktrace}";
    }

    protected override void OnUpdate()
    {
        if (Clock.RealDelta > 0) fpsTxt.Value = MathF.Round(1 / Clock.RealDelta).ToString("0");
        if (Engine.input.Keys.IsPressed(Engine.input.Key.Back)) Object.Active = false;
    }
}
