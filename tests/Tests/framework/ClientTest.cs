using Client.framework;
using Engine.scene;
using Engine.view;
using Tests.engine;

namespace Tests.framework;

/// <summary>Begins with the client's persistent roots and its core, before any log-in.</summary>
public abstract class ClientTest : EngineTest
{
    protected ClientTest()
    {
        var core = new SceneObject("core");
        _ = new SceneObject("frame", core);
        new SceneObject("uiCamera", core).Add(new Camera { IsInterface = true });
        new SceneObject("uiCanvas").Add<Canvas>();
        new SceneObject("aniCanvas").Add(new Canvas { Order = 1 });
        Core.Init();
    }
}
