using System.Numerics;
using Client.framework;
using Engine.layouts;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Dravenholt;

/// <summary>Brings up the client behind its title picture.</summary>
internal static class Opening
{
    /// <summary>Keeps a picture as large as the window, whatever its shape; what doesn't fit is cut off.</summary>
    private sealed class Cover : Behaviour
    {
        protected override void OnAwake()
        {
            Screen.Resized += Fit;
            Fit();
        }

        protected override void OnDestroyed() => Screen.Resized -= Fit;

        private void Fit()
        {
            var scale = MathF.Max(Screen.Width / Screen.DesignWidth, Screen.Height / Screen.DesignHeight) / Screen.Scale;
            Object.Scale = new Vector3(scale, scale, 1);
        }
    }

    public static void Show()
    {
        Scenes.Builder = Layouts.BuildScene;
        Scenes.Load("Main");
        Core.Init();

        var title = new SceneObject("title", Core.uiCanvas.gameObject);
        title.MakeRect().Size = new Vector2(Screen.DesignWidth, Screen.DesignHeight);
        title.Add(new Image { Picture = Pictures.Get("scene/title") });
        title.Add<Cover>();
        title.ToBack();
    }
}
