using Client.boot.loading;

namespace Client.boot;

/// <summary>Switches scenes, and is where others hear of it.</summary>
public sealed class SceneProxy : EventDispatcher
{
    public const string SCENE_CHANGED = "sceneChanged";

    /// <summary>A module fills the screen now, and the main screen gives way until it closes.</summary>
    public const string FACTORY_SHOW = "FACTORY_SHOW";
    public const string FACTORY_CLOSE = "FACTORY_CLOSE";

    public SceneProxy() => Proxies.player.AddEventListener(PlayerEvent.ZONE_CHANGE, ZoneChanged);

    /// <summary>The scene that was loaded last; "" before the sign-in.</summary>
    public string currScene { get; private set; } = "";

    /// <summary>After a log-in. Players begin in Europe; a captain whom a developer has moored beyond the ocean needs that region's snapshot first.</summary>
    public void GoFirstScene()
    {
        if (Proxies.player.InCarib()) new caribbean.entry.CaribLoadingModel(GoScene).Connect();
        else GoScene();
    }

    /// <summary>Out of the game, for another log-in.</summary>
    public void GoSignin()
    {
        Proxies.player.Logout();
        LoadScene(SceneName.Signin);
    }

    /// <summary>To where the player is.</summary>
    public void GoScene()
    {
        switch (Proxies.player.vo.zone?.type)
        {
            case ZoneType.ZONE_TYPE_CITY: LoadScene(SceneName.City); break;
            case ZoneType.ZONE_TYPE_SEA: LoadScene(SceneName.Map); break;
            case ZoneType.ZONE_TYPE_ROAD or ZoneType.ZONE_TYPE_FUBTN: LoadScene(SceneName.Road); break;

            // A fight and the Caribbean's water need no other scene, but whoever comes in there needs one.
            case not null when currScene == SceneName.Signin: LoadScene(SceneName.Map); break;
        }
    }

    public void GoCarib()
    {
        LoadScene(SceneName.CaribLoading);
        // The fleet sails on behind ladder and titles, which mustn't come along to the other side.
        FullScreenView.CloseAll();
    }

    public void LoadScene(string name)
    {
        Panel.CloseLv(LayerDistance.Lv1);
        // The port refreshes itself when the captain comes from another one.
        if (currScene == name && name == SceneName.City) return;
        currScene = name;
        Scenes.LoadLater(name);
    }

    public void SceneChanged()
    {
        if (!MainLoading.IsInSight) SceneCover.Lower();
        DispatchEvent(SCENE_CHANGED);
    }

    private void ZoneChanged(Event e)
    {
        if (((PlayerEvent)e).isEnterLeaveCarib) GoCarib();
        else GoScene();
    }
}

public static class SceneName
{
    public const string Main = "Main", Signin = "Signin", City = "City", Map = "Map", Road = "Road", CaribLoading = "CaribLoading";
}
