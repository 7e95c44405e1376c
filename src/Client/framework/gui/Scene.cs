namespace Client.framework.gui;

/// <summary>What a scene's root does when the scene comes up.</summary>
public abstract class Scene : MonoWapper
{
    protected virtual void InitScene() { }

    protected sealed override void OnAwake()
    {
        Log.C($"------------------Scene:{Scenes.ActiveName}------------------");
        InitScene();
        Proxies.scene.SceneChanged();
    }
}
