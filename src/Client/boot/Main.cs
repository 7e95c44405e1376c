namespace Client.boot;

/// <summary>Where the client begins: the first scene's own root. It goes with that scene; what the core keeps stays.</summary>
public sealed class Main : Behaviour
{
    /// <summary>For the program, once the window stands and the settings are read.</summary>
    public static void Start()
    {
        LoadRoots();
        new SceneObject("Main").Add<Main>();
    }

    /// <summary>The first scene without its start-up, as tests and gallery pages want it.</summary>
    public static void LoadRoots()
    {
        Scenes.Builder = Layouts.BuildScene;
        Scenes.Load(SceneName.Main);
    }

    protected override void OnAwake()
    {
        Core.Init();
        C.Init();
    }
}
