namespace Client.framework.gui;

/// <summary>The curtain: it covers the screen, lets the scene change behind it, and opens again.</summary>
public sealed class SceneChangeAni
{
    private const string Holder = "scene curtain";
    private static SceneChangeAni? instance;   // null: nothing has been covered yet

    private readonly SceneObject gameObject;
    private readonly Delay delay;
    private Action? stepAct;   // null: nothing waits for the cover

    private SceneChangeAni()
    {
        gameObject = MonoWapper.GetView("SceneChangeAni", Core.gameObject);
        gameObject.Active = false;
        delay = new Delay(gameObject.Add<MonoFrameObject>());
    }

    /// <summary>The step runs while the screen is covered.</summary>
    public static void Play(Action? stepAct = null) => (instance ??= new SceneChangeAni()).Cover(stepAct);

    /// <summary>The next Play builds a new one.</summary>
    public static void Dispose()
    {
        if (instance is not { } old) return;
        instance = null;
        TouchUtils.SetInteractive(true, Holder);
        old.gameObject.Destroy();
    }

    internal static void Reset() => instance = null;

    private void Cover(Action? step)
    {
        // The curtain hasn't closed for the last step yet; without this that scene would never come.
        RunStep();
        delay.ClearTimeOut();
        stepAct = step;

        // From its beginning again, also when it is still opening.
        gameObject.Active = false;
        gameObject.Active = true;
        if (step is not null) delay.SetTimeOut(RunStep, .7f);
        delay.SetTimeOut(Hide, 2);
        delay.SetTimeOut(() => TouchUtils.SetInteractive(false, Holder), .1f);
        delay.SetTimeOut(() => TouchUtils.SetInteractive(true, Holder), 1.2f);
    }

    private void Hide() => gameObject.Active = false;

    private void RunStep()
    {
        var step = stepAct;
        stepAct = null;
        step?.Invoke();
    }
}
