namespace Client.framework.components;

/// <summary>Stands in an empty scene between two others: everything that the old one held is let go before the new one comes.</summary>
public sealed class ClearScene : Behaviour
{
    private const string Between = "SceneClear";

    private static string nextSceneName = "";

    public static void LoadScene(string nextSceneName)
    {
        ClearScene.nextSceneName = nextSceneName;
        Scenes.LoadLater(Between);
    }

    protected override void OnAwake()
    {
        Panel.Clear();
        Proxies.res.UnloadAllAb();
        GC.Collect();
        GC.WaitForPendingFinalizers();
    }

    protected override void OnStart() => Scenes.LoadLater(nextSceneName);
}
